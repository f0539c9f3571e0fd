/*
 * Checks the stroke-picking levels from the data up to the finished game. The first tests feed
 * written ways through the functions that expand them into stroke sets and join finds into further
 * characters. The others run whole levels, numbered ones or small ones built on the spot, by
 * tapping strokes, committing them and moving the clock forward. They read the result from the
 * level's count of finds, its answer places, the log, the tips and the events. A commit takes the
 * first character not yet found in the order of the data, so several tests depend on that order.
 */
import { expect, test } from 'vitest';
import { art } from '#art/kit/index.ts';
import { node } from '#art/prefab/index.ts';
import type { Node, Vec2 } from '#engine';
import { FindWordM } from '#script/view/kinds/PickStrokes/FindWordM.ts';
import { level_99 } from '#script/view/kinds/PickStrokes/level_99.ts';
import { level96 } from '#script/view/kinds/PickStrokes/level96.ts';
import type { PickStrokes } from '#script/view/kinds/PickStrokes/PickStrokes.ts';
import { withPairs } from '#script/view/kinds/PickStrokes/pairs/prefab.ts';
import { gridLevel, listLevel, strokeLevel } from '#script/view/kinds/PickStrokes/prefab.ts';
import { bars, setsOf } from '#script/view/kinds/PickStrokes/StrokeAnswerData.ts';
import { characterOf } from '#script/view/kinds/PickStrokes/walk.ts';
import { hands, strokeLevels, strokes } from '#test/kinds/strokes.ts';
import { finger, play, playPrefab, run } from '#test/playing.ts';

test('a way names runs of strokes, choices, and several characters', () => {
  // "6-8" is one choice and "1|4" is two, so the sets multiply to 1 × 2, and the final 5 joins
  // both.
  expect(setsOf('和 6-8 平 1|4 5').map(String)).toEqual(['和6,和7,和8,平1,平5', '和6,和7,和8,平4,平5']);
  // An id is combined only with later ones, so three strokes give three pairs and none comes twice
  // in reverse.
  expect(bars('平 1 4 和 2').二).toEqual(['èr', '平 1 平 4', '平 1 和 2', '平 4 和 2']);
});

test('two finds write others wherever they lie, but not where one character has been given as something else', () => {
  const finds = { 一: ['yī', '王 1|4'], 十: ['shí', '王 2 3', '叶 4 5'], 干: ['gān', '王 1-3'] } as const;
  // Joining runs twice. The first pass makes 十 from 一 and 丨, as '叶 5 王 4'; the second adds 一 at '王
  // 1' to that, which gives the last way of 土. '王 1-3' is missing there because those strokes are
  // all of one character and already given as 干.
  const all = withPairs(finds, { 丨: ['叶 5'] });
  expect(all.土).toEqual(['tǔ', '叶 4 叶 5 王 1', '王 2 王 3 王 4', '叶 4 叶 5 王 4', '叶 5 王 1 王 4']);
  // Known ways stay in front in their own spelling and new ones follow. A part such as 丨 helps to
  // write others but never becomes a find itself.
  expect([all.十, all.干?.[1], all.丨]).toEqual([[...finds.十, '叶 5 王 1', '叶 5 王 4'], '王 1-3', undefined]);
  // nor as another pair, unless nothing else writes that
  expect(all.士).toEqual(['shì', '叶 4 叶 5 王 1', '叶 4 叶 5 王 4', '叶 5 王 1 王 4']);
  // what they write, as 十 from 一 and 丨, writes others in turn
  expect(withPairs({ 口: ['kǒu', '和 6-8'], 一: ['yī', '平 1'] }, { 丨: ['平 5'] }).叶?.[1]).toBe(
    '和 6 和 7 和 8 平 1 平 5',
  );
  // All seven strokes lie in 和, so 呆, which is earlier in the table, claims them. 困 has no other
  // way and may therefore share them.
  const { 呆, 困 } = withPairs({ 口: ['kǒu', '和 6-8'], 木: ['mù', '和 2-5'] });
  expect(困?.[1]).toBe(呆?.[1]);
});

