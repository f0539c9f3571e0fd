/*
 * Lays out a story level as a tree of named nodes and bundles it with its card pictures, voiced
 * lines, sounds, cover and answer strip. Three scene nodes and several hidden pop-ups share the
 * stage. The script shows, swaps and removes them by the names given here, so a renamed node or
 * clip has to be renamed there too. Children are addressed by path, as in 运动耳机/耳机, which makes the
 * nesting part of that agreement. Spoken texts come from the data module, and their speakers are
 * turned into voices on the way into the bundle.
 */
import {
  art, C, ceilingLamp, clock, clothTable, emoji, incense, oldChair, pane, photo, portrait, puppet, rect, room, shelf, steam,
} from '#art/kit/index.ts'; // biome-ignore format: a list
import { actor, bundle, drawn, flat, node, overlay, pic, text, use } from '#art/prefab/index.ts';
import { Wobble } from '#script/control/widgets/motion/Wobble.ts';
import { avoidOverlap, strip } from '#script/view/base/prefab.ts';
import { backdrop, STAGE } from '#script/view/kinds/StagedClue/prefab.ts';
import { clueBox } from '#script/view/kinds/StoryScene/clues/prefab.ts';
import { storyLevel } from '#script/view/kinds/StoryScene/prefab.ts';
import { type Line, lines, type Sign, signs, soundOf } from './data.ts';
import * as d from './drawings.ts';
import { Level_301 } from './script.ts';

const hidden = { hidden: true };
const paper = { look: 'paper' } as const;
/** The picture is seen smaller than in most stories. */
const density = 0.8;
/**
 * Shows together with its parent by default; the options are spread last, so a caller can still
 * override hidden.
 */
const plain = (name: string, color: string, options = {}) => overlay(name, color, { hidden: false, ...options });

/**
 * The clip names are what playClip is given: shuohua when he answers the message, moyanlei_buyao
 * for the ending.
 */
const father = puppet(d.father, {
  daiji: { does: 'idle', mood: 'asleep' },
  shuohua: { does: 'talk', mood: 'sleepy' },
  moyanlei_buyao: { does: 'idle', mood: 'cry' },
});
/** The headphones can be taken off him. */
const worn = {
  耳机: { on: 'head', shows: { 戴: d.son.as({ hat: 'headphones' }).part('over') }, first: '戴' },
} as const;
/**
 * The script builds a talking clip by adding _shuohua to the resting one, so daiji and
 * daiji_meierji both need their partner here. The rage clip stands outside that scheme and is
 * chosen once the router is down.
 */
const clips = {
  daiji: 'idle',
  daiji_shuohua: 'talk',
  daiji_meierji: { does: 'idle', mood: 'surprised' },
  daiji_meierji_shuohua: { does: 'talk', mood: 'greedy' },
  zazhuozi_fengnv_shuohua: { does: 'talk', mood: 'angry' },
  daiji_mohulian: 'still',
  huanlian: { does: 'tremble', ...d.trueFace },
  daiji_dahan: { does: 'idle', mood: 'terrified' },
} as const;
/**
 * The worn slot starts with the headphones on; liftEarphones empties it with null while the loose
 * pair is shown in its place.
 */
const caller = puppet(d.son, clips, worn);

/**
 * The steam is a child of the dish, so it can be removed alone: at the ending the dumplings stay
 * and their 热气 is gone.
 */
const hot = (name: string, x: number) =>
  pic(name, d.dumplings, x, -390, 330, paper, [pic('热气', steam(), 0, 104, 143, { look: 'bare' })]);

/** Its floor goes on below it, and its walls at both sides: a screen shows more of it than of other stages. */
const livingRoom = {
  ...room({
    w: STAGE.w,
    h: 3700,
    around: [300, 120],
    edge: 1950,
    wall: '#e7c9a0',
    paper: 'flowers',
    panels: '#b98d66',
    floor: 'planks',
    ground: '#a8744c',
    ceiling: 'beams',
  }),
  h: STAGE.h,
};

/**
 * Serves both the opening and the ending. The cloth, 450 wide, lies almost exactly over the
 * memorial, 380 wide, at x -640, and hides it until the ending swaps the cloth for the incense
 * burner.
 */
