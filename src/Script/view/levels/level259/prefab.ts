/*
 * Assembles the level: it ties the fields of Level_259 to nodes and data, lays out the three
 * scenes, and adds pages, speech, sounds, cover and answer. The script finds things by their
 * names, and a find's name is also the key of its tip, so renaming a node means renaming it in
 * both places. Of the scenes just the first starts visible; the script shows the others in the
 * order of clickNdeFathers, which has to match SCENES. Speech is stored under the text itself,
 * because the script plays a tip and looks up its length by its text.
 */
import {
  addTimeButton,
  bundle,
  caption,
  circle,
  clock,
  drawn,
  jsonFile,
  limitSeconds,
  lineLengths,
  node,
  overlay,
  pic,
  ref,
  spoken,
  use,
} from '#art/prefab/index.ts';
import { TouchBlocker } from '#engine';
import { SafeWidget } from '#script/control/widgets/parts/SafeWidget.ts';
import { endView } from '#script/view/base/ending/prefab.ts';
import { checklist, countdownRefs, growingPages } from '#script/view/base/prefab.ts';
import { StopPropagation } from '#script/view/base/StopPropagation.ts';
import { layer, sceneProgress } from '#script/view/kinds/FindPicture/parts/prefab.ts';
import { alive, findLevel, looks, odd, tapArea } from '#script/view/kinds/FindPicture/prefab.ts';
import { SCENES, TIPS } from './data.ts';
import * as d from './drawings.ts';
import { Level_259 } from './script.ts';

/**
 * Named so that it can be written short in options. What carries it waits for the script, as the
 * spare key does until the hydrant is opened.
 */
const hidden = true;
/**
 * The usual look of scenery that stands out from the wall, such as the door and the balcony.
 */
const look = 'paper';
/** It takes its own taps, which are no misses and reach nothing behind it. */
const own = { components: [use(StopPropagation)] };
/**
 * For the drawings that fill a whole room. The landing is passed as the place and takes the
 * density alone.
 */
const backdrop = { look: 'bare', density: 0.7 } as const;
/**
 * Starts hidden. The balcony and street views add own, so that a tap on them is theirs; the two
 * views under the bed do without, since the node around them has it.
 */
const closeLook = { look: 'bare', density: 0.48, hidden } as const;
/** On the frame's lower edge, with room in the middle for the sign that the picture goes on. */
const onEdge = { components: [use(SafeWidget, { bottom: 346 })] };
/**
 * Kept as one object because blackView has to refer to the very node that stands in fixed. On
 * entering the living room the script shows it for 1 s and fades it in 0.5 s. It is not the
 * level's cover picture, which is d.cover.
 */
const cover = overlay('转场', '#0d0812', { components: [use(TouchBlocker)] });

/**
 * Within a layer later nodes lie over earlier ones, so a close look follows the room's things and
 * its own finds follow it. Finds are placed by their lower edge, plain nodes by their middle: the
 * locked wardrobe is 678 high at y 140, its foot is at -199, and the open one therefore has -200.
 * The line that ends the second scene is held to 2.5 s because the script changes the scene 2.5 s
 * after starting it.
 */
