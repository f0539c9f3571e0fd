/*
 * Checks that the level named by the hint popup has a picture for each of its hint pages.
 */
import { expect, test } from 'vitest';
import { game } from '#engine';
import { AutoLoadGameTis } from '#script/view/popup/gametip/AutoLoadGameTis.ts';
import { ready } from '#test/playing.ts';

test('it has every page that the hint popup looks for', async () => {
  const { levelNum, answerNum } = new AutoLoadGameTis();
  await ready(levelNum);
  const bundle = game.assets.get(`level${levelNum}`);
  // Pages count from 1. Without a bundle the value is undefined, which fails the test too.
  for (let k = 1; k <= answerNum; k++) expect(bundle?.has('pictures', `tis/level${levelNum}Tis_${k}`)).toBe(true);
});
