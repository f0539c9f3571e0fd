/*
 * Plays whole levels by touch in simulated time and checks how each choice ends. A test starts a
 * level with `play`, moves time on with `run`, and then reads `told` for outcomes, `heard` for
 * sounds, or the state of the level's parts. The helpers at the top wait for parts and time an
 * outcome; the nights build on them, while the stream, the gym and the quarrel send their touches
 * directly. Since time passes only in `run`, the seconds in the tables are exact to within the
 * margins of the helpers.
 */
import { describe, expect, test } from 'vitest';
import { game, Label, type Node } from '#engine';
import type { StoryScene } from '#script/view/kinds/StoryScene/StoryScene.ts';
import { LevelData, ON_AIR } from '#script/view/levels/level302/data.ts';
import type { level_302 } from '#script/view/levels/level302/script.ts';
import type { Level_308 } from '#script/view/levels/level308/script.ts';
import { FRAME, type Played, play, run, touch } from '#test/playing.ts';

/**
 * Near the foot of the screen, halfway across its width of 750: a touch here closes an open page.
 */
const BACKDROP = { x: 375, y: 20 };

/** Waits until a part answers. */
function awaited(level: StoryScene, path: string): Node {
  // The slash in front makes whole names match: "按钮" does not find a node whose name merely ends
  // so. A path holds one name or a parent and a name; a longer one would never match.
  const answers = (node: Node) =>
    `/${node.parent?.name}/${node.name}`.endsWith(`/${path}`) && node.shown && node.listens('touchend');
  // 400 looks, 0.1 seconds apart, give a part 40 seconds of the game to answer.
  for (let i = 0; i < 400; i++) {
    const node = [...level.node.walk()].find(answers);
    if (node) return node;
    run(0.1);
  }
  throw new Error(`"${path}" never answers`);
}
/** Taps parts as their turn comes, and closes the pages that they open. */
function tapAll(level: StoryScene, ...paths: string[]): void {
  // After the last tap it returns at once unless a page is open, so that a caller can measure time
  // from that tap.
  for (const [i, path] of paths.entries()) {
    const node = awaited(level, path);
    run(0.6); // the view comes to rest
    touch(level, node);
    if (i === paths.length - 1 && !level.alertTX?.active) return;
    run(0.3);
    if (level.alertTX?.active) touch(level, BACKDROP);
  }
}
/** It happens so many seconds from now, and not earlier. */
function expectIn({ told }: Played<StoryScene>, seconds: number, what: string): void {
  // For 1.5 seconds, it must not have happened at 1.35, and at 1.65 it must be the latest thing
  // told; anything told after it fails too.
  run(seconds - 0.15);
  expect(told).not.toContain(what);
  run(0.3);
  expect(told.at(-1)).toBe(what);
}

