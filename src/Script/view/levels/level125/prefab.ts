/*
 * Assembles the spelling level: spellLevel ties LinkGame to the rows, and the agent's slide show
 * is spread into the same options. FLATS supplies both the slides and the answer sheet, so a flat
 * changed there changes in both places; ownFlat is passed apart as the last slide and is not
 * handed to the answer sheet.
 */
import { bundle } from '#art/prefab/index.ts';
import { background, overTitle } from '#script/view/base/prefab.ts';
import { answerSheet, slideShow, spellLevel } from '#script/view/kinds/SpellWords/prefab.ts';
import { rows } from './data.ts';
import { agent, carpet, cover, FLATS, offers, ownFlat, shop } from './drawings.ts';
import { LinkGame } from './script.ts';

export default bundle({
  prefabs: {
    'prefab/level': spellLevel(LinkGame, {
      rows,
      place: [background('门店', shop, 750), overTitle('房源', offers)],
      ...slideShow({
        who: agent,
        idle: '点我，带您看房',
        slides: FLATS,
        last: ownFlat,
        behind: [background('地毯', carpet, 750, { at: [0, -370] })],
      }),
    }),
  },
  lines: {
    家徒四壁: ['man', '极简装修，四面墙全送给您！'],
    开门见山: ['man', '一线山景，门一开就能摸着！'],
    鸽子笼: ['man', '精致小户型，室友咕咕叫！'],
    鸡犬不宁: ['man', '邻居热情，天不亮就打招呼！'],
    烂尾楼: ['man', '通透期房，十年了还是新的！'],
    屋漏偏逢连夜雨: ['man', '星空屋顶，整晚免费淋浴！'],
  },
  cover,
  answer: answerSheet(FLATS),
});
