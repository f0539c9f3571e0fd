/*
 * Lays out the beach of level 72 as one flat list of placed pictures and hands it to findLevel
 * together with the level class. Entries made with odd carry a name, and by that name the level
 * script, the test and the walk reach the part. Those made with usual or decoy have none.
 * Positions count from the middle of the scene with y upwards, so the sky has the high values.
 */
import { bin, C, cloud, emoji as e, parasol, smoke } from '#art/kit/index.ts';
import { bundle } from '#art/prefab/index.ts';
import { alive, decoy, findLevel, odd, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import * as d from './drawings.ts';
import { Level_72 } from './script.ts';

/**
 * The filter stands after d.uncle in the list and almost on the same spot (0, -394 against 0,
 * -390), so it covers him until the script switches its sprite off. Ten entries are odd, the
 * number promised in the title.
 */
export default bundle({
  prefabs: {
    'prefab/level': findLevel(Level_72, {
      place: d.beach,
      picture: [
        usual(d.washingLine, 0, 800, 1500),
        usual(e('t-shirt'), -520, 742, 120),
        usual(e('briefs'), -340, 754, 90),
        usual(e('jeans'), -660, 744, 110),
        usual(e('shorts'), 420, 742, 100),
        usual(e('socks'), 560, 746, 100),
        usual(smoke(), 560, 500, 170),
        decoy(cloud(), 40, 400, 130),
        odd('大葱椰树', d.leeks, -90, 490, 330),
        odd('公鸡海鸥', d.gull, 240, 460, 220, alive({ turn: 2, seconds: 1.6 })),
        odd('咸蛋落日', d.sunset, -410, 240, 560),
        usual(d.heap(), -640, 235, 220),
        usual(d.heap(), 640, 245, 190),
        odd('半艘游艇', d.yacht, -370, 10, 500),
        odd('手举海豚', d.dolphin, 390, 90, 460),
        usual(d.tyre, 670, 40, 100),
        odd('墨水染海', d.ink, 390, -140, 400),
        odd('洗衣粉浪花', d.foam, -430, -230, 480),

        usual(d.uncle, 0, -390, 320),
        odd('网红滤镜', d.filter, 0, -394, 290, { look: 'bare' }),
        usual(parasol(C.rose), -225, -380, 150),
        usual(e('tropical-drink'), -190, -395, 64),
        usual(e('spiral-shell'), 265, -255, 50),
        usual(e('crab'), 205, -255, 70),
        odd('现刷粉沙', d.painter, 460, -560, 440),
        usual(d.heap(e('canned-food')), 660, -270, 200),
        odd('三档海风', d.breeze, -500, -610, 300),
        usual(e('oil-drum'), -690, -560, 130),
        usual(d.rubbish, -650, -610, 100),
        usual(d.heap(e('running-shoe'), e('canned-food'), e('newspaper')), -470, -880, 500),
        decoy(e('rat'), -190, -870, 100, alive({ turn: 4 })),
        decoy(d.boy, 160, -880, 150),
        decoy(d.tourist, 280, -880, 200),
        decoy(d.booth, 500, -870, 230),
        usual(bin(C.steel), 675, -865, 110),
      ],
    }),
  },
  cover: d.cover,
});
