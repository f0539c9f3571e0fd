/*
 * Lays out the six scenes that the level's script plays, together with the reply buttons and the
 * driver's close-up above them, the map page, and the lines and sounds. Parts are tied to the
 * script by name alone, so a path such as `scene3` or `btns/搭车1` has to read the same in both
 * places. Only scene1 starts visible; the later scenes, and things that turn up in the middle of
 * one, start hidden until the script shows them. The countdown is a stack of ready-made clock
 * faces, one for each second, and the script picks a face by its index.
 */
import { type Art, C, card, streetLamp } from '#art/kit/index.ts';
import { bundle, type Child, limitSeconds, node, overlay, pic, speech, states, text, use } from '#art/prefab/index.ts';
import { Wobble } from '#script/control/widgets/motion/Wobble.ts';
import { fill } from '#script/control/widgets/parts/prefab.ts';
import { background, person } from '#script/view/base/prefab.ts';
import { beats, reply, ruleLevel, ruleNote, speedLines } from '#script/view/kinds/RuleHorror/prefab.ts';
import { LAST_SECONDS, lines, rules } from './data.ts';
import * as d from './drawings.ts';
import { Level_315 } from './script.ts';

/**
 * In scene5 everything but the heroine starts hidden, because that one lane is filled twice: first
 * with the child and the bin, later with the cat, the colleague and the lunchbox.
 */
const hidden = { hidden: true };
/**
 * Without `as const` the type of `look` would widen to string and no longer be the literal 'bare'.
 * The flag in it is for parts that appear later, such as the two roads and the alley.
 */
const painted = { look: 'bare', hidden: true } as const;
/**
 * Shared by the werewolf and the boyfriend, so a changed number alters both.
 */
const floats = use(Wobble, { turn: 2, rise: 16 });

/**
 * The name built here is the one the script hands to `enter`, so scene(3, …) answers to 'scene3'.
 * Part names repeat from scene to scene (女人 stands in all six), which is why the script enters a
 * scene before it works with its parts.
 */
const scene = (number: number, place: Art, things: readonly Child[]) =>
  node(`scene${number}`, { hidden: number > 1, density: 0.68 }, [
    background('底图', place, undefined, { density: 0.42 }),
    things,
  ]);
/**
 * Scenes 2, 5 and 6 share this view of her at one size; only her place differs.
 */
const heroine = (x: number, y: number) => pic('女人', d.fromBehind, x, y, 560);
/**
 * Comes without words: the script's `box` method fills in the line and shows it. It is reached as
 * `speak` in scene1 and as `男友/speak` in scene6, where it is a child of the boyfriend and so moves
 * with him.
 */
const box = (x: number, y: number, tail: 'left' | 'right') =>
  speech(x, y, { name: 'speak', width: 440, height: 140, tail, scale: 2, density: 2 });
/** The clock over the gate, so many seconds after the countdown has begun. */
const time = (passed: number) =>
  pic(`${passed}`, card(), 0, 0, undefined, { size: [330, 100], color: '#1a1428', look: 'bare', hidden: passed > 0 }, [
    text('字', passed < LAST_SECONDS ? `02:59:${60 - LAST_SECONDS + passed}` : '03:00:00', 0, 0, {
      size: 66,
      font: 'digits',
      color: C.red,
    }),
  ]);

/**
 * The seconds given to `limitSeconds` agree with the gaps in the script's timelines. The driver
 * speaks at 0.5 with 2 seconds allowed, and the choices come at 2.5; the boyfriend speaks at 0.5
 * with 2.5 allowed, and the countdown starts at 3. Change one side and the other has to follow.
 * The clock needs LAST_SECONDS + 1 faces, because second zero has one too: with LAST_SECONDS at 10
 * they run from 02:59:50 to 02:59:59, and the last reads 03:00:00.
 */