test('what whole parts write is read first, and takes nothing from what the pairs write', () => {
  // 才 and 八 are 扒, but also 丿 and 木, which 十 and 八 write
  const finds = { 十: ['shí', '相 1 2'], 才: ['cái', '相 1-3'], 八: ['bā', '亲 8 9'] } as const;
  // The pairs get there in two passes: 十 and 八 give 木, then 丿 and 木 give 禾.
  const all = withPairs(finds, { 丿: ['相 3'] });
  // The order of the keys matters too: a commit of these strokes finds 扒 first and 禾 only after
  // it.
  expect(Object.keys(all).filter((c) => all[c]?.includes('亲 8 亲 9 相 1 相 2 相 3'))).toEqual(['扒', '禾']);
});

test.each([
  [99, '怀 悟 1-3 空 4-7', '言 空 1 3 6 8 悟 8-10', '后 石 1-5 空 4', '休 石 2 3 空 4-7'],
  [
    101,
    '同 旺 1 2 4 5 财 1 2',
    '明 旺 1-6 财 1 2',
    '言 旺 1 2 4-6 8 财 4',
    '顶 旺 5 7 财 1-5 7',
    '项 旺 5 7 8 财 1-5 7',
  ],
  [103, '父 窗 4 5 10 11', '交 窗 1 3-5 10 11', '冬 窗 1 5 9-11', '向 窗 6-8 叶 1-3', '同 窗 7 8 叶 1-4'],
  [99, '音 空 1 3-6 8 悟 8-10', '站 空 1 3-5 8 悟 2 3 8-10', '国 空 1 3 6-8 悟 8-10'],
  [101, '周 旺 1 2 4 6-8 财 1 2', '损 旺 1 2 4 财 1-7', '者 旺 1-4 6-8 财 7'],
  [101, '再 旺 1 2 5-8', '国 旺 1-5 7 8 财 4'],
  [103, '言 窗 1 3 百 5 6 叶 1-3', '问 窗 1 7 8 叶 1-3', '图 窗 1 5 7-12', '容 窗 1-5 7-9 11 12'],
  [103, '再 百 1 5 6 叶 5 窗 7 8'],
  [103, '站 窗 1 3-5 百 1 3 5 叶 1-3', '国 百 1 5 6 叶 1-3 5 窗 1', '们 百 2 3 窗 1 7 8', '有 百 1 2 5 6 窗 7 8'],
  [117, '拦 相 1-3 亲 2-6', '拌 相 1-3 亲 3-7', '抹 相 1-3 亲 5-9', '扒 相 1-3 亲 8 9', '具 相 5-9 亲 2 8 9'],
  [117, '直 相 5-9 亲 2 6 7', '言 相 5 6 9 亲 1 2 5 6', '京 相 5 6 9 亲 1 2 7-9'],
  [117, '看 相 5-9 亲 4-6 8', '植 相 1-9 亲 2 6 7', '啦 相 1-3 5 6 9 亲 1-5', '春 相 5-7 9 亲 2 5 6 8 9'],
  [
    149,
    '来 和 4 5 平 1-5',
    '单 和 6-8 平 1-5',
    '豆 和 2 6-8 平 1-3',
    '立 和 5 平 1-4',
    '六 和 4 5 平 1 2',
    '言 和 2 5-8 平 1 4',
    '并 和 1 平 1-5',
    '金 和 2 4 5 平 1-5',
    '月 和 6 7 平 1 4',
    '音 和 2 5-8 平 1-4',
    '再 和 2 6 7 平 1 4 5',
    '们 和 1 3 5-7',
    '站 和 2 3 5-8 平 1-4',
  ],
] as [number, ...string[]][])('in level %i whole parts write a common character: %s', async (id, ...finds) => {
  // All finds of a row are written in the same running level, so each must still be new when its
  // turn comes.
  const { level, write } = await strokes(id);
  for (const [character, way] of finds.map((find) => [find.charAt(0), find.slice(2)] as const)) {
    // Must be read before writing: the count is the index of the next free place, and a find moves
    // it on.
    const place = level.answerContent.children[level.curAnswerId];
    write(...(setsOf(way)[0] ?? []));
    // Fails also when the strokes write another new character that comes earlier in the data,
    // since that one would take the place.
    expect(place?.find(character), character).toBeTruthy();
  }
});

