/*
 * Fills the pit with three ranks of warriors and sets a shop counter in front of them. Nine
 * oddities come from the PLACES table and the tenth is the speaker, whose name Level_220 looks up
 * to start the song. COUNTER is worked out from the table's proportions at width 400, so goods
 * stay on its top if the drawing changes shape.
 */
import { type Art, drum, incense, oldTable } from '#art/kit/index.ts';
import { bundle, limitSeconds, ref, speech } from '#art/prefab/index.ts';
import { decoy, findLevel, odd, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import * as d from './drawings.ts';
import { Level_220, SONG_LASTS, WISH, WORDS } from './script.ts';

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
/**
 * Both tables need a row for each rank. Adding rank to i shifts the ordinary warriors by one per
 * row, so the same figure does not repeat straight down a column.
 */
const army = RANKS.map(([ground, width], rank) =>
  PLACES[rank]!.map((man, i) => {
    // Seat 3 is the middle of seven. At width 170 the step is 186, so the rank runs from -558 to
    // 558; another number of seats would be off centre.
    const x = (i - 3) * (width + 16);
    return man ? odd(man[0], man[1], x, ground, width) : usual(d.RANK[(i + rank) % d.RANK.length]!, x, ground, width);
  }),
);
/** The top of the emperor's counter. */
const COUNTER = -856 + (400 * oldTable().h) / oldTable().w;

/**
 * bubble must be filled because setUp hands it to Speech. SONG_LASTS limits the line here and
 * times the speech there, so both follow one constant.
 */
export default bundle({
  prefabs: {
    'prefab/level': findLevel(Level_220, {
      values: { bubble: ref('speakItem') },
      front: [speech(0, 0, { fontSize: 30 })],
      place: d.pit,
      picture: [
        army,
        usual(d.chariotHorse, -590, -760, 270, { flip: true }),
        usual(d.chariotHorse, -520, -850, 300, { flip: true }),
        usual(d.urn('丹'), -300, -720, 130),
        usual(d.urn('药'), -310, -860, 150),
        decoy(d.emperor, -110, -880, 290),
        usual(d.urn('参'), 200, -840, 110),
        usual(d.urn('茶'), 310, -840, 120),
        usual(oldTable(), 260, -850, 400),
        odd('蓝牙音箱', d.speaker, 170, COUNTER, 190),
        usual(d.elixirs, 365, COUNTER, 180),
        usual(incense(), 75, -870, 110),
        usual(drum(), 610, -870, 180),
      ],
    }),
  },
  lines: limitSeconds({ [WISH]: ['boss', WORDS] }, { [WISH]: SONG_LASTS }),
  cover: d.cover,
});
