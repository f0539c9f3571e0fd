/*
 * Lays out the chess table as a picture to search, with twelve odd things among the usual ones.
 * Pieces on the board are placed through at by file and rank, and fractions set a trick between
 * crossings; things beside the board have plain offsets from the middle. The usual pieces are
 * there to be doubted and fill the board so that the tricks don't stand alone.
 */
import { emoji as e } from '#art/kit/index.ts';
import { bundle } from '#art/prefab/index.ts';
import { FindPicture } from '#script/view/kinds/FindPicture/FindPicture.ts';
import { alive, findLevel, odd, tapArea, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import * as d from './drawings.ts';
import { at } from './drawings.ts';

/**
 * The names given to odd are the ones walk.ts taps, so rename them in both. A wider picture keeps
 * its centre on the crossing because at lowers its bottom by half the width: at(8, 3, 180) gives
 * 520, 80, while a plain piece there would get 109. This holds for pictures as tall as they are
 * wide, which all those placed with at are.
 */
export default bundle({
  prefabs: {
    'prefab/level': findLevel(FindPicture, {
      place: d.table,
      picture: [
        usual(d.black('车'), ...at(0, 0)),
        usual(d.black('象'), ...at(2, 0)),
        usual(d.black('士'), ...at(3, 0)),
        usual(d.black('士'), ...at(4, 1)),
        odd('老将跑路', d.deserter, ...at(7.7, -0.1, 230), alive({ turn: 3, seconds: 0.5 })),
        usual(d.black('炮'), ...at(4, 2)),
        usual(d.black('马'), ...at(2, 2)),
        usual(d.black('车'), ...at(8, 2)),
        odd('天马行空', d.pegasus, ...at(6, 1.6, 230), alive({ turn: 3 })),
        usual(d.black('卒'), ...at(0, 3)),
        usual(d.black('卒'), ...at(2, 3)),
        usual(d.black('卒'), ...at(4, 3)),
        odd('真把卒吃了', d.biscuit, ...at(8, 3, 180)),
        odd('小兵打地洞', d.sapper, ...at(0.6, 1.4, 200)),
        usual(d.black('炮'), ...at(5, 3)),
        usual(d.black('卒'), ...at(6, 3)),
        odd('大象游过河', d.swimmer, ...at(4, 4.55, 200)),

        usual(d.red('兵'), ...at(2, 6)),
        usual(d.red('兵'), ...at(4, 6)),
        odd('小兵贴牌', d.relabelled, ...at(6, 6, 180)),
        usual(d.red('兵'), ...at(8, 6)),
        odd('磁铁挪子', d.magnet, -590, -330, 330),
        odd('炮改火箭', d.missile, ...at(3, 7, 210)),
        usual(d.red('炮'), ...at(5, 7)),
        usual(d.red('马'), ...at(6, 7)),
        usual(d.red('马'), ...at(1, 7)),
        odd('车改跑车', d.racer, ...at(0.6, 8.4, 220)),
        usual(d.red('仕'), ...at(3, 9)),
        usual(d.red('帅'), ...at(4, 9)),
        usual(d.red('仕'), ...at(5, 9)),
        odd('红中凑数', d.tile, ...at(6, 8.9, 180)),
        odd('袖里藏车', d.sleeve, 600, -610, 280),
        odd('手机支招', d.adviser, -370, -880, 200),

        usual(d.tea, -660, 470, 130),
        usual(d.seeds, -662, 320, 115),
        usual(e('peanuts'), -672, 240, 70),
        usual(e('peanuts'), -650, 200, 70, { turn: 80 }),
        usual(e('radio'), 665, 160, 120),
        usual(e('tangerine'), 668, 20, 90),
        usual(e('glasses'), 668, -130, 120, { turn: 70 }),
        usual(d.tea, -640, -790, 140),
        usual(e('folding-hand-fan'), 520, -800, 170),
        usual(d.seeds, 655, -800, 110),
        // The smug player and those who look on may well be suspected.
        tapArea(0, 770, 1120, 200),
      ],
    }),
  },
  cover: d.cover,
});
