/*
 * Builds level 6, in which a love letter is searched for wrong characters. The letter supplies
 * both the text on the page and the corrections in the answer, so the two cannot drift apart. The
 * remarks likewise feed both the reader and the spoken lines.
 */
import { emoji as e } from '#art/kit/index.ts';
import { bundle, node, pic, spoken } from '#art/prefab/index.ts';
import { corrections } from '#script/view/kinds/TypoHunt/drawings.ts';
import { backdrop, reading } from '#script/view/kinds/TypoHunt/parts/prefab.ts';
import { ruled, typoLevel } from '#script/view/kinds/TypoHunt/prefab.ts';
import { letter, remarks } from './data.ts';
import { cover, park, xiaomei } from './drawings.ts';
import { Level_6 } from './script.ts';

/**
 * The doll itself is drawn shy; the angry mood is supplied here.
 */
const reader = reading(xiaomei, -250, remarks, { mood: 'angry' });

/**
 * The same `reader` is passed to the level and placed in the scene. It shares a node with the
 * park, so the offset of -254 moves both together.
 */
export default bundle({
  prefabs: {
    'prefab/level': typoLevel(Level_6, {
      text: letter,
      columns: 8,
      reader,
      paper: ruled('#ffeef2', '#ffc9d6'),
      scene: [node('傍晚', { at: [0, -254] }, [backdrop('公园', park), reader])],
      things: [pic('爱心', e('heart-with-arrow'), 280, 384, 96), pic('玫瑰', e('rose'), -230, -260, 84, { turn: 60 })],
    }),
  },
  lines: spoken('beauty', Object.values(remarks)),
  cover,
  answer: corrections(letter),
});
