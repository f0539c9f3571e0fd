import { emoji as e, pine } from '#art/kit/index.ts';
import { bundle, circle, node, pic } from '#art/prefab/index.ts';
import { alive, decoy, findLevel, odd, step, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import * as d from './drawings.ts';
import { Level_75 } from './script.ts';

const grazes = alive({ turn: 2, seconds: 1.6 });
const turned = { flip: true };

export default bundle({
  prefabs: {
    'prefab/level': findLevel(Level_75, 75, {
      place: d.fold,
      picture: [
        odd('狼牙山', d.wolfPeak, -400, 385, 340, { look: 'bare' }),
        usual(pine('#5d6f9e'), -680, 230, 130),
        usual(pine('#5d6f9e'), 690, 250, 120),
        usual(d.yurt, 270, 200, 480),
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

        usual(e('cow'), -640, -130, 200),
        odd('牛狼', d.cowWolf, -410, -150, 250),
        [-170, 30, 420, 630].map((x, i) => usual(d.sheep, x, -110 - (i % 2) * 20, 200, { flip: i % 3 === 0 })),
        odd('羊皮狼', d.inFleece, 225, -140, 205),
        usual(d.sheep, -630, -330, 220, turned),
        usual(d.sheep, -420, -350, 220),
        decoy(d.shepherd, -190, -400, 250),
        usual(d.hay, 30, -300, 200),
        usual(d.sheep, 230, -340, 220, turned),
        odd('新狼官', d.groom, 440, -440, 230),
        decoy(d.sheep, 640, -340, 200, grazes),
        odd('大尾巴狼', d.bushyTail, -560, -570, 300),
        usual(d.sheep, -270, -600, 240, turned),
        odd('白眼狼', d.eyeRoller, -20, -540, 190),
        decoy(d.sheep, 200, -560, 230, grazes),
        usual(d.sheep, 630, -560, 230),
        odd('色狼', d.painted, -570, -860, 270),
        usual(d.sheep, -290, -870, 280),
        usual(d.sheep, -10, -830, 280, turned),
        usual(e('bucket'), 180, -860, 100),
        odd('狼人杀女巫', d.werewolf, 490, -875, 440),

        step('先点狼人，5号才现身', -290, 790),
      ],
    }),
  },
  pictures: { 'img/w只狼': d.swordsman },
  sounds: ['危'],
  cover: d.cover,
});
