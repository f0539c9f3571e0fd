/** Ends a build before it draws if its settings can't be meant: the game would just pass over them. */
import { idsIn, levels } from '../src/Script/data/levels.ts';
import { deployment } from '../src/Script/data/settings.ts';

function refuse(name: keyof typeof deployment, why: string): void {
  console.error(`${name} in src/Script/data/settings.ts ${why}: '${deployment[name]}'`);
  process.exitCode = 1;
}

const { cdnUrl, remoteLevel } = deployment;
for (const name of ['remoteLevel', 'closeLevel'] as const)
  if (!deployment[name].split(',').every((id) => !id.trim() || levels[Number(id) - 1]))
    refuse(name, "is no list of levels like '303, 312'");
for (const name of ['platformUrl', 'cdnUrl', 'conversionUrl', 'cityUrl'] as const) {
  const address = deployment[name];
  const isSafe =
    /^(https:\/\/[^/]|http:\/\/(127\.0\.0\.1|localhost)(:\d+)?([/?]|$))/.test(address) && URL.canParse(address);
  const misfit = name === 'cityUrl' ? /\s/ : /[\s?#]|\/$/; // a path follows the others
  if (address && (!isSafe || misfit.test(address))) refuse(name, "is no address like 'https://example.com/game'");
}
if (!cdnUrl && idsIn(remoteLevel).size) refuse('remoteLevel', 'names levels on a CDN, and cdnUrl is empty');
