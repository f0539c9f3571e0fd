/**
 * npm run smoke -- --serve: any browser on the network that opens the address goes through all levels of dist/ by itself.
 * Each must draw and log no error. The browser shows how far it is, and the terminal says the same.
 */
import '../harmless-console.js';
import { createServer, type IncomingMessage } from 'node:http';
import type { AddressInfo } from 'node:net';
import { networkInterfaces } from 'node:os';
import { text } from 'node:stream/consumers';
import { answering, builtSite } from '../site.ts';
import { levels } from './levels.ts';
import { type Answer, type Told, Tour } from './tour.ts';
import { FIND_GAME, holdFrames, makeViewer } from './viewer.ts';
import { visit } from './visitor.ts';

const tours = new Map<string, Tour>();
let visitors = 0;

async function answer(request: IncomingMessage): Promise<Answer> {
  const { visitor, faults } = JSON.parse(await text(request)) as Told;
  let tour = tours.get(visitor);
  if (!tour || (tour.isOver && !faults)) {
    tour = new Tour(`browser ${++visitors}`, levels);
    tours.set(visitor, tour);
    console.log(`browser ${visitors} has come: ${request.headers['user-agent']}`);
  }
  return tour.hear(faults);
}

const script = `<script>(${holdFrames})(); (${visit})(() => ${FIND_GAME}, ${makeViewer});</script>`;
const site = answering(builtSite(), (path, response, body) => {
  if (path !== '/index.html') return false;
  response.end(String(body).replace('<head>', () => `<head>${script}`));
  return true;
});

const server = createServer(async (request, response) => {
  try {
    if (request.method === 'POST') response.end(JSON.stringify(await answer(request)));
    else site(request, response);
  } catch {
    response.writeHead(400).end(); // whoever asks for nonsense ends nothing
  }
});
server.listen(0, () => {
  const { port } = server.address() as AddressInfo;
  const own = Object.values(networkInterfaces()).flatMap((addresses) => addresses ?? []);
  const open = own.filter(({ family, internal }) => family === 'IPv4' && !internal).map(({ address }) => address);
  console.log('Open this on any phone or computer of the network, and keep its screen on. Ctrl+C ends it.');
  for (const host of [...open, 'localhost']) console.log(`  http://${host}:${port}/`);
});
