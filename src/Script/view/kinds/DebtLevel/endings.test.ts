/*
 * Plays a small debt level built by hand and checks when its lines are said and how it ends.
 * `debt` builds the level with whatever entries and options a case needs, a touch sets things
 * going, and `follow` then lets eight seconds pass and turns the log into entries with their
 * times. Lines, endings and the stopping of the music share that one log, so their order can be
 * compared as well. The last test leaves the log aside and counts how often a heavy thing gives
 * way.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { Label, Skeleton } from '#engine';
import { MySoundMag } from '#script/control/MySoundMag.ts';
import { GlobalData } from '#script/data/GlobalData.ts';
import { DebtLevel, type EndOptions } from '#script/view/kinds/DebtLevel/DebtLevel.ts';
import type { PriceEntry } from '#script/view/kinds/DebtLevel/DebtLevelData.ts';
import { slide } from '#script/view/kinds/DebtLevel/tools.ts';
import { playBare, put, run, touch } from '#test/playing.ts';

// The switch is global, and the table of several lines turns it off for one of its cases.
afterEach(() => void (GlobalData.gmConfig.isOpenHQTalk = true));

/**
 * Takes 92 off the debt of 100. The 8 that are left just pass with a `minMoney` of 8 and just fail
 * with 7.
 */
const coin = { name: '硬币', price: 92, str: '捡的' };
const closing = { name: '失败', str: '不够' };

/** Two people, a debt of 100, and one thing to find. */
function debt(priceData: PriceEntry[], options: Partial<DebtLevel> = {}) {
  vi.spyOn(console, 'error').mockReturnValue(); // it has no icons
  return playBare(DebtLevel, (root) => {
    const showMask = put(root, 'showMask', 0, 0, 750);
    const showImg = put(showMask, 'showImg', 0, 0, 750);
    put(put(showImg, '硬币', 0, -200, 100), 'Circle').active = false;
    // The first of the two also says lines that name nobody, such as that of the coin.
    const dragonBoneArray = ['甲', '乙'].map((name, i) => put(showImg, name, i * 400 - 200, 0, 100).add(Skeleton));
    const speakItem = put(root, 'speakItem');
    put(speakItem, 'bg');
    speakItem.active = false;
    return {
      eventNode: showMask,
      showMask,
      showImg,
      dragonBoneArray,
      speakItem,
      speeches: put(root, 'speeches', 0, 0, 750),
      moneyLabel: put(put(root, '医药费'), 'moneyLabel').add(Label),
      needMoney: 100,
      answerCount: 1,
      levelJsonData: { priceData, soundTime: { 捡的: 3, 不够: 1 } },
      ...options,
    };
  });
}
/** What is heard from now on, with the half second in which it comes. */
function follow(log: string[]): string[] {
  const timed: string[] = [];
  // Puts each look 0.1 seconds past the half second, so that what is due at 3 is already in the
  // log when 3 is read.
  run(0.1);
  for (let time = 0; time < 8; time += 0.5) {
    timed.push(...log.splice(0).map((what) => `${time} ${what}`));
    run(0.5);
  }
  return timed.filter((what) => what !== '0 成功');
}

