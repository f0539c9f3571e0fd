import { type Art, emoji as e, jar } from '#art/kit/index.ts';
import { bundle } from '#art/prefab/index.ts';
import { FindPicture } from '#script/view/kinds/FindPicture/FindPicture.ts';
import { decoy, findLevel, odd, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import * as d from './drawings.ts';

const { QUAY, UPSTAIRS } = d;
const WIDTH = 205;
/** The lower edge of the image of what stands at that height. */
const mirrored = (piece: Art, floor: number, width: number): number => -floor - (width * piece.h) / piece.w;
const honest = (piece: Art, x: number, floor: number, width = WIDTH) => [
  usual(piece, x, floor, width),
  usual(d.reflected(piece), x, mirrored(piece, floor, width), width),
];
/** The image is to be found; a tap on the one who casts it costs nothing. */
const liar = (name: string, [seems, is]: d.Pair, x: number, floor: number) => [
  decoy(seems, x, floor, WIDTH),
  odd(name, d.reflected(is), x, mirrored(is, floor, WIDTH), WIDTH),
];

export default bundle({
  prefabs: {
    'prefab/level': findLevel(FindPicture, 34, {
      place: d.canal,
      picture: [
        honest(e('potted-plant'), -510, UPSTAIRS, 80),
        honest(e('potted-plant'), 520, UPSTAIRS, 80),
        honest(e('dove'), 120, 760, 70),
        liar('假装用功', d.pupil, -620, UPSTAIRS),
        honest(d.neighbour, -400, UPSTAIRS),
        liar('白娘子', d.lady, -160, UPSTAIRS - 6),
        liar('发量造假', d.dandy, 40, UPSTAIRS),
        honest(d.child, 220, UPSTAIRS - 12),
        liar('主播真身', d.streamer, 400, UPSTAIRS),
        liar('猫的野心', d.cat, 620, UPSTAIRS),

        honest(jar(), -520, QUAY, 80),
        honest(jar('醋'), 525, QUAY, 80),
        liar('昨天开业', d.oldShop, -625, QUAY),
        liar('老狐狸', d.merchant, -420, QUAY),
        liar('乞丐富翁', d.beggar, -215, QUAY),
        honest(d.boatman, 0, QUAY, 180),
        liar('超人奶奶', d.granny, 230, QUAY),
        honest(d.tourist, 425, QUAY),
        liar('和尚偷吃', d.monk, 620, QUAY),
        usual(e('lotus'), -640, -850, 110),
        usual(e('lotus'), -530, -870, 80),
        usual(e('lotus'), 620, -860, 100),
      ],
    }),
  },
  cover: d.cover,
});