describe('nights with rules', () => {
  // The taps that keep the player alive, in the order in which the night asks for them. A test
  // takes the first few and then leaves the path: two steps of 312 are the rules and "油门", after
  // which "5站" is a trap. A part may stand here twice, as its turn comes twice.
  const safe = {
    312: ['scene2/规则', '油门', '路线牌', '按钮', '油门', '刹车', 'scene3/夹子', '手机'],
    315: ['scene1/规则', '人影', '包', '喷雾', 'scene4/手机', '右路', '铁钳', '猫', '路牌', '路障', '小巷'],
  };
  async function night(id: keyof typeof safe, steps: number): Promise<Played<StoryScene>> {
    const story = await play<StoryScene>(id);
    story.dare(true);
    tapAll(story.level, ...safe[id].slice(0, steps));
    return story;
  }

  // The columns are the level, the safe taps before the trap, the trap, the seconds from its tap
  // to the restart, and whether chewing is heard by then.
  test.each([
    [312, 1, '停车等待', 4.5, true],
    [312, 2, '5站', 3.5, true],
    [312, 2, '不知道', 3.5, true],
    [312, 3, '车外/行李女', 1.5, true],
    [312, 4, '后视镜', 2.5, true],
    [312, 6, '车内/屁股女', 1.5, true],
    [312, 7, 'scene2/开门', 1.5, true],
    [315, 1, '搭车1', 1.5, false],
    [315, 1, '搭车2', 3.5, false],
    [315, 2, '回头1', 1.5, true],
    [315, 2, '回头2', 1.5, true],
    [315, 4, '左路', 1.5, false],
    [315, 6, '垃圾桶', 1.5, true],
    [315, 7, '饭盒', 4.5, true],
    [315, 10, '男友', 1.5, false],
  ] as const)('%i after %i safe taps ends with "%s", and says why', async (id, steps, trap, seconds, eaten) => {
    const story = await night(id, steps);
    tapAll(story.level, trap);
    // The sounds of the safe taps are dropped, so that only what follows the trap can count as
    // chewing.
    story.heard.length = 0;
    expectIn(story, seconds, 'restart');
    expect(story.heard.includes('咀嚼声')).toBe(eaten);
    const why = story.level.part('alertSB/原因');
    expect([why.shown, why.need(Label).text !== '']).toEqual([true, true]);
  });

  // `first` is a part of the choice whose countdown is meant: the time runs from the moment it
  // answers. The last column counts the heartbeats of the whole night, as `heard` is not emptied
  // here.
  test.each([
    [312, 4, '后视镜', 7.5, 5],
    [315, 8, '路牌', 11.5, 11],
  ] as const)('the countdown of %i runs out, also under the rules', async (id, steps, first, seconds, heartbeats) => {
    const story = await night(id, steps);
    awaited(story.level, first);
    touch(story.level, 'gzBtn');
    // `awaited` looks every 0.1 seconds and may find the choice that much late; half of it is
    // taken off.
    expectIn(story, seconds - 0.05, 'restart');
    expect(story.level.alertTX?.active).toBe(true);
    expect(story.heard.filter((sound) => sound === '心跳声')).toHaveLength(heartbeats);
  });

  // The drag begins on the road and ends 40 higher. The tap after it shows that the road was open
  // all along.
  test('a finger that moves the scene takes no road', async () => {
    const { level } = await night(315, 4);
    awaited(level, '左路');
    const { x, y } = level.part('左路').toWorld();
    touch(level, '左路', { x, y: y + 40 });
    expect(level.busy).toBe(false);
    touch(level, '左路');
    expect(level.busy).toBe(true);
  });

  // All eleven safe taps are done. One tap earlier "男友" is a trap, so a restart among the outcomes
  // would mean that he still counts.
  test('the boyfriend cannot undo the way home', async () => {
    const { level, told } = await night(315, 11);
    touch(level, '男友');
    run(3);
    expect(told).toEqual(['open choiceView', 'open gamesucess']);
  });
});

describe('the live stream', () => {
  // Presses for some seconds, then pulls down by `way`. The frame between move and release lets
  // the game see the move on its own.
  function pull(fridge: Node, seconds: number, way: number): void {
    const { x, y } = fridge.toWorld();
    const { touches } = game.world;
    touches.down(x, y);
    run(seconds);
    touches.move(x, y - way);
    run(FRAME);
    touches.up(x, y - way);
    run(0.6);
  }

  // The first pull is long and hard enough but comes before the parts of `ON_AIR` are touched, so
  // it must not count. Later 0.8 seconds are too short, a way of 40 is too little, and a tap on
  // the standing door does nothing. Of two good pulls only the first makes it fall, and
  // `answerNum` goes from 6 to 7 only with the tap after that.
  test('the fridge door falls once, on its own map, for a long and hard pull; only then the fridge counts', async () => {
    const { level, heard } = await play<level_302>(302);
    const fridge = level.part('map2/坏冰箱');
    const falls = (): number => heard.filter((sound) => sound === '蹦').length;
    run(0.3);
    pull(fridge, 1.2, 80);
    for (const name of ON_AIR) touch(level, name);
    run(7);
    expect(level.part('progressNode').need(Label).text).toBe('(0/9)');
    pull(fridge, 0.8, 80);
    pull(fridge, 1.2, 40);
    touch(level, fridge);
    expect([falls(), level.answerNum]).toEqual([0, 6]);
    pull(fridge, 1.2, 80);
    pull(fridge, 1.2, 80);
    expect([falls(), level.answerNum]).toEqual([1, 6]);
    touch(level, fridge);
    expect(level.answerNum).toBe(7);
  });

  test('no bubble goes before its line is said', async () => {
    const { level } = await play<level_302>(302);
    // A voice may outlast its bubble by 0.2 seconds at most. Offenders are listed with both times,
    // so a failure names the line.
    const cut = LevelData.filter(({ str, soundTime }) => level.voice.seconds(str) > soundTime + 0.2);
    expect(cut.map(({ str, soundTime }) => [str, soundTime, level.voice.seconds(str)])).toEqual([]);
  });
});

