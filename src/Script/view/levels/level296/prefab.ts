/*
 * Lays out the level: it places the drawings in the scene, gives them the names the script looks
 * them up by, and adds the voices, sounds, cover and answer. Things that appear later are already
 * present but hidden, and the script only switches them on and off. Small option objects at the
 * top are spread into many entries, with later keys overriding earlier ones. Names and nesting are
 * a contract with the script: a renamed or moved node breaks its lookups by path.
 */
import { C, button as pill, puppet, sfx, smoke } from '#art/kit/index.ts';
import { actor, bundle, button, drawn, node, overlay, pic, ref, states, use } from '#art/prefab/index.ts';
import { Sprite, TouchBlocker } from '#engine';
import { Wobble } from '#script/control/widgets/motion/Wobble.ts';
import { SafeWidget } from '#script/control/widgets/parts/SafeWidget.ts';
import { HitArea } from '#script/view/base/HitArea.ts';
import { blast, storyLevel } from '#script/view/kinds/StoryScene/prefab.ts';
import { BRIDE } from './data.ts';
import * as d from './drawings.ts';
import { Level_296 } from './script.ts';

/**
 * For things the script brings out later, such as what lies in the drawers or what a shot leaves
 * behind.
 */
const hidden = { hidden: true };
/**
 * `as const` keeps the look a literal type; otherwise it would widen to string once spread into
 * other options.
 */
const paper = { look: 'paper' } as const;
const bare = { look: 'bare' } as const;
/**
 * Visible by default, so the first swarm shows in the jar from the start. The larger swarms and
 * the massage gun on the bed add `hidden: true` after the spread.
 */
const buzzes = { ...bare, components: [use(Wobble, { turn: 10, rise: 10, seconds: 0.4 })] };
/**
 * Already includes `hidden`, since these entries wait for the script to show them.
 */
const sways = { hidden: true, components: [use(Wobble, { turn: 4, breath: 0.03, seconds: 0.9 })] };
/**
 * Used for the outer picture of each video and again for the one nested in it. The nested one
 * therefore stays unseen when the outer is shown, until the script's flash reveals it.
 */
const video = { ...bare, hidden: true, density: 0.7 };

/** A piece of furniture, and the handle of its drawer. */
const chest = (name: string, looks: typeof d.bedside, x: number, y: number) => [
  states(name, { 关: drawn(looks.关, looks.关.w, paper), 开: drawn(looks.开, looks.开.w, paper) }, x, y, looks.关.w),
  node(`${name}抽屉`, { at: [x, y] }, [node('把手', { size: [looks.关.w, 240] })]),
];

/**
 * Positions follow from the drawings. The quilt, 780 by 520 and centred at (70, -620), has its top
 * at -360 and its left edge at -320; its trough is centred 450 in and 450 down, which puts the
 * progress bar at (130, -810). The beam is 1350 high at width 900, so its top reaches -85, level
 * with the lamp's lens. The massage gun exists twice, in the drawer and under the bed node, so the
 * second is reached by the path 床/筋膜枪. The card blocks touches so that a tap on it does not close
 * the dialog through the background.
 */