test.each(strokeLevels)('in level %i a finger can pick each stroke, and no answer is out of reach', async (id) => {
  const { level, sets, isPicked, pick } = hands(await play<PickStrokes>(id));
  for (const stroke of Object.keys(level.lines)) {
    // Shows only the character that holds the stroke, so that no other one can receive the touch.
    for (const character of level.characters) character.active = character === characterOf(level, stroke);
    pick(stroke);
    expect(isPicked(stroke), stroke).toBe(true);
  }
  // The set shrinks when a stroke has no line, which no finger can get near, or is listed twice,
  // which could never equal the picked strokes: ['王1', '王1'] leaves 1, less than 2.
  const cannotBePicked = (set: string[]) => new Set(set.filter((stroke) => level.lines[stroke])).size < set.length;
  expect(sets.flat().filter(cannotBePicked)).toEqual([]);
  expect(sets.filter((ways) => ways.length > 0).length).toBe(sets.length);
  expect(sets.length).toBeGreaterThanOrEqual(level.target);
  // One place for each find that is needed: a find without a place would count but not show.
  expect(level.answerContent.children).toHaveLength(level.target);
});

/**
 * 土 and 士 share their strokes on purpose: the first commit finds 土 and the same strokes then find
 * 士, which makes the two finds that win.
 */
const small = {
  place: art(750, 1624, ''),
  characters: { 王: { at: [0, 200], size: 500 } },
  finds: { 土: ['tǔ', '王 2-4'], 士: ['shì', '王 2-4'], 十: ['shí', '王 2 3'] },
  wins: 2,
} as const;
// The seconds come from `winsAfter` of each class; in the last row the ending scene replaces the 0
// of the list with its own 3.
test.each([
  // the form, the sound of a miss, and the seconds until the popup
  ['several characters', strokeLevel(level_99, small), 'cuowu', 2],
  ['one character', gridLevel(level96, small), 'cuowu', 1],
  ['a list', listLevel(FindWordM, small), '错误', 0],
  ['an ending', listLevel(FindWordM, { ...small, ending: [node('花')] }), '错误', 3],
])('with %s the same strokes find two characters in turn, and that wins', async (_, prefab, miss, seconds) => {
  const { level, log, events, toast, isPicked, pick, write } = hands(await playPrefab<PickStrokes>(prefab));
  expect([write('王1'), log.at(-1)]).toEqual([0, miss]);
  // The second tap on 王2 neither takes it back nor adds it again, and the reversed order shows
  // that only the set of strokes counts.
  expect([write('王2', '王2', '王3', '王4'), write('王4', '王3', '王2')]).toEqual([1, 2]);
  // Forms without an ending have no "aniNode", and pass here by the default.
  expect([toast.mock.calls, level.node.find('aniNode')?.active ?? true]).toEqual([[], true]);
  expect(level.answerContent.children.some((place) => place.find('问号'))).toBe(false);
  if (seconds) {
    run(0.5);
    pick('王1'); // one may go on until the popup comes
    expect(isPicked('王1')).toBe(true);
    // Together with the 0.5 above this stops 0.1 seconds before the popup is due: 1.9 of 2. The
    // 0.2 below then goes past it.
    run(seconds - 0.6);
  }
  expect(events).toHaveLength(seconds ? 0 : 1);
  run(0.2);
  expect(events).toEqual(['open gamesucess']);
});

test('a list without a set count has a place for every character of its data, and needs them all', async () => {
  // `answerNum` starts at 0 and gets one for each of the three characters.
  const { level } = await playPrefab<FindWordM>(listLevel(FindWordM, { ...small, wins: 3 }));
  expect([level.isSetCount, level.target, level.answerContent.children.length]).toEqual([false, 3, 3]);
});