const home = node('scene1', { density }, [
  backdrop(
    livingRoom,
    [
      flat(pane({ sky: C.navy, cloth: '#b8564f' }), 520, 740, 700),
      flat(clock(11, 50, C.walnut), -230, 1040, 240),
      flat(shelf(C.walnut, 420), -640, 400, 480),
      flat(oldChair(), 520, -330, 520),
      flat(d.memorial, -640, 860, 380),
      flat(oldChair(), -200, -250, 520),
    ],
    { density: 0.54 },
  ),
  avoidOverlap(
    pic('灯', ceilingLamp(C.amber, 0), 40, 1320, 320, { look: 'bare' }, [
      pic('线', art(8, 900, rect(0, 0, 8, 900, C.walnut)), 0, 530, 8, { look: 'bare' }),
    ]),
    180,
  ),
  pic('盖布', d.cloth, -640, 840, 450, paper),
  pic('香炉', incense(), -640, 505, 170, { ...paper, ...hidden }),
  node('大爷动作', { at: [-200, -170], size: [900, 1296] }, [actor('动作', father, 0, 0, 1296)]),
  pic('饭桌', clothTable('#c9564e'), 0, -1000, 1640, { ...paper, density: 0.5 }),
  hot('饺子1', -560),
  hot('饺子2', 600),
  pic('老人机', emoji('mobile-phone'), 300, -440, 240, paper),
  pic('手机弹窗', d.message, 470, -60, 880, { hidden: true, density: 0.6 }),
]);

/**
 * The message and the prompt both start hidden: the message glides in first, and the prompt
 * appears when either of them can be tapped.
 */
const lastWords = node('scene2', { hidden: true }, [
  plain('背景', C.night),
  node('儿子对话', {}, [pic('儿子对话', d.lastTalk, 0, 0, 1400, { hidden: true, look: 'bare', density: 0.65 })]),
  text('继续', '点一下继续', 0, -1330, { size: 90, color: C.white }, hidden),
]);

/**
 * Some nodes have no picture and serve as places: 左耳罩 and 头梁 take taps, 模糊的脸 is where the mirror
 * is dropped, and AI变脸 is where a card sets out from. The two tap areas are measured from 运动耳机, so
 * the ear at -498 lands at 270 - 498 = -228, on the other side of the face centred at 0. In 杯子 the
 * order of the children counts, since setState picks the fallen cup by index 1.
 */
const call = node('scene3', { hidden: true, density }, [
  backdrop(room({ ...STAGE, edge: 2400, wall: '#dcebf5', ceiling: 'plaster' }), [
    flat(d.dorm, 0, 580, 1560),
    flat(shelf(C.wood, 360), 660, 370, 420),
  ]),
  pic('开关', d.lightSwitch, 830, 100, 190, paper),
  pic('手', d.hand, -810, 330, 260, paper),
  node('人物动作', { at: [0, 185], size: [960, 1440] }, [actor('动作', caller, 0, 0, 1440)]),
  node('朋友动作', { at: [-760, 250], size: [480, 1200], hidden: true }, [
    actor('动作', puppet(d.friend, { daiji: 'idle', daiji_shuohua: 'talk' }), 0, 0, 1300, { density: 0.6 }),
  ]),
  pic('桌子', d.desk, 0, -900, 1900, { look: 'bare', density: 0.5 }, [
    flat(d.keyboard, -30, 540, 560),
    flat(emoji('steaming-bowl'), -720, 620, 260),
  ]),
  pic('抽屉', d.drawer, -440, -690, 500, paper),
  pic('抽屉打开', d.openDrawer, -440, -740, 520, { ...paper, ...hidden }),
  node('杯子', { at: [400, -200], size: [260, 300] }, [
    pic('立', d.cup, 0, 0, 210, paper),
    pic('倒', d.spilled, -170, -60, 520, { look: 'bare', hidden: true }),
  ]),
  pic('路由器', d.router, 680, 520, 320, paper),
  pic('镜子侧', d.sideMirror, -420, -130, 220, paper),
  node('运动耳机', { at: [270, 400], size: [340, 510] }, [
    pic('耳机', d.headset, 0, 0, 340, hidden),
    pic('话筒', d.microphone, -60, -120, 220, { look: 'bare' }),
    node('左耳罩', { at: [-498, -40], size: [160, 240] }),
    node('头梁', { at: [-270, 200], size: [460, 160] }),
  ]),
  pic('镜子', d.trueMirror, -90, 320, 470, hidden),
  node('模糊的脸', { at: [0, 360], size: [620, 760] }),
  node('AI变脸', { at: [0, 360] }),
  node('手机框', {}, [
    pic('自己', d.ownView, -740, 1010, 270, paper),
    pic('按键', d.buttons, 0, -1070, 800, { look: 'bare', density: 0.5 }),
  ]),
  node('场景3', {}, [pic('翻转按钮', d.flipButton, 730, 1040, 270, paper)]),
  node('heimu', {}, [
    node('bg', hidden, [
      plain('黑', C.night, { opacity: 190 }),
      pic('马赛克', d.mosaic, 0, 340, 480, { look: 'bare', density: 0.5 }),
    ]),
  ]),
]);

