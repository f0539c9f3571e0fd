/*
 * Builds the pay slip of level 146, in which wrong characters are to be found. The slip goes in as
 * JSON sections, and the level script copies a hidden template for each section: muneItem1 for the
 * first, muneItem2 for the rest. It then writes the strings into that copy's groups by number.
 */
import { stamp } from '#art/kit/index.ts';
import { bundle, jsonFile, node, pic, ref, spoken, use } from '#art/prefab/index.ts';
import { corrections } from '#script/view/kinds/TypoHunt/drawings.ts';
import {
  backdrop,
  cells,
  clockAndCount,
  column,
  copied,
  counted,
  group,
  hunting,
  huntRoot,
  listed,
  readingAnimal,
  scrolling,
  VIEW,
} from '#script/view/kinds/TypoHunt/parts/prefab.ts';
import { sectionsFile } from '#script/view/kinds/TypoHunt/TypoQuestData.ts';
import { remarks, slip } from './data.ts';
import { band, cover, letterhead, monkey, stables, tablet } from './drawings.ts';
import { Level_146 } from './script.ts';

/**
 * One node in three roles: the hunt's reader, a part of the scene and an argument of the root.
 */
const reader = readingAnimal(monkey, -240, 260, remarks);
const level = use(Level_146, {
  ...hunting({ reader }),
  ...counted,
  ...listed,
  ...copied,
  ziJson: jsonFile('json/ziJson', sectionsFile(slip)),
  muneItem1: ref('muneItem1'),
  muneItem2: ref('muneItem2'),
});
const scene = [
  backdrop('天庭', stables),
  reader,
  pic('玉牌', tablet, 0, VIEW.y, undefined, { look: 'paper', density: 1.5 }),
];

/**
 * The script looks for group1, group2 and so on inside each copy, so these names are fixed. Both
 * templates have three groups, which is room for three strings to a section; a fourth would find
 * no group.
 */
export default bundle({
  prefabs: {
    'prefab/level': huntRoot(level, { scene, reader }, clockAndCount(), [
      scrolling(column()),
      node('muneItem1', { size: [VIEW.w, 464], hidden: true }, [
        pic('桃', letterhead, 0, 154, undefined, { look: 'bare' }),
        pic('章', stamp('绝密'), 256, -123, 160, { look: 'bare', turn: -14 }),
        { ...group('group1', 0, 20, 0.5), scale: 1.2 },
        group('group2', -336, -85),
        group('group3', -336, -169),
      ]),
      node('muneItem2', { size: [VIEW.w, 190], hidden: true }, [
        node('底', { art: band, at: [0, 44], size: [676, 78], look: 'bare' }),
        group('group1', -336, 44),
        group('group2', 336, 44, 1),
        { ...group('group3', -336, -42), opacity: 190 },
      ]),
      cells({ w: 84, h: 84, size: 58 }),
    ]),
  },
  lines: spoken('lad', Object.values(remarks)),
  cover,
  answer: corrections(slip.flat()),
});
