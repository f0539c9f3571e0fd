import type { Browser, Page } from 'playwright';

const CONNECTION = { offline: false, latency: 50, downloadThroughput: 10e6 / 8, uploadThroughput: 2e6 / 8 };
/** Milliseconds without a download after which the network rests. */
const REST = 3000;

/** A first visit to a page over a phone's connection. */
export class Phone {
  /** What has come over the wire so far. */
  bytes = 0;
  private readonly underWay = new Set<string>();
  private lastEnd = performance.now();

  private constructor(readonly page: Page) {}

  /** `width`: of its screen, in points. */
  static async open(browser: Browser, url: string, width: number): Promise<Phone> {
    const phone = new Phone(await browser.newPage({ viewport: { width, height: Math.round(width * 2.165) } }));
    const devtools = await phone.page.context().newCDPSession(phone.page);
    devtools.on('Network.requestWillBeSent', ({ requestId }) => phone.underWay.add(requestId));
    devtools.on('Network.loadingFinished', ({ requestId, encodedDataLength }) =>
      phone.end(requestId, encodedDataLength),
    );
    devtools.on('Network.loadingFailed', ({ requestId }) => phone.end(requestId, 0));
    await devtools.send('Network.enable');
    await devtools.send('Network.emulateNetworkConditions', CONNECTION);
    await phone.page.goto(url);
    return phone;
  }

  /** Waits until the network rests. */
  async rests(): Promise<void> {
    while (this.underWay.size > 0 || performance.now() - this.lastEnd < REST) await this.page.waitForTimeout(100);
  }

  private end(request: string, bytes: number): void {
    this.underWay.delete(request);
    this.bytes += bytes;
    this.lastEnd = performance.now();
  }
}
