/*
 * Builds an orchestra scene for a game of finding the odd ones out: twelve pictures in which
 * something that is no instrument is played or held as one stand among ordinary musicians, desks
 * and music stands. They go into one list, laid out in rows from the top of the hall downwards.
 * The names given to the odd entries are also the handles by which the walk taps them. The general
 * FindPicture class runs the level, so the scene brings no logic of its own.
 */
import { cropped, emoji as e } from '#art/kit/index.ts';
import { bundle, drawn } from '#art/prefab/index.ts';
import { FindPicture } from '#script/view/kinds/FindPicture/FindPicture.ts';
import { alive, decoy, findLevel, odd, tapArea, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import * as d from './drawings.ts';

/**
 * The number of different odd names has to match the twelve of the title. Two decoys sway exactly
 * like a false player, such as the cymbalist with turn 2 and 0.6 seconds like the lid clasher, so
 * movement alone gives nothing away. The baton's name stands on its picture and on a tap area, so
 * both share one find.
 */
export default bundle({
  prefabs: {
    'prefab/level': findLevel(FindPicture, {
      place: d.hall,
      picture: [
        usual(d.choir, 0, 525, 1500),
        usual(d.drummer, -610, 250, 240),
        odd('锅盖镲', d.lidClasher, -380, 300, 240, alive({ turn: 2, seconds: 0.6 })),
        odd('衣架三角铁', d.hangerStriker, -130, 360, 250),
        decoy(d.cymbalist, 130, 350, 240, alive({ turn: 2, seconds: 0.6 })),
        odd('西瓜定音鼓', d.melonDrummer, 370, 290, 240),
        usual(d.desks.maracas, 610, 260, 230),

        usual(d.trumpeter, -500, 30, 220),
        usual(d.desks.horn, -260, 90, 220),
        usual(d.desks.trumpet, -10, 110, 220),
        usual(d.desks.flute, 240, 70, 220),
        usual(d.desks.accordion, 490, 30, 220),
        odd('皮搋子小号', d.plungerBlower, -620, -150, 260),
        usual(d.saxophonist, -370, -110, 250),
        odd('花洒萨克斯', d.showerBlower, -135, -90, 260),
        usual(d.flautist, 110, -90, 250),
        odd('大葱长笛', d.leekBlower, 360, -130, 260),
        odd('暖气手风琴', d.radiatorSqueezer, 605, -170, 260),
        usual(d.musicStand, -470, -160, 70),
        usual(d.musicStand, 225, -130, 70),

        usual(d.desks.viola, -440, -370, 220),
        usual(d.desks.violin, 0, -340, 220),
        usual(d.desks.guitar, 490, -400, 220),
        odd('拉面竖琴', d.noodleHarpist, -620, -510, 270),
        usual(d.violinist, -340, -540, 270),
        odd('火腿提琴', d.hamSawyer, -130, -520, 275, alive({ turn: 2 })),
        decoy(d.oldViolinist, 140, -510, 270, alive({ turn: 2 })),
        odd('球拍吉他', d.racketStrummer, 360, -550, 275),
        usual(d.guitarist, 620, -580, 275),
        usual(d.musicStand, -240, -570, 80),
        usual(d.musicStand, 20, -540, 80),
        usual(d.musicStand, 500, -590, 80),

        usual(e('bouquet'), 660, -720, 140),
        usual(e('bouquet'), 670, -850, 170, { flip: true }),
        usual(d.score, 30, -890, 640),
        usual(d.openHand, -310, -900, 240),
        odd('麻将钢琴', d.tilePianist, -590, -880, 270),
        odd('油条指挥棒', d.baton, 430, -900, 340, alive({ turn: 5, seconds: 0.8 })),
        tapArea(622, -885, 50, 50, '油条指挥棒'), // the hand that holds it
      ],
    }),
  },
  pictures: { 'img/w油条指挥棒': drawn(cropped(d.baton), 90) }, // without the sleeve that reaches out of the scene
  cover: d.cover,
});
