import { bin, C, cloud, emoji as e, sign, smoke } from '#art/kit/index.ts';
import { bundle } from '#art/prefab/index.ts';
import { alive, decoy, findLevel, odd, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import * as d from './drawings.ts';
import { Level_72 } from './script.ts';

export default bundle({
  prefabs: {
    'prefab/level': findLevel(Level_72, 72, {
      place: d.beach,
      picture: [
        usual(d.washingLine, 0, 800, 1500),
        usual(e('t-shirt'), -520, 720, 120),
        usual(e('briefs'), -340, 735, 90),
        usual(e('socks'), 560, 740, 100),
        usual(smoke(), 560, 500, 170),
        usual(cloud(), 40, 400, 130),
        odd('大葱椰树', d.leeks, -90, 490, 330),
        odd('公鸡海鸥', d.gull, 240, 460, 220, alive({ turn: 2, seconds: 1.6 })),
        odd('咸蛋落日', d.sunset, -410, 240, 560),
        usual(d.rubbish, -680, 225, 90),
        usual(d.rubbish, -420, 225, 80),
        odd('半艘游艇', d.yacht, -370, 10, 500),
        odd('手举海豚', d.dolphin, 390, 90, 460),
        usual(d.tyre, 670, 40, 100),
        odd('墨水染海', d.ink, 390, -140, 400),
        odd('洗衣粉浪花', d.foam, -430, -230, 480),
        usual(e('running-shoe'), -680, -30, 70),

        usual(d.uncle, 0, -390, 320),
        odd('网红滤镜', d.filter, 0, -394, 290, { look: 'bare' }),
        usual(e('spiral-shell'), -240, -380, 70),
        usual(e('tropical-drink'), -220, -290, 90),
        usual(e('crab'), 220, -250, 70),
        odd('现刷粉沙', d.painter, 460, -560, 440),
        usual(d.rubbish, 680, -250, 100),
        odd('三档海风', d.breeze, -500, -610, 300),
        usual(e('oil-drum'), -670, -400, 110),
        usual(d.rubbish, -620, -840, 160),
        usual(d.rubbish, -490, -860, 130),
        usual(d.tyre, -330, -830, 160),
        usual(e('canned-food'), -190, -720, 70, { turn: 70 }),
        decoy(e('rat'), -330, -700, 100, alive({ turn: 4 })),
        decoy(d.tourist, 230, -880, 200),
        usual(sign('门票200', C.rose), 480, -830, 220),
        usual(bin(C.steel), 660, -850, 120),
      ],
    }),
  },
  cover: d.cover,
});
