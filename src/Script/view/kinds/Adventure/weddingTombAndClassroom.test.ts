/*
 * Plays levels 282, 283 and 284 with taps, drags and simulated seconds, and checks what each
 * reports in `told`, plays in `heard` and keeps in its bag. `enter` brings a level past its
 * opening and hands back helpers; `withBag` adds the bag to them, and `classroom` the keypad and
 * the bolt. The seconds after an action decide how much of a skit has passed when the checks come.
 */
import { afterEach, describe, expect, test, vi } from 'vitest';
import { game } from '#engine';
import { GameEventName } from '#script/control/GameEventName.ts';
import { GameResourcesPath } from '#script/data/GameResourcesPath.ts';
import type { Adventure } from '#script/view/kinds/Adventure/Adventure.ts';
import type { BagAdventure } from '#script/view/kinds/Adventure/BagAdventure.ts';
import type { Level_284 } from '#script/view/levels/level284/script.ts';
import { finger, play, run, touch } from '#test/playing.ts';

afterEach(() => void vi.restoreAllMocks());

/** The level once the player has dared, and the first line is over. */
async function enter<L extends Adventure>(id: number) {
  const played = await play<L>(id);
  const { level, told } = played;
  played.dare(true);
  run(3.5);
  // Emptied in place, since the tests read this same array through `played`; a fresh one would
  // leave them the entries of the opening.
  told.length = 0;
  const tap = (part: string, seconds = 0): void => {
    touch(level, part);
    run(seconds);
  };
  // The offset is in units of the screen, so a caller with a distance of the scene has to scale it
  // first.
  const pull = (part: string, dx: number, dy = 0): void => {
    const { x, y } = level.part(part).toWorld();
    finger({ x, y }, { x: x + dx, y: y + dy });
  };
  return { ...played, tap, pull };
}
async function withBag(id: number) {
  const played = await enter<BagAdventure>(id);
  const { level } = played;
  /** Uses a thing of the bag, however it got there. */
  const use = (thing: string, on: string, seconds: number): void => {
    // Put into the bag first, so that a test can skip the steps that would earn the thing.
    level.bag.hold(thing);
    touch(level, level.wuping.child(thing), on);
    run(seconds);
  };
  return { ...played, use, held: () => level.bag.things.map(({ name }) => name) };
}

describe('the haunted wedding', () => {
  test.each(['day', 'night'])('the bell before the rice loses by %s, and time is not up meanwhile', async (time) => {
    const { level, use, tap, told } = await withBag(282);
    if (time === 'night') tap('黑猫', 3.2);
    // Fewer than the five seconds that follow, so a clock still running would leave its mark in
    // `told` before the first check.
    level.timeDie = 2;
    use('铃铛', '留言', 5);
    expect([told, level.part('tips2').active]).toEqual([[], true]);
    run(0.5);
    expect(told).toEqual(['restart']);
  });

  test('the sword comes back before the blood, and wins ten seconds after it', async () => {
    const { level, use, tap, held, told } = await withBag(282);
    tap('黑猫', 3.2);
    use('桃木剑', '晚上棺材', 2.1);
    expect([held(), level.part('tips1').active]).toEqual([['桃木剑'], true]);
    use('黑狗血', '晚上棺材', 2.1);
    level.timeDie = 3;
    // The win must fall between 9.8 and 10.1 seconds after this drop, though the clock was set to
    // 3.
    use('桃木剑', '晚上棺材', 9.8);
    expect(told).toEqual([]);
    run(0.3);
    expect(told).toEqual(['open gamesucess']);
  });

  test('the jar holds one bottle, and the hammer keeps its place through a night', async () => {
    const { use, tap, held } = await withBag(282);
    tap('八卦镜', 1);
    use('锤子', '白天瓦罐', 2);
    use('水瓶', '宁采臣', 4.2);
    use('锤子', '白天瓦罐', 2);
    tap('黑猫', 3.2);
    // By night the hammer is missing; by day it is back between the mirror and the bottle, not at
    // the end.
    expect(held()).toEqual(['八卦镜', '空瓶']);
    tap('黑猫', 1.1);
    expect(held()).toEqual(['八卦镜', '锤子', '空瓶']);
  });

  test('the sealed door only knocks, and the hand must be pulled far', async () => {
    const { use, tap, pull, held, heard } = await withBag(282);
    tap('黑猫', 3.2);
    tap('晚上门', 0.6);
    expect(heard.at(-1)).toBe('敲门声');
    use('童子尿', '晚上门', 2.6);
    tap('晚上门', 4.2);
    // The factor turns units of the scene into units of the screen: 79 becomes 47.4 and 82 becomes
    // 49.2, and the distance that counts lies between. -90 is farther, but goes the wrong way.
    const after = (dx: number): string[] => {
      pull('晚上屋里/门洞/鬼手', dx * 0.6);
      run(1);
      return held();
    };
    expect([after(-90), after(79), after(82)]).toEqual([[], [], ['玩偶']]);
  });
});

