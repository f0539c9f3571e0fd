/*
 * Sets the figures on balconies, bridge and quay, and their images below them in the water.
 * Heights count from the waterline at 0 and are negative under it. An honest figure and its image
 * are both ordinary things; of a liar only the image is an answer. Its name in `liars` also names
 * its picture in the bar.
 */
import { type Art, emoji as e, jar } from '#art/kit/index.ts';
import { bundle, drawn } from '#art/prefab/index.ts';
import { FindPicture } from '#script/view/kinds/FindPicture/FindPicture.ts';
import { decoy, findLevel, odd, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import * as d from './drawings.ts';

const { QUAY, UPSTAIRS } = d;
const WIDTH = 205;
/** The lower edge of the image of what stands at that height. */
const mirrored = (piece: Art, floor: number, width: number): number => -floor - (width * piece.h) / piece.w;
/**
 * A piece of 300 x 450 at width 205 is 307.5 high. On the quay its image has its lower edge at -24
 * - 307.5 = -331.5 and its upper edge at -24, as far under the waterline as the feet are above it.
 */
const honest = (piece: Art, x: number, floor: number, width = WIDTH) => [
  usual(piece, x, floor, width),
  usual(d.reflected(piece), x, mirrored(piece, floor, width), width),
];
/** The image is to be found; a tap on the one who casts it costs nothing. */
function liar(name: keyof typeof d.liars, x: number, floor: number) {
  const [seems, is] = d.liars[name];
  return [decoy(seems, x, floor, WIDTH), odd(name, d.reflected(is), x, mirrored(is, floor, WIDTH), WIDTH)];
}

export default bundle({
  prefabs: {
    'prefab/level': findLevel(FindPicture, {
      place: d.canal,
      picture: [
        honest(e('potted-plant'), -510, UPSTAIRS, 80),
        honest(e('potted-plant'), 520, UPSTAIRS, 80),
        honest(e('dove'), 120, 760, 70),
        liar('假装用功', -620, UPSTAIRS),
        honest(d.neighbour, -400, UPSTAIRS),
        liar('白娘子', -160, UPSTAIRS - 6),
        liar('发量造假', 40, UPSTAIRS),
        honest(d.child, 220, UPSTAIRS - 12),
        liar('主播真身', 400, UPSTAIRS),
        liar('猫的野心', 620, UPSTAIRS),

        honest(jar(), -520, QUAY, 80),
        honest(jar('醋'), 525, QUAY, 80),
        liar('昨天开业', -625, QUAY),
        liar('老狐狸', -420, QUAY),
        liar('乞丐富翁', -215, QUAY),
        honest(d.boatman, 0, QUAY, 180),
        liar('超人奶奶', 230, QUAY),
        honest(d.tourist, 425, QUAY),
        liar('和尚偷吃', 620, QUAY),
        usual(e('lotus'), -640, -850, 110),
        usual(e('lotus'), -530, -870, 80),
        usual(e('lotus'), 620, -860, 100),
      ],
    }),
  },
  // In the bar they stand on their feet.
  pictures: Object.fromEntries(Object.entries(d.liars).map(([name, [, is]]) => [`img/w${name}`, drawn(is, 100)])),
  cover: d.cover,
});
