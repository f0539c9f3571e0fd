/*
 * Builds the night bus level from three scenes laid over each other: the road ahead, the driver's
 * cab and the passenger door, with a head count and a close-up beside them. The small helpers turn
 * a drawing into a placed picture, so that people keep their proportions wherever they appear.
 * Pictures that come into play later start hidden, and Level_312 shows, swaps or removes them by
 * path. The node names are therefore a contract with the script: renaming a node here means
 * changing the paths there and in the tests.
 */
import { type Art, arrow, C, key, tag } from '#art/kit/index.ts';
import { bundle, limitSeconds, node, overlay, pic, states, text, use } from '#art/prefab/index.ts';
import { Wobble } from '#script/control/widgets/motion/Wobble.ts';
import { background, person } from '#script/view/base/prefab.ts';
import { beats, ruleLevel, ruleNote, speedLines } from '#script/view/kinds/RuleHorror/prefab.ts';
import { lines, rules } from './data.ts';
import * as d from './drawings.ts';
import { Level_312 } from './script.ts';

/**
 * For parts without further options that wait for the script to show them. The children of such a
 * node can stay visible, since showing the parent is enough.
 */
const hidden = { hidden: true };
/**
 * The const assertion keeps 'bare' a literal type, which would otherwise widen to string. The cab,
 * the bus interior and both pictures of the door share these options.
 */
const backdrop = { look: 'bare', density: 0.53 } as const;
/**
 * Both frames of the roadside need the same options, or the change between them would show. The
 * road itself takes just the density.
 */
const faraway = { look: 'bare', density: 0.38 } as const;
/**
 * Height of the vanishing point. The road, the roadside and the speed lines are placed by it, and
 * nearing shrinks its distances towards it, so they have to move together.
 */
const HORIZON = 380;

/** One picture at three distances, on the right of the road. `x` and `ground` are those of the nearest. */
const nearing = (name: string, art: Art, x: number, ground: number, width: number) =>
  node(
    name,
    {},
    Object.entries({ 远: 0.25, 中: 0.55, 近: 1 }).map(([distance, scale]) =>
      pic(distance, art, x * scale, HORIZON + (ground - HORIZON) * scale, width, {
        scale,
        anchor: [0.5, 0],
        look: 'bare',
        hidden: true,
      }),
    ),
  );
/**
 * With x 500 and ground -120 the far picture stands at (125, 255), the middle one at (275, 105)
 * and the near one at (500, -120). The drawing's own width sets the size, so a stout figure stays
 * broader than a slim one.
 */
const waiting = (name: string, art: Art) => nearing(name, art, 500, -120, art.w * 1.1);
/**
 * Stands before the open door until stepIn or the next departure hides it. The factor 2.1 against
 * 1.1 on the platform makes the same person almost twice as large here. The zombie is nested by
 * hand instead, but under the same kind of path, so stopFor finds it too.
 */
const outside = (name: string, art: Art) => pic(name, art, 0, -80, art.w * 2.1, { hidden: true, density: 0.7 });
/**
 * takeSeat shows these once a passenger has sat down. The two places lie 280 apart and a picture
 * is 140 wide, so both passengers fit side by side.
 */
const inMirror = (name: string, art: Art, x: number) => pic(name, art, x, -14, 140, { hidden: true, look: 'bare' });
/**
 * Just the arrow named 箭头 hides itself. The two inside 箭头2 stay visible within a hidden parent, so
 * that showing or blinking the parent brings up both at once.
 */
const pointer = (name: string, x: number, y: number) =>
  pic(name, arrow(C.yellow), x, y, 190, { turn: 90, hidden: name === '箭头' });
/** They lie side by side, lower than the words that close the rules. */
const reply = (name: string, words: string, x: number, width: number, color: string) =>
  pic(name, key(color), x, -1186, undefined, { size: [width, 107], scale: 1.8, density: 2, hidden: true }, [
    text('字', words, 0, 5, { size: 36, color: C.white, font: 'text' }),
  ]);

/**
 * A bare name is looked up scene by scene and the first match wins: 开门 is the knob in scene2,
 * while the open door has to be called scene3/开门. The order of children counts where the script
 * picks a state by number. For 手机 and 时间, 0 is 05:59 and 1 is 06:00, and 夹子A holds the card in
 * state 1. In the sounds, the first name of a pair is the one given to PlaySound.
 */
