import { expect, test } from 'vitest';
import { Label } from '#engine';
import { carry, press } from '#test/kinds/items.ts';
import { ready, run, touch } from '#test/playing.ts';
import type { Level_285 } from './script.ts';

const CLUB = '高尔夫球杆移动';

test('a cheap thing among the ten loses, and an eleventh that was on its way is not counted', async () => {
  const { level, events } = await ready<Level_285>(285);
  press(level, '妇女', '赖总', '香槟', '果盘', '麦克风', '金项链', '电视开', '音响', '烟灰缸', '老赖杯显示');
  touch(level, 'content2/点击电视');
  run(0.6);
  carry(level, CLUB, '点击赖总');
  carry(level, CLUB, '点击赖总');
  press(level, '盖子');
  run(1.1);
  expect(level.mSelectNum).toBe(9);
  press(level, '打火机显示', '钙奶');
  run(1.8);
  expect([level.mSelectNum, level.mNum, level.labNum.string, events]).toEqual([10, 135400, 135400, []]);
  expect(level.part('wupingBox/10/levelItem/labName').need(Label).text).toBe('钙奶');
  run(0.3);
  expect(events).toEqual(['restart']);
});

test('what lay behind the picture is there once', async () => {
  const { level } = await ready<Level_285>(285);
  carry(level, CLUB, '画破');
  press(level, '钱');
  carry(level, CLUB, '画破');
  expect([level.mSelectNum, level.part('点击钱').active]).toEqual([1, false]);
});

test('who speaks twice in a row comes to rest again, as he is by then', async () => {
  const { level } = await ready<Level_285>(285);
  press(level, '赖总', '赖总');
  run(2.1);
  expect(level.doll('点击赖总').animation).toBe('daiji');
  press(level, '赖总');
  carry(level, CLUB, '点击赖总', 2.1);
  expect(level.doll('点击赖总').animation).toBe('daiji_tutou');
});