export default bundle({
  severalScenes: true,
  prefabs: {
    'prefab/level': findLevel(Level_259, {
      place: d.landing,
      density: backdrop.density,
      clocked: false,
      bars: SCENES.map(({ answerCount }) => answerCount),
      values: {
        ...countdownRefs,
        levelJsonData: jsonFile('json/levelData', {
          itemData: Object.entries(TIPS).map(([name, str]) => ({ name, str })),
          soundTime: lineLengths(),
          gameData: SCENES,
        }),
        clickNdeFathers: [ref('门口'), ref('客厅'), ref('卧室')],
        tipsNode: ref('tips'),
        blackView: ref(cover),
        progressBar: ref('progressBar'),
      },
      picture: [
        layer('门口', [
          pic('门', d.door, -10, 70, 430, { look }, [pic('敲', d.knock, 0, 0, 280, { hidden })]),
          odd('寻人启事', d.notice, -500, 320, 240),
          tapArea(-500, 90, 340, 400),
          looks('消防栓', { 关: d.hydrantShut, 开: d.hydrantOpen }, -500, 90, 340),
          odd('备用钥匙', d.key, -500, -90, 190, { hidden }),
          odd('小脚印', d.prints, 20, -660, 190, { look: 'bare' }),
        ]),

        layer(
          '客厅',
          [
            pic('场景2底图', d.livingRoom, 0, 0, 1500, backdrop),
            odd('撕开的合影', d.portrait, -520, 272, 300, { turn: -5 }),
            odd('蜡笔画', d.crayons, -150, 296, 280, { turn: 4 }),
            odd('打开的电视', d.television, -410, -56, 480),
            pic('阳台', d.balcony, 400, 220, 500, { look }),
            odd('生日蛋糕', d.cake, -330, -570, 270),
            pic('阳台UI', d.below, 0, 0, 1500, { ...closeLook, ...own }),
            odd('掉落的鞋子', d.shoes, 0, -190, 380, { hidden, ...own }),
          ],
          hidden,
        ),

        layer(
          '卧室',
          [
            pic('场景3底图', d.bedroom, 0, 0, 1500, backdrop),
            tapArea(-530, -530, 300, 300),
            tapArea(-230, -370, 190, 190),
            node('锁住的衣柜', { at: [-470, 140], size: [460, 680] }, [
              pic('柜身', d.lockedWardrobe, 0, 0, 460, { look }, [
                node('锁'),
                pic('晃动', d.shaking, 0, 190, 320, { hidden }),
              ]),
            ]),
            odd('打开的柜子', d.openWardrobe, -470, -200, 460, { hidden }),
            looks('点击窗户', { 关: d.curtained, 开: d.uncurtained }, 130, 430, 480),
            odd('一只鞋', d.paperShoe, 130, 196, 220, { hidden }),
            odd('分手信', d.envelope, 550, 20, 200),
            odd('床上的行李箱', d.suitcase, 300, -180, 280),
            pic('看床底', d.gap, 310, -410, 640, { look: 'bare' }, [pic('眼睛', d.eyes, 0, 39, 380, { look: 'bare' })]),
            node('拖狗子点', { at: [500, -525], size: [760, 500] }),
            looks('旺财炸毛', { 趴着: d.dog, 炸毛: d.bristling }, -530, -530, 290, [circle(290, 290)]),
            looks('衣柜钥匙', { 平放: d.key, 手持: d.heldKey }, -230, -370, 180),
            node('床底界面', { size: [1500, 1800], hidden, ...own }, [
              pic('先', d.underBed, 0, 0, 1500, closeLook),
              pic('后', d.underBedLater, 0, 0, 1500, closeLook),
            ]),
            odd('奇怪的孩子们', d.playmates, 0, -280, 900, {
              hidden,
              density: 0.9,
              components: [...own.components, ...(alive({ turn: 1 }).components ?? [])],
            }),
            odd('诡异的玩偶', d.ragDoll, 0, -280, 440, { hidden, ...own }),
            pic('窗外UI', d.street, 0, 0, 1500, { ...closeLook, ...own }),
            odd('地上的人影', d.shadow, 80, -350, 560, { look: 'bare', hidden, ...own }),
          ],
          hidden,
        ),
      ].map((scene) => ({ ...scene, density: 0.95 })),
      fixed: [cover],
      over: [sceneProgress(['门口', '客厅', '卧室'], -26)],
      front: [
        clock(-172, 477, onEdge),
        addTimeButton(136, 477, onEdge),
        caption(0, 477, { width: 600, scale: 0.88, components: [use(SafeWidget, { top: 148 })] }),
        { ...growingPages('电视', { 新闻: d.television }, 660), density: 1.2 },
        { ...growingPages('分手信', { 信: d.letter }, 1240), density: 0.6 },
        { ...growingPages('判决书', { 判决: d.verdict }), density: 1.2 },
        endView('找到你了', d.ending, '爸爸不走了，朵朵终于吹了蜡烛。\n她却回头说：“你们三个也出来吧。”'),
      ],
    }),
  },
  pictures: { 'img/w旺财炸毛': drawn(d.bristling, 100) },
  lines: limitSeconds(
    {
      ...spoken('man', Object.values(TIPS)),
      新闻: ['speaker', '六岁女童朵朵昨晚失踪，监控显示，她没下过楼。'],
      救救我: 'girl',
    },
    { [TIPS.第二场景结束 as string]: 2.5 },
  ),
  sounds: [
    ['bgm', '音乐盒'],
    '敲门声',
    '开门',
    ['消防栓开门', '开柜门'],
    ['诡异物品', '突然出现'],
    '诡异转场2',
    '狗叫',
    '柜子晃动',
  ],
  texts: { title: SCENES.map(({ titleStr = '' }) => titleStr) },
  cover: d.cover,
  answer: checklist(
    ['点启事和脚印', d.notice],
    ['开消防栓\n点钥匙', d.hydrantShut],
    ['点合影、画\n和蛋糕', d.cake],
    ['点电视，再关掉', d.television],
    ['点阳台，点鞋子', d.shoes],
    ['点行李箱\n点信，再关掉', d.suitcase],
    ['拉开窗帘，点鞋', d.paperShoe],
    ['再点窗，点影子', d.uncurtained],
    ['看床底\n点孩子们', d.playmates],
    ['狗拖到床前\n再点它', d.bristling],
    ['再看床底\n点玩偶', d.ragDoll],
    ['钥匙拖到衣柜\n再点一下', d.key],
  ),
});
