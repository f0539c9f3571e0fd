import { followFinger } from '#script/view/base/followFinger.ts';
import type { FindPicture } from './FindPicture.ts';
import type { Prop, PropRule } from './Prop.ts';

/**
 * Lets an answer hold a thing to use: that shows once the answer has been found. Whoever pulls at the answer before that has
 * found it too, and has the thing in hand.
 */
export function gives(level: FindPicture, from: string, thing: string, rule: PropRule): Prop {
  const [answer, gift] = [level.part(from), level.part(thing)];
  const prop = level.prop(gift, rule);
  const ring = answer.child('Circle');
  let way = 0;
  answer.once('found', () => void (gift.active = true));
  followFinger(answer, prop, {
    down: () => void (way = 0),
    move: (e) => {
      way += Math.abs(e.touch.dx) + Math.abs(e.touch.dy);
      if (!ring.active && way >= level.viewport.tapTravel && level.viewport.hold(e.touch)) {
        level.OnAnswer(answer);
        prop.take(e.touch);
      }
      prop.onMove(e);
    },
    up: (e) => prop.onEnd(e),
  });
  return prop;
}