export default bundle({
  severalScenes: true,
  prefabs: {
    'prefab/level': ruleLevel(Level_315, {
      title: '夜归守则',
      rules,
      width: 1900,
      scene: [
        overlay('夜', '#141230', { hidden: false }),
        scene(1, d.office, [
          pic('女人', d.xixi.as({ mood: 'sleepy', facing: 'right', arms: ['down', 'wave'] }), -330, -300, 560),
          pic('规则', ruleNote, 180, -1000, 290, { turn: 7, components: [beats] }),
          box(-60, 130, 'left'),
        ]),
        scene(2, d.street, [
          pic('人影', d.figure, -20, 470, 300, { look: 'bare' }),
          pic('车', d.blackCar, 480, -280, 940, hidden),
          heroine(-280, -440),
        ]),
        scene(3, d.park, [
          pic('狼人', d.werewolf, 170, 130, 860, { components: [floats] }),
          pic('女人', d.xixi.as({ mood: 'terrified', arms: ['cheeks', 'give'] }), -360, -400, 600),
          states('包', { 合: d.handbag(false), 开: d.handbag(true) }, -60, -660, 300),
          pic('喷雾', d.spray, -60, -450, 170, hidden, [pic('雾', d.mist, 0, 440, 460, painted)]),
        ]),
        scene(4, d.fork, [
          pic('左路', d.leftRoad, -540, 410, undefined, painted),
          pic('右路', d.rightRoad, 520, 640, 860, painted),
          person('环卫', d.sweeper, 120, -420, { size: 1.9, hidden: true }),
          pic('女人', d.withPhone, -400, -760, 560),
          pic('手机', d.phone, -110, -770, 220, { hidden: true, turn: 10 }),
        ]),
        scene(5, d.lane, [
          pic('路灯', streetLamp(true), -640, 400, 440, painted),
          pic('垃圾', d.rubbish, -700, -480, 440, hidden),
          node('垃圾桶', { at: [-340, -230], size: [460, 620], hidden: true }, [
            pic('平常', d.binAsleep, 0, 0, 460),
            pic('原形', d.binAwake, 0, 0, 460, hidden),
          ]),
          pic('铁钳', d.tongs, -230, -900, 170, { hidden: true, turn: 72 }),
          states('小孩', { 哭: d.child, 笑: d.gladChild }, 220, -260, 560, hidden),
          states('猫', { 静: d.cat, 叫: d.angryCat }, -160, 850, 320, hidden),
          person('同事', d.colleague, 130, -700, { size: 2.3, hidden: true, ...d.colleagueLooks }),
          pic('饭盒', d.lunchbox, -200, -270, 320, hidden),
          heroine(340, -1000),
        ]),
        scene(6, d.gate, [
          pic('小巷', d.alley, -500, 0, 440, painted),
          pic('路障', d.roadblock, -500, -40, 480),
          pic('路标', d.pointer, -70, 250, 340),
          node('路牌', { at: [-70, 120], size: [360, 440] }, [pic('字', d.homeSign, 0, -90, 340)]),
          pic('男友', d.boyfriend, 430, -200, 560, { components: [floats] }, [box(-200, 400, 'right')]),
          heroine(-300, -850),
          node(
            '倒计时',
            { at: [0, 880], scale: 2, density: 2 },
            Array.from({ length: LAST_SECONDS + 1 }, (_, passed) => time(passed)),
          ),
        ]),
        speedLines('spead'),
      ],
      above: [
        node('btns', { size: [750, 1334], components: [fill()] }, [
          reply('搭车1', '“好呀，谢谢师傅！”', 'left', C.blue),
          reply('搭车2', '“走开，不然我报警了！”', 'right', C.violet),
          reply('回头1', '回头道个歉', 'left', C.blue),
          reply('回头2', '就回头看一眼', 'right', C.violet),
        ]),
        node('texie', hidden, [
          overlay('暗', '#2a0612', { hidden: false, opacity: 235 }),
          pic('脸', d.driverClose, 0, -60, 800, { look: 'bare', density: 0.9 }),
          text('字', '你别不识抬举。', 0, -420, { font: 'brush', size: 90, color: C.red, outline: [6, C.night] }),
        ]),
      ],
      pages: { 手机: pic('手机', d.map, 0, 30, 480, { density: 1.4 }) },
    }),
  },
  lines: {
    ...limitSeconds(lines, {
      '美女，搭车嘛？送你一程。': 2,
      '不用了，我朋友在前面等我。': 2,
      '需要我帮忙嘛？你不是说我是你朋友嘛？': 3,
      '姑娘，回幸福小区吧？走左边这条路更近。': 3,
      '我的玩具掉垃圾桶了，能帮我捡一下嘛？': 2,
      '希希，我去上班了，我带了早餐，你要不要吃？': 3,
      '我把你早餐吃了，你吃什么？': 2,
      '亲爱的，时间快到了，赶紧和我回家吧。': 2.5,
    }),
    啊: ['woman', '啊！', 0.5],
    哎呀: ['woman', '哎呀！'],
    阴险笑: ['scholar', '嘿嘿嘿嘿！'],
  },
  sounds: [
    ['bgm', '夜半'],
    '高跟鞋',
    '刹车声',
    '恐怖转场',
    '喘气声',
    '喷雾声',
    '狼人惨叫',
    '突然出现',
    '猫叫',
    '惊吓',
    '心跳声',
    '路牌旋转',
    '尖叫',
    '咀嚼声',
  ],
  cover: d.cover,
  answer: d.answer,
});