/**
 * Record makes the compiler ask for a picture for each sign. The keys become picture names under
 * imgw, which propToBox looks up by the same sign.
 */
const cards: Record<Sign, typeof d.mosaic> = {
  模糊的脸: d.mosaic,
  镜子: d.trueMirror,
  银行卡: d.cardFan,
  境外网络: emoji('globe-with-meridians'),
  变声器: d.headset,
  AI变脸: d.halfFace,
  同伙: portrait(d.friend),
  骗术剧本: d.playbook,
};
/**
 * Keyed by the speaker, who is the first item of a line; the text and the seconds follow.
 */
const voices = { 儿子: 'lad', 朋友: 'guard', 爹: 'grandpa' } as const;
/** Without his earphones he has his own voice. */
const voiced = (line: Line) =>
  [soundOf(line), [line === signs.变声器 ? 'worker' : voices[line[0]], line[1], line[2]] as const] as const;

/**
 * Lines and signs both go through voiced, so a new entry in either table gets its sound without a
 * change here. In the paired sounds the first word is the name the script plays, such as 微信提示音.
 * The clue box is given 84, the same size the script gives its cards.
 */
export default bundle({
  severalScenes: true,
  prefabs: {
    'prefab/level': storyLevel(Level_301, {
      width: 1875,
      height: 3335,
      scale: 0.4,
      captionAt: { bottom: 330 },
      scene: [
        home,
        lastWords,
        call,
        node('手机', hidden, [
          plain('背景', C.night),
          pic('来电', d.ringing, 0, 0, 1300, {
            look: 'bare',
            density: 0.55,
            components: [use(Wobble, { turn: 2, seconds: 0.3 })],
          }),
        ]),
        pic('银行卡', d.cardFan, -420, -560, 768, { hidden: true, density }),
        pic('路由器弹窗', d.abroad, 440, -680, 820, { hidden: true, density }),
        pic('剧本', d.playbook, 0, 260, 1000, { hidden: true, turn: -4, density: 0.6 }),
        node('全屏乱码', hidden, [pic('花屏', d.noise, 0, 0, 240, { scale: 8, look: 'bare' })]),
      ],
      above: clueBox(8, 84, { columns: 4, hidden: true }),
    }),
  },
  pictures: Object.fromEntries(Object.entries(cards).map(([sign, art]) => [`imgw/${sign}`, drawn(art, 100)])),
  lines: Object.fromEntries([...Object.values(lines), ...Object.values(signs)].map(voiced)),
  sounds: [['bgm2', '伤心'], '消息提醒', ['微信提示音', '电话'], '电闸', '雪花滋滋声', ['玻璃瓶到', '破碎']],
  cover: photo('#e7c9a0', [d.father.as({ mood: 'thinking' }), 92, 176, 170], [d.ringing, 214, 134, 104, 8]),
  answer: strip(
    ['点消息；通话后\n点开关，点耳机', d.lightSwitch, d.headset],
    ['镜子拖到脸上再点\n杯子向左滑', d.sideMirror, d.cup],
    ['抽屉点两下，点卡\n路由器点两下，点弹窗', d.drawer, d.cardFan, d.router, d.abroad],
    ['点手，同伙向右滑\n长按翻转，点剧本', d.hand, portrait(d.friend), d.flipButton, d.playbook],
    ['最后点儿子的消息', portrait(d.son), emoji('speech-balloon')],
  ),
});
