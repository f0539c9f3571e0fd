/** A visit to the production build in Chromium, through a server that can be made to misbehave. */
import type { ServerResponse } from 'node:http';
import type { Browser, Page, Request } from 'playwright';
import type { Plugin } from 'vite';
import { onTestFinished } from 'vitest';
import { type Meddler, serve } from '../../tools/site.ts';
import type {} from './probe.ts';

/** Builds the eyes and fingers of these tests into a site. */
export const probe: Plugin = {
  name: 'probe',
  transform: (code, id) => (id.endsWith('/src/main.ts') ? `import '/test/page/probe.ts';${code}` : null),
};

type Answer = (response: ServerResponse, body: Buffer) => void;

export class Visit {
  /** Paths that were asked for, in order. */
  readonly asked: string[] = [];
  /** What the page has thrown. */
  readonly errors: string[] = [];
  page!: Page;
  address = '';
  /** The same files from another origin. */
  cdn = '';
  private faults: [RegExp, Answer][] = [];
  /** Files that have had a fault at any time. */
  private readonly spoiled: RegExp[] = [];
  private readonly underWay = new Set<Request>();
  /** How many requests were given a fault. */
  private struck = 0;

  static async begin(browser: Browser, site: string): Promise<Visit> {
    const visit = new Visit();
    const servers = await Promise.all([0, 1].map(() => serve(site, (...request) => visit.meddle(...request))));
    const [home = '', other] = servers.map(({ address }) => address);
    [visit.address, visit.cdn] = [home, `${other}cdn`];
    // Small, as it is drawn without a graphics card.
    const page = await browser.newPage({ viewport: { width: 120, height: 260 } });
    visit.page = page;
    page.setDefaultTimeout(120_000);
    page.on('pageerror', (error) => visit.errors.push(error.message));
    page.on('request', (request) => visit.underWay.add(request));
    page.on('requestfinished', (request) => visit.underWay.delete(request));
    page.on('requestfailed', (request) => visit.underWay.delete(request));
    await page.clock.install();
    // Two pictures a second will do: the probe makes the game go on in between.
    await page.addInitScript(() => {
      window.requestAnimationFrame = (draw) => window.setTimeout(() => draw(performance.now()), 500);
    });
    onTestFinished(async () => {
      await page.close();
      for (const server of servers) server.close();
    });
    return visit;
  }

  /** From now on these files are answered so. */
  spoil(files: RegExp, answer: Answer): void {
    this.faults.push([files, answer]);
    this.spoiled.push(files);
  }
  /** These files wait until the result is called. */
  hold(files: RegExp, answer: Answer = whole): () => void {
    let release = (): void => {};
    this.spoil(files, (...request) => void (release = () => answer(...request)));
    return () => release();
  }
  /** The server is well again. What hangs goes on hanging. */
  mend(): void {
    this.faults = [];
    this.struck = 0;
  }
  /** Waits until a request has met a fault. */
  met(): Promise<void> {
    return this.until(async () => this.struck, 'a request that meets a fault');
  }

  /** Waits until no download that is well is under way: a leap of the clock would end it too. */
  async quiet(): Promise<void> {
    const isWell = (path: string): boolean => !this.spoiled.some((files) => files.test(path));
    await this.until(
      async () => ![...this.underWay].some((request) => isWell(request.url())),
      'the end of the downloads',
    );
  }

