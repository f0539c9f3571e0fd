/*
 * Plays poem levels with a simulated finger and checks what then stands in the slots and the tray,
 * and which sounds and events follow. The helpers from handsOn find slots and stickers by their
 * words and drag between them; the tests call Onsubmit themselves. Time is stepped by hand, so a
 * test must run the seconds that a shake or a verdict takes before it looks.
 */
import { expect, test } from 'vitest';
import { game } from '#engine';
import { PoemLevel } from '#script/view/kinds/Poem/PoemLevel.ts';
import { labelOf, PoemSlot, stickerOf } from '#script/view/kinds/Poem/PoemSlot.ts';
import { poemLevel } from '#script/view/kinds/Poem/prefab.ts';
import { FRAME, finger, type Played, play, playPrefab, run } from '#test/playing.ts';

const poem = async (id: number) => handsOn(await play<PoemLevel>(id));
function handsOn({ level, log, events }: Played<PoemLevel>) {
  const { touches } = game.world;
  run(0.3);
  const slot = (phrase: string): PoemSlot => {
    const found = level.lineList.all(PoemSlot).find((s) => s.data === phrase);
    if (!found) throw new Error(phrase);
    return found;
  };
  const sticker = (words: string) => stickerOf(level.Bottom.children.findLast((tile) => labelOf(tile).text === words)!);
  // Both middles are read before the touch, since the sticker follows the finger. The finger stays
  // down: the caller must end the drag with up or cancel.
  const carry = (words: string, phrase: string): void => {
    const [from, to] = [sticker(words).toWorld(), slot(phrase).node.toWorld()];
    touches.down(from.x, from.y);
    touches.move(to.x + 40, to.y);
    game.step(FRAME);
  };
  // A drop is judged by where the finger is lifted, not by its last move. 50 beside the middle is
  // just within NEAR, enough even for a strict level; 51 is not.
  const put = (words: string, phrase = words, beside = 50): void => {
    const { x, y } = slot(phrase).node.toWorld();
    carry(words, phrase);
    touches.up(x + beside, y);
  };
  const tap = (phrase: string): void => finger(slot(phrase).node);
  // A tile stays in the tray's node while its words stand in the poem; only its sticker is hidden.
  const tray = () =>
    level.Bottom.children.filter((place) => place.children[0]?.active).map((tile) => labelOf(tile).text);
  return { level, log, events, slot, sticker, put, carry, tap, tray, touches };
}

test('what stands in the poem lies not in the tray, and the other way round', async () => {
  const { slot, put, tap, tray, level } = await poem(2);
  const free = ['明月光', '地上霜', '望明月', '思故乡', '外卖到', '三点半'];
  expect(tray().sort()).toEqual([...free].sort());
  put('外卖到', '明月光');
  expect([slot('明月光').words, tray()]).toEqual(['外卖到', expect.arrayContaining(['刷手机'])]);
  expect(level.illustrations?.children.filter((s) => s.active).map((s) => s.name)).toEqual(['外卖到', '思炸鸡']);
  tap('明月光');
  expect([slot('明月光').words, tray().includes('外卖到')]).toEqual(['', true]);
  put('明月光', '明月光', 51); // too far from its middle
  put('明月光', '床前'); // too long
  expect([slot('床前').words, tray().includes('明月光')]).toEqual(['床前', true]);
});

test.each([
  [135, '司机', '雨纷纷', [['行人', '酒家', '司机'], ['雨纷纷'], ['雨纷纷', '行人', '酒家', '杏花村']]],
  [3, '红烧', '向天歌', [[], [], []]], // strict
])('%i: what stirs when %s is tapped, then dropped on %s, and the blanks handed in', async (id, words, other, all) => {
  const { level, sticker, put } = await poem(id);
  // A shaken line changes its x, a shaken sticker its angle. The map keeps reading order with the
  // sticker last, and so must the expected lists.
  const places = () =>
    new Map([
      ...level.lineList.all(PoemSlot).map(({ data, Line }) => [data, Line.x] as const),
      [words, sticker(words).angle],
    ]);
  const acts = [() => finger(sticker(words)), () => put(words, other), () => level.Onsubmit()];
  const stirring = acts.map((act) => {
    const before = places();
    act();
    // Looks in mid-shake; the full second afterwards lets all settle before the next act.
    run(0.06);
    const now = places();
    run(1);
    return [...now.keys()].filter((name) => now.get(name) !== before.get(name));
  });
  expect(stirring).toEqual(all);
});

