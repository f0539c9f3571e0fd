/*
 * Assembles level 60 from the letter rows, the sayings and the classroom drawings. The 25 letters
 * of the grid are used up exactly by the six sayings, and each saying also gets a name tag on the
 * board and a line spoken in the boy's voice.
 */
import { bundle, pic } from '#art/prefab/index.ts';
import { background, overTitle } from '#script/view/base/prefab.ts';
import { answerSheet, nameTag, spellLevel } from '#script/view/kinds/SpellWords/prefab.ts';
import { rows, words } from './data.ts';
import { banner, board, classroom, cover, lectern, PLACES, pupil, SUMS, teacher } from './drawings.ts';
import { LinkGame } from './script.ts';

/**
 * Tags turn board coordinates into level coordinates, where y grows upwards. The board is centred
 * on 0,226, so card 0 at 130,88 is centred on -235,338, and its tag at 346 - 88 = 258 comes 80
 * lower, just beneath the card. Moving the board means adjusting 365 and 346 as well.
 */
export default bundle({
  prefabs: {
    'prefab/level': spellLevel(LinkGame, {
      rows,
      selfSound: true,
      place: [background('教室', classroom), overTitle('横幅', banner)],
      scene: [
        background('讲台', lectern, undefined, { at: [0, -392] }),
        pic('学生', pupil, -324, 443, 96),
        pic('老师', teacher, 326, 443, 96),
        pic('黑板', board, 0, 226, 730, { look: 'paper' }),
      ],
      illustrations: words.map((name, i) =>
        nameTag(name, PLACES[i]![0] - 365, 346 - PLACES[i]![1], '#2a5a49', '#ffe66b'),
      ),
    }),
  },
  lines: {
    七上八下: ['boy', '七上八下！就是我现在的心情！'],
    丢三落四: ['boy', '丢三落四！跟作业一块儿丢的！'],
    得寸进尺: ['boy', '得寸进尺！老师，再给一分吧！'],
    无独有偶: ['boy', '无独有偶！同桌也不会！'],
    千方百计: ['boy', '千方百计！就是不想算！'],
    二一添作五: ['boy', '二一添作五！零食一人一半！'],
  },
  cover,
  answer: answerSheet(SUMS),
});
