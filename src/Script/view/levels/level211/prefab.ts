/*
 * Places the garden's figures, the parts that appear after the tree is pulled out, and the sounds.
 * Figures that move are puppets with named clips, and the script starts those clips by name. The
 * tree, the uprooted picture and both pipe ends share the place around the bank: the first is
 * replaced by the others once the last pull is done, which is why those start hidden.
 */
import { puppet } from '#art/kit/index.ts';
import { actor, bundle, circle, limitSeconds, pic, spot } from '#art/prefab/index.ts';
import { answerStep, cutPaper } from '#script/view/base/prefab.ts';
import { alive, decoy, findLevel, odd, tapArea, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import { PULLS } from './data.ts';
import * as d from './drawings.ts';
import { BANK, LAWN, STAGE, WATER } from './drawings.ts';
import { Level_211 } from './script.ts';

/**
 * The pulling clip changes the whole drawing, not just the motion. The resting clip is daiji in
 * all four puppets, so the script can send any of them back to rest in the same way.
 */
const tree = cutPaper(puppet(d.leaning, { daiji: 'still', ba: { does: 'shake', art: d.straining } }));
/**
 * The empty holds takes the flowers out of his hand while he begs.
 */
const monk = cutPaper(puppet(d.monk, { daiji: 'cry', pai: { does: 'beg', mood: 'dazzled', holds: {} } }));
const dj = cutPaper(puppet(d.mixing, { daiji: 'still', dj: 'jump' }));
const guest = cutPaper(puppet(d.guest, { daiji: 'still', dai: 'dance' }));
/** A ring around what is no answer itself. */
const ring = (width: number, height: number) => ({ ...circle(width, height), name: 'Circle1' });

/**
 * Eleven things count here: eight made with odd, and the DJ, the lady at the tree and the uprooted
 * picture, which are built in other ways. The spoken limits come from PULLS without its last
 * entry. That entry repeats 哈啊 with 0 seconds, and since a later key wins in Object.fromEntries,
 * it would replace the limit of 1.
 */
export default bundle({
  prefabs: {
    'prefab/level': findLevel(Level_211, {
      place: d.garden,
      picture: [
        usual(d.lattice, -600, 340, 160),
        odd('空调外机', d.cooler, -380, 360, 200),
        actor('人动作', guest, 200, STAGE + 160, 330, { clips: ['dai', 'daiji'] }),
        actor('DJ', dj, 490, STAGE + 170, 360, { clips: ['dj', 'daiji'] }, [circle(270, 330)]),
        odd('宝玉自拍', d.selfie, -100, LAWN - 130, 260),
        decoy(d.maid, 190, LAWN - 250, 210),
        odd('张飞绣花', d.needlework, 580, LAWN - 270, 240),

        actor('树动作', tree, -470, BANK + 300, 600, { clips: ['ba', 'daiji'] }, [ring(440, 540)]),
        spot('黛玉倒拔垂杨柳', -470, BANK + 300, 480, 590),
        odd('下水管道', d.pipe, -610, BANK - 20, 220, { hidden: true }),
        pic('下水管道2', d.pipeEnd, -190, BANK + 340, 140, { look: 'paper', hidden: true }, [ring(140, 180)]),
        pic('林黛玉拔树', d.lifting, -440, BANK + 310, 520, { look: 'paper', hidden: true }, [
          circle(210, 340, 40, -110),
        ]),
        odd('鲁智深葬花', d.flowerGrave, 40, BANK - 50, 380),
        actor('鲁智深动作', monk, -30, BANK + 140, 370, { clips: ['pai', 'daiji'] }),
        odd('武松撸虎', d.petting, 500, BANK - 60, 390),

        odd('电扇借东风', d.eastWind, -400, WATER - 20, 480, alive({ turn: 1.5, seconds: 2 })),
        decoy(d.duck, 160, WATER + 30, 160, alive({ turn: 3 })),
        odd('小黄鸭', d.rubberDuck, 370, WATER + 40, 180, alive({ turn: 3 })),
        usual(d.duck, 570, WATER + 130, 150),
        tapArea(200, STAGE + 160, 200, 330),
        tapArea(-418, -865, 300, 40, '电扇借东风'), // its lower edge

        answerStep('黛玉点五下，\n再点她和水管', -370, 720),
      ],
    }),
  },
  pictures: { 'img/w黛玉倒拔垂杨柳': d.straining, 'img/wDJ': d.mixing, 'img/w鲁智深葬花': d.mourning },
  sounds: ['拔树', '掌声', ['乌梅子酱', '小曲']],
  lines: limitSeconds(
    { 我给大家整个活: 'beauty', 嘿: 'beauty', 哈啊: 'beauty', 好活: ['worker', '好活！'], 叫好: ['boss', '好！'] },
    { ...Object.fromEntries(PULLS.slice(0, -1)), 好活: 1 },
  ),
  cover: d.cover,
});
