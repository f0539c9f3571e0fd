/*
 * Lays out the level's picture and hands it to the find-the-odd-one kind together with the song
 * and the cover. Ten entries are odd, six on the hung places 0, 2, 5, 7, 9 and 11 and four near
 * GROUND; the others only fill the scene or mislead. The names tie things together: the script
 * waits for '摇摇车' to be found and plays the line of the same name, so that name must agree in the
 * picture, in the lines and in the script.
 */
import { C, emoji as e } from '#art/kit/index.ts';
import { bundle, limitSeconds, ref, speech } from '#art/prefab/index.ts';
import { alive, decoy, findLevel, odd, tapArea, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import * as d from './drawings.ts';
import { DITTY, Level_163, SONG } from './script.ts';

/**
 * hung(i) is spread as the place of an entry, with i from 0 to 11, each used once. Where children
 * or friends are drawn for a hung place, they are given the same number, so change both when an
 * entry moves.
 */
const { hung, GROUND } = d;

/**
 * DITTY also sets the length of the speech bubble and the delay in the script, so the sound and
 * the words end together. '退休小朋友' has a second place to tap, the thing he reads, which counts
 * under his name.
 */
export default bundle({
  prefabs: {
    'prefab/level': findLevel(Level_163, {
      values: { bubble: ref('speakItem') },
      front: [speech(0, 0, { fontSize: 30 })],
      place: d.fair,
      picture: [
        usual(e('kite'), -620, 690, 130),
        usual(d.balloons, 640, 640, 130, { turn: 14 }),
        usual(d.booth('冰淇淋', C.rose, e('soft-ice-cream'), e('shaved-ice'), e('soft-ice-cream')), -610, -520, 250),
        usual(d.booth('套圈', C.violet, e('teddy-bear'), e('robot'), e('rabbit')), 610, -520, 250),

        odd('八十岁公主', d.princess, ...hung(0)),
        decoy(d.children(1, 'boy'), ...hung(1), alive({ turn: 2 })),
        odd('地中海小辫', d.bunches, ...hung(2)),
        usual(d.friends(3, { hat: 'party' }, { hat: 'bow' }), ...hung(3)),
        usual(
          d.children(4, 'girl', { hat: 'rabbit', arms: ['hold', 'show'], holds: { right: 'lollipop' } }),
          ...hung(4),
        ),
        odd('奶瓶装咖啡', d.coffee, ...hung(5)),
        usual(d.children(6, 'boy', { hat: 'cap', arms: ['cheeks', 'cheeks'], mood: 'scared' }), ...hung(6)),
        odd('退休小朋友', d.reader, ...hung(7)),
        usual(d.friends(8, { hat: ['bucket', C.orange], mood: 'dizzy' }, { hair: 'buns' }), ...hung(8)),
        odd('兔耳总裁', d.director, ...hung(9), alive({ turn: 2 })),
        usual(d.children(10, 'girl', { hair: 'buns', hat: 'crown', mood: 'dazzled' }), ...hung(10)),
        odd('棒棒糖下酒', d.tippler, ...hung(11)),

        usual(d.balloons, -410, -640, 130),
        usual(d.child('girl', { right: 'lollipop' }, { hat: 'bow' }), -400, -690, 150),
        usual(d.child('boy', { right: 'balloon' }, { hat: 'party' }), -50, -690, 150),
        usual(d.child('girl', { right: 'milkTea' }, { hair: 'buns' }), 60, -680, 145),
        usual(d.child('boy', { right: 'drumstick' }, { hat: 'cap' }), 175, -690, 150),
        usual(d.child('boy', {}, { arms: ['eyes', 'eyes'], mood: 'cry' }), 330, -680, 160),
        usual(d.child('boy', { right: 'gift' }, { wear: 'striped' }), -385, GROUND, 160),
        usual(d.daughter, 330, GROUND, 170),

        odd('跪求免票', d.kneeler, -590, GROUND + 10, 260),
        odd('络腮胡宝宝', d.pram, -200, GROUND - 10, 260),
        odd('打滚的老爸', d.tantrum, 110, GROUND - 10, 340),
        odd('摇摇车', d.coinRide, 560, GROUND + 10, 300, alive({ turn: 3, seconds: 0.6 })),

        tapArea(-450, -375, 70, 40, '退休小朋友'), // what he reads
      ],
    }),
  },
  lines: limitSeconds({ 摇摇车: ['girl', SONG] }, { 摇摇车: DITTY }),
  cover: d.cover,
});