describe('the gym', () => {
  /** Each is a tap, or a drag to the place after the arrow. */
  const coach = ['名片', 'alertTX/bg', '教练特写'];
  // The number is what `tzCount` has lost from 140 after all moves: two weak runs in a row leave
  // it at 138.
  test.each([
    ['a weak run counts once', ['主角>跑步机', '主角>跑步机'], 2],
    ['the cactus allows another', ['主角>跑步机', '仙人掌1>仙人掌2', '主角>跑步机', '主角>跑步机'], 17],
    ['the coach allows another ride', ['主角>单车', '主角>单车', ...coach, '主角>单车'], 23],
    ['the bench does nothing without her', ['主角>杠铃椅'], 0],
    [
      'and works with her, each time',
      [...coach, '教练>杠铃椅', '主角>杠铃椅', '主角>杠铃椅', '教练>杠铃椅', '主角>杠铃椅'],
      40,
    ],
    ['dumbbell and hug count once each', ['哑铃>主角', '哑铃>主角', ...coach, '教练>主角', '教练>主角'], 26],
    [
      'the pool can be left',
      ['主角>游泳池', '泳池特写/fh', '主角>游泳池', '泳池特写/sy>泳池特写/fh', '主角>游泳池'],
      15,
    ],
    ['the plan is signed once', ['计划表', 'alertJHB/bi>alertJHB/jhb', 'alertJHB/bi>alertJHB/jhb'], 25],
  ])('%s', async (_, moves, lost) => {
    const { level } = await play<Level_308>(308);
    run(0.6);
    // Each row begins with a tap on "主角". The 3.5 seconds after each move let its scene end; a
    // move made while the level is busy could be lost.
    for (const move of ['主角', ...moves]) {
      const [from = '', ...to] = move.split('>');
      touch(level, from, ...to);
      run(3.5);
    }
    expect([140 - level.tzCount, level.busy, level.part('主角').active]).toEqual([lost, false, true]);
  });
});

describe('the quarrel', () => {
  async function quarrel(): Promise<Played<StoryScene>> {
    const story = await play<StoryScene>(321);
    run(2.6);
    return story;
  }

  // The prop is first dropped on "男人", who must neither use it up nor start an ending; the seconds
  // run from the second drop.
  test.each([
    ['包包', '老婆', 4.7],
    ['保健品', '老妈', 4.7],
    ['鸡毛掸子', '小孩', 4.7],
  ])('%s for %s ends in a beating', async (prop, who, seconds) => {
    const story = await quarrel();
    touch(story.level, prop, '男人');
    touch(story.level, prop, who);
    expectIn(story, seconds, 'restart');
  });

  // Three props for two women make six tries, and the console in the bin is the seventh. Each
  // starts a fresh quarrel, ends without a restart and uses up its prop. The last sound heard
  // stands for the line, so seven different ones are needed.
  test('every other prop ends in a line of its own', async () => {
    const lines = new Set<string | undefined>();
    const tries = ['美容卡', '红包', '大饼'].flatMap(
      (prop) =>
        [
          [prop, '老婆'],
          [prop, '老妈'],
        ] as const,
    );
    for (const [prop, who] of [...tries, ['游戏机', '垃圾桶'] as const]) {
      const { level, heard, told } = await quarrel();
      touch(level, prop, who);
      run(3.3);
      expect([told, level.busy, level.part(prop).active]).toEqual([[], false, false]);
      lines.add(heard.at(-1));
    }
    expect(lines.size).toBe(7);
  });

  // Three knocks are needed, none too long after the one before: 4.8 seconds still count, 5.1 do
  // not. In the last row the knock after 5.1 seconds is the first of a new three, which the two
  // after it complete.
  test.each([
    [[4.8, 4.8], true],
    [[1, 5.1], false],
    [[1, 5.1, 1, 1], true],
  ])('knocks %j seconds apart bring the teacher: %s', async (gaps, comes) => {
    const { level } = await quarrel();
    for (const gap of [0, ...gaps]) {
      run(gap);
      touch(level, '门');
    }
    run(3.6);
    expect(level.part('场景2').active).toBe(comes);
  });
});
