import { type Art, drum, emoji as e, oldTable } from '#art/kit/index.ts';
import { bundle, inTime } from '#art/prefab/index.ts';
import { decoy, findLevel, odd, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import * as d from './drawings.ts';
import { Level_220, WISH } from './script.ts';

/** The three ranks from the back: where they stand, and how wide a man is there. */
const RANKS = [
  [376, 170],
  [-14, 180],
  [-424, 190],
] as const;
/** The seven places of each; nothing stands for an ordinary warrior. */
const PLACES: readonly (readonly (readonly [name: string, art: Art] | null)[])[] = [
  [null, ['黄瓜面膜', d.cucumbers], null, null, ['针灸俑', d.needled], null, ['护颈枕', d.pillowed]],
  [['枸杞保温杯', d.flask], null, null, ['拔罐俑', d.cupped], null, ['呼啦圈', d.hooped], null],
  [null, ['筋膜枪', d.massaged], null, null, ['泡脚俑', d.footBath], null, ['体重秤', d.weighed]],
];
const army = RANKS.map(([ground, width], rank) =>
  PLACES[rank]!.map((man, i) => {
    const x = (i - 3) * (width + 16);
    return man ? odd(man[0], man[1], x, ground, width) : usual(d.RANK[(i + rank) % d.RANK.length]!, x, ground, width);
  }),
);

export default bundle({
  prefabs: {
    'prefab/level': findLevel(Level_220, 220, {
      place: d.pit,
      picture: [
        army,
        usual(d.chariotHorse, -560, -830, 320, { flip: true }),
        usual(d.urn, -340, -850, 130),
        decoy(d.emperor, -110, -880, 290),
        usual(oldTable(), 260, -850, 400),
        odd('蓝牙音箱', d.speaker, 190, -850 + (400 * oldTable().h) / oldTable().w - 6, 190),
        usual(e('scroll'), 370, -850 + (400 * oldTable().h) / oldTable().w - 6, 100),
        usual(drum(), 600, -850, 210),
      ],
    }),
  },
  lines: inTime({ [WISH]: ['boss', '朕还没活够！这张养生卡，给朕再续五百年！'] }, { [WISH]: 5.5 }),
  cover: d.cover,
});
