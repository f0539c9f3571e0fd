/*
 * Lays out a public toilet in which odd things must be found, and bundles it with a voice line and
 * a cover. What stands behind a door is entered at that door's x: X[0], X[2] and X[3] go with
 * doors 1, 3 and 4, the numbers in the script's table. Nothing is entered at X[1], and the script
 * gives that door the voice instead. The script finds doors and sound by name, so a name changed
 * here must change there too.
 */
import { C, shelf, sign, tag } from '#art/kit/index.ts';
import { bundle, pic } from '#art/prefab/index.ts';
import { answerStep } from '#script/view/base/prefab.ts';
import { alive, decoy, findLevel, odd, tapArea, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import * as d from './drawings.ts';
import { COUNTER, MIRROR, QUEUE, STALLS, X } from './drawings.ts';
import { Level_210 } from './script.ts';

/**
 * Both pictures of a door share one spot, so opening is a swap of which is active, and the open
 * one starts hidden. Names count from 1 and drawings from 0: i = 2 gives 开门3 and 关门3.
 */
const doors = X.map((x, i) => [
  pic(`开门${i + 1}`, d.ajar(i), x, STALLS + 260, 256, { look: 'bare', hidden: true }),
  pic(`关门${i + 1}`, d.shut[i]!, x, STALLS + 260, 256, { look: 'bare' }),
]);

/**
 * Ten entries are made with odd, which is the number the title promises. The tapArea gives 美颜镜 a
 * second place to tap, on the middle one of the three backs.
 */
export default bundle({
  prefabs: {
    'prefab/level': findLevel(Level_210, {
      place: d.washroom,
      picture: [
        odd('马桶', d.privy, X[0], STALLS + 10, 220),
        odd('高跟鞋', d.stilts, X[2], STALLS + 10, 220),
        usual(tag('向前一小步', C.blue), X[3], STALLS + 400, 240),
        odd('狗撒尿', d.dog, X[3], STALLS + 10, 240),
        doors,
        usual(d.women, 490, 660, 150),
        odd('憋不住', d.men, 640, 650, 180),
        usual(shelf(C.white), 570, STALLS + 52, 220),
        odd('烘手机', d.toasted, 570, STALLS + 60, 220),

        decoy(d.knocker, -590, QUEUE + 50, 250, alive({ turn: 2, seconds: 0.6 })),
        decoy(d.dancer, -360, QUEUE + 20, 250, alive({ turn: 4, seconds: 0.4 })),
        odd('方便面', d.noodles, -130, QUEUE + 20, 200, alive({ turn: 4, seconds: 0.35 })),
        odd('上大号', d.bandsman, 150, QUEUE + 10, 290),
        usual(sign('小心地滑', C.orange), 400, QUEUE + 30, 190),
        decoy(d.cleaner, 600, QUEUE + 80, 250),

        usual(d.reflections[0], -470, MIRROR, 240),
        odd('美颜镜', d.flattered, -90, MIRROR, 240),
        usual(d.reflections[1], 280, MIRROR, 240),
        usual(d.tap, -540, COUNTER, 170),
        usual(d.tap, -165, COUNTER, 170),
        usual(d.tap, 210, COUNTER, 170),
        odd('水龙头', d.dragon, 600, COUNTER, 180),
        usual(d.backs[0], -390, -900, 300),
        usual(d.backs[1], -10, -900, 300),
        usual(d.backs[2], 360, -900, 300),
        usual(shelf(C.white), 580, MIRROR + 40, 230),
        odd('肥皂', d.soap, 580, MIRROR + 60, 190),

        tapArea(-10, -790, 170, 220, '美颜镜'),

        answerStep('点开门，再点门后的', -150, 820),
      ],
    }),
  },
  lines: { 女声: ['woman', '有人！'] },
  cover: d.cover,
});
