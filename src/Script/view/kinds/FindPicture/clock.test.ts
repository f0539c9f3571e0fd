/** What the clock charges for, and what it offers when it has run out. */
import { expect, test } from 'vitest';
import type { FindPicture } from '#script/view/kinds/FindPicture/FindPicture.ts';
import { ready, run, touch } from '#test/playing.ts';

// The clock is started by hand, so no touch has to come first. 121 s is one past the two minutes,
// and comparing the whole list also fails on a second offer.
test.each([194, 198, 201, 202, 207, 211, 214, 226, 241, 253, 270, 274])(
  '%i: when the two minutes are up, more are offered',
  async (id) => {
    const { level, events } = await ready<FindPicture>(id);
    level.gameStartFlag = true;
    run(121);
    expect(events).toEqual(['open gameconfirm']);
  },
);

test.each([
  [49, '墙', 5],
  [181, '柜门', 0],
  [182, '女鬼', 0],
  [182, '皮球点', 5],
  [198, '点击搓牌', 0],
  [201, '孕妇', 0],
  [202, '敲门', 0],
  [207, '手机', 0],
  [211, 'DJ', 0],
  [211, '黛玉倒拔垂杨柳', 0],
  [214, '滚筒', 0],
  [226, '门2', 0],
  [232, '壁灯', 5],
  [241, '小鱼干', 0],
  [253, '盖', 0],
  [270, '挖石油', 0],
  [274, '天花板', 0],
])('%i: a tap on %s costs %i s', async (id, thing, cost) => {
  const { level } = await ready<FindPicture>(id);
  // A level's first miss is free. With the flag already up the very first tap is charged, so a
  // miss shows as 5 and a 0 really means that the tap cost nothing.
  level.gameStartFlag = true;
  const before = level.timeDie;
  touch(level, thing);
  expect(before - level.timeDie).toBe(cost);
});
