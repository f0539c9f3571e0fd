/*
 * Lays out the sheepfold with twelve wolves, eleven of them in view from the start. The twelfth is
 * a hidden node holding a warning sign, a swordsman and a round touch area, which Level_75
 * switches on once the werewolf is found. The part names are therefore a contract with the script,
 * which looks them up as paths such as 只狼/危. Sheep, hay and decoys fill the space between the
 * wolves.
 */
import { cart, pine } from '#art/kit/index.ts';
import { bundle, circle, node, pic } from '#art/prefab/index.ts';
import { answerStep } from '#script/view/base/prefab.ts';
import { alive, decoy, findLevel, odd, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import * as d from './drawings.ts';
import { Level_75 } from './script.ts';

/**
 * Two real sheep move like this as decoys, so that motion does not mark a wolf.
 */
const grazes = alive({ turn: 2, seconds: 1.6 });
const turned = { flip: true };

/**
 * The hidden wolf is a plain node and not an odd entry, so its picture is named by hand under
 * pictures. The answer note calls it number 5, which is its place among the wolves in this list;
 * keep the two in step when reordering. Rows of sheep are nested arrays, with index arithmetic
 * varying height and direction.
 */
export default bundle({
  prefabs: {
    'prefab/level': findLevel(Level_75, {
      place: d.fold,
      picture: [
        odd('狼牙山', d.wolfPeak, -400, 385, 340, { look: 'bare' }),
        usual(pine('#5d6f9e'), -680, 230, 130),
        usual(pine('#5d6f9e'), 690, 250, 120),
        usual(d.yurt, 270, 200, 480),
        usual(cart(d.bales), 90, 130, 200),
        odd('狼烟', d.smoke, 385, 510, 240, alive({ turn: 2, seconds: 2.4 })),
        usual(d.snowman, -590, 130, 150),
        odd('雪狼', d.snowWolf, -410, 110, 180),
        usual(d.snowman, -240, 150, 140),
        odd('狼外婆', d.grandma, 590, 130, 220),
        node('只狼', { at: [-70, 320], size: [240, 340], hidden: true }, [
          pic('危', d.danger, 0, 220, 100, { hidden: true, look: 'bare' }),
          pic('刀客', d.swordsman, 0, 0, 170, { look: 'paper', density: 2 }),
          circle(240, 340),
        ]),

        usual(d.litter(900), 260, -190, 900),
        usual(d.litter(700), -450, -410, 700),
        usual(d.litter(800), 380, -630, 800),
        usual(d.litter(800), -180, -900, 800),
        [-260, -90, 110, 320, 520, 690].map((x, i) =>
          usual(d.sheep, x, -45 - (i % 2) * 10, 150, { flip: i % 2 === 0 }),
        ),
        usual(d.cow, -640, -130, 200),
        odd('牛狼', d.cowWolf, -430, -160, 250),
        [-160, 40, 430, 620].map((x, i) => usual(d.sheep, x, -140 - (i % 2) * 25, 200, { flip: i % 3 === 0 })),
        odd('羊皮狼', d.inFleece, 235, -170, 205),
        usual(d.sheep, -540, -290, 200),
        usual(d.sheep, -650, -350, 220, turned),
        usual(d.sheep, -420, -370, 220),
        usual(d.sheep, -540, -390, 120, turned),
        decoy(d.shepherd, -200, -420, 250),
        usual(d.sheep, 150, -300, 200),
        usual(d.hay, 10, -320, 200),
        usual(d.sheep, 240, -380, 220, turned),
        odd('新狼官', d.groom, 450, -480, 230),
        decoy(d.sheep, 640, -340, 200, grazes),
        usual(d.sheep, -220, -550, 190, turned),
        odd('大尾巴狼', d.bushyTail, -570, -610, 300),
        usual(d.sheep, -270, -630, 240, turned),
        usual(d.sheep, 100, -490, 200, turned),
        odd('白眼狼', d.eyeRoller, -40, -600, 190),
        decoy(d.sheep, 210, -600, 230, grazes),
        usual(d.sheep, 670, -490, 200, turned),
        usual(d.sheep, 620, -570, 220),
        odd('色狼', d.painted, -570, -860, 270),
        usual(d.sheep, -150, -770, 250),
        usual(d.sheep, -300, -870, 280),
        usual(d.sheep, 60, -830, 280, turned),
        usual(d.sheep, -90, -870, 140, turned),
        usual(d.hay, 200, -875, 170),
        odd('狼人杀女巫', d.werewolf, 490, -875, 440),

        answerStep('先点狼人，5号才现身', -290, 790),
      ],
    }),
  },
  pictures: { 'img/w只狼': d.swordsman },
  sounds: ['危'],
  cover: d.cover,
});
