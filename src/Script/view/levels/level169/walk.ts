/*
 * Types and deletes a glyph, then decodes every message in order, waiting out the verdict, which
 * blocks the keys, after each.
 */
import { walk } from '#workbench';
import { chat } from './data.ts';

export default walk(async (p) => {
  await p.tap('touchNode/好');
  await p.tap('deleteBtn');
  for (const [i, { answer }] of chat.Data.entries()) {
    for (const glyph of answer) await p.tap(`touchNode/${glyph}`);
    // Takes shots at i = 3, 5 and 7, before the answer is submitted.
    if (i % 2 && i > 1) await p.shot(answer.join(''));
    await p.tap('submitBtn');
    await p.wait(1);
  }
});
