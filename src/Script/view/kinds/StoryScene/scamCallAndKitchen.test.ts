/*
 * Plays two levels by gesture: a phone call in which things are pushed, held and tapped, and a
 * kitchen in which ingredients are dragged together. The call's tests find the limits of each
 * gesture and the order that leads to the reveal; the kitchen's read the finished dishes from
 * their icons.
 */
import { describe, expect, test } from 'vitest';
import { game, Sprite } from '#engine';
import type { Level_301 } from '#script/view/levels/level301/script.ts';
import type { Level_309 } from '#script/view/levels/level309/script.ts';
import { finger, play, run, touch } from '#test/playing.ts';

describe('the scam call', () => {
  async function inCall(): Promise<Level_301> {
    const { level } = await play<Level_301>(301);
    run(2);
    touch(level, '手机弹窗');
    run(6.3);
    return level;
  }
  // Moves sideways only; a negative `dx` goes to the left.
  function swipe(level: Level_301, part: string, dx: number): void {
    const { x, y } = level.part(part).toWorld();
    finger({ x, y }, { x: x + dx, y });
  }
  // The finger stays in place, so only the length of the press decides: 0.9 seconds are too short,
  // 1.1 are enough further below.
  function hold(level: Level_301, seconds: number): void {
    const { x, y } = level.part('场景3/翻转按钮').toWorld();
    game.world.touches.down(x, y);
    run(seconds);
    game.world.touches.up(x, y);
  }

  // The cup falls to the left only, and its limit lies between 4 and 6 px.
  test.each<[string, (level: Level_301) => void, string, boolean]>([
    ['the cup pushed 4 px', (level) => swipe(level, '杯子', -4), '杯子/倒', false],
    ['the cup pushed to the right', (level) => swipe(level, '杯子', 40), '杯子/倒', false],
    ['the cup pushed 6 px', (level) => swipe(level, '杯子', -6), '杯子/倒', true],
    ['a short press', (level) => hold(level, 0.9), '剧本', false],
    ['the mirror put elsewhere', (level) => touch(level, '镜子侧', '路由器'), '镜子', false],
  ])('%s', async (_, gesture, part, shown) => {
    const level = await inCall();
    gesture(level);
    expect(level.part(part).shown).toBe(shown);
  });

  // "路由器弹窗" is left untapped until the end: with everything else done, the reveal must still wait
  // for it.
  test('the reveal waits for the cards that have only come to light', async () => {
    const level = await inCall();
    const tap = (...parts: string[]): void => {
      for (const part of parts) {
        touch(level, part);
        run(4.3);
      }
    };
    touch(level, '镜子侧', '镜子');
    tap('镜子', '开关', '运动耳机', '抽屉', '抽屉打开', '路由器', '路由器', '手');
    swipe(level, '朋友动作', 20);
    run(3);
    swipe(level, '杯子', -20);
    run(3.2);
    hold(level, 1.1);
    tap('剧本', '银行卡');
    expect(level.part('全屏乱码').active).toBe(false);
    tap('路由器弹窗');
    expect(level.part('全屏乱码').active).toBe(true);
  });
});

describe('the kitchen', () => {
  test.each([
    ['a stranger goes back, the partner still cooks', '喜>锅 鸡翅>锅 丸子>锅', ['四喜丸子']],
    ['the kettle comes second', '猪肉>锅 开水瓶>锅', ['水煮肉片']],
    ['the kettle is refused', '喜>锅 开水瓶>锅 猪肉>锅', []],
    ['bamboo is not for the pot, nor meatballs for the boy', '竹子>锅 丸子>小孩 喜>锅 丸子>锅', ['四喜丸子']],
    ['the bamboo leaves the pot alone', '喜>锅 竹子>小孩 丸子>锅', ['四喜丸子', '竹笋炒肉']],
  ])('%s', async (_, moves, dishes) => {
    const { level } = await play<Level_309>(309);
    level.content.scale = 0.28; // all of it is in reach
    for (const move of moves.split(' ')) {
      touch(level, ...(move.split('>') as [string, string]));
      run(3);
    }
    // The first child of each entry is its icon, which is grey until the dish is made.
    const icons = level.prop.children.flatMap(({ children }) => children.slice(0, 1));
    expect(icons.filter((icon) => !icon.need(Sprite).grey).map(({ name }) => name)).toEqual(dishes);
  });

  // Of the 999 seconds, the three before the touch cost nothing and the one after it costs one.
  test('the clock waits for the first touch', async () => {
    const { level } = await play<Level_309>(309);
    run(3);
    touch(level, '锅');
    run(1);
    expect(level.time?.text).toBe('时间:998');
  });
});
