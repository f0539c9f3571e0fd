/*
 * Builds the winter yard as one search picture and bundles it with its cover. Each entry ties a
 * drawing to a place and a width; an odd entry also carries the name under which its find is
 * known, while usual and decoy entries carry none. The entries go from the ridge through the
 * houses and the street to the ice and the stall. Heights are offsets from shared constants, so a
 * whole row moves with its constant.
 */
import { bundle } from '#art/prefab/index.ts';
import { alive, decoy, findLevel, odd, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import * as d from './drawings.ts';
import { HOUSES, RIDGE, STALL, STREET } from './drawings.ts';
import { Level_262 } from './script.ts';

/** They stand in the snow. */
const bare = { look: 'bare' } as const;

/**
 * Fourteen entries are odd but they bear only twelve names, because 煤球 stands for the roofer, the
 * sledge and the stowaway alike. Level_262 lists that name in its twins, and the title's count of
 * 12 rests on it, so a new odd name changes the title and the walk too.
 */
export default bundle({
  prefabs: {
    'prefab/level': findLevel(Level_262, {
      place: d.valley,
      picture: [
        usual(d.mountain, -360, RIDGE, 240, bare),
        usual(d.mountain, 110, RIDGE, 280, bare),
        odd('冰山美人', d.beauty, 350, RIDGE, 280, bare),
        usual(d.mountain, 610, RIDGE, 250, bare),
        usual(d.cottage('#c9805f'), -510, HOUSES, 420),
        usual(d.cottage('#d9a066'), -20, HOUSES + 10, 420),
        usual(d.cottage('#b5786a'), 480, HOUSES - 10, 380),
        usual(d.fumes, -585, HOUSES + 280, 190),
        odd('冻住的烟', d.frozenFumes, -95, HOUSES + 290, 190),
        odd('煤球', d.roofer, 540, HOUSES + 180, 180),

        odd('铁锅炖自己', d.stew, -590, STREET + 10, 250),
        decoy(d.grandma, -350, STREET, 230, alive({ turn: 1, seconds: 0.3 })),
        decoy(d.question, -210, STREET + 280, 230),
        odd('雪中送炭', d.courier, -90, STREET - 20, 240),
        usual(d.snowman, 200, STREET + 50, 200),
        odd('雪上加霜', d.creamed, 400, STREET + 10, 220),
        usual(d.snowman, 610, STREET + 40, 190),

        usual(d.ice, -630, -340, 160),
        odd('冻成狗', d.frozenDog, -450, -370, 200),
        odd('煤球', d.sledge, 60, -370, 200, alive({ turn: 3, seconds: 0.9 })),
        decoy(d.skater, 260, -420, 200, alive({ turn: 5, seconds: 1.2 })),
        odd('喝西北风', d.windy, 540, -450, 300),

        usual(d.seller, -560, STALL + 120, 250),
        decoy(d.joker, -340, STALL + 120, 250),
        odd('冷笑话', d.joke, -170, -560, 220),
        usual(d.haws, 130, STALL, 170),
        odd('冰糖葫芦', d.gourds, 310, STALL, 180),
        usual(d.boards, -150, STALL - 90, 1120),
        usual(d.cabbages, -630, STALL, 170),
        usual(d.pears, -450, STALL, 180),
        odd('煤球', d.stowaway, -260, STALL, 180),
        odd('冬瓜', d.melons, -65, STALL, 190),
        odd('舔铁杆', d.licker, 590, -860, 260),
      ],
    }),
  },
  cover: d.cover,
});
