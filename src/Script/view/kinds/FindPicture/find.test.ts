/*
 * Tries the rules of a picture level on small made-up pictures instead of real levels. `stage`
 * builds one from answers and plain things, given as x, y and size; `finger` touches it and `run`
 * lets time pass. What came of it is read from the count of finds, the clock, the rings and the
 * events. Rules that hold for several kinds of level run through `variants`, and one table near
 * the end holds what differs between them.
 */
import { expect, test } from 'vitest';
import { game, type Node } from '#engine';
import { FindPicture, TapArea } from '#script/view/kinds/FindPicture/FindPicture.ts';
import { Level_12, Level_52, Level_194, Level_215, RingedFind } from '#script/view/kinds/FindPicture/variants.ts';
import { stage } from '#test/kinds/finds.ts';
import { beside, finger, run } from '#test/playing.ts';

/**
 * The rows expected in 'what tells the variants apart' follow this order.
 */
const variants = [FindPicture, Level_12, Level_52, Level_215, Level_194];
const animals = { 猫: [0, 0, 100], 狗: [300, 0, 100] } as const;
/** A place of the screen with nothing but bare picture. */
const nothing = { x: 375, y: 900 };

// The cat is tapped twice, so 2 finds after the dog mean that the repeat did not count. The win is
// still out after 1.9 s and there after 2.1 s.
test.each(variants)('%o: taps find the answers, the last one wins two seconds later', (variant) => {
  const { level, picture, events, locks } = stage(variant, { answers: animals, answerCount: 2 });
  finger(picture.child('猫'));
  expect([level.answerNum, picture.child('猫/Circle').active]).toEqual([1, true]);
  finger(picture.child('猫'));
  finger(picture.child('狗'));
  expect([level.answerNum, locks, events]).toEqual([2, [true], []]);
  run(1.9);
  expect(events).toEqual([]);
  run(0.2);
  expect(events).toEqual(['open gamesucess']);
});

test.each(variants)('%o: a tap beside the picture is none', (variant) => {
  const { level, picture } = stage(variant, { answers: animals });
  level.gameStartFlag = true;
  const seconds = level.timeDie;
  level.viewport.zoom(1);
  // Brings the cat to a height of 667 - 450 = 217 on the screen, outside the frame. The finger
  // then goes to that new place, and with the flag up a miss would cost time.
  level.viewport.pan(0, -450 - picture.child('猫').toWorld().y + 667);
  finger(picture.child('猫'));
  expect([level.answerNum, level.timeDie]).toEqual([0, seconds]);
});

test('a second tap on what has been found costs five seconds', () => {
  const { level, picture } = stage(FindPicture, { answers: animals });
  finger(picture.child('猫'));
  // Read after the find, so the five seconds are for the second tap alone.
  const before = level.timeDie;
  finger(picture.child('猫'));
  expect(before - level.timeDie).toBe(5);
});

test('a plain thing jumps at each tap and keeps its size', () => {
  const { picture } = stage(FindPicture, { answers: animals, things: { 椅子: [-300, 0, 100] } });
  const chair = picture.child('椅子');
  // The second tap comes 0.1 s into the first jump, while the chair is still enlarged. A jump that
  // took this for the chair's own size would leave it too big at the end.
  for (let tap = 0; tap < 2; tap++) {
    finger(chair);
    run(0.1);
    expect(chair.scale).toBeGreaterThan(1.1);
  }
  run(0.4);
  expect(chair.scale).toBeCloseTo(1);
});

test('whoever taps the man under the hat has found the hat, once it is there', () => {
  const { level, picture } = stage(FindPicture, { answers: animals, things: { 垫子: [-300, 0, 100] } });
  picture.child('垫子').add(TapArea, { part: '猫' });
  // Three taps: with the hat hidden, with it there, and with it already found. The last one costs
  // nothing, unlike a second tap on the answer itself.
  const found = [false, true, true].map((there) => {
    picture.child('猫').active = there;
    finger(picture.child('垫子'));
    return level.answerNum;
  });
  expect([found, level.timeDie]).toEqual([[0, 1, 1], 999]);
});

test('a tap on a bystander who comes first finds nothing, although an answer lies there too', () => {
  const { level, picture } = stage(Level_52, { answers: animals, things: { 路人: [60, 0, 100] } });
  level.gameStartFlag = true;
  const { timeDie } = level;
  // The bystander covers x 10 to 110 and the cat -50 to 50. The first touch falls where they
  // overlap, the second on the cat alone.
  finger(beside(picture.child('路人'), -30));
  expect([level.answerNum, level.timeDie]).toEqual([0, timeDie]);
  finger(beside(picture.child('路人'), -70));
  expect(level.answerNum).toBe(1);
});

// The win comes after the usual two seconds plus the whole seconds still held: 3.7 gives 3, so
// nothing at 4.9 s and the win by 5.1 s. In the last row the 0.1 s is over before the find, and
// nothing is added.
test.each([
  ['waits for the whole seconds of a line', 3.7, 0, 3],
  ['loses none of them when a song just begins', 8, 0, 8],
  ['is not held up by a song that has ended', 0.1, 0.5, 0],
])('a level %s', (_, held, later, wait) => {
  const { level, picture, events } = stage(FindPicture, { answers: animals, answerCount: 1 });
  run(0.7); // a time at which sums of seconds are not exact
  level.delayTime = held;
  run(later);
  level.OnAnswer(picture.child('猫'));
  run(1.9 + wait);
  expect(events).toEqual([]);
  run(0.2);
  expect(events).toEqual(['open gamesucess']);
});

