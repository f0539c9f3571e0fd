import type { Player } from '#workbench';

/** Turns each wheel to its word, tap by tap, and says the phrase. */
export async function say(p: Player, words: readonly string[]): Promise<void> {
  await p.ready();
  for (const [i, word] of words.entries()) {
    const wanted = p.find(`wheel${i}/content/${word}`);
    while (Math.abs(wanted.y) > 1) {
      await p.tap(p.beside(`wheel${i}`, 0, Math.sign(wanted.y) * 80));
      await p.wait(0.3);
    }
  }
  await p.tap('saoHuaBtn');
}
