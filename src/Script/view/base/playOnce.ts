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
