/*
 * Lays out the museum level: the ordinary exhibits, the decoys, the twelve thieves and the nodes
 * that change their look during play. Nine thieves are plain `odd` pictures, while 飞贼, 偷心贼 and
 * 金色飞贼 need an action first, which script.ts handles. The script finds nodes and their children by
 * the names given here, so a renamed one must be renamed there too. Positions count from the
 * middle of the picture with y upwards.
 */
import { emoji as e, plant, securityCamera, treasureChest } from '#art/kit/index.ts';
import { answer, bundle, circle, drawn, node, pic } from '#art/prefab/index.ts';
import { answerStep } from '#script/view/base/prefab.ts';
import { alive, decoy, findLevel, looks, odd, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import * as d from './drawings.ts';
import { CATCHPHRASE, Level_184 } from './script.ts';

/**
 * `later` is the look that starts hidden. In a node with two looks the first child takes `cut` and
 * the second `later`, so exactly one shows at the start, as with 关 and 开.
 */
const [cut, later] = [{ look: 'paper' }, { look: 'paper', hidden: true }] as const;

/**
 * Some positions depend on each other. 光效 waits at (552, 146), 106 above 法杖点 at (552, 40), just as
 * 光 stands 106 above the staff's middle; once the script sets the staff on that point, the spell
 * starts from its orb. 明星口罩 hangs 12 to the left of 偷心贼, because his face is 14 off the middle of
 * a drawing 260 wide shown at 220. The line keyed by `CATCHPHRASE` shares its name with the
 * script's `PlaySound` call.
 */
export default bundle({
  prefabs: {
    'prefab/level': findLevel(Level_184, {
      place: d.atrium,
      underCorner: e('raccoon'),
      picture: [
        odd('采花贼', d.flowerThief, 490, 470, 400),
        usual(d.curlyBust, -600, 460, 120),
        odd('贼亮', d.shinyBust, -390, 470, 170),
        usual(d.curlyBust, -210, 470, 160),
        usual(d.painting('#e6c78f', [e('lotus'), 110, 106, 150]), -290, 730, 130),
        usual(d.exhibit(e('trophy')), 220, 470, 110),
        usual(securityCamera(), 200, 750, 120),
        usual(d.painting('#7d4560', [e('cat-face'), 110, 106, 150]), -510, 190, 180),
        odd('贼眉鼠眼', d.mousePortrait, -300, 190, 190),
        usual(d.painting('#2f5f8a', [e('crescent-moon'), 110, 106, 130]), 300, 190, 180),
        usual(d.painting('#e6c78f', [e('horse-face'), 110, 106, 150]), 510, 190, 180),
        node('飞贼', { at: [30, 420], size: [360, 360] }, [
          pic('标本', d.specimen, 0, 0, 360, cut),
          pic('真身', d.flyer, 0, 0, 360, later),
          circle(360, 360),
        ]),

        odd('乌贼', d.squid, -520, -110, 190),
        usual(d.exhibit(e('amphora')), -330, -70, 150),
        odd('贼船', d.ship, -140, -70, 190),
        usual(d.exhibit(e('crown')), 50, -50, 140),
        odd('鸡贼', d.rooster, 220, -80, 180, alive({ turn: 4 })),
        decoy(d.wizard, 460, -190, 240),
        looks('牌子', { 缺: d.need('缺法杖'), 有: d.need('不缺了') }, 460, -158, 190),
        node('法杖点', { at: [552, 40] }),

        node('女粉丝', { at: [-590, -310] }, [
          pic('纳闷', d.puzzledFan, 0, 0, 190, cut),
          pic('着迷', d.smittenFan, 0, 0, 190, later),
        ]),
        answer('偷心贼', d.star, -380, -300, 220, cut),
        pic('明星口罩', d.faceMask, -392, -292, 128, cut),
        decoy(d.guard, -130, -460, 230, alive({ turn: 2 })),
        odd('贼喊捉贼', d.crier, 130, -490, 260),
        pic('di', d.dais, 440, -410, 260, cut),
        node('箱子', { at: [440, -330] }, [
          pic('关', treasureChest(), 0, 0, 210, cut),
          pic('开', treasureChest(true), 0, 0, 210, later),
        ]),

        odd('认贼作父', d.father, -460, -850, 310),
        usual(d.exhibit(e('t-rex')), -180, -800, 170),
        odd('盗图贼', d.memeThief, 60, -860, 230),
        usual(d.exhibit(e('moai')), 440, -820, 160),
        usual(plant(), 590, -860, 110),
        usual(d.rack, 280, -860, 130),
        pic('法杖', d.staff, 280, -680, 130, cut, [pic('光', d.spark, 0, 106, 130, { look: 'bare', hidden: true })]),
        pic('光效', d.spark, 552, 146, 200, { look: 'bare', hidden: true }),
        node('金色飞贼', { at: [440, -260], size: [240, 200], hidden: true }, [
          pic('扬翅', d.goldenThief(20), 0, 0, 240, cut),
          pic('落翅', d.goldenThief(-24), 0, 0, 240, later),
          circle(200, 160),
        ]),

        answerStep('长按2秒再点', 0, 700),
        answerStep('下划口罩', -340, -510),
        answerStep('法杖拖给巫师', 400, -620),
      ],
    }),
  },
  pictures: { 'img/w飞贼': drawn(d.flyer, 110) },
  sounds: ['飞贼', '金色飞贼', '阿瓦达索命', '箱子打开'],
  lines: { 你是我的神: ['beauty', '你是我的神！'], 贼喊捉贼: ['man', '抓贼啊！他往那边跑了！'], [CATCHPHRASE]: 'lad' },
  cover: d.cover,
});
