import { C, emoji as e, rocks } from '#art/kit/index.ts';
import { bundle } from '#art/prefab/index.ts';
import { FindPicture } from '#script/view/kinds/FindPicture/FindPicture.ts';
import { alive, decoy, findLevel, odd, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import * as d from './drawings.ts';

export default bundle({
  prefabs: {
    'prefab/level': findLevel(FindPicture, {
      place: d.reservoir,
      picture: [
        usual(d.hopeful, -560, 440, 180),
        usual(e('bucket'), -420, 455, 80),
        usual(d.dozing, -280, 440, 180),
        usual(e('teapot'), -140, 458, 70),
        decoy(d.straining, 10, 440, 190, alive({ turn: 3, seconds: 0.5 })),
        usual(e('cat'), 150, 455, 90),
        usual(d.expert, 290, 440, 180),
        usual(e('toolbox'), 430, 455, 80),
        usual(d.novice, 570, 440, 180),
        decoy(e('duck'), 680, 385, 90),

        usual(d.caught(C.silver), -620, -90, 120),
        usual(d.carp(C.silver), -500, 200, 150, { flip: true }),
        usual(d.shoal(C.silver), -330, 165, 200, { flip: true }),
        usual(d.shoal(C.amber), -430, -150, 180, { flip: true }),
        odd('鱼罐头', d.tin, -610, -310, 185, alive({ turn: 3 })),
        odd('代挂鱼的', d.diver, -190, -90, 300),
        usual(d.carp(C.orange), 130, 200, 170),
        usual(d.carp(C.orange), 400, 195, 180),
        odd('一只拖鞋', d.sandal, 240, 80, 190),
        usual(d.carp(C.orange), 440, 90, 190),
        usual(d.caught(C.orange), 630, -150, 120),
        usual(d.carp(C.orange), 300, -30, 160),
        decoy(d.carp(C.orange), 470, -80, 170, alive({ turn: 4 })),

        odd('一颗水雷', d.mine, -340, -380, 220),
        usual(d.carp(C.silver), -150, -260, 130),
        usual(d.carp(C.silver), -130, -450, 170, { flip: true }),
        odd('河神本人', d.riverGod, 90, -410, 300),
        odd('龙王爷', d.king, 490, -480, 280, alive({ turn: 2, seconds: 0.7 })),
        decoy(e('turtle'), -620, -490, 160, { flip: true }),
        usual(d.shoal(C.silver), -300, -600, 210),
        usual(d.shoal(C.amber), 640, -290, 140),
        usual(e('shrimp'), 190, -560, 70),
        usual(e('shrimp'), 260, -530, 90),

        usual(rocks('#8f9480'), -650, -850, 200),
        odd('自行车', d.bicycle, -460, -815, 280),
        usual(e('crab'), -260, -860, 120),
        odd('水库塞子', d.plug, -60, -870, 230),
        usual(d.clam, 180, -800, 150),
        odd('假牙', d.teeth, 360, -820, 185),
        usual(d.clam, 490, -875, 130),
        odd('绿秋裤', d.longJohns, 630, -835, 185),
        usual(e('spiral-shell'), 110, -870, 70),
      ],
    }),
  },
  cover: d.cover,
});
