/*
 * Builds two small stories from bare nodes, one to search and one in chapters, and drives them
 * with taps and time. The outcome is read from counts, from what the nodes show, and from the log.
 * The log holds sounds, lines and the win in one list, so an expected list fixes their order, too.
 */
import { expect, test } from 'vitest';
import { Label, type Node, Sprite } from '#engine';
import { type Chapter, ClueStory } from '#script/view/kinds/StoryScene/clues/ClueStory.ts';
import { FindScene } from '#script/view/kinds/StoryScene/clues/FindScene.ts';
import { stage } from '#test/kinds/stories.ts';
import { put, run, touch } from '#test/playing.ts';

function answer(scene: Node, name: string, x: number, y: number, size = 200): Node {
  const node = put(scene, name, x, y, size);
  put(node, 'Circle').active = false;
  return node;
}

/**
 * Two finds complete it: the cats are twins and count once, the dog is the other. Cat and dog
 * overlap, and the cat is put first so that it wins the tap. The curtain is 600 wide and the eye
 * behind it 200, so a tap can open the one and miss the other.
 */
class Search extends FindScene {
  override finds = 2;
  override twins = { 猫: ['猫1', '猫2'] };
  protected override begin(): void {
    answer(this.content, '猫1X', 0, 0);
    answer(this.content, '猫2X', 0, 500);
    answer(this.content, '狗X', 50, 0);
    answer(this.content, '没了X', -500, 0, 0);
    answer(this.content, '眼X', 0, -500).active = false;
    put(this.content, '帘子', 0, -500, 600);
    this.onTap('帘子', () => this.show('眼X'));
    this.search();
  }
}
function cardBox(root: Node) {
  const [propBox, item] = [put(root, 'propBox', 0, -600), put(root, 'item')];
  for (const x of [-100, 100]) put(propBox, 'slot', x);
  put(item, 'img').add(Sprite);
  put(item, 'font').add(Label).node.active = false;
  item.active = false;
  return { propBox, item };
}
/**
 * `values` must be set before `onLoad`, which makes the box of cards from `propBox`, `item` and
 * `card`.
 */
const search = (values: Partial<Search>) =>
  stage(Search, {}, (root) => ({ ...cardBox(root), time: put(root, 'time').add(Label), ...values }));

test.each([
  ['costs time', true, 994, ['错误']],
  ['costs nothing', false, 999, []],
])('a tap on nothing %s, and what has no size is never found', (_, missCosts, time, buzz) => {
  const { level, log } = search({ missCosts, locked: true });
  for (const place of ['没了X', '猫1X']) touch(level, place); // while something happens, nothing comes of a tap
  level.unlock();
  touch(level, '没了X');
  // Of three taps only the one after `unlock` can cost: 999 - 5 = 994.
  expect([level.answerCount, level.timeDie, log]).toEqual([0, time, buzz]);
  touch(level, { x: 385, y: 667 }); // two lie there: the first is found, with its twin
  expect([level.answerCount, level.part('猫2X/Circle').active]).toEqual([1, true]);
  // The cats are forgotten by now, so the same spot gives the dog, the second find of 2, and that
  // wins.
  touch(level, { x: 385, y: 667 });
  run(2);
  expect(log.slice(buzz.length)).toEqual(['成功', '成功', 'open gamesucess']);
});

test.each([
  ['finds what lies under the finger', 375, 1, 999],
  ['is a miss beside it', 500, 0, 994],
])('the tap that opens a cover %s', (_, x, found, time) => {
  const { level } = search({ missCosts: true });
  touch(level, { x, y: 417 });
  expect([level.answerCount, level.timeDie]).toEqual([found, time]);
});

test('a miss after the win still costs, but time is never up', () => {
  const { level, events } = search({ missCosts: true });
  level.timeDie = 7;
  level.win(3);
  run(1.5);
  touch(level, '没了X');
  // 7 - 5 = 2: the 1.5 seconds since the win took nothing off. The next miss costs more than is
  // left, yet no other event comes.
  expect(level.timeDie).toBe(2);
  touch(level, '没了X');
  run(2);
  expect(events).toEqual(['open gamesucess']);
});

test.each([
  ['flies to its slot', { size: 84, swells: 2 }, 0],
  ['is there at once', { size: 120 }, 1],
])('a card %s', (_, card, atOnce) => {
  const { level } = search({ card });
  const slot = level.part('propBox/slot');
  touch(level, '猫2X');
  // Swelling takes 0.1 seconds and the flight 0.5, so now the card is still on its way, and at 0.7
  // it has landed.
  run(0.5);
  expect(slot.children.length).toBe(atOnce);
  run(0.2);
  expect([slot.child('item/font').shown, slot.child('item/font').need(Label).text]).toEqual([true, '猫']);
});

class OfficeDay extends ClueStory {
  override readonly story: Chapter[] = [
    { opening: '上班', roles: ['甲'], says: ['甲', '早'], clues: { 笔: '断了' } },
    { says: ['甲', '晚'], clues: { 表: '眼熟', 药: '有毒' }, speaker: '甲' },
  ];
  override pause = 3;
  override ring: ClueStory['ring'] = { fade: 0.5, goes: 2 };
  override counterWords = '线索：';
  protected override begin(): void {
    this.story.forEach(({ clues }, i) => {
      const scene = put(this.content, `scene${i + 1}`);
      put(put(scene, '甲', -400, 0, 300), '?');
      Object.keys(clues).forEach((clue, k) => void answer(scene, `${clue}X`, 300, 400 * k));
      scene.active = false;
    });
    this.open(1);
  }
}

test('a clue story may narrate, count in a text, let somebody speak, and do without names', () => {
  const { level, log } = stage(OfficeDay, {}, (root) => {
    const [roleProp, narration] = [put(root, 'roleProp', 0, -600), put(root, 'narration')];
    put(roleProp, '甲', 0, 0, 100);
    narration.add(Label);
    // The counter gets a parent of its own, since the change between names and clues hides and
    // shows that parent.
    return { roleProp, narration, counter: put(put(root, 'clueBox'), 'GameLabel').add(Label) };
  });
  const counter = (): string | undefined => (level.counter?.node.shown ? level.counter.text : undefined);
  touch(level, '笔X');
  expect([level.part('narration').need(Label).text, counter(), log]).toEqual(['上班', undefined, []]);
  touch(level, 'roleProp/甲', '甲');
  expect(counter()).toBe('线索：0/1');
  touch(level, '笔X');
  run(3.3);
  // The ring went after 2 + 0.5 seconds. The pause of 3 is over, too, but the page is still
  // turning. The second chapter has no roles, so its search begins as soon as it opens.
  expect([level.chapter, counter(), level.part('笔X/Circle').active]).toEqual([1, '线索：1/1', false]);
  run(0.3);
  touch(level, '表X');
  expect([counter(), level.part('tips').active, log]).toEqual([
    '线索：1/2',
    false,
    ['早', '成功', '断了', '晚', '成功', '眼熟'],
  ]);
});

test('the next chapter begins with an empty box', () => {
  const { level } = stage(OfficeDay, {}, cardBox);
  touch(level, '笔X');
  run(3.6);
  touch(level, '表X');
  // Emptying the box also starts again at the first slot; otherwise 表 would land in the second.
  expect(level.propBox?.children.map((slot) => slot.all(Label).map(({ text }) => text))).toEqual([['表'], []]);
});
