/*
 * Builds the hunt for wrong characters in a letter. The `letter` gives both the text on the
 * sailcloth and the answer page, and `remarks` both what the teacher says and what is voiced.
 */
import { emoji as e } from '#art/kit/index.ts';
import { bundle, node, pic, spoken } from '#art/prefab/index.ts';
import { commentator, person } from '#script/view/base/prefab.ts';
import { corrections } from '#script/view/kinds/TypoHunt/drawings.ts';
import { backdrop } from '#script/view/kinds/TypoHunt/parts/prefab.ts';
import { typoLevel } from '#script/view/kinds/TypoHunt/prefab.ts';
import { letter, remarks } from './data.ts';
import { beach, cover, sailcloth, teacher } from './drawings.ts';
import { Level_37 } from './script.ts';

/**
 * The 0.9 in her height is her `size`, and the two have to change together. A drawing 450 high
 * gives y = 196 - 405 = -209.
 */
const she = person('她', teacher, -150, 196 - teacher.h * 0.9, {
  size: 0.9,
  moods: { 看: [{ mood: 'suspicious' }, { mood: 'angry' }] },
});
const reader = commentator(node('老师', { at: [-110, -4], size: [20, 20] }, [she]), remarks);

export default bundle({
  prefabs: {
    'prefab/level': typoLevel(Level_37, {
      text: letter,
      columns: 8,
      paper: sailcloth,
      reader,
      scene: [node('海边', { at: [0, -254] }, [backdrop('沙滩', beach)]), reader],
      things: [pic('螃蟹', e('crab'), 300, -400, 110, { turn: -20 })],
    }),
  },
  lines: spoken('auntie', Object.values(remarks)),
  cover,
  answer: corrections(letter),
});
