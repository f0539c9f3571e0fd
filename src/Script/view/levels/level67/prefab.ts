/*
 * Fills the station with people, of whom ten are to be found and the rest are bystanders or
 * decoys. Passengers are placed by the floor heights and `onStep`, so they follow the architecture
 * when it moves. Those to be found go through `obeys`, which takes the arguments of `odd` and
 * changes the ring. The walk taps their names word for word, down to the full-width commas.
 */
import { bench, bin, C, clock, emoji as e, plant, vendingMachine } from '#art/kit/index.ts';
import { bundle, circle, type NodeSpec } from '#art/prefab/index.ts';
import { FindPicture } from '#script/view/kinds/FindPicture/FindPicture.ts';
import { alive, decoy, findLevel, odd, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import * as d from './drawings.ts';
import { commuters, FOOT, HALL, onStep, PLATFORM } from './drawings.ts';

/** Somebody under a notice. The ring goes round him and leaves that to be read. */
function obeys(...somebody: Parameters<typeof odd>): NodeSpec {
  // Picks the drawing and its width out of `odd`'s arguments by position, so a new order of those
  // parameters must be followed here.
  const [, art, , , width] = somebody;
  // The drawing's own proportions give the height: 340 by 500 at a width of 260 is about 382 high.
  const height = (width * art.h) / art.w;
  // `children` comes after the spread and so replaces what `odd` may have put there. Measured from
  // the middle of the drawing, the ring reaches from 0.45 of the height below to 0.25 above. The
  // board is the top 80 of 500 and begins at 0.34, clear of it.
  return { ...odd(...somebody), children: [circle(width, 0.7 * height, 0, -0.1 * height)] };
}

/**
 * Steps may be fractions: step 3.6 on the flight falling to the left gives x 413 and bottom 251.4.
 * The guard is a decoy with `alive`, as some of the ten have it, so movement alone gives nothing
 * away.
 */
export default bundle({
  prefabs: {
    'prefab/level': findLevel(FindPicture, {
      place: d.station,
      picture: [
        usual(d.gate, -400, HALL, 110),
        obeys('刷脸进站', d.faceBrusher, -290, HALL, 260),
        usual(d.gate, -130, HALL, 110),
        obeys('试喝一桶', d.taster, -10, HALL, 280),
        usual(clock(8, 55), -640, HALL + 310, 90),
        obeys('出口成章', d.poet, 285, HALL, 295),

        usual(d.poster(e('bubble-tea'), C.pink), -650, 20, 130),
        usual(d.poster(e('beach-with-umbrella'), C.sky), 650, 70, 130),
        usual(d.poster(e('hamburger'), C.leaf), 505, 90, 110),
        usual(commuters.sleeper, ...onStep(-1, 3.6), 170),
        usual(commuters.clerk, ...onStep(-1, 7), 180),
        decoy(d.guard, ...onStep(-1, 5), 180, alive({ turn: 2 })),
        usual(commuters.courier, ...onStep(-1, 18), 180),
        usual(commuters.reader, ...onStep(-1, 12), 180),
        obeys('握断算谁的', d.gripper, ...onStep(-1, 1.2), 280),
        obeys('现场演奏', d.drummer, ...onStep(-1, 15), 240),
        usual(commuters.tourist, ...onStep(1, 4.4), 175),
        usual(commuters.shopper, ...onStep(1, 6), 180),
        usual(commuters.pupil, ...onStep(1, 7.6), 170),
        usual(commuters.student, ...onStep(1, 10), 180),
        obeys('没跑，在滑', d.skier, ...onStep(1, 1.4), 260, alive({ turn: 2 })),
        decoy(d.steady, ...onStep(1, 14), 210),
        obeys('脚下有命案', d.inspector, ...onStep(1, 17.6), 240),
        usual(vendingMachine(), 0, FOOT, 130),
        usual(plant(), -130, FOOT, 90),
        usual(bench(), 170, FOOT, 170),
        usual(bin(), -230, FOOT, 60),

        usual(commuters.clerk.as({ hair: 'neat', mood: 'nervous' }), -290, PLATFORM + 70, 180),
        usual(commuters.reader.as({ hair: 'wavy', wear: 'coat' }), 350, PLATFORM + 70, 180),
        usual(commuters.sleeper.as({ hair: 'long' }), -390, PLATFORM + 90, 165),
        usual(commuters.courier.as({ hat: 'cap' }), 250, PLATFORM + 100, 160),
        usual(e('luggage'), 260, PLATFORM + 20, 110),
        obeys('一碗米线', d.noodleLine, -550, PLATFORM, 320),
        obeys('先下一盘', d.chessPlayers, -10, PLATFORM, 400),
        obeys('滑得很小心', d.skater, 570, PLATFORM, 275, alive({ turn: 3 })),
      ],
    }),
  },
  cover: d.cover,
});