describe('the tomb', () => {
  const steps = {
    bind: ['卫生纸', '妹子', 0.1],
    mark: ['朱砂', '棺材盖', 1.6],
    pry: ['十字镐', '棺材盖', 3],
    lock: ['十字镐', '门锁', 3.1],
    charge: ['炸药', '门', 0.1],
  } as const;
  // The lock may come before or after the lid, but `pry` wants both `bind` and `mark` before it:
  // without `bind` the level restarts, and without `mark` nothing ends. The talisman loses right
  // after `lock bind`, yet not after `bind lock`, where 3.1 more seconds have gone by since the
  // binding. An empty list means neither win nor loss.
  test.each([
    ['lock bind mark pry', ['open gamesucess']],
    ['bind mark pry lock', ['open gamesucess']],
    ['bind pry lock', []],
    ['mark pry', ['restart']],
    ['lock talisman', ['restart']],
    ['lock bind talisman', ['restart']],
    ['bind lock talisman', []],
    ['charge candle', ['restart']],
  ])('%s ends in %j', async (road, end) => {
    const { level, use, tap, told } = await withBag(283);
    for (const step of road.split(' ')) {
      if (step === 'talisman') tap('符咒');
      else if (step === 'candle') touch(level, '烛台', '炸药');
      else use(...(steps[step as keyof typeof steps] as readonly [string, string, number]));
    }
    run(5.2);
    expect(told).toEqual(end);
  });

  test('the rat dodges the shovel and not the swatter, and she eats it only raw', async () => {
    const { level, use, heard } = await withBag(283);
    use('铲子', '老鼠', 3.7);
    use('苍蝇拍', '老鼠', 1);
    touch(level, '死老鼠', '烛台');
    run(0.3);
    touch(level, '烤老鼠', '妹子');
    expect(heard.filter((sound) => sound.startsWith('我'))).toEqual(['我好像饿了', '我不吃熟的']);
  });
});