  async open(): Promise<void> {
    this.underWay.clear();
    await this.page.goto(this.address, { waitUntil: 'commit' });
  }
  /** Waits for a node by its name, or for words. */
  async sees(what: string): Promise<void> {
    await this.until(() => this.page.evaluate((what) => window.probe?.sees(what), what), what);
  }
  /** The same, or for a notice, once a request has met a fault. */
  async seesInTheEnd(what: string): Promise<void> {
    await this.met();
    await this.later(what);
  }
  /** The same while the page's clock leaps ahead: nothing waits 15 seconds for real. */
  async later(what: string): Promise<void> {
    await this.until(async () => {
      await this.quiet();
      await this.page.clock.fastForward(4000);
      return (await this.notice()) === what || this.page.evaluate((what) => window.probe?.sees(what), what);
    }, what);
  }
  async tap(...names: string[]): Promise<void> {
    for (const name of names) {
      await this.sees(name);
      await this.page.evaluate((name) => window.probe.tap(name), name);
    }
  }
  /** Waits until this level can be played. */
  async plays(id: number): Promise<void> {
    const ready = (id: number) => window.probe.sees('gamelayout') && window.probe.level() === id;
    await this.until(() => this.page.evaluate(ready, id), `level ${id}`);
  }
  /** From the home screen into the first level. */
  async enter(): Promise<void> {
    await this.tap('开始游戏', 'levelitem');
    await this.plays(314);
  }
  async win(): Promise<void> {
    await this.page.evaluate(() => window.probe.win());
    await this.sees('下一关');
  }

  /** Waits for the page's own notice. */
  async reads(trouble: string): Promise<void> {
    await this.until(async () => (await this.notice()) === trouble, trouble);
  }
  /** The heading of the notice that shows. */
  notice(): Promise<string | null | undefined> {
    return this.page.evaluate(() => document.querySelector('#notice:not([hidden]) h1')?.textContent);
  }
  /** Takes the notice's way on, which leads to the home screen. */
  async loadAgain(): Promise<void> {
    this.mend();
    await Promise.all([this.page.waitForEvent('framenavigated'), this.page.locator('#again').dispatchEvent('click')]);
    await this.sees('开始游戏');
  }

  private async until(holds: () => Promise<unknown>, what: string): Promise<void> {
    for (const end = Date.now() + 120_000; !(await holds()); await this.page.waitForTimeout(20)) {
      if (Date.now() > end)
        throw new Error(`"${what}" never shows. Thrown: ${this.errors}. Asked last: ${this.asked.slice(-5)}`);
    }
  }

  private meddle(...[path, response, body]: Parameters<Meddler>): boolean {
    this.asked.push(path);
    const answer = this.faults.find(([files]) => files.test(path))?.[1];
    if (!answer) return false;
    this.struck++;
    answer(response, body);
    return true;
  }
}

const whole: Answer = (response, body) => void response.end(body);
/** Never answers. */
export const silence: Answer = () => {};
/** Sends a byte now and then. */
export const drip: Answer = (response, body) => {
  let sent = 0;
  const dripping = setInterval(() => response.write(body.subarray(sent, ++sent)), 50);
  response.on('close', () => clearInterval(dripping));
};
/** Sends the first bytes, and no more. */
export const halfWay: Answer = (response, body) => void response.write(body.subarray(0, 100));
/** Sends a quarter, and no more. */
export const quarter: Answer = (response, body) => void response.write(body.subarray(0, body.length / 4));
export const gone: Answer = (response) => void response.writeHead(404).end();
/** What some hosts answer for a file that is gone: some stores forbid it, others send their page. */
export const forbidden: Answer = (response) => void response.writeHead(403).end();
export const startPage: Answer = (response) =>
  void response.writeHead(200, { 'Content-Type': 'text/html' }).end('<script src="/assets/index-1a2b.js"></script>');
/** Only this share of each file comes the first time, and a browser may keep it for a year. */
export const comesShort = (share: number): Answer => {
  const met = new Set<string>();
  return (response, body) => {
    const name = response.req.url ?? '';
    response.setHeader('Cache-Control', 'max-age=31536000');
    response.end(met.has(name) ? body : body.subarray(0, body.length * share));
    met.add(name);
  };
};
/** The connection breaks. */
export const cut: Answer = (response) => void response.destroy();
/** Sends a changed text. */
export const changed =
  (from: string | RegExp, to: string): Answer =>
  (response, body) =>
    void response.end(String(body).replace(from, to));
/** The start page of the next version. */
export const nextPage = changed(/assets\/index-/g, 'assets/index-new');
