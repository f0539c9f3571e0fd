/*
 * Lays out a prison cell for a hunt-the-picture level: things are placed over the cell drawing by
 * position and width, and marked as finds, ordinary things or a decoy. The names given to the
 * finds tie them to the level's script, which looks up 砖块 and 蓝图 and changes them during play. The
 * blueprint starts hidden and the brick carries two looks, so the script can uncover the last find
 * without building anything new.
 */
import { C, emoji as e, stool } from '#art/kit/index.ts';
import { answer, bundle, node, pic } from '#art/prefab/index.ts';
import { answerStep } from '#script/view/base/prefab.ts';
import { alive, decoy, findLevel, odd, tapArea, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import * as d from './drawings.ts';
import { FLOOR, LEDGE, LOWER, SHELF, UPPER } from './drawings.ts';
import { Level_151 } from './script.ts';

/**
 * The order of the brick's two pictures matters: the script shows child 1, so 松 has to stay
 * second, after 平. Both 人字拖 entries share a name on purpose, because the script lists that name in
 * twins; the tap area between them and the one for the diver's foot carry the name of the find
 * they belong to. Repeated things are spaced by their index, so the first pair of towels lands at
 * x -500 and -440. Renaming 砖块 or 蓝图 here means renaming it in the script, the test and the walk.
 */
export default bundle({
  prefabs: {
    'prefab/level': findLevel(Level_151, {
      place: d.cell,
      underCorner: e('ant'),
      picture: [
        usual(d.mug, -630, SHELF, 100),
        usual(d.mug, -530, SHELF, 100),
        odd('肥皂钥匙', d.mould, -370, SHELF, 190),
        odd('油条铁窗', d.window, 0, 560, 380),
        usual(e('books'), 350, LEDGE - 6, 140),
        usual(d.soap(), 500, LEDGE, 140),
        usual(e('roll-of-paper'), 630, LEDGE - 6, 110),

        odd('西瓜替身', d.melon, -470, UPPER, 396),
        usual(d.asleep, -470, LOWER, 410),
        [C.mint, C.blush].map((color, i) => usual(d.towel(color), -500 + i * 60, 40, 50)),
        usual(d.snapshot, -340, 50, 86, { turn: 6 }),
        [C.yellow, C.sky].map((color, i) => usual(d.towel(color), 325 + i * 76, -66, 66)),
        odd('床单绳', d.sheetRope, -116, 70, 180),
        usual(d.vest, 40, 230, 130),
        usual(e('socks'), 160, 290, 110),
        odd('海报长腿', d.poster, 470, 110, 340),
        odd('宜出远门', d.almanac, 120, -10, 180),
        odd('马桶潜水', d.diver, 530, FLOOR - 50, 300),
        usual(e('plunger'), 345, FLOOR - 30, 150, { turn: -45 }),

        [-620, -530].map((x) => usual(d.flipFlop, x, FLOOR + 24, 100, { turn: 70 })),
        usual(e('bucket'), -340, FLOOR, 120),
        odd('人字拖', d.spadeShoe, -580, FLOOR - 150, 205),
        odd('人字拖', d.spadeShoe, -375, FLOOR - 155, 205),
        odd('裤腿运土', d.carrier, -48, -560, 320),
        odd('鼠包工头', d.foreman, -392, -660, 230, alive({ turn: 2 })),
        usual(stool(C.steel), 150, -500, 130),
        usual(d.bench, 480, -740, 420),
        usual(d.buns, 350, -572, 150),
        odd('夹心面包', d.sawLoaf, 550, -574, 256),
        usual(d.chessTable, -70, -830, 280),
        usual(d.crate, -610, -660, 150),
        usual(e('newspaper'), -610, -575, 90),
        usual(d.flask, 110, -835, 60),
        usual(e('canned-food'), 420, -740, 90),
        usual(e('basket'), 560, -750, 130),
        usual(e('spider-web'), -640, 740, 120),
        decoy(d.reader, 150, -450, 250, alive({ turn: 1 })),

        answer('蓝图', d.blueprint, -470, -760, 300, { hidden: true, look: 'paper' }),
        node('砖块', { at: [-470, -745], size: [260, 130] }, [
          pic('平', d.brick, 0, 0, 260, { look: 'bare' }),
          pic('松', d.looseBrick, 0, 0, 260, { hidden: true, look: 'paper', turn: -8 }),
        ]),
        node('铁栏', {}, [
          [-712, -240, 250, 712].map((x) => pic('栏杆', d.bar, x, 0, 24, { size: [24, 1800], look: 'bare' })),
          pic('横杆', d.crossbar, 0, 862, 1500, { look: 'bare' }),
          pic('手电', d.torch, 240, -800, 280, { look: 'paper' }),
        ]),

        tapArea(-478, -435, 440, 110, '人字拖'), // between the two
        tapArea(530, -400, 110, 40, '马桶潜水'), // its foot
        answerStep('敲砖三下，推开点图纸', 250, -810),
      ],
    }),
  },
  sounds: ['敲地板'],
  cover: d.cover,
});
