/** What happens in more than one story. */
import { call, FRAMES_A_SECOND, fadeTo, forever, hide, type Node, sequence, wait } from '#engine';
import { beat } from '#script/view/base/moves.ts';
import { playOnce } from '#script/view/base/playOnce.ts';
import type { Part, StoryScene } from './StoryScene.ts';

/** Which way the picture goes when the view goes to that side. */
const AWAY = { left: [1, 0], right: [-1, 0], top: [0, -1], bottom: [0, 1] } as const;
export type Side = keyof typeof AWAY;

/** The view slides to one side of the picture, by `step` over the picture's scale in each frame, and is `there`. */
export function slideToEdge(story: StoryScene, side: Side, step = 4, there = (): void => {}): void {
  const { content, viewport } = story;
  const [dx, dy] = AWAY[side];
  const slide = (dt: number): void => {
    const { x, y } = content;
    const way = (step * FRAMES_A_SECOND * dt) / content.scale;
    viewport.pan(dx * way, dy * way);
    if (dt === 0 || content.x !== x || content.y !== y) return;
    story.unschedule(slide);
    there();
  };
  story.schedule(slide);
}

/** The view goes to one end of the picture in 0.2 seconds, if that is wider than the screen. */
export function lookToEnd(story: StoryScene, side: 'left' | 'right'): void {
  const beyond = (story.content.width * story.content.scale - story.world.root.width) / 2;
  if (beyond > 0) story.look(AWAY[side][0] * beyond, 0, 0.2);
}

/** Somebody knocks twice, 1.2 seconds apart. Each time the three states of the `mark` show, one after another. */
export function knock(story: StoryScene, mark: Part = '咚'): void {
  const node = story.part(mark);
  const begin = (): void => {
    story.PlaySound('敲门声');
    story.setState(node, 0);
    node.active = true;
  };
  for (const at of [0, 1.2]) {
    story.timeline([
      [at, begin],
      [at + 0.2, () => story.setState(node, 1)],
      [at + 0.4, () => story.setState(node, 2)],
      [at + 0.6, () => (node.active = false)],
    ]);
  }
}

/** The light hums and flickers for 1.3 seconds. Things change unseen in its first black moment, and in its last, long one. */
export function blackout(story: StoryScene, atFirstBlack: () => void, underBlack: () => void): void {
  const hei = story.hei as Node;
  const [dark, light] = [fadeTo(0.1, 255), fadeTo(0.1, 0)];
  const flicker = sequence(light, wait(0.1), dark);
  story.PlaySound('电流声');
  hei.stop();
  hei.active = true;
  hei.opacity = 0;
  hei.run(dark, call(atFirstBlack), flicker, flicker, flicker, wait(0.2), call(underBlack), light, hide());
}

/** A part shows its states in turn, each for so many seconds. Gives what stops it. */
export function cycle(story: StoryScene, part: Part, every: number): () => void {
  const node = story.part(part);
  let state = 0;
  const next = (): void => story.setState(node, state++ % node.children.length);
  next();
  story.schedule(next, every);
  return () => story.unschedule(next);
}

/** A part swells to that scale and back, once a second. Gives what stops it, at its own size. */
export function pulse(story: StoryScene, part: Part, to = 1.1): () => void {
  const node = story.part(part);
  const beating = node.run(beat(0.5, to));
  return () => {
    beating.stop();
    node.scale = 1;
  };
}

/** A part shows, and fades out and in once a second. */
export function blink(story: StoryScene, part: Part): void {
  const node = story.part(part);
  node.active = true;
  node.run(forever(sequence(fadeTo(0.5, 0), fadeTo(0.5, 255))));
}

/** The `blast` of the prefab goes off, and its glare comes over the scene in so many seconds. */
export function explode(story: StoryScene, glare: number, done: () => void): void {
  story.part('爆炸A').active = true;
  story.show('爆炸A/bg', glare);
  story.PlaySound('炸弹爆炸');
  playOnce(story.doll('爆炸A'), 'newAnimation', done);
}
