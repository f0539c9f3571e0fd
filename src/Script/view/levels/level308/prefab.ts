/*
 * Builds the level's node tree, its pages, lines and sounds, for Level_308 to run. The hero
 * appears in several places and poses, each a figure with one copy for every body; all but one of
 * these places start hidden. Close-ups lie over the scene and stop touches, and two of them have
 * components from popups.ts, wired by ref to children of the same name. Node names are therefore
 * part of the contract with the scripts: renaming a child breaks its ref or its lookup.
 */
import {
  type Art,
  C,
  type Doll,
  filling,
  finger,
  focus,
  groove,
  type Look,
  light,
  sfx,
  splash,
  tag,
} from '#art/kit/index.ts';
import {
  bundle,
  type Child,
  limitSeconds,
  type NodeOptions,
  type NodeSpec,
  node,
  overlay,
  pic,
  ref,
  speech,
  text,
  use,
} from '#art/prefab/index.ts';
import { Sprite, TouchBlocker } from '#engine';
import { Wobble } from '#script/control/widgets/motion/Wobble.ts';
import { SafeWidget } from '#script/control/widgets/parts/SafeWidget.ts';
import { HitArea } from '#script/view/base/HitArea.ts';
import { background, type PersonOptions, person } from '#script/view/base/prefab.ts';
import { UIJumpText } from '#script/view/base/UIJumpText.ts';
import { storyLevel } from '#script/view/kinds/StoryScene/prefab.ts';
import { lines, WEIGHT } from './data.ts';
import * as d from './drawings.ts';
import { Level_308_JHB, Level_308_YYC } from './popups.ts';
import { Level_308 } from './script.ts';

/**
 * Shared by several nodes as it is; where more options are needed, hidden is written out with
 * them.
 */
const hidden = { hidden: true };
const paper = { look: 'paper' } as const;
/**
 * With a turn of 0 the finger does not sway, it only swells and shrinks once a second.
 */
const beats = use(Wobble, { turn: 0, breath: 0.08, seconds: 1 });
/**
 * Scale of the hero's dolls. A picture of him that is 300 wide must be shown at 300 * 1.7 = 510 to
 * match, as the swimmer in the pool is.
 */
const SIZE = 1.7;
/**
 * His height in the scene, taken from the heaviest body and used for all four, so that they share
 * one frame and one ground.
 */
const TALL = d.heavy.h * SIZE;

/** The hero in his four bodies, of which the first shows. */
const figure = (
  name: string,
  x: number,
  y: number,
  body: (who: Doll, name: string) => NodeSpec,
  options: NodeOptions = {},
) =>
  node(
    name,
    { at: [x, y], size: [440, TALL], density: 0.8, ...options },
    d.bodies.map((who, i) => ({ ...body(who, `${i}`), hidden: i > 0 })),
  );
/**
 * Takes the looks first and gives back the function that figure calls for each body, so each of
 * the four gets its own copy of the children. A figure is placed by its middle, hence he is set
 * half his height lower to stand on its lower edge.
 */
const moving =
  (looks: PersonOptions, ...children: Child[]) =>
  (who: Doll, name: string) =>
    person(name, who, 0, -TALL / 2, { size: SIZE, ...looks }, children);
/** Up and down with a load. */
const squatting =
  (look: Partial<Look>, load: Art, width: number, high = 170) =>
  (who: Doll, name: string) =>
    node(
      name,
      {},
      [1, 0.76].map((tall, i) =>
        node(i ? '蹲' : '站', { at: [0, -TALL / 2], scale: [2 - tall ** 0.4, tall], hidden: i > 0 }, [
          pic('人', who.as({ arms: ['carry', 'carry'], ...look }), 0, TALL / 2, 300 * SIZE, {
            look: 'bare',
            density: 0.6,
          }),
          pic('重物', load, 0, high, width),
        ]),
      ),
    );
/** Two frames of one picture. */
const flickering = (name: string, art: Art, x: number, y: number, width: number, second: NodeOptions) =>
  node(name, { at: [x, y] }, [pic('0', art, 0, 0, width), pic('1', art, 0, 0, width, { hidden: true, ...second })]);
/** Covers the scene, and keeps touches from it. */
const closeUp = (name: string, back: Art, children: readonly Child[], components: NodeOptions['components'] = []) =>
  node(name, { size: [2600, 4200], hidden: true, density: 0.7, components: [use(TouchBlocker), ...components] }, [
    background('底', back, 1000, { scale: 2.02, density: back.w > 1000 ? 1 : 0.5 }),
    children,
  ]);
/**
 * A title and a prompt at the same heights for both close-ups that use it. It returns a list,
 * which is nested in the children of closeUp.
 */
const headline = (words: string, color: string) => [
  text('标题', words, 0, -760, { size: 64, color: C.white, outline: [6, color] }, { scale: 2 }),
  text('继续', '点一下继续', 0, -1040, { size: 40, color }, { scale: 2 }),
];

/**
 * For the open floor, where he waits in one of three moods or is dazzled. The keys are the names
 * by which a look is chosen, so they must not be changed here alone.
 */