test('a list too long for its three rows jumps to its end from the nineteenth find on', async () => {
  // 28 characters share one set of strokes, so writing it again and again finds them one by one in
  // this order.
  const many = Object.fromEntries(
    [...'一二三四五六七八九十百千万上下左右大小多少天地人日月水火'].map((c) => [c, ['', '王 2-4'] as const]),
  );
  const { level, write } = hands(
    await playPrefab<FindWordM>(listLevel(FindWordM, { ...small, finds: many, wins: 28 })),
  );
  // True only if the whole height of the place lies within the view.
  const isSeen = (place: number): boolean => {
    const [view, slot] = [level.answerScrollView.node.worldBox(), level.answerContent.children[place]!.worldBox()];
    return slot.y >= view.y && slot.y + slot.height <= view.y + view.height;
  };
  // The first place, the nineteenth and the last.
  const seen = () => [0, 18, 27].map(isSeen);
  // Eighteen finds are not yet more than the limit of 18, so the list must still stand at its
  // beginning.
  for (let i = 0; i < 18; i++) write('王2', '王3', '王4');
  run(0.4);
  expect(seen()).toEqual([true, true, false]);
  write('王2', '王3', '王4');
  run(0.4);
  expect(seen()).toEqual([false, true, true]);
});

test.each([
  // level, the character that goes away, the one that takes its place, and after how many finds
  [99, '石', '孙', 5],
  [103, '窗', '帘', 6],
])('level %i can be won whatever is found first', async (id, gone, late, finds) => {
  const { level, sets, large } = await strokes(id);
  // Counts the characters that have at least one way made only of strokes that `can` allows.
  const possible = (can: (stroke: string) => boolean): number =>
    sets.filter((ways) => ways.some((set) => set.every(can))).length;
  // What shows at the start must be enough to reach the change; otherwise the level could get
  // stuck before it.
  expect(possible((stroke) => large(stroke.charAt(0)).active)).toBeGreaterThanOrEqual(finds);
  // Enough must also remain without the character that goes away, even if none of its strokes was
  // ever used.
  expect(possible((stroke) => !stroke.startsWith(gone))).toBeGreaterThanOrEqual(level.passNum);
  const needs = (set: string[], name: string): boolean => set.some((stroke) => stroke.startsWith(name));
  // The two are not there together, so a set with strokes of both could not be picked.
  expect(sets.flat().filter((set) => needs(set, gone) && needs(set, late))).toEqual([]);
});

test('a second tap picks a second stroke only where it may be meant, and takes none back', async () => {
  const { level, large, isPicked, pick } = hands(await playPrefab<PickStrokes>(strokeLevel(level_99, small)));
  // A picked stroke counts as 12 farther off. If it is 3 away it counts as 15, so one at 10 is
  // picked instead, but one at 20 is not. The first point lies where the other stroke wins, the
  // second where it does not.
  const [crossing, beside] = [10, 30].map((x) => large('王').toWorld({ x, y: 9 })) as [Vec2, Vec2];
  for (const second of [false, true]) {
    finger(crossing);
    expect(isPicked('王2') && isPicked('王3')).toBe(second);
  }
  finger(level.refreshBtn);
  pick('王2');
  finger(beside);
  expect([isPicked('王2'), isPicked('王3')]).toEqual([true, false]);
});

test('strokes can be taken back, and write something new, something known or nothing', async () => {
  const { level, log, toast, isPicked, pick, write } = await strokes(99);
  // A commit with nothing picked is a miss like any other.
  expect([write(), write('石2', '石4'), log.at(-1)]).toEqual([0, 0, 'cuowu']);
  expect([write('石5', '石3', '石4'), log.at(-1)]).toEqual([1, '成功']);
  expect(toast).not.toHaveBeenCalled();
  // Different strokes, but they write the character that was just found, so the count stays at 1
  // and the tip appears.
  expect(write('悟8', '悟9', '悟10')).toBe(1);
  expect(toast).toHaveBeenCalledWith('答案重复，请检查');
  // The back button appears with the first pick, and must not push the other two aside.
  const places = () => [level.refreshBtn, level.commitBtn].map((button) => button.toWorld());
  const before = places();
  pick('空6', '空7');
  expect(places()).toEqual(before); // a finger on its way meets what it was meant for
  // Takes back the latest pick only, while the refresh button below clears them all and so hides
  // the back button.
  finger(level.backBtn as Node);
  expect([isPicked('空6'), isPicked('空7')]).toEqual([true, false]);
  finger(level.refreshBtn);
  expect([isPicked('空6'), level.backBtn?.active]).toEqual([false, false]);
});