// The times add up from the lengths in the data: 捡的 takes 3 seconds, 不够 takes 1, and 偷的, which has
// no length there, takes the usual 2. So the closing line comes at 3 and the restart at 4. Of a
// `delayTime` of 3.7 only the whole seconds count: 3 + 3 = 6.
test.each<[what: string, entries: PriceEntry[], end: EndOptions, options: Partial<DebtLevel>, log: string[]]>([
  ['as usual', [coin, closing], {}, {}, ['0 捡的', '3 不够', '4 restart']],
  ['without a last word', [coin], {}, {}, ['0 捡的', '3 restart']],
  ['the later of two entries, and a line of unknown length', [coin, { ...coin, str: '偷的' }], {}, {}, ['0 偷的', '2 restart']],
  ['with enough to spare', [coin], {}, { minMoney: 8 }, ['0 捡的', '3 open gamesucess']],
  ['with one too few', [coin], {}, { minMoney: 7 }, ['0 捡的', '3 restart']],
  ['after the whole seconds of a skit', [coin], {}, { minMoney: 8, delayTime: 3.7 }, ['0 捡的', '6 open gamesucess']],
  ['tested first', [coin, closing], { testsFirst: true, stopsMusic: true }, {}, ['0 不够', '1 quiet', '1 restart']],
  ['tested first, without a last word', [coin], { testsFirst: true }, {}, ['3 restart']],
  ['tested first, and won', [coin], { testsFirst: true, stopsMusic: true }, { minMoney: 8 }, ['0 捡的', '3 open gamesucess']],
  ['without a bubble', [coin, closing], { bubble: false, restartsAfter: 2 }, {}, ['0 捡的', '3 不够', '5 restart']],
])('it ends %s', (_, entries, end, options, wanted) => {
  const { level, log } = debt(entries, { end, ...options });
  // Goes into the same log as the lines and the endings, so that its place among them is checked
  // too.
  vi.spyOn(MySoundMag.instance, 'stopBGM').mockImplementation(() => void log.push('quiet'));
  touch(level, '硬币');
  expect(follow(log)).toEqual(wanted);
}); // biome-ignore format: a table

const quarrel = [
  { name: '点击甲', strs: ['甲|不够', '乙|捡的', '甲|还我'] },
  { name: '点击乙', str: '别吵', sayGuyName: '乙' },
];

// The first line takes 1 second and the second 3, hence 0, 1 and 4. Without a bubble `follow`
// finds nobody speaking and drops the rest. A second tap on the same speaker stops his old sequel,
// so 捡的 comes once and not twice.
test.each<[what: string, talk: DebtLevel['talk'], on: boolean, taps: string[], bubbles: number, log: string[]]>([
  ['follow one another', {}, true, ['甲'], 1, ['0 不够', '1 捡的', '4 还我']],
  ['are cut off by another speaker', {}, true, ['甲', '乙'], 1, ['0 不够', '0 别吵']],
  ['go on beside him where nobody is silenced', { silences: false }, true, ['甲', '乙'], 2, ['0 不够', '0 别吵', '1 捡的', '4 还我']],
  ['begin anew in the same bubble', { silences: false }, true, ['甲', '甲'], 1, ['0 不够', '0 不够', '1 捡的', '4 还我']],
  ['end after the first without bubbles', {}, false, ['甲'], 0, ['0 不够']],
  ['go on where the switch is not obeyed', { obeysSwitch: false }, false, ['甲'], 1, ['0 不够', '1 捡的', '4 还我']],
])('several lines %s', (_, talk, on, taps, bubbles, wanted) => {
  // Has to come before the level is built, because `Dialogue` reads the switch once, in its
  // constructor.
  GlobalData.gmConfig.isOpenHQTalk = on;
  const { level, log } = debt(quarrel, { talk });
  for (const who of taps) touch(level, who);
  // The bubbles are counted first, before `follow` lets time pass and they go.
  expect([level.speeches.children.length, follow(log)]).toEqual([bubbles, wanted]);
}); // biome-ignore format: a table

test('something heavy gives way to a push of more than 80 px the right way, and rests after one that fails', () => {
  const { level } = debt([], { propCooldown: 0.5 });
  const gives = vi.fn();
  slide(level, '甲', 'right', gives);
  const { x, y } = level.part('甲').toWorld();
  // In turn: the wrong way; exactly 80, which is not enough; 81 at once, refused because the
  // failed push still has its rest; 81 after 0.6 seconds, longer than the rest of 0.5, which
  // succeeds; and one more, which changes nothing. The expected numbers are running totals.
  const pushes = [[-100, 0.6], [80, 0], [81, 0.6], [81, 0.6], [81, 0]]; // biome-ignore format: how far, and the pause after it
  const given = pushes.map(([way = 0, pause = 0]) => {
    touch(level, { x, y }, { x: x + way, y });
    run(pause);
    return gives.mock.calls.length;
  });
  expect(given).toEqual([0, 0, 0, 1, 1]);
});
