/** A line for the browser's console, at its verbose level. Without a screen nothing is written. */
export function trace(...words: unknown[]): void {
  if (!import.meta.env.SSR) console.debug(...words);
}
