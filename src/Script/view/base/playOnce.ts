import { Node, Skeleton } from '#engine';

/**
 * Plays a clip once, and goes on when it has come to its end. If another clip cuts it short, `done` waits until this one
 * is played through. A clip that is not there is logged, and holds nothing up.
 */
export function playOnce(who: Node | Skeleton, clip: string, done: () => void = () => {}): void {
  const skeleton = who instanceof Node ? who.need(Skeleton) : who;
  const { node } = skeleton;
  const hear = (what: string, ended: string): void => {
    if (what !== 'complete' || ended !== clip) return;
    node.off('skeleton', hear);
    done();
  };
  if (skeleton.play(clip, 1)) node.on('skeleton', hear);
  else done();
}

/** Who does something for a while only, and what he goes back to. */
const brief = new WeakMap<Skeleton, { clip: string; rest: string; end: () => void }>();

/** A doll goes on in one clip for so many seconds and then in `rest`, usually as before; unless it was given another meanwhile. */
export function playFor(doll: Skeleton, clip: string, seconds: number, rest?: string): void {
  const last = brief.get(doll);
  const before = last && doll.animation === last.clip ? last.rest : doll.animation;
  if (last) doll.unschedule(last.end);
  const end = (): void => {
    brief.delete(doll);
    if (doll.animation === clip) doll.play(now.rest, 0);
  };
  const now = { clip, rest: rest ?? before ?? clip, end };
  brief.set(doll, now);
  doll.play(clip, 0);
  doll.scheduleOnce(end, seconds);
}