const hero = moving({
  moods: { daiji: { mood: 'sad' }, daiji_pang: { mood: 'wronged' }, daiji_zhengchang_huanxiang: { mood: 'love' } },
  acts: { shuai: { does: 'happy', mood: 'dazzled' } },
});
/**
 * Stands inside the treadmill's node, so he moves with the machine, and is scaled by 0.85 to fit
 * it.
 */
const runner = moving({ moods: {}, acts: { pao: { does: 'run', facing: 'front' } } });
/**
 * The pedals sit 6 above his soles, inside each body, so they come and go with the body that
 * shows. They fit the bicycle because its crank is at 230 of 520, or 0.44 of its width: the
 * close-up anchors it at 0.44 and sets it at the rider's x of -50.
 */
const rider = moving(
  { moods: {}, acts: { cai_qichuan: { does: 'run', mood: 'hot' }, cai_selang: { does: 'run', mood: 'love' } } },
  pic('踏板', d.pedals, 0, -TALL / 2 + 6, 300, { look: 'paper' }),
);
/**
 * The barbell is there twice, pressing on him at first and hidden where he holds it up. The raised
 * one is tilted by -66 and sways, to go with the act in which one arm is high. The two pictures
 * should change together with the act, or he would have two bars or none.
 */
const lifter = moving(
  {
    moods: {},
    acts: {
      daiji_jugangling: { does: 'still', mood: 'scared', arms: ['fist', 'fist'] },
      jugang_danshou: { does: 'happy', arms: ['flop', 'high'] },
    },
  },
  pic('压着', d.barbell, 0, -110, 620),
  pic('举起', d.barbell, 146, 172, 620, {
    angle: -66,
    hidden: true,
    components: [use(Wobble, { turn: 5, seconds: 0.5 })],
  }),
);

/**
 * The sheet that is seen, 纸, and the area that is touched, jhb, are separate but have the same
 * place and size. jhb keeps touches on the paper from reaching bg, where they would close the
 * popup, until Level_308_JHB shrinks it to nothing. The signature starts with an opacity of 0
 * rather than hidden, because it is faded in to 255.
 */
const plan = node(
  'alertJHB',
  {
    size: [2400, 2400],
    hidden: true,
    components: [
      use(TouchBlocker),
      use(Level_308_JHB, { bg: ref('./bg'), jhb: ref('./jhb'), bi: ref('./bi'), quan: ref('./quan') }),
    ],
  },
  [
    overlay('bg', C.night, { hidden: false, opacity: 190 }),
    pic('纸', d.plan, 0, 70, 560, { density: 1.15 }),
    node('jhb', { at: [0, 70], size: [560, 740], components: [use(TouchBlocker)] }),
    pic('quan', d.signature, 0, -170, 520, { look: 'bare', opacity: 0, density: 1.3 }),
    pic('bi', d.pen, 230, -410, 170),
    text('字', '拖笔签名，点空白处返回', -70, -420, { size: 34, color: C.white }),
  ],
);

/**
 * Later children lie in front, so the close-ups come last. 主角 and the two squatting figures share
 * the place 0, -340, so one can replace another without a jump. 仙人掌2 covers the treadmill exactly,
 * 560 by 490, but comes after it, so its cactus lies in front of the runner. The weight bar of 508
 * by 44 leaves a rim of 6 all round in its groove of 520 by 56. The first text of tzfont repeats
 * the prefix and suffix of UIJumpText, so both have to be changed together.
 */
