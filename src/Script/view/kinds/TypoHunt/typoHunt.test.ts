/*
 * Plays hunts on a single page, both small ones built here with `typoLevel` and a finished level.
 * Taps go through the touch handling of the level, and the tests read the clock, the count in the
 * title, the rings and the events. `run` moves the time on, which shakes and the popup of the win
 * need.
 */
import { expect, test } from 'vitest';
import { game, Label, type Node } from '#engine';
import { GameEventName } from '#script/control/GameEventName.ts';
import { typoLevel } from '#script/view/kinds/TypoHunt/prefab.ts';
import { TypoHunt } from '#script/view/kinds/TypoHunt/TypoHunt.ts';
import { finger, play, playPrefab, run } from '#test/playing.ts';

/** Lifts a finger beside a cell's middle; where it came down does not matter. */
const tap = (cell: Node, x = 0, y = 0): void => finger({ x: 375, y: 400 }, cell.toWorld({ x, y }));
const progress = (level: TypoHunt): string => level.node.child('gameView/Title').need(Label).text;
const hunt = (text: string[], files?: object) => playPrefab<TypoHunt>(typoLevel(TypoHunt, { text, scene: [] }), files);

test('wrong characters are put right once, and right ones and blanks cost time if they are hit in their circle', async () => {
  const ziJson = { Quest: ['按', '步', '', '斑'], Answer: ['按', '部', '', '班'] };
  // The file handed over replaces the one made from the text, so four cells are laid out although
  // the page has one character.
  const { level } = await hunt(['错{对}'], { 'json/ziJson': ziJson });
  const [fine, wrong, blank] = level.ziFather.children as [Node, Node, Node];
  const { x, y } = fine;
  run(2);
  // Still inside the cell of 74 x 80, but about 42 from its middle and so outside the circle: no
  // penalty.
  tap(fine, 30, 30);
  expect([level.timeDie, progress(level)]).toEqual([999, '剩余错别字:0/2']);
  tap(fine);
  run(0.1);
  expect(fine.x).not.toBe(x);
  run(0.1);
  expect([fine.x, fine.y, level.timeDie]).toEqual([x, y, 994]);
  tap(blank);
  tap(wrong);
  tap(wrong);
  // The blank costs another 5, from 994 to 989. The second tap on the corrected cell neither
  // counts nor costs.
  expect([level.timeDie, progress(level)]).toEqual([989, '剩余错别字:1/2']);
  expect(wrong.all(Label).flatMap(({ node, text }) => (node.active ? text : []))).toEqual(['部']);
});

test('the answer rings what is left, that can still be found, and the last find wins in half a second', async () => {
  const { level, events } = await play<TypoHunt>(128);
  const wrong = level.ziFather.children.filter((cell) => cell.find('Circle'));
  const rings = () => wrong.slice(0, 2).map((cell) => cell.child('Circle').active && cell.child('Circle').color);
  tap(wrong[0]!);
  expect(rings()).toEqual([0xff0000, false]);
  game.events.emit(GameEventName.LOOK_ANSWER);
  expect(rings()).toEqual([0xff0000, 0x00ff00]);
  // The first cell is tapped again here, yet the count ends at 7 and not at 8. The green ring
  // turns red once its cell is found.
  for (const cell of wrong) tap(cell);
  expect([rings(), progress(level)]).toEqual([[0xff0000, 0xff0000], '剩余错别字:7/7']);
  run(0.4);
  expect(events).toEqual([]);
  run(0.2);
  expect(events).toEqual(['open gamesucess']);
});

test('a text longer than its page can be pulled up, which is no tap, and its blanks cost nothing', async () => {
  // Fifteen lines of 80 and the margin of 60 make 1260, more than the 900 of the page, so the text
  // can move.
  const { level } = await hunt([...Array<string>(14).fill('对对对对对对对'), '错{对}']);
  const last = level.ziFather.child('错');
  expect(last.toWorld().y).toBeLessThan(0);
  finger({ x: 300, y: 200 }, { x: 300, y: 500 }, { x: 300, y: 860 });
  expect(last.toWorld().y).toBeGreaterThan(20);
  // A short pull that ends on the wrong character: lifting the finger there must not count as a
  // find.
  finger(last.toWorld({ x: 0, y: -20 }), last); // it is at its end
  expect(level.AnswerNum).toBe(0);
  // A cell is 74 wide, so this hits the blank right beside the last character.
  finger(last.toWorld({ x: 74, y: 0 }));
  expect(level.timeDie).toBe(999);
  finger(last);
  expect(level.AnswerNum).toBe(1);
});