export default bundle({
  prefabs: {
    'prefab/level': storyLevel(Level_296, {
      place: d.bedroom,
      scene: [
        // Along the wall
        pic('空调', d.cooler, -480, 800, 460, paper, [
          states(
            '温度',
            { 暖: drawn(d.degrees('26°', C.leaf), 130, bare), 冷: drawn(d.degrees('-9°', C.sky), 130, bare) },
            120,
            24,
            130,
          ),
        ]),
        node('窗户', { at: [450, 590], size: [500, 480] }, [
          pic('关', d.windowShut, 0, 0, 500, paper),
          pic('开', d.windowOpen, 0, 0, 500, { ...paper, hidden: true }),
        ]),
        chest('电视柜', d.tvCabinet, -540, 24),
        chest('床头柜', d.bedside, 604, -150),
        pic('弹弓', d.slingshot, -540, 80, 190, hidden),
        pic('筋膜枪', d.gun, 604, -120, 200, hidden),
        actor('闹钟', puppet(d.alarm, { xiang: 'shake' }), 604, 104, 220),
        // The bed
        pic('床', d.bed, 70, -310, 760, paper, [
          pic('筋膜枪', d.gun, -280, 90, 240, { ...buzzes, hidden: true, flip: true }),
        ]),
        actor('妹子', puppet(d.sleeper, d.sleeping), 70, -160, 760),
        pic('妹子抓痒', d.bitten, 70, -160, 506, sways),
        pic('被子', d.quilt, 70, -620, 780, paper),
        node('进度条', { at: [130, -810] }, [
          node('值', { components: [use(Sprite, { picture: drawn(d.progress, 568, bare), mode: 'filled', fill: 0 })] }),
        ]),
        actor('遥控器', puppet(d.remote, { an: 'pulse' }), -130, -610, 200),
        pic('粉饼', d.powder, 260, -610, 190),
        node('罐子', { at: [70, 386], size: [220, 240] }, [
          pic('罐子', d.jar, 0, 0, 190),
          pic('蚊子1', d.mosquitoes(3, 140, 84), 0, -16, 140, buzzes),
          pic('蚊子2', d.mosquitoes(5, 320, 110), 0, 0, 320, { ...buzzes, hidden: true }),
          pic('蚊子3', d.mosquitoes(7, 440, 100), 0, 110, 440, { ...buzzes, hidden: true }),
        ]),
        // On the floor
        pic('柱子鸡', d.chicken, -560, -320, 280, { flip: true }),
        actor('羽毛A', puppet(d.feather, { piao: 'swing' }), -560, -350, 220, hidden),
        actor('烟雾A', puppet(smoke(C.white), { newAnimation: ['grow', 0.6] }), -560, -340, 300, hidden),
        pic('鱼缸', d.tank, 615, -586, 270, paper),
        pic('青蛙', d.frog, -400, -1040, 250),
        pic('螺丝', d.screw, 330, -1090, 190),
        // From the ceiling
        node('探照灯', { at: [70, 977] }, [
          pic('光', d.beam, 0, -760, 900, { ...bare, hidden: true, density: 0.3 }),
          pic('灯', d.searchlight, 0, 360, 300, paper),
        ]),
        node('绳子', { at: [-170, 877], size: [180, 920] }, [
          pic('绳', d.rope, 0, 260, 120, { ...paper, components: [use(HitArea)] }),
        ]),
        // What comes of it
        pic('风', d.wind, -290, 260, 800, { ...bare, ...sways, density: 0.6 }),
        pic('咚', sfx('咚！'), 360, 820, 420, hidden),
        pic('螺蛳粉A', d.noodles, 0, 0, 460, sways),
        pic('鲜花A', d.flowers, 590, -370, 320, sways),
        pic('青蛙王子', d.frogPrince, 400, -640, 480, sways),
        pic('新娘', d.bride, 70, -20, 660, sways),
        node('弹弓A', hidden, [actor('弹', puppet(d.shot, { gongji: 'chop' }), -40, -170, 330)]),
        pic('公主抱A', d.frogBefore, 0, 0, 1000, video, [pic('gongzhubao', d.frogAfter, 0, 0, 1000, video)]),
        pic('美女', d.beautyBefore, 0, 0, 1000, video, [pic('meinv', d.beautyAfter, 0, 0, 1000, video)]),
        blast(260, 0),
      ],
      above: [
        button('caidanBtn', d.eggButton, 314, 450, 100, { components: [use(SafeWidget, { top: 160 })] }),
        overlay('alertX', C.white),
      ],
      over: [
        node('alertCD', { size: [2400, 2400], hidden: true, components: [use(TouchBlocker)] }, [
          overlay('bg', C.night, { hidden: false, opacity: 190 }),
          pic('卡片', d.offer, 0, 0, 560, { ...bare, density: 1.2, components: [use(TouchBlocker)] }),
          button('btn2', d.teaser, 0, 44, 460, { ...bare, density: 1.2 }),
          button('btn', pill(C.rose, 420, 104), 0, -232, 420, { label: '看视频解锁', labelLook: { size: 48 } }),
        ]),
      ],
      values: { caidanBtn: ref('caidanBtn'), alertCD: ref('alertCD'), alertX: ref('alertX') },
    }),
  },
  lines: {
    [BRIDE]: 'auntie',
    嗯好痒: ['woman', '嗯，好痒。'],
    挠痒痒笑声: ['woman', '哈哈哈哈哈哈！'],
    寒冷: ['woman', '好冷啊。'],
    青蛙痴汉笑声: ['man', '嘿嘿嘿嘿！'],
    灯照刺眼: ['woman', '谁把太阳搬进来了！'],
    变装bgm配音: ['man', '公主别急，看我变身。三，二，一！', 4],
    彩蛋妹子bgm配音: ['woman', '别催啦，等我三秒。三，二，一！', 3],
  },
  sounds: [
    '弹弓', '砰烟雾', '蚊子声', '震动', '空调风声', '开灯声', '工地打桩声', '闹铃', '炸弹爆炸',
    ['玻璃瓶子碎', '破碎'], ['遥控器', '点击按键'], ['螺蛳粉毒气', '喷香水'], ['被臭到恶心', '呕吐声'],
  ], // biome-ignore format: a list
  cover: d.cover,
  answer: d.answer,
});
