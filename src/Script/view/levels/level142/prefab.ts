/*
 * Puts the house into a masked window, with hotspots over the misspelt characters and hidden
 * corrections on the same spots. Both lists come from `wrong` in one order, so a hotspot and its
 * mark share an index, on which the level's checkOutAndXY relies. During play the level finds a
 * mark by its name, through `Quest`.
 */
import { bundle, jsonFile, node, pic, ref, spoken, use, VIDEO_TIME } from '#art/prefab/index.ts';
import { Mask } from '#engine';
import { background } from '#script/view/base/prefab.ts';
import { corrections } from '#script/view/kinds/TypoHunt/drawings.ts';
import { clockAndCount, counted, hunting, huntRoot, RING, reading } from '#script/view/kinds/TypoHunt/parts/prefab.ts';
import { HOUSE, remarks, signs } from './data.ts';
import { building, cover, eaves, lettersOf, painted, painter, street } from './drawings.ts';
import { level_142 } from './script.ts';

/** The side of a hotspot: wide enough for a thumb even when the whole house is in view. */
const THUMB = 114;
/**
 * These eight characters must differ from one another: they become node names and the keys of
 * `Quest`, where a second entry for the same character would replace the first.
 */
const wrong = signs.flatMap(lettersOf).filter(({ shown, right }) => shown !== right);
/**
 * Converts from the drawing's top left corner with y down to the picture's middle with y up: 按 at
 * (307.04, 80) goes to (-192.96, 520).
 */
const hotspots = wrong.map(({ shown, x, y }) =>
  node(shown, { at: [x - HOUSE.w / 2, HOUSE.h / 2 - y], size: [THUMB, THUMB] }),
);
const marks = wrong.map(({ right, x, y, size, board, paint }) =>
  pic(right, painted(right, size, board, paint), x - HOUSE.w / 2, HOUSE.h / 2 - y, undefined, {
    look: 'bare',
    hidden: true,
  }),
);

const reader = { ...reading(painter, -250, remarks, { mood: 'cheeky' }), at: [-110, 224] as const }; // on a ladder
const level = use(level_142, {
  ...hunting({ reader }),
  ...counted,
  ziJson: jsonFile('json/ziJson', { Quest: Object.fromEntries(wrong.map(({ shown, right }) => [shown, right])) }),
  showMask: ref('showMask'),
  showImg: ref('showImg'),
  questNode: ref('questNode'),
  answerNode: ref('answerNode'),
  circleNode: ref('circleNode'),
  circleItem: ref('circleItem'),
});
/**
 * At a scale of 0.75 the house's ledge at 350, 20 thick, lies 262.5 below the roof and is 15
 * thick. The street has its own ledge of 15 at 880, which is 262 below the top of its wall at 618.
 */
const scene = [background('街', street, undefined, { density: 1.25 }), reader]; // its ledges meet those of the house
/**
 * The window's top edge is at -217 + 450 = 233, and the eaves, 22 high around 238, lie across it.
 */
const front = [pic('屋檐', eaves, 0, 238, undefined, { look: 'bare' })];

/**
 * Hotspots, marks and rings are children of the picture, so they move and zoom with it. circleItem
 * stays outside as the pattern to clone, and circleNode holds nothing but rings.
 */
export default bundle({
  prefabs: {
    'prefab/level': huntRoot(level, { scene, reader, front }, clockAndCount(VIDEO_TIME), [
      node('showMask', { at: [0, -217], size: [750, 900], components: [use(Mask)] }, [
        pic('showImg', building, 0, 0, undefined, { look: 'bare', scale: 0.75, density: 1.5 }, [
          node('questNode', {}, hotspots),
          node('answerNode', {}, marks),
          node('circleNode'),
        ]),
      ]),
      pic('circleItem', RING, 0, 0, undefined, { look: 'bare', hidden: true }),
    ]),
  },
  lines: spoken('worker', Object.values(remarks)),
  cover,
  answer: corrections(signs.map(([words]) => words)),
});
