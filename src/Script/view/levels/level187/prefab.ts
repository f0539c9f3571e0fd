import {
  C,
  cleaver,
  clock,
  doll,
  emoji as e,
  foldingScreen,
  jar,
  ladle,
  microwave,
  riceCooker,
} from '#art/kit/index.ts';
import { answer, bundle, node, pic, use } from '#art/prefab/index.ts';
import { answerStep } from '#script/view/base/prefab.ts';
import { TapArea } from '#script/view/kinds/FindPicture/FindPicture.ts';
import { alive, decoy, findLevel, odd, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import * as d from './drawings.ts';
import { BOAST, Level_187 } from './script.ts';

const later = { look: 'paper', hidden: true } as const;

export default bundle({
  prefabs: {
    'prefab/level': findLevel(Level_187, {
      place: d.studio,
      underCorner: e('crab'),
      picture: [
        usual(jar('酱'), -670, 560, 80),
        usual(jar('醋'), -580, 560, 80),
        usual(e('teapot'), -350, 556, 70),
        usual(ladle(), -90, 450, 56),
        usual(cleaver(), 0, 470, 70),
        usual(e('garlic'), 90, 520, 70),
        usual(clock(), 600, 650, 120),
        odd('火冒三丈', d.burningCook, -470, 276, 230),
        usual(d.soup, -650, 276, 110),
        odd('高压警报', d.pressureCooker, -250, 276, 190, alive({ turn: 4, seconds: 0.4 })),
        usual(riceCooker(C.white), -128, 276, 76),
        odd('偷拔插头', d.unplugger, 50, 130, 290),
        usual(d.peepingFeet, 470, 214, 280),
        odd('生日应援', d.wellWishers, 470, 220, 440, { hidden: true }),
        pic('屏风', foldingScreen(), 470, 425, 500, { look: 'paper' }),

        decoy(d.honestCook, -590, -184, 250, alive({ turn: 1 })),
        odd('齁死对手', d.salter, -270, -184, 290),
        usual(d.plates, -120, -184, 100),
        usual(d.crate('carrot'), 530, 70, 120),
        usual(d.crate('eggplant'), 655, 60, 120),
        usual(e('tomato'), 120, -186, 70),
        usual(e('leafy-green'), 190, -186, 90),
        odd('厨艺全靠剪', d.packetCook, 380, -184, 270),
        usual(microwave(), 620, -184, 180),
        odd('外卖代厨', d.courier, 520, -350, 270),
        usual(d.crate('leafy-green'), -640, -425, 140),
        usual(d.crate('potato'), -110, -420, 140),
        usual(d.tvCamera, 14, -425, 150),
        odd('甲鱼越狱', d.turtle, -350, -430, 200, alive({ turn: 3 })),

        usual(d.scores, -610, -590, 170),
        usual(e('steaming-bowl'), -430, -690, 130),
        usual(d.setting, -250, -630, 170),
        usual(d.setting, 320, -640, 170),
        usual(e('shallow-pan-of-food'), 500, -670, 130),
        usual(e('teapot'), 630, -660, 120),
        usual(d.plate, 0, -720, 320),
        answer('九转大肠', d.intestines, 0, -600, 230, later, [
          node('得意', { ...later, at: [0, 170] }, [
            pic('原味', d.boast, 0, 0, 460, { components: [use(TapArea, { part: '九转大肠' })] }),
          ]),
        ]),
        pic('盖子', d.cloche, 0, -600, 290, { look: 'paper' }),
        usual(d.judge(doll('aunt')), -580, -900, 280),
        usual(d.judge(doll('grandpa', { wear: 'tang' })), -270, -900, 280),
        usual(d.judge(doll('uncle', { wear: 'suit' })), 380, -900, 290),
        odd('评委加餐', d.bribe, 590, -880, 220),

        answerStep('划开屏风', 470, 700),
        answerStep('拖走盖子', 0, -800),
      ],
    }),
  },
  sounds: ['生日歌'],
  lines: { [BOAST]: ['lad', '各位评委老师，请慢慢享用！我特意，留了点原味！'] },
  cover: d.cover,
});
