/*
 * Builds the scene of a fashion show in which ten farm goods must be found. Pieces are placed by
 * x, y and size with y growing upwards, so the farther rows of guests have the higher values. Nine
 * finds are plain odd pieces. The tenth is an answer that starts hidden and becomes active once
 * the hems are pulled up; Level_85 looks up trousers, hems and shorts by name, so the names here
 * and there must agree.
 */
import { answer, bundle, pic } from '#art/prefab/index.ts';
import { answerStep } from '#script/view/base/prefab.ts';
import { alive, decoy, findLevel, odd, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import * as d from './drawings.ts';
import { Level_85 } from './script.ts';

/** The rows of guests, from the farthest; and where the star's trousers begin. */
const [BACK, THIRD, SECOND, FRONT] = [110, -110, -350, -620];
/**
 * The trousers hang from this height by their top edge (anchor 1), so cutting their height lifts
 * the lower end. Hems and shorts are placed from it too: -510 - 265 = -775 and -510 - 130 = -640.
 */
const WAIST = -510;

export default bundle({
  prefabs: {
    'prefab/level': findLevel(Level_85, {
      place: d.hall,
      picture: [
        [-610, -360, -120, 120, 610].map((x) => usual(d.lamp, x, 680, 160)),
        odd('浴霸追光', d.heater, 365, 645, 180),
        usual(d.speaker, 500, 380, 140),
        odd('村头大喇叭', d.horn, -500, 390, 220),

        usual(d.guests[2], -670, BACK, 150),
        usual(d.guests[3], -540, BACK, 150),
        odd('苞米话筒', d.host, -340, BACK + 20, 200),
        usual(d.guests[1], 340, BACK, 150),
        usual(d.guests[0], 490, BACK, 150),
        usual(d.guests[3], 640, BACK, 150),
        usual(d.guests[1], -640, THIRD, 180),
        usual(d.guests[0], -470, THIRD, 180),
        usual(d.guests[2], 450, THIRD, 180),
        odd('辣椒耳坠', d.chillies, 630, THIRD - 20, 200),
        usual(d.guests[3], -670, SECOND - 30, 200),
        usual(d.pearls, -500, SECOND - 30, 210),
        usual(d.guests[1], 685, SECOND - 40, 190),
        odd('大蒜项链', d.garlic, 520, SECOND - 50, 220),
        usual(d.photographer, -650, FRONT - 180, 240),
        usual(d.photographer, 660, FRONT - 200, 240, { flip: true }),

        [-235, 235].map((x) => usual(d.bouquet, x, 270, 80)),
        usual(d.plain[0], -80, 220, 160),
        odd('脸盆礼帽', d.basin, 80, 170, 200),
        odd('化肥袋礼服', d.sack, -220, -250, 260, alive({ turn: 1.5 })),
        odd('白菜婚纱', d.cabbage, 230, -240, 270),
        odd('母鸡手包', d.henBag, -350, -800, 320),
        decoy(d.plain[1], 340, -800, 310, alive({ turn: 1.5 })),

        usual(d.star, 0, WAIST - 360, 400),
        pic('西裤', d.trousers, 0, WAIST, 200, { anchor: [0.5, 1], look: 'bare' }),
        pic('搂裤腿', d.hems, 0, WAIST - 265, 220, { look: 'bare' }),
        answer('东北裤衩', d.shorts, 0, WAIST - 130, 220, { hidden: true, look: 'bare' }),
        answerStep('把裤腿往上搂，再点裤衩', 0, -830),
      ],
    }),
  },
  cover: d.cover,
});