export default bundle({
  severalScenes: true,
  prefabs: {
    'prefab/level': storyLevel(Level_308, {
      width: 1900,
      scene: [
        background('健身房', d.gym, undefined, { density: 0.5 }),
        pic('计划表', d.plan, -190, 690, 230, { turn: -3 }, [
          pic('签名', d.signature, 0, -98, 214, { look: 'bare', hidden: true }),
        ]),
        pic('名片', d.businessCard, 120, 710, 250, { turn: 6 }),
        pic('游泳池', d.pool, -310, 330, 860, paper),
        pic('抽屉', d.cabinet, 550, 480, 340, {}, [pic('开', d.openCabinet, 0, 0, 340, hidden)]),
        pic('手机', d.phone, 480, 560, 120, { hidden: true, turn: -14 }),
        pic('仙人掌1', d.cactus, 630, 730, 190),
        pic('跑步机', d.treadmill, -480, -80, 560, {}, [
          node(
            '履带',
            { at: [0, -186] },
            [0, 1].map((step) => pic(`${step}`, d.belt(step), 0, 0, 490, { look: 'bare', hidden: step > 0 })),
          ),
          figure('跑步', -30, 150, runner, { hidden: true, scale: 0.85 }),
          pic('受击', sfx('扎！'), 480, 60, 300, hidden),
        ]),
        node('仙人掌2', { at: [-480, -80], size: [560, 490] }, [pic('仙人掌', d.cactus, 290, -60, 170, hidden)]),
        pic('杠铃椅', d.bench, 480, -80, 460, {}, [
          pic('杠铃', d.barbell, 0, 150, 540),
          figure('主角', 0, 80, lifter, { hidden: true, scale: 0.85 }),
          person('教练', d.coach, -260, -170, { size: 1.6, scale: 0.85, hidden: true, density: 0.8 }),
        ]),
        figure('主角', 0, -340, hero),
        figure('深蹲站', 0, -340, squatting({ mood: 'hot' }, d.dumbbell, 280), hidden),
        figure('深蹲抱', 0, -340, squatting({ mood: 'love' }, d.carried, 600, 250), hidden),
        pic('点我', finger(), 250, -560, 150, { turn: -30, components: [beats] }),
        pic('单车', d.bike, -480, -880, 480),
        pic('哑铃', d.dumbbell, 20, -1010, 280),
        person('教练', d.coach, 500, -1150, { size: 1.6, hidden: true, density: 0.8 }),
        pic('幻想', d.daydream, 220, 330, 760, { hidden: true, density: 0.7 }),
        text(
          'item',
          '',
          300,
          60,
          { size: 80, font: 'digits', color: C.leaf, outline: [6, C.ink] },
          { scale: 2, hidden: true },
        ),

        closeUp('教练特写', d.sunburst('#ffc2d1', '#ffe3ec'), [
          pic('教练', d.coach, 0, -560, 960, { anchor: [0.5, 0] }),
          headline('金牌私教，闪亮登场', C.wine),
        ]),
        closeUp('帅哥特写', d.sunburst('#bfd9ff', '#e3eeff'), [
          pic('帅哥', d.idol, 0, 170, 900),
          headline('瘦下来，我也长这样', C.navy),
        ]),
        closeUp('单车特写', d.sunburst('#ffdea7', '#fff0cf'), [
          pic('速度2', focus(light(0.8)), 0, 0, 750, { look: 'bare', scale: 2.6, density: 0.5, hidden: true }),
          pic('车', d.riddenBike, -50, -313, 480, { scale: 1.7, anchor: [0.44, 0.5], density: 1 }),
          figure('主角', -50, 60, rider, { scale: 1.4 }),
          person('教练', d.coach, 480, -560, { size: 1.6, scale: 1.2, hidden: true, density: 0.8 }),
          speech(230, 480, {
            name: 'speak',
            words: '给我看看你行不行，\n加油喔！',
            width: 400,
            tail: 'right',
            scale: 2,
            density: 2,
          }),
        ]),
        closeUp(
          '泳池特写',
          d.deepEnd,
          [
            node('pt', { at: [0, 190], size: [400, 760] }, [
              flickering('水花', splash(), 420, -620, 320, { scale: 0.8 }),
              pic('人', d.cannotSwim, 0, 0, 510),
            ]),
            node('jm', { at: [-240, -420], size: [400, 560], hidden: true }, [
              flickering('鲨鱼', d.shark, 600, -140, 600, { at: [-40, 20] }),
              flickering('游泳', d.swimmer, 0, 0, 510, { angle: 12 }),
              flickering('水花', splash(), 0, -260, 600, { scale: [-1, 0.8] }),
            ]),
            pic('sy', d.push, 400, 620, 380, {}, [
              node('推他', { at: [-400, -430], size: [400, 760], components: [use(HitArea)] }), // he can be pushed himself
            ]),
            pic('fh', tag('返回', C.navy), -520, -1080, 280),
          ],
          [use(Level_308_YYC, { pt: ref('./pt'), jm: ref('./jm'), sy: ref('./sy'), fh: ref('./fh') })],
        ),
      ],
      above: [
        pic('体重', groove(), 0, 480, undefined, { size: [520, 56], components: [use(SafeWidget, { top: 152 })] }, [
          pic('tizhong', filling(C.orange, 508, 44), 0, 0, 508, {
            look: 'bare',
            components: [use(Sprite, { mode: 'filled' })],
          }),
          text(
            'tzfont',
            `还要减 ${WEIGHT} 斤`,
            0,
            1,
            { size: 34, font: 'text' },
            { components: [use(UIJumpText, { prefix: '还要减 ', suffix: ' 斤' })] },
          ),
        ]),
        plan,
      ],
      pages: {
        名片: pic('名片', d.businessCard, 0, 0, 620, { density: 1.1 }),
        手机: pic('手机', d.chat, 0, 30, 500, { density: 1.1 }),
      },
      values: { item: ref('item'), tizhong: ref('tizhong', Sprite), tzfont: ref('tzfont') },
    }),
  },
  lines: limitSeconds(
    { ...lines, 痴汉笑: ['man', '嘿嘿嘿嘿！'] },
    {
      '给我看看你行不行，加油喔！': 2.5,
      '救命啊！': 1,
      '1212累': 2,
      '下个月就要和女神见面了，可咋办呐。': 3,
      '我相信你可以的，加油哦！': 2,
    },
  ),
  sounds: [
    '抽屉声',
    '喘气声',
    '写字',
    '落水声',
    '游泳',
    ['大喘气', '喘气'],
    ['动感单车', '齿轮'],
    ['女生出场bgm', '升级'],
    ['男生出场bgm', '吹口哨'],
  ],
  cover: d.cover,
  answer: d.answer,
});