test('the first miss is free, each later one costs five seconds; plain things cost nothing', () => {
  const { level } = stage(FindPicture, { answers: animals, things: { 椅子: [-300, 0, 100] } });
  // In turn: the free miss, the chair, and two misses at 5 each, which leaves 999 - 10 = 989.
  const costs = [nothing, { x: 225, y: 667 }, nothing, nothing].map((at) => {
    const before = level.timeDie;
    finger(at);
    return before - level.timeDie;
  });
  expect(costs).toEqual([0, 0, 5, 5]);
  expect(level.time?.text).toBe('时间:989s');
});

// The way is summed over both directions and all moves: 10 + 4 = 14 is a tap, 10 + 5 = 15 is not.
// Going 8 out and 8 back makes 16, though the finger ends where it began.
test.each([
  ['a tap', [[10, -4]], 1],
  ['a touch that has come 15 far', [[10, -5]], 0],
  [
    'one that came back',
    [
      [8, 0],
      [0, 0],
    ],
    0,
  ],
] as const)('%s finds %o', (_, moves, found) => {
  const { level, picture } = stage(FindPicture, { answers: animals });
  const cat = picture.child('猫').toWorld();
  finger(cat, ...moves.map(([dx, dy]) => beside(cat, dx, dy)));
  expect(level.answerNum).toBe(found);
});

test.each([
  ['stays where it is', 0],
  ['follows it', 1],
])('a thumb that rolls over the frame finds what it came down on, while the picture %s', (_, zoom) => {
  const { level, picture } = stage(FindPicture, { answers: { 猫: [0, -700, 100] } });
  level.viewport.zoom(zoom);
  const { y } = level.showMask.worldBox();
  const cat = picture.child('猫').worldBox();
  // Puts the cat's top edge 5 above the lower edge of the frame. The finger comes down 4 above
  // that edge and is lifted 8 below it: a way of 12, still a tap.
  level.viewport.pan(0, y + 5 - cat.y - cat.height); // hardly any of it shows
  finger([375, y + 4], [375, y - 8]);
  expect(level.answerNum).toBe(1);
});

test('what is hidden, has no size or is passed over is not found', () => {
  // Each animal fails for one reason only: the cat is hidden, the dog has size 0, the bird is
  // passed over.
  const { level, picture } = stage(FindPicture, { answers: { 猫: [0, 0, 100], 狗: [300, 0, 0], 鸟: [-300, 0, 100] } });
  picture.child('猫').active = false;
  level.ignoreTaps('鸟');
  for (const name of ['猫', '狗', '鸟']) finger(picture.child(name));
  expect(level.answerNum).toBe(0);
});

test('rings take the size of what they ring, and begin hidden', () => {
  const { level, picture } = stage(RingedFind, { answers: { 兔子: [0, 0, 100] } });
  const ring = picture.child('兔子/Circle');
  // The ring is made wrong in both respects, so that `start` has to put right its size and hide
  // it.
  ring.setSize(7, 7).active = true;
  level.start();
  expect([ring.active, ring.width, ring.height]).toEqual([false, 100, 100]);
  expect(level.OnAnswer(picture.child('兔子'))).toBe(true);
});

test('twins are ringed together and count once', () => {
  const { level, picture } = stage(FindPicture, { answers: { 鞋1: [0, 0, 100], 鞋2: [300, 0, 100] }, twins: ['鞋'] });
  // The twin that comes second is tapped first: either one may stand for the pair.
  finger(picture.children[1] as Node);
  finger(picture.children[0] as Node);
  expect([level.answerNum, picture.children.map((shoe) => shoe.child('Circle').active)]).toEqual([1, [true, true]]);
});

test('what tells the variants apart', () => {
  const seen = variants.map((variant) => {
    // The two answers overlap at the place touched, so the ring that shows tells which is
    // preferred: 1 is the later child, 0 the earlier.
    const { level, picture } = stage(variant, { answers: { 下: [0, 0, 200], 上: [20, 0, 200] } });
    const seconds = level.timeDie;
    finger({ x: 375, y: 667 });
    const first = picture.children.findIndex((answer) => answer.child('Circle').active);
    // `away` is how far the icon still is from its place in the bar, in hundreds; 0 means that it
    // is there already. With the 1.1 s below, 1.3 s pass in all, so the clock has lost one second.
    game.step(0.2);
    const icon = level.answerFather?.children[0]?.child('iconSprite') as Node;
    const away = Math.round((icon.toWorld().y - (icon.parent as Node).toWorld().y) / 100);
    run(1.1);
    return [variant.name, seconds, level.time?.text, first, away];
  });
  expect(seen).toEqual([
    ['FindPicture', 999, '时间:998s', 1, 2],
    ['Level_12', 999, '时间:998', 0, 4],
    ['Level_52', 120, '时间:119', 0, 4],
    ['Level_215', 999, '时间:998', 0, 4],
    ['Level_194', 120, '时间:119', 0, 0],
  ]);
});

test('one tap opens what stands in for a door, and is judged on what it told', () => {
  // The drawer covers the hidden letter. A single touch must first show the letter and then find
  // it.
  const { level, picture } = stage(Level_215, { answers: { 信: [0, 0, 100] }, things: { 抽屉: [0, 0, 200] } });
  const [drawer, letter] = [picture.child('抽屉'), picture.child('信')];
  letter.active = false;
  level.tempNode1 = drawer;
  level.tempNode2 = letter;
  level.start();
  finger(drawer);
  expect([letter.active, level.answerNum]).toEqual([true, 1]);
});
