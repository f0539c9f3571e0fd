/*
 * Bundles the level prefab with its cover. The picture mixes plain scenery, ten finds, one decoy
 * and two things to tap, the drawer and the phone, which bring out the last two finds. The remarks
 * go in as levelData and the banner as tipsNode, the two fields the level class reads when
 * something is found.
 */
import { bin, C, clock, clothTable, emoji as e, incense, stool } from '#art/kit/index.ts';
import { bundle, caption, jsonFile, pic, ref, states, use } from '#art/prefab/index.ts';
import { Widget } from '#engine';
import { answerStep } from '#script/view/base/prefab.ts';
import { tipEntries } from '#script/view/kinds/FindPicture/FindTipEntry.ts';
import { alive, decoy, findLevel, odd, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import * as d from './drawings.ts';
import { Level_255 } from './script.ts';

/**
 * Keyed by the name of the find, since the class looks a remark up by answer.name. A find renamed
 * in the picture but not here would lose its remark.
 */
const tips = tipEntries({
  还在改方案: '人是周一走的，方案是周三要的。',
  咖啡吊瓶: '续命是来不及了，续杯还行。',
  脚上的工牌: '生是公司的人，死是公司的……',
  业绩心电图: '心跳平了，业绩还在涨。',
  打卡的手: '隔壁这位，也怕扣全勤。',
  催工花圈: '落款：盼你归来的全体领导。',
  画的大饼: '老板连供品都是画的。',
  排队的无常: '他说改完这一版就跟他们走。',
  有血迹的奖杯: '呕心沥血，原来不是比喻。',
  加班短信: '最吓人的两个字：在吗？',
});
/**
 * For the trophy and the message, which the class switches on after their buttons are tapped.
 */
const hidden = true;

/**
 * The labelled door covers one drawer of the backdrop exactly: i = 3 is drawn at (200, 590) of
 * 1500 by 1800, which is (-550, 310) when measured from the middle with y upwards. Moving the wall
 * means moving this door too.
 */
export default bundle({
  prefabs: {
    'prefab/level': findLevel(Level_255, {
      values: { levelData: jsonFile('json/levelData', tips), tipsNode: ref('tips') },
      over: [caption(0, 0, { width: 700, touchThrough: true, components: [use(Widget, { top: 10 })] })],
      place: d.morgue,
      picture: [
        usual(clock(3, 0, C.navy), 290, 540, 170),
        usual(d.timeClock, 300, 240, 130),
        usual(bin(C.yellow), 290, -150, 130),
        usual(d.pole, -640, -520, 160),
        usual(d.gurney, -60, -640, 900),
        usual(clothTable(C.navy), -500, -940, 440),
        usual(incense(), -650, -705, 110),
        usual(e('red-apple'), -340, -705, 80),
        usual(stool(C.blue), 130, -930, 170),

        odd('还在改方案', d.typist, -310, -390, 340, alive({ turn: 1, seconds: 0.4 })),
        odd('咖啡吊瓶', d.coffeeDrip, -610, -220, 220),
        odd('业绩心电图', d.salesCurve, 40, -335, 240),
        odd('脚上的工牌', d.badgeOnToe, 365, -535, 210),
        odd('打卡的手', d.reachingHand, 90, 200, 420),
        odd('排队的无常', d.ushers, 550, -110, 330),
        odd('催工花圈', d.wreath, 590, -870, 270),
        odd('画的大饼', d.drawnPie, -490, -705, 190),

        states(
          '柜门',
          { 关: { art: d.drawer('遗物柜'), look: 'bare' }, 开: { art: d.openDrawer, look: 'bare' } },
          -550,
          310,
          260,
        ),
        odd('有血迹的奖杯', d.trophy, -540, 214, 180, { hidden }),
        pic('手机', d.phone, 130, -660, 180, { look: 'paper', ...alive({ turn: 4, seconds: 0.25 }) }),
        odd('加班短信', d.message, 70, -560, 330, { hidden }),
        decoy(d.attendant, -160, -890, 370, alive({ turn: 1, seconds: 0.3 })),
        answerStep('先点开柜门', -450, 500),
        answerStep('先点手机', 130, -820),
      ],
    }),
  },
  cover: d.cover,
});
