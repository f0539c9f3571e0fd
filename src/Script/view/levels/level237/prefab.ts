/*
 * Lays out a level of 13 finds over four views: what the naked eye sees, and what shows through
 * each of the three props 放大镜, 照相机 and 镜子. One view table feeds both the level frame and the
 * answer. Names tie the parts together, so a prop's name is also the key of the view it opens.
 */
import { drum, emoji as e } from '#art/kit/index.ts';
import { bundle } from '#art/prefab/index.ts';
import { tipEntries } from '#script/view/kinds/FindPicture/FindTipEntry.ts';
import { decoy, odd, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import { answerOf, frameLevel, hiddenProp, type Views } from '#script/view/kinds/MultiViewFind/prefab.ts';
import * as d from './drawings.ts';
import { Level_237 } from './script.ts';

/**
 * Each key repeats the name given to an odd() below: 3 in the plain view, 4 under 放大镜, 3 under 照相机
 * and 3 under 镜子. Renaming a find means renaming it in both tables.
 */
const tips = tipEntries({
  木头假脚: '九块九的脚，价签都没舍得撕。',
  托儿: '全场就数他鼓掌鼓得最专业。',
  大葱魔杖: '演完还能卷张饼。',
  柜门里的眼睛: '活人还没变，已经憋出汗了。',
  全是红桃A: '“我猜，你抽的是红桃A！”',
  钢丝: '反重力的秘诀：钢丝够粗。',
  发条鸽子: '不吃不喝，拧三圈飞一场。',
  纸片火圈: '火势大小，取决于风扇开几挡。',
  拉绳的大叔: '你的岁月静好，是他在负重拉绳。',
  双胞胎替身: '瞬间移动的另一半，还在吃盒饭。',
  排队的兔子: '三班倒，工资是半根胡萝卜。',
  缩着的腿: '锯子在那头忙，她在这头歇。',
  背后的小抄: '大师昨天刚看到第二章。',
});

/**
 * Many finds in a prop's view take the exact place and width of the painted piece they unmask:
 * d.aces stands at -130, -104 with width 210, just as d.deck does. Move or resize such a pair
 * together, or the false picture shows beside the true one.
 */
const views: Views = {
  place: d.tent,
  painted: [
    usual(d.floater, 0, 230, 480),
    usual(d.dove, 330, 450, 200),
    usual(e('balloon'), -300, 500, 130),
    usual(d.cabinet, -540, -230, 310),
    usual(drum(), 640, -300, 170),
    usual(d.fireHoop, 430, -270, 250),
    usual(d.magician, 50, -430, 400),
    usual(d.deck, -130, -104, 210),
    usual(d.sawnHead, -630, -520, 170, { turn: -90 }),
    usual(d.sawnBox, -390, -600, 350),
    usual(d.hatTable, 430, -660, 290),
    usual(e('bouquet'), 240, -470, 120, { turn: 60 }),
    d.onlookers.map((who, i) => usual(who, -110 + i * 270, -910, 250)),
  ],
  plain: [
    { ...decoy(d.cabinetDoor, -540, -196, 258), name: '带眼睛的柜门' },
    odd('木头假脚', d.woodenFeet, -122, -545, 190),
    odd('托儿', d.shill, -500, -900, 410),
    odd('大葱魔杖', d.leek, 236, -116, 160),
    hiddenProp('放大镜', 130, -540, -40),
    hiddenProp('照相机', 640, -90, 5),
    hiddenProp('镜子', -310, -270, 70),
  ],
  放大镜: [
    odd('柜门里的眼睛', d.peeping, -540, 30, 232, { look: 'bare' }),
    odd('全是红桃A', d.aces, -130, -104, 210),
    odd('钢丝', d.wires, 20, 240, 440, { look: 'bare' }),
    odd('发条鸽子', d.clockworkDove, 330, 450, 200),
  ],
  照相机: [
    odd('纸片火圈', d.ribbonHoop, 430, -270, 250),
    odd('拉绳的大叔', d.stagehand, 640, -130, 260),
    odd('双胞胎替身', d.twin, -580, 344, 220),
  ],
  镜子: [
    odd('排队的兔子', d.rabbits, 430, -660, 290),
    odd('缩着的腿', d.curledUp, -390, -600, 350),
    odd('背后的小抄', d.cribSheet, 50, -430, 400),
  ],
};

export default bundle({
  prefabs: { 'prefab/level': frameLevel(Level_237, views, tips) },
  answer: answerOf(views),
  cover: d.cover,
});
