/**
 * What a browser does that has opened the address of `npm run smoke -- --serve`. It is sent there as text, and can use
 * nothing from around it.
 */

import type { Answer, Told } from './tour.ts';
import type { makeViewer as Make } from './viewer.ts';

export async function visit(findGame: () => Promise<unknown>, makeViewer: typeof Make): Promise<void> {
  /** Milliseconds for what may have to wait for files. */
  const PATIENCE = 60_000;
  const faults = new Set<string>();
  const log = console.error;
  console.error = (...words) => {
    log(...words);
    faults.add(words.map((word) => word?.message ?? word).join(' '));
  };
  addEventListener('error', ({ message }) => message && faults.add(message));
  addEventListener('unhandledrejection', ({ reason }) => faults.add(String(reason)));

  // It covers the game: a finger on the phone would play along.
  const sign = document.createElement('div');
  sign.style.cssText =
    'position: fixed; inset: 0; z-index: 1; display: grid; align-content: end; font: bold 15px sans-serif; color: #fff; text-shadow: 0 0 4px #000, 0 0 4px #000; padding: 12px; white-space: pre-line';
  document.documentElement.append(sign);

  /** Its name lasts as long as the tab, also when the page has gone down and the browser loads it again. */
  sessionStorage.visitor ??= String(Math.random());
  async function tell(faults?: string[]): Promise<number | null> {
    const body = JSON.stringify({ visitor: sessionStorage.visitor, faults } satisfies Told);
    const { text, next }: Answer = await (await fetch('visit', { method: 'POST', body })).json();
    sign.textContent = text;
    return next;
  }

  async function begin(): Promise<ReturnType<typeof Make>> {
    for (const end = Date.now() + PATIENCE; document.body?.classList.contains('waiting') ?? true; ) {
      if (Date.now() > end) throw new Error('the game does not start');
      await new Promise((done) => setTimeout(done, 50));
    }
    const viewer = makeViewer(await findGame(), PATIENCE);
    await viewer.toHome();
    return viewer;
  }

  let viewer: ReturnType<typeof Make> | undefined;
  for (let level = await tell(); level !== null; ) {
    try {
      viewer ??= await begin();
      await viewer.show(level);
    } catch (error) {
      faults.add((error as Error).message);
    }
    level = await tell([...faults]);
    if (faults.size && level !== null) return location.reload(); // or the next level would be blamed too
  }
}
