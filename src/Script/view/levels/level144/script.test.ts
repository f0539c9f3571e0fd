/*
 * Checks the opening slide of the menu, and its variant with mistakes in the pictures, by playing
 * the level.
 */
import { expect, test } from 'vitest';
import { game, type Node } from '#engine';
import { GameEventName } from '#script/control/GameEventName.ts';
import type { Level_144 } from '#script/view/levels/level144/script.ts';
import { playChanged } from '#test/kinds/hunts.ts';
import { finger, ready, run } from '#test/playing.ts';

test('the menu slides open unless a finger stops it', async () => {
  const scrolled = async (meanwhile = (): void => {}): Promise<number> => {
    // The slide begins at 0.5 and lasts 0.5, so a touch at 0.6 catches it on its way; the 2.5
    // below is enough for it to finish.
    const { level } = await ready<Level_144>(144, 0.6);
    meanwhile();
    run(2.5);
    // The parent of ziFather is the content that slides, and it comes to rest at 1230, the
    // script's OPENED.
    return (level.ziFather.parent as Node).y;
  };
  expect(await scrolled()).toBe(1230);
  expect(await scrolled(() => finger({ x: 30, y: 400 }))).toBeLessThan(1000);
});

test('as level 121 the menu has two more wrong characters in its pictures', async () => {
  // The change has to come before StartSet, which reads levelNum and includes the cells of
  // touchList.
  const { level } = await playChanged<Level_144>(144, (level) => {
    level.levelNum = 121;
    for (const x of [-100, 100])
      level.touchList.addChild(level.baseZiItem_Click2.clone()).setPosition(x, -100).active = true;
  });
  run(0.42); // the screen is unlocked, and the menu begins to slide
  const [first, second] = level.touchList.children as [Node, Node];
  finger(first);
  game.events.emit(GameEventName.LOOK_ANSWER);
  // The nine are the menu's own seven and the two cells added above. The tap found one of these,
  // and the answer ringed the other in green.
  expect([level.titleLab?.text, second.child('Circle').color]).toEqual(['剩余错别字:1/9', 0x00ff00]);
});