describe('the classroom', () => {
  const BESIDE = { x: 30, y: 100 };
  async function classroom() {
    const played = await enter<Level_284>(284);
    const { level, tap } = played;
    const type = (code: string): void => {
      for (const digit of code) tap(`alertMimasuo/btns/${digit}`);
    };
    const unbolt = (held: number, way: number): void => {
      const { x, y } = level.part('门锁/门栓').toWorld();
      game.world.touches.down(x, y);
      run(held);
      game.world.touches.move(x + way * 0.55, y);
      run(0.05);
      game.world.touches.up(x + way * 0.55, y);
    };
    return { ...played, type, unbolt };
  }

  // The full code restarts the level, and a seventh digit changes nothing. Five digits, or the
  // full code with `zhiwen`, fail the check, so that sound is expected just where `told` stays
  // empty.
  test.each([
    ['736081', '确定', ['restart']],
    ['7360815', '确定', ['restart']],
    ['73608', '确定', []],
    ['736081', 'zhiwen', []],
  ])('%s and %s end in %j', async (code, key, end) => {
    const { tap, type, told, heard } = await classroom();
    tap('密码锁', 0.3);
    type(code);
    tap(`alertMimasuo/${key}`, 4.7);
    expect([told, heard.includes('验证失败')]).toEqual([end, end.length === 0]);
  });

  test('a keypad that is closed during its check opens empty and ready', async () => {
    const { tap, heard } = await classroom();
    tap('密码锁', 0.3);
    tap('alertMimasuo/确定');
    // Closes the keypad while its check is under way; the seconds that follow give a late result
    // time to be heard.
    finger(BESIDE);
    run(1.1);
    tap('密码锁', 1);
    expect([heard.includes('斧头砍门'), heard.includes('验证失败')]).toEqual([true, false]);
  });

  test('the bat on the lamp loses, and time is not up meanwhile', async () => {
    const { level, told } = await classroom();
    level.gameTime = 2;
    touch(level, '棒球棍', '灯');
    run(4.7);
    expect(told).toEqual(['restart']);
  });

  test.each([true, false])('when time is up and a video is watched: %s', async (watched) => {
    const { level, told, dare } = await classroom();
    level.gameTime = 0.5;
    run(1);
    dare(watched);
    run(4.1);
    expect(told).toEqual(watched ? ['open gameconfirm'] : ['open gameconfirm', 'restart']);
    expect(level.gameTime > 95).toBe(watched);
  });

  // Both conditions count: 0.5 seconds are too short even for a long pull, and after 1.1 seconds
  // 29 is too little while 32 is enough. `unbolt` scales these two to 15.95 and 17.6 on the
  // screen.
  test.each([
    [0.5, 50, []],
    [1.1, 29, []],
    [1.1, 32, ['open gamesucess']],
  ])('the bolt held %d s and pulled by %d ends in %j', async (held, way, end) => {
    const { level, unbolt, told } = await classroom();
    unbolt(held, way);
    if (end.length) level.gameTime = 1;
    run(4.1);
    expect(told).toEqual(end);
  });

  test('the bashing is fast in the last seconds; a video calms it, and the hint stops the bar', async () => {
    const { level, tap, heard } = await classroom();
    const bashesIn = (seconds: number): number => {
      heard.length = 0;
      run(seconds);
      return heard.filter((sound) => sound === '撞门').length;
    };
    level.gameTime = 14;
    expect(bashesIn(3.5)).toBe(4);
    tap('addTimeBtn');
    game.events.emit(GameEventName.POP_CHANG_OPEN, GameResourcesPath.gametip);
    // 14 less 3.5 leaves 10.5, and the video adds about 60. A clock that ran on through the second
    // 3.5 seconds would show about 67. The bashes stand first in the array, so that time has
    // passed before the clock is read.
    expect([bashesIn(3.5), Math.floor(level.gameTime)]).toEqual([1, 70]);
  });

  test('the poem is read only between the open boards, and not through the eraser', async () => {
    const { level, tap, pull } = await classroom();
    tap('密码锁', 0.3);
    finger(BESIDE);
    const opens = (part: string): boolean => {
      tap(part, 0.3);
      return level.part('alertTexie').active;
    };
    expect(opens('绝句')).toBe(false);
    pull('黑板1', -80);
    pull('黑板2', 80);
    run(0.2);
    const { x, y } = level.part('黑板擦').toWorld();
    finger({ x, y: y + 6 });
    expect([level.part('alertTexie').active, opens('绝句')]).toEqual([false, true]);
  });

  test('the lectern gains time once, and is in the way of the bolt', async () => {
    const { level, pull } = await classroom();
    const before = level.gameTime;
    const widths = [-200, 200, -200].map((dx) => {
      pull('讲台', dx);
      run(0.3);
      return level.part('门锁/门栓').width > 0;
    });
    // Three waits of 0.3 seconds cost 0.9, so one gain of 10 shows as 9.1 and rounds to 9; a
    // second gain would make it about 19.
    expect([widths, Math.round(level.gameTime - before)]).toEqual([[false, true, false], 9]);
  });
});
