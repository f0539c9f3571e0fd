/*
 * Lays out level 226 from back to front: birds and balloons, then the doors with what belongs to
 * them, then the two lanes of the queue. The ten odd() entries are the ten finds the title asks
 * for; decoy() and usual() fill the scene around them. The script looks things up by the names
 * given here.
 */
import { bundle, drawn, states } from '#art/prefab/index.ts';
import { answerStep } from '#script/view/base/prefab.ts';
import { alive, decoy, findLevel, odd, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import * as d from './drawings.ts';
import { COLOURS, DOOR, DOORS, FAR, NEAR } from './drawings.ts';
import { Level_226 } from './script.ts';

/**
 * Indexes run from 0 but names from 1, so door(0) is 门1. The script switches between the states 关
 * and 开 by name. Passing another open picture replaces the empty cabin, as the first door does.
 */
const door = (n: 0 | 1 | 2, open = d.open(COLOURS[n])) =>
  states(
    `门${n + 1}`,
    { 关: drawn(d.shut(COLOURS[n]), 300, { look: 'bare' }), 开: drawn(open, 300, { look: 'bare' }) },
    DOORS[n],
    DOOR,
    300,
  );

/**
 * The two hidden finds start switched off and are woken by the script after 门2 and 门3 open.
 */
export default bundle({
  prefabs: {
    'prefab/level': findLevel(Level_226, {
      place: d.meadow,
      picture: [
        odd('飞鸽传纸', d.pigeon, -540, 640, 220, alive({ turn: 4 })),
        decoy(d.bird, -330, 740, 110, alive({ turn: 4 })),
        odd('空降插队', d.balloonist, 590, 470, 220, alive({ turn: 3, seconds: 1.4 })),

        door(0, d.barbers),
        door(1),
        door(2),
        odd('营业中', d.shopSign, DOORS[0], DOOR + 190, 320),
        odd('奇怪的姿势', d.yogi, DOORS[1] + 12, DOOR - 170, 250, { hidden: true }),
        odd('大叔躲闪摇', d.dancer, DOORS[2] + 12, DOOR - 210, 270, {
          hidden: true,
          ...alive({ turn: 8, seconds: 0.4 }),
        }),

        decoy(d.waiting[0], -590, FAR, 240, alive({ turn: 2, seconds: 0.3 })),
        odd('排到长蘑菇', d.mouldy, -350, FAR, 240),
        usual(d.waiting[1], -110, FAR, 240),
        odd('纸板替身', d.standIn, 130, FAR, 240),
        odd('挖地道', d.tunneller, 590, -270, 270),
        usual(d.waiting[2], 570, NEAR + 110, 260),
        decoy(d.waiting[3], 310, NEAR, 260, alive({ turn: 2, seconds: 0.3 })),
        odd('黄牛', d.tout, 30, NEAR, 280),
        usual(d.waiting[1].as({ wear: 'hoodie', hair: 'spiky', mood: 'surprised' }), -250, NEAR, 260),
        odd('偷纸木乃伊', d.mummy, -550, NEAR, 290),

        answerStep('先点开门', 200, DOOR + 310),
      ],
    }),
  },
  lines: { 哎呀: ['man', '哎呀，还没烫好呢！'] },
  cover: d.cover,
});
