import { game } from '#engine';

interface Reply {
  readonly status: number;
  text(): Promise<string>;
  arrayBuffer(): Promise<ArrayBuffer>;
}

/** The way to the net. Whoever starts the game puts in its own, which has a timeout. */
export const net = {
  /** `within`: milliseconds after which it gives up on a slow answer, too. */
  fetch: (url: string, _limit?: { within: number }): Promise<Reply> =>
    (globalThis as unknown as { fetch: (url: string) => Promise<Reply> }).fetch(url),
  /** Waits for an `import()`. */
  code: <T>(coming: Promise<T>): Promise<T> => coming,
  /** Offers to load the page again if only that can mend what has failed and is still wanted. False if the net is to blame. */
  offerReload: async (_isWanted: () => boolean): Promise<boolean> => false,
};

/** The text that an address answers with, or null when it does not. */
export async function getText(url: string): Promise<string | null> {
  try {
    const reply = await net.fetch(url);
    return reply.status === 200 ? await reply.text() : null;
  } catch {
    return null;
  }
}

/** An address with these values, encoded, in its query. */
export const address = (base: string, query: Record<string, string | number>): string =>
  `${base}?${Object.entries(query)
    .map(([name, value]) => `${name}=${encodeURIComponent(value)}`)
    .join('&')}`;

/** A JSON file from the net. Tries again, less and less often, until it is there. */
export async function getJson(url: string): Promise<unknown> {
  for (let pause = 1; ; pause = Math.min(pause * 2, 60)) {
    try {
      const value: unknown = JSON.parse((await getText(url)) ?? 'null');
      if (value) return value;
    } catch {}
    console.log('读取远程配置错误', url, '重试中', `${pause}秒后`);
    await new Promise<void>((resolve) => void game.world.after(pause, resolve));
  }
}