export default bundle({
  severalScenes: true,
  prefabs: {
    'prefab/level': ruleLevel(Level_312, {
      title: '夜班司机守则',
      rules,
      scene: [
        node('scene1', {}, [
          background('路', d.road, undefined, { at: [0, HORIZON], density: faraway.density }),
          node('背景', { at: [0, HORIZON] }, [
            pic('0', d.roadside(0), 0, 0, undefined, faraway),
            pic('1', d.roadside(0.5), 0, 0, undefined, { ...faraway, hidden: true }),
          ]),
          node('车', { density: 0.8 }, [
            pic('远', d.paperCar(false), 0, 200, 200, { hidden: true, look: 'bare' }),
            pic('近', d.paperCar(false), 0, 200, 500, { hidden: true, look: 'bare' }),
            pic('回头', d.paperCar(true), 0, 200, 1000, { hidden: true, look: 'bare' }),
          ]),
          node('站台人', { density: 0.8 }, [
            nearing('站台', d.platform, 560, -100, 760),
            waiting('胖子', d.stout),
            waiting('行李女', d.traveller),
            waiting('僵尸', d.zombie),
            waiting('屁股女', d.lady),
            waiting('调度员', d.dispatcher),
          ]),
          person('调度员', d.dispatcher, 330, -400, { size: 2, hidden: true, density: 0.7 }),
        ]),
        node('scene2', {}, [
          speedLines('速度', HORIZON),
          node('碎玻璃', hidden, [
            pic('裂纹', d.brokenGlass, -220, 320, 820, { look: 'bare', density: 0.7 }),
            pic('僵尸', d.zombie, -100, 100, 630, { hidden: true, density: 0.7 }),
          ]),
          background('驾驶室', d.cab, undefined, backdrop),
          pic('平安符', d.charm, 60, 1040, 110, {
            anchor: [0.5, 1],
            look: 'bare',
            components: [use(Wobble, { turn: 9, seconds: 1.8 })],
          }),
          pic('后视镜', d.mirror, -310, 860, 620, { look: 'paper' }, [
            inMirror('胖子', d.stout, -140),
            inMirror('屁股女', d.lady, 140),
            pic('花屏', d.glitch, 0, 0, 580, { hidden: true, look: 'bare' }),
            pic('啊', d.scream, 95, -84, 420, { hidden: true, turn: -6 }),
          ]),
          node('手机', { at: [-590, -450], size: [220, 380] }, [
            pic('亮', d.phone(C.wine, '05:59'), 0, 0, 220, hidden),
            pic('六点', d.phone(C.jade, '06:00'), 0, 0, 220, hidden),
            pic('暗', d.phone(C.navy), 0, 0, 220),
          ]),
          states(
            '时间',
            { 差一分: d.timeSign('05:59', C.wine), 六点: d.timeSign('06:00', C.jade) },
            -400,
            -70,
            560,
            hidden,
          ),
          pic('规则', ruleNote, -170, -390, 250, { turn: -6, components: [beats] }),
          pic('夹子', d.tongs(), 190, -440, 140, { turn: 75 }),
          pic('开门', d.knob('开门', C.orange), 580, -470, 240),
          pic('刹车', d.pedal('刹车', C.red, 230, 260), 335, -900, 230),
          pic('油门', d.pedal('油门', C.jade, 200, 340), 605, -870, 200),
          pointer('箭头', 335, -660),
          node('箭头2', hidden, [pointer('手机上', -590, -160), pointer('开门上', 580, -250)]),
          pic('停车等待', tag('停车等待', C.blue), -190, -210, 500, { hidden: true, components: [beats] }),
        ]),
        node('scene3', hidden, [
          background('车厢', d.doorway, undefined, backdrop),
          node('线路图', { at: [-70, 905], size: [1170, 220] }),
          node('车外', {}, [
            outside('胖子', d.stout),
            outside('行李女', d.traveller),
            node('僵尸', hidden, [pic('人', d.zombie, 0, -130, 630, { scale: 0.85, density: 0.7 })]),
            outside('屁股女', d.lady),
          ]),
          pic('关门', d.doorShut, 0, 30, 800, backdrop),
          pic('开门', d.doorOpen, 0, 30, 800, { ...backdrop, hidden: true }),
          pic('按钮', d.knob('关门', C.red), 615, 120, 240),
          pic('夹子', d.tongs(), -620, 90, 200, { turn: 180, look: 'paper' }),
          node('车内', { density: 0.7 }, [
            person('胖子', d.stout, 0, -860, { size: 2.7, hidden: true, ...d.stoutLooks }),
            node('僵尸', hidden, [
              person('人', d.zombie, 0, -860, { size: 2.7, scale: 0.87, acts: { daiji_02: 'hop' } }),
            ]),
            person('屁股女', d.lady, 0, -860, { size: 2.7, hidden: true, ...d.ladyLooks }, [
              pic('卡', d.fareCard, -90, -340, 190, { turn: -20 }),
            ]),
          ]),
          node('夹子A', { at: [-270, -620], angle: -60, hidden: true }, [
            pic('空', d.tongs(), 0, 0, 220),
            pic('夹着', d.tongs(d.fareCard), 0, -60, 220, hidden),
          ]),
          reply('5站', '“还有五站。”', -494, 240, C.blue),
          reply('不知道', '“我也不太清楚。”', 26, 307, C.violet),
          reply('路线牌', '指指路线牌', 520, 211, C.orange),
        ]),
        states('车内还剩', Object.fromEntries([5, 4, 3, 2, 1].map((n) => [`剩${n}`, d.onBoard(n)])), 0, 560, 760, {
          hidden: true,
          density: 0.7,
        }),
        node('僵尸特写', hidden, [
          overlay('暗', '#2a0612', { hidden: false, opacity: 220 }),
          pic('脸', d.zombieFace, 0, -420, 900, { look: 'bare', scale: 2.2, density: 0.55 }),
        ]),
      ],
    }),
  },
  lines: limitSeconds(lines, {
    '第一天上班，希望出车能顺利。': 2,
    '师傅，这车到黄泉站嘛？': 2,
    '小哥哥，我行李太多了，能帮我拿一下嘛？': 3,
    '哥哥，能帮我拿一下交通卡嘛？': 2,
    怎么什么奇怪的人都有: 2,
  }),
  sounds: [
    ['bgm', '夜半'],
    ['车辆行驶声', '开车'],
    '引擎启动声',
    '刹车声',
    '加速声',
    '气闸声',
    '关门声',
    '尖叫',
    '尖叫声',
    '咀嚼声',
    '心跳声',
    '恐怖转场',
    '碎玻璃',
  ],
  cover: d.cover,
  answer: d.answer,
});
