/*
 * Puts the grid of characters into the studio and hangs a slide show of the reports beside it, led
 * by the presenter. The rows, the pictures and the spoken lines come together here.
 */
import { bundle } from '#art/prefab/index.ts';
import { background, besideNotch } from '#script/view/base/prefab.ts';
import { answerSheet, slideShow, spellLevel } from '#script/view/kinds/SpellWords/prefab.ts';
import { rows } from './data.ts';
import { cover, presenter, REPORTS, rig, signOff, stage, studio } from './drawings.ts';
import { LinkGame } from './script.ts';

/**
 * Each spoken line is filed under its word, the same key as in REPORTS. A word that changes has to
 * change in both, and in the rows and words of data.ts.
 */
export default bundle({
  prefabs: {
    'prefab/level': spellLevel(LinkGame, {
      rows,
      place: [background('演播室', studio, 750), besideNotch('灯架', rig)],
      ...slideShow({
        who: presenter,
        idle: '点我，听预报',
        slides: REPORTS,
        last: signOff,
        behind: [background('台', stage, 750, { at: [0, -370] })],
      }),
    }),
  },
  lines: {
    桑拿天: ['woman', '早上略有暖意，小王已经蒸熟了。'],
    飞沙走石: ['woman', '上午有点微尘，石头自己会走。'],
    电闪雷鸣: ['woman', '中午天上开闪光灯，还带响。'],
    倾盆大雨: ['woman', '下午零星小雨，也就几盆。'],
    龙卷风: ['woman', '傍晚微风，小王正在转圈升空。'],
    太阳从西边出来: ['woman', '明天预报一定准！除非这样。'],
  },
  cover,
  answer: answerSheet(REPORTS),
});