test('a phrase whose drag is cancelled lies in the tray again', async () => {
  const { slot, carry, tray, touches } = await poem(2);
  carry('地上霜', '地上霜');
  touches.cancel();
  expect([slot('地上霜').words, tray().includes('地上霜')]).toEqual(['', true]);
});

test.each([
  ['right', ['向天歌', '浮绿水', '红掌', '拨清波'], 'open gamesucess', 1.6],
  ['a dinner', ['向铁锅', '炖土豆', '红烧', '配米饭'], 'restart', 1.1],
])('handed in: %s', async (_, phrases, end, seconds) => {
  const { level, log, events, put, slot } = await poem(3);
  level.Onsubmit();
  expect([log.at(-1), level.hasEnded]).toEqual([expect.stringContaining('错误'), false]);
  ['向天歌', '浮绿水', '红掌', '拨清波'].forEach((place, i) => void put(phrases[i] as string, place));
  log.length = 0;
  level.Onsubmit();
  level.Onsubmit();
  run(0.2);
  expect(log.filter((sound) => !sound.includes('错误'))).toEqual([]);
  // Touches are paused once the poem is judged. Otherwise this phrase, as long as the slot's own,
  // could replace what stands there.
  put('配米饭', '向天歌');
  expect(slot('向天歌').words).toBe(phrases[0]);
  // Stops about 0.1 short of the end, at 1.5 for 1.6; the next 0.2 goes as far past it.
  run(seconds - 0.3);
  expect(events).toEqual([]);
  run(0.2);
  expect(events).toEqual([end]);
});

test('what is right in a wrong poem stays, once one has read why it is wrong', async () => {
  const { level, log, events, put, slot } = await poem(203);
  for (const phrase of ['黄鹂', '白鹭', '千秋雪']) put(phrase, phrase, 60); // at the end of its blank
  // The slot of 万里船 holds a wrong phrase from the start; a blank would keep the poem from being
  // judged.
  level.Onsubmit();
  run(1);
  level.Onsubmit();
  put('万里船');
  expect(log).toContain('东吴包邮，也不能这么买！');
  run(2.1);
  expect(['黄鹂', '万里船'].map((phrase) => slot(phrase).words)).toEqual(['黄鹂', '']);
  put('万里船');
  run(1);
  level.Onsubmit();
  run(4);
  expect(events).toEqual(['open gamesucess']);
});

test('the poem comes from its file, needs no poet, and each of two equal tiles fills one slot', async () => {
  const spec = poemLevel(PoemLevel, {
    poem: { title: '', poet: '', lines: [[], [], [], []], slots: {}, decoys: [...'一二三四五'] },
    scene: [],
  });
  // Without answerShow the player fills every slot. The slot of 西 starts with the second tile 东,
  // as the first is already hidden by then; putting 西 there sends it back to the tray.
  const file = {
    Answer: ['江南'],
    ...{ Answer1: ['鱼戏'], Answer2: ['莲叶'], Answer3: ['东'], Answer4: ['西'] },
    Bottom: { a: '鱼戏', b: '莲叶', c: '东', d: '西', e: '东' },
    ...{ answerShow1: ['鱼戏', '莲叶', '东', '西'], answerShow2: ['鱼戏', '莲叶', '东', '东'] },
  };
  const { level, events, tray, put } = handsOn(await playPrefab<PoemLevel>(spec, { 'json/levelData': file }));
  expect([level.Title.text, tray()]).toEqual(['江\n南', ['西']]);
  put('西');
  expect(tray()).toEqual(['东']);
  level.Onsubmit();
  run(1.2);
  expect(events).toEqual(['open gamesucess']);
});
