import type { Player } from '#workbench';

/** Taps the cover away and gives these answers. Those with a '!' before them are worth a picture. */
export async function answerAll(p: Player, ...answers: readonly string[]): Promise<void> {
  await p.tap('startView');
  for (const [i, marked] of answers.entries()) {
    const answer = marked.replace('!', '');
    await p.waitFor(`answerFather/${answer}`);
    await p.wait(0.4);
    if (answer !== marked) await p.shot(`question${i + 1}`);
    await p.tap(`answerFather/${answer}`);
    if (!p.sees('解说')) continue;
    await p.wait(1.4);
    if (i < 2) await p.shot(`explained${i + 1}`);
    await p.tap('nextGameBtn');
  }
}
