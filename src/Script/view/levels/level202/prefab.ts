import { puppet } from '#art/kit/index.ts';
import { actor, bundle, circle, node, pic } from '#art/prefab/index.ts';
import { answerStep, cutPaper } from '#script/view/base/prefab.ts';
import { alive, decoy, findLevel, odd, tapArea, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import * as d from './drawings.ts';
import { NEAR, RIDGE, STEP, YARD } from './drawings.ts';
import { Level_202 } from './script.ts';

const paper = { look: 'paper' } as const;
const miller = cutPaper(puppet(d.idler, { daiji: 'still', mo: { does: 'walk', art: d.miller } }));

export default bundle({
  prefabs: {
    'prefab/level': findLevel(Level_202, {
      place: d.courtyard,
      picture: [
        decoy(d.owl, -250, RIDGE, 150),
        odd('小气鬼', d.miser, 120, RIDGE, 190, alive({ turn: 4, seconds: 0.4 })),
        node('窗户', { at: [-520, STEP + 210], size: [380, 280] }, [
          pic('窗纸', d.paperPane, 0, 0, 380, { look: 'bare' }),
          pic('破窗', d.tornPane, 0, 0, 380, { look: 'bare', hidden: true }),
        ]),
        odd('鬼鬼祟祟', d.sneaks, -520, STEP + 90, 330, { hidden: true }),
        pic('敲门', d.door, 0, STEP + 175, 268, { look: 'bare' }),
        odd('鬼敲门', d.knocker, -30, STEP - 20, 260, { hidden: true }),
        odd('鬼压床', d.pressed, 495, STEP + 76, 360),

        usual(d.mill, -550, YARD + 100, 320),
        actor('鬼推磨', miller, -370, YARD + 270, 240, { clips: ['mo'] }),
        odd('有钱能使鬼推磨', d.flour, -480, YARD + 100, 460, { hidden: true }),
        usual(d.lamp, 70, YARD - 20, 200),
        node('鬼吹灯点', { at: [70, YARD + 250] }),
        decoy(d.washing, 592, YARD + 130, 280, alive({ turn: 1 })),
        usual(d.wineJar, 280, YARD + 110, 150),
        odd('酒鬼', d.drunkard, 370, YARD - 60, 200),

        usual(d.oldWell, -570, NEAR, 300),
        odd('捣蛋鬼', d.eggPounder, -200, NEAR, 280),
        usual(d.scribe, 500, NEAR + 130, 340),
        odd('鬼画符', d.charm, 500, NEAR + 130, 340, { hidden: true }),
        pic('fu', d.scribbling, 500, NEAR + 280, 340, {
          look: 'bare',
          hidden: true,
          ...alive({ turn: 4, seconds: 0.25 }),
        }),
        usual(d.desk, 150, NEAR - 20, 320),

        node('鬼吹灯', { at: [-290, YARD - 40], size: [200, 240] }, [
          pic('样子', d.blower, 0, 10, 190, paper),
          pic('一口气', d.breath, 0, 80, 300, { look: 'bare' }),
          circle(200, 240),
        ]),
        node('硬币', { at: [60, NEAR + 195], size: [180, 180] }, [pic('样子', d.coin, 0, 0, 110, paper)]),
        node('笔', { at: [240, NEAR + 215], size: [180, 180] }, [pic('样子', d.brush, 0, 0, 170, paper)]),
        pic('画面变黑', d.darkness, 0, 0, 150, { look: 'bare', scale: 10, opacity: 0 }),
        odd('鬼火', d.ghostFire, 70, YARD + 220, 190, { hidden: true, ...alive({ turn: 5 }) }),
        tapArea(-370, YARD + 270, 200, 240),
        tapArea(500, NEAR + 280, 340, 300),
        tapArea(-198, 250, 70, 260),
        tapArea(198, 250, 70, 260),

        answerStep('划开窗纸', -520, 470),
        answerStep('敲三下', 0, 470),
        answerStep('把鬼拖到灯前', -40, -380),
        answerStep('铜钱给磨盘，毛笔给黄纸', 0, -820),
      ],
    }),
  },
  pictures: { 'img/w有钱能使鬼推磨': d.milling },
  sounds: [['bgm', '夜半'], '呼气', '敲门声', '诡异门声', '关门声'],
  cover: d.cover,
});
