import { bundle } from '#art/prefab/index.ts';
import { alive, decoy, findLevel, odd, step, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import * as d from './drawings.ts';
import { BELT, DESK, STAGE } from './drawings.ts';
import { panel } from './panel.ts';
import { Level_127, THANKS } from './script.ts';

export default bundle({
  prefabs: {
    'prefab/level': findLevel(Level_127, 127, {
      wins: 12,
      place: d.studio,
      picture: [
        odd('网红', d.net, 580, 440, 220, alive({ turn: 2 })),
        usual(d.ladder, -600, STAGE + 20, 170),
        odd('上链接', d.hoist, -600, 385, 230),
        odd('吸粉', d.rival, -350, STAGE, 320),
        odd('掉粉', d.spilling, -30, STAGE, 330),
        odd('塌房', d.ruin, 275, STAGE + 20, 260),
        odd('割韭菜', d.harvest, 570, STAGE, 280),

        usual(d.parcel, -630, BELT, 180),
        odd('秒杀', d.assassin, -410, BELT - 10, 200),
        usual(d.bags, -200, BELT - 10, 170),
        decoy(d.parcel, 10, BELT, 200, alive({ turn: 1, seconds: 0.5 })),
        odd('翻车', d.crash, 300, BELT, 280),
        usual(d.parcel, 590, BELT, 210),
        usual(d.parcel, 600, BELT + 140, 130),

        usual(d.desk, 0, -900, 1500),
        odd('潜水', d.lurker, -580, DESK, 280),
        usual(d.soundman, -300, DESK, 280),
        odd('水军', d.soldier, -20, DESK, 280),
        decoy(d.director, 260, DESK, 280),
        odd('平板', d.tablet, 560, DESK - 6, 290),

        step('点开平板，等火箭飞起', 220, -500),
      ],
      front: [panel],
    }),
  },
  lines: { [THANKS]: 'granny' },
  cover: d.cover,
});
