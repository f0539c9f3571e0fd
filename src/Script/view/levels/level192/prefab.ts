/*
 * Lays out a picture-finding scene inside a bus and hands it to Level_192. The place is the aisle,
 * and the list sets out pictures by name, position and width: ten are odd, the rest are ordinary
 * things and decoys. The script looks up 帘子 and 寿鞋 by these exact names, so renaming either one
 * breaks the curtain. The cover is exported beside the level, along with a separate picture for
 * 终点奈何桥.
 */
import { bin, emoji as e } from '#art/kit/index.ts';
import { bundle, pic } from '#art/prefab/index.ts';
import { answerStep } from '#script/view/base/prefab.ts';
import { alive, decoy, findLevel, odd, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import * as d from './drawings.ts';
import { Level_192 } from './script.ts';

/**
 * The plain strap and the strap with the hand share this one motion, so the swinging alone does
 * not tell the odd one from its decoy.
 */
const swings = alive({ turn: 4, seconds: 1.6 });

/**
 * List order matters where things overlap: a seat precedes its passenger, and the curtain follows
 * the shoes it hides. The curtain is anchored at its left edge, so it spans x 158 to 442, centred
 * on the shoes at 300, and shrinks leftwards when the script takes its scaleX to 0.
 */
export default bundle({
  prefabs: {
    'prefab/level': findLevel(Level_192, {
      place: d.aisle,
      picture: [
        odd('头顶的脚印', d.ceilingSteps, 0, 782, 400),
        odd('多了一位', d.studentInGlass, -240, 390, 250),
        odd('骷髅司机', d.driverInGlass, 10, 390, 220),
        odd('照不出的人', d.gentlemanInGlass, 250, 390, 220),
        odd('终点奈何桥', d.terminus, 0, 205, 480),
        decoy(d.strap, -560, 540, 190, swings),
        usual(d.strap, -470, 400, 150),
        usual(d.strap, 470, 400, 150),
        usual(d.strap, -400, 250, 130),
        usual(d.strap, 400, 250, 130),
        odd('只剩一只手', d.heldStrap, 560, 505, 190, swings),
        odd('窗外搭车的', d.windowFace, -630, 40, 190),
        usual(e('crescent-moon'), 640, 240, 90),
        decoy(d.notice, 630, -10, 190),

        usual(d.driver, -140, -200, 220),
        odd('冥币车费', d.fareBox, 140, -200, 180),
        usual(e('fire-extinguisher'), 10, -210, 80),
        usual(d.seat, 370, -370, 220),
        decoy(d.gentleman, 370, -350, 240),
        usual(e('briefcase'), 240, -380, 100),
        usual(d.seat, -380, -390, 230),
        decoy(d.student, -380, -370, 250),
        usual(e('backpack'), -240, -390, 100),
        usual(d.seat, 610, -590, 260),
        odd('僵尸乘客', d.stiff, 600, -540, 270),
        usual(d.seat, -570, -780, 330),
        decoy(d.sleeper, -570, -750, 320),
        usual(e('toolbox'), -600, -880, 130),
        usual(bin('#7f9482'), -350, -860, 110),
        usual(e('luggage'), 30, -770, 190),
        decoy(d.clerk, -130, -780, 320),
        usual(d.seat, 620, -900, 280),
        usual(d.shopping, 620, -810, 170),
        usual(d.locker, 300, -880, 320),
        odd('寿鞋', d.burialShoes, 300, -850, 240, { hidden: true }),
        pic('帘子', d.curtain, 158, -746, 284, { anchor: [0, 0.5], look: 'paper' }),

        answerStep('向左拉开帘子', 250, -590),
      ],
    }),
  },
  pictures: { 'img/w终点奈何桥': d.bridgeSign },
  cover: d.cover,
});
