/*
 * Assembles the spelling level from PLOTS, so that a scene, its name tag and its picture on the
 * answer sheet come from one entry. The six words, five of four characters and one of five, use up
 * the grid's 25 characters exactly.
 */
import { bundle, pic } from '#art/prefab/index.ts';
import { background } from '#script/view/base/prefab.ts';
import { answerSheet, nameTag, spellLevel } from '#script/view/kinds/SpellWords/prefab.ts';
import { rows } from './data.ts';
import { cover, PLOTS, sky, village } from './drawings.ts';
import { LinkGame } from './script.ts';

/** Where the names lie, below those who act them. */
const [ROAD, LAWN] = [194, 28];

/**
 * Name tags fall on one of two lines: a scene at 318 gets 194, one at 112 gets 28.
 */
export default bundle({
  prefabs: {
    'prefab/level': spellLevel(LinkGame, {
      rows,
      selfSound: true,
      place: background('天', sky, 750),
      scene: [
        background('村', village, 750, { at: [0, -150] }),
        ...PLOTS.map(({ art, x, y }) => pic('计', art, x, y, undefined, { look: 'bare' })),
      ],
      illustrations: PLOTS.map(({ name, x, y }) => nameTag(name, x, y > ROAD ? ROAD : LAWN)),
    }),
  },
  lines: {
    上屋抽梯: ['man', '上屋抽梯！不还钱就别下来！'],
    坐山观虎斗: ['grandpa', '坐山观虎斗！瓜子快不够了！'],
    顺手牵羊: ['auntie', '顺手牵羊！是它非要跟着我！'],
    打草惊蛇: ['cat', '打草惊蛇！我正睡午觉呢！'],
    浑水摸鱼: ['boy', '浑水摸鱼！长大上班用得着！'],
    抛砖引玉: ['boss', '抛砖引玉！这买卖划算！'],
  },
  cover,
  answer: answerSheet(Object.fromEntries(PLOTS.map(({ name, art }) => [name, art]))),
});
