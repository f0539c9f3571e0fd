/** A phone with a stand-in host on it, and the servers that it reaches. */
import { copyFile, mkdir, writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import type { Browser, Page } from 'playwright';
import sharp from 'sharp';
import { onTestFinished } from 'vitest';
import { type Meddler, serve } from '../../tools/site.ts';
import type { Probe } from './probe.ts';

export interface Model {
  name: 'tt' | 'wx';
  system: { screenWidth: number; screenHeight: number; pixelRatio: number; [more: string]: unknown };
  /** The host's own buttons. */
  menu: { left: number; top: number; right: number; bottom: number };
  webGL: 1 | 2;
}

/** The colour of the screen above the world. */
const MARGIN = 0x2b2140;

/** What the servers say, besides the files of the CDN. */
const ANSWERS = {
  'index.html': '',
  'platform/User/AppInfo': '{"data":{"openid":"player7"}}',
  'platform/Analytics/GetCanReportConversion': '{"data":false}',
};

/** Puts the stand-in and the servers' answers beside a built package. */
export async function furnish(folder: string): Promise<void> {
  await copyFile(join(import.meta.dirname, 'stand-in.js'), join(folder, 'stand-in.js'));
  for (const [file, text] of Object.entries(ANSWERS)) {
    await mkdir(join(folder, file, '..'), { recursive: true });
    await writeFile(join(folder, file), text);
  }
}

export class Phone {
  /** Addresses that were asked for, in order. */
  readonly asked: string[] = [];
  /** The CDN takes requests and never answers. */
  isCdnSilent = false;
  private page!: Page;
  private address = '';

  private constructor(private readonly model: Model) {}

  static async take(browser: Browser, folder: string, model: Model): Promise<Phone> {
    const phone = new Phone(model);
    const server = await serve(folder, (...request) => phone.meddle(...request));
    phone.address = server.address;
    phone.page = await browser.newPage();
    onTestFinished(async () => {
      await phone.page.close();
      server.close();
    });
    return phone;
  }

  /** Ends the game if it runs, and starts it with this in the host's storage. What this call gives never answers. */
  async start(storage: Record<string, string> = {}, hangs = ''): Promise<void> {
    await this.page.goto(this.address, { timeout: 0 });
    await this.page.evaluate(() => void Object.assign(window, { host: new Worker('/stand-in.js') }));
    const addresses = { cdnUrl: `${this.address}cdn`, platformUrl: `${this.address}platform` };
    await this.send('start', { ...this.model, storage, addresses, hangs });
  }

  /** Calls the probe. */
  ask<K extends keyof Probe>(what: K, ...values: Parameters<Probe[K]>): Promise<Awaited<ReturnType<Probe[K]>>> {
    return this.send(what, ...values) as Promise<Awaited<ReturnType<Probe[K]>>>;
  }
  async sees(name: string): Promise<void> {
    for (const end = Date.now() + 120_000; !(await this.ask('sees', name)); ) {
      if (Date.now() > end) throw new Error(`"${name}" never shows: ${JSON.stringify(await this.ask('report'))}`);
    }
  }
  async tap(...names: string[]): Promise<void> {
    for (const name of names) {
      await this.sees(name);
      await this.ask('tap', name);
    }
  }

  /**
   * Saves the screen to shots/, with the host's buttons over it. Tells how many colours it shows, what share of it is
   * black, and how many points of margin lie above the world.
   */
  async photo(moment: string): Promise<{ colours: number; black: number; top: number }> {
    const { name, menu, system } = this.model;
    const png = Buffer.from((await this.ask('photo')).replace(/.*,/, ''), 'base64');
    const { data, info } = await sharp(png).ensureAlpha().raw().toBuffer({ resolveWithObject: true });
    const pixels = Array.from({ length: data.length / 4 }, (_, i) => data.readUInt32BE(i * 4) >>> 8);
    const k = info.width / system.screenWidth;
    const [x, y, w, h] = [menu.left, menu.top, menu.right - menu.left, menu.bottom - menu.top].map((n) => n * k);
    const buttons = `<svg width="${info.width}" height="${info.height}"><rect x="${x}" y="${y}" width="${w}" height="${h}" rx="${16 * k}" fill="#888" opacity=".7"/></svg>`;
    await mkdir('shots', { recursive: true });
    await sharp(png)
      .composite([{ input: Buffer.from(buttons) }])
      .toFile(`shots/mini-${name}-${moment}.png`);
    const black = pixels.filter((colour) => colour === 0).length / pixels.length;
    const top = Math.floor(pixels.findIndex((colour) => colour !== MARGIN) / info.width) / k;
    return { colours: new Set(pixels).size, black, top };
  }

  private send(...question: unknown[]): Promise<unknown> {
    return this.page.evaluate(
      (question) =>
        new Promise((resolve, reject) => {
          const { host } = window as unknown as { host: Worker };
          host.onmessage = ({ data }) => (data.error ? reject(new Error(data.error)) : resolve(data.answer));
          host.postMessage(question);
        }),
      question,
    );
  }

  private meddle(...[path, response]: Parameters<Meddler>): boolean {
    this.asked.push(response.req.url ?? '');
    response.setHeader('Content-Security-Policy', "script-src 'self'"); // no eval
    return this.isCdnSilent && path.startsWith('/cdn/mini/');
  }
}
