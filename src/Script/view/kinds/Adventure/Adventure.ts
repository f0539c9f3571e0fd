import { fadeTo, hide, wait } from '#engine';
import { Particle } from '#script/view/base/Particle.ts';
import type { ViewportOptions } from '#script/view/base/PictureViewport.ts';
import { playFor, playOnce } from '#script/view/base/playOnce.ts';
import { type DragOptions, drags } from '../StoryScene/Drag.ts';
import { type Part, StoryScene } from '../StoryScene/StoryScene.ts';

/** Lines by the names of their sounds: whose voice, and the words. */
export type Voiced<Key extends string> = Record<Key, readonly [voice: string, words: string]>;

/** A frightening story in one room that stands still. `Key` are the names of its lines. */
export abstract class Adventure<Key extends string = string> extends StoryScene {
  override frightening = true;
  override linesLock = 'screen' as const;
  override view: ViewportOptions = { wheel: 0 };
  override dragging: DragOptions = drags.bag;
  /** Seconds before a hint comes. */
  hintWaits = 1;
  abstract readonly voiced: Voiced<Key>;
  /** The last skit has begun, for better or worse. */
  sealed = false;

  override get busy(): boolean {
    return super.busy || this.sealed;
  }

  /** Somebody says the line of that name. */
  speak(who: Part, key: Key, seconds = 2): void {
    this.say(who, this.voiced[key][1], seconds, key);
  }
  /** A doll goes on in one clip for so many seconds, and then in another. */
  mime(who: Part, clip: string, seconds: number, rest: string): void {
    playFor(this.doll(who), clip, seconds, rest);
  }
  /** A doll plays a clip to its end. */
  actOnce(who: Part, clip: string, done: () => void): void {
    playOnce(this.doll(who), clip, done);
  }
  /** A hint comes, stays two seconds and goes. */
  flash(name: string): void {
    const hint = this.part(name);
    hint.stop();
    hint.active = true;
    hint.opacity = 0;
    hint.run(wait(this.hintWaits), fadeTo(0.2, 255), wait(2), fadeTo(0.2, 0), hide());
  }
  /** Particles fly, and die down in so many seconds. */
  puff(part: Part, seconds = 1): void {
    const node = this.part(part);
    node.active = true;
    node.need(Particle).stopDelay(seconds);
  }
  /** The last skit begins: nothing answers that a lock can stop, and time is never up. */
  seal(): void {
    this.sealed = true;
    this.stopClock();
  }
}
