/** What gets on at the third stop, and how it is got rid of. */
import { jumpBy, moveBy, moveTo, quadIn, quadOut, scaleTo, together, turnBy } from '#engine';
import { showNow } from '#script/view/base/moves.ts';
import { blink, pulse } from '#script/view/kinds/StoryScene/effects.ts';
import { PLATFORM } from './data.ts';
import type { Level_312 } from './script.ts';

/** So many seconds the zombie needs for the other passengers. */
const MEAL = 5;

/** He gets on without asking. When he is gone it is `over`. */
export function toScene2JS(bus: Level_312, over: () => void): void {
  const inside = bus.part('车内/僵尸');
  const leap = (): void => {
    bus.remove('车外/僵尸');
    // Takes up the leap from outside. There he rose with a movement that slows towards the top;
    // here he starts at 225 and falls faster and faster, so that the two halves look like one
    // jump.
    showNow(inside.setPosition(0, 225));
    inside.run(moveTo(0.5, 0, 0, quadIn));
    inside.child('人').run(scaleTo(0.5, 1, 1, quadIn));
    bus.playClip(inside, 'daiji_02');
  };
  // The times count from the start of the scene. The jump outside runs from 2 to 2.5, and leap
  // removes that figure just as it ends; an earlier leap would cut the jump off.
  bus.timeline([
    [2, () => bus.part('车外/僵尸/人').run(together(moveBy(0.5, 0, 250, quadOut), scaleTo(0.5, 1, 1, quadOut)))],
    [2.5, leap],
    [3, () => inside.run(jumpBy(1, 600, 0, 200))],
    [4, () => bus.hide(inside)],
    [4.5, () => bus.closeDoor()],
    [5, () => bus.lookAhead()],
    [6, () => bus.showCaption('怎么什么奇怪的人都有')],
    [8, () => onChezhanD(bus, over)],
  ]);
}
function onChezhanD(bus: Level_312, over: () => void): void {
  // Stays set through the scream and the countdown, until brake clears it.
  bus.isRun = true;
  bus.timeline([
    [1, () => bus.PlaySound('尖叫')],
    [1, () => bus.show('后视镜/啊')],
    [1.5, () => bus.PlaySound('咀嚼声')],
    [2, () => playJSYR(bus, over)],
  ]);
}
/** Each second there is one less on board. */
function playJSYR(bus: Level_312, over: () => void): void {
  // Starts the platforms at once and keeps the function that ends them, which is handed on to
  // brake.
  const lastPlatform = passPlatforms(bus);
  const calm = pulse(bus, '后视镜');
  let eaten = 0;
  // Closes the choice, whichever way it was made. If the tick were left running after the
  // accelerator was pressed, the zombie would still pounce when the count ran out.
  const decide = (): void => {
    bus.danger.unschedule(tick);
    bus.disable('后视镜', '油门');
    bus.hide('后视镜/啊');
    calm();
  };
  const caught = (): void => {
    decide();
    pounce(bus);
  };
  // Shows the states 0 to 4 at the seconds 0 to 4 and pounces at second 5. The first call is made
  // by hand, because the schedule brings its own first one a second later.
  const tick = (): void => (eaten < MEAL ? countDown(bus, eaten++) : caught());
  showNow(bus.part('后视镜/花屏'));
  bus.show('车内还剩');
  tick();
  bus.danger.schedule(tick, 1);
  bus.onTap('后视镜', caught);
  // The brake gets its handler here, so braking counts only after the accelerator, and only once.
  bus.onTap('油门', () => {
    decide();
    bus.speedUp();
    blink(bus, '箭头');
    bus.onTap('刹车', () => brake(bus, lastPlatform, over), { once: true });
  });
}
function countDown(bus: Level_312, state: number): void {
  const counter = bus.part('车内还剩');
  bus.setState(counter, state);
  // The state is also the index of the child that swells, so the counter's children have to lie in
  // the order of the countdown. An index without a child is passed over.
  counter.children[state]?.run(scaleTo(0.5, 1.2), scaleTo(0.5, 1));
  bus.PlaySound('心跳声');
}
/** Platforms flash by. Gives what makes the next one the last. */
function passPlatforms(bus: Level_312): () => void {
  const { children } = bus.part(PLATFORM);
  let passed = 0;
  let last = false;
  const flash = (): void => {
    // Goes round the platforms: with three of them the fourth flash shows the first again. The
    // filter keeps the result a list, which is simply empty if there are none.
    const platform = children.filter((_, i) => i === passed % children.length);
    passed++;
    bus.show(platform, 0.5);
    // The last platform isn't hidden again. Flashes are 1.5 seconds apart, so it appears before
    // brake clears the platforms away at second 2.
    if (last) bus.unschedule(flash);
    else bus.scheduleOnce(() => bus.hide(platform, 0.5), 1);
  };
  bus.schedule(flash, 1.5);
  return () => void (last = true);
}
function pounce(bus: Level_312): void {
  const face = bus.part('僵尸特写');
  bus.hide('车内还剩');
  showNow(face);
  // Puts the face far off to the right and lets it shoot back by the same 2000, so it ends where
  // the scene laid it.
  face.x += 2000;
  face.run(moveBy(0.2, -2000, 0));
  bus.PlaySound('恐怖转场');
  bus.restart();
}
/** He has no seat belt. */
function brake(bus: Level_312, lastPlatform: () => void, over: () => void): void {
  const zombie = bus.part('碎玻璃/僵尸');
  lastPlatform();
  // Ends the arrow's movement before the arrow itself is removed.
  bus.part('箭头').stop();
  bus.remove('箭头');
  bus.isSD = bus.isRun = false;
  bus.hide('车内还剩');
  bus.show('碎玻璃');
  bus.PlaySound('碎玻璃');
  // He shows up and flies off at the same half second, and the pieces are cleared away before over
  // hands on the story.
  bus.timeline([
    [0.5, () => showNow(zombie)],
    [0.5, () => zombie.run(together(moveTo(0.5, 0, 650), turnBy(0.5, 720), scaleTo(0.5, 0)))],
    [2, () => bus.remove('后视镜/花屏', ...bus.part(PLATFORM).children)],
    [2, over],
  ]);
}
