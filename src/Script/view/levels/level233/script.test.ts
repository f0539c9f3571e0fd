/*
 * Plays the level by written steps, where a > b drags a onto b, and checks the losing moves, the
 * return to the pond and the win.
 */
import { expect, test } from 'vitest';
import { GlobalData } from '#script/data/GlobalData.ts';
import type { Level_233 } from '#script/view/levels/level233/script.ts';
import { expectLost, use } from '#test/kinds/props.ts';
import { play, run } from '#test/playing.ts';

/**
 * The way through the room, needed before any step in the yard can work.
 */
const YARD = '马桶 锤子>马桶 泡沫水>大嫂手 大嫂手';

// The seconds repeat what each losing method passes to ShowGameFailView().
test.each([
  ['锤子>马桶', 4],
  ['马桶 锤子>马桶 锤子>马桶', 4],
  ['锤子>大嫂手', 3],
  ['钥匙>电箱 电箱', 2.5],
  ['电箱 钥匙>电箱 电闸线>补电闸线', 3],
  [`${YARD} 救生衣>大叔`, 3],
  [`${YARD} 车盖 冻鱼>车盖 电瓶>抽水机`, 2],
  [`${YARD} 吊车绳子 绳子>大叔 石头>绳子 绳子>大嫂水里`, 5.5],
  [`${YARD} 小伙>池塘里`, 4.5],
])('%s loses, after %f seconds', (steps, after) => expectLost(233, steps, after));

// The second play has no room steps, so it passes only if the flag was kept.
test('whoever has reached the pond begins there again, until he wins', async () => {
  use((await play<Level_233>(233)).level, YARD);
  run(2);
  const { level, events } = await play<Level_233>(233);
  use(level, '石头 石头>车轮 石头 车轮>大嫂水里 救生衣>大叔', 1);
  run(2.1);
  expect([events, GlobalData.isSceneGame_233]).toEqual([['open gamesucess'], false]);
});
