/*
 * Builds the level out of the drawings: the classroom, the popups over it, the bar of time, the
 * sounds, the cover and the answer. The scripts find their parts by the names and paths given
 * here, and the clips of the wooden door by the names in its table, so a renamed node or clip has
 * to be renamed there as well. In the scene, what is listed later lies in front, and several
 * puzzles depend on that. Whatever must wait for its moment starts hidden and is shown by the
 * scripts.
 */
import { C, emoji, filling, groove, key, puppet } from '#art/kit/index.ts';
import {
  actor, addTimeButton, bundle, type Child, drawn, limitSeconds, node, overlay, pic, ref, speech, states, text, use,
} from '#art/prefab/index.ts'; // biome-ignore format: a list
import { Sprite, TouchBlocker } from '#engine';
import { Wobble } from '#script/control/widgets/motion/Wobble.ts';
import { SafeWidget } from '#script/control/widgets/parts/SafeWidget.ts';
import { background, cutPaper } from '#script/view/base/prefab.ts';
import { UICheckImg } from '#script/view/base/UICheckImg.ts';
import { adventureLevel, glint, hint, pointNode } from '#script/view/kinds/Adventure/prefab.ts';
import { BLANK, digitAt, lines } from './data.ts';
import * as d from './drawings.ts';
import { Level_9_Mimasuo, Level_9_Shizhong, Level_284 } from './script.ts';

/**
 * These small sets of options are spread into others, so whatever is written after them in the
 * same object wins.
 */
const hidden = { hidden: true };
/**
 * For pictures that should get no cut-paper look, such as screens, buttons and things seen through
 * an opening.
 */
const bare = { look: 'bare' } as const;
/**
 * The counterpart of `bare`, for loose things such as notes, boards and books.
 */
const paper = { look: 'paper' } as const;
/**
 * Goes on the casing of the keypad and on the dial of the clock. Both lie over a backdrop that
 * closes the popup when it is tapped, and a touch on the device itself must not count as one
 * beside it.
 */
const blocks = { components: [use(TouchBlocker)] };
/**
 * Shared by the three popups. It is visible itself, because the popup around it is what gets
 * hidden and shown. The scripts of the keypad and the clock receive it as `bg`, so it must stay a
 * direct child with that name.
 */
const backdrop = overlay('bg', C.night, { hidden: false, opacity: 200 });

/**
 * The index is the digit: picture 7 shows a 7. The order of `digits` must therefore stay 0 to 9.
 */
const imgArr = d.digits.map((digit) => drawn(digit, 60, bare));
/**
 * Starts on BLANK, which lies outside the ten pictures; the first picture only gives the node its
 * art. In a row with 76 between the cells they stand at -190, -114 and so on up to 190. That is
 * exactly over the strokes of `cells(76)`, whose first is centred at 48 on a screen 476 wide, so
 * both have to be given the same distance.
 */
const cell = (name: string, x = 0, scale = 1) =>
  node(name, {
    art: imgArr[0],
    at: [x, 0],
    scale,
    density: 2,
    components: [use(UICheckImg, { imgArr, check: BLANK })],
  });
/** The six digits of the code, so far apart. */
const row = (name: string, each: number) =>
  node(
    name,
    {},
    [0, 1, 2, 3, 4, 5].map((i) => cell(`格${i}`, (i - 2.5) * each, each / 64)),
  );

/**
 * The name is also the label, and the path by which a key is found, such as 'btns/7'.
 */
const button = (name: string, color: string, x: number, y: number) =>
  pic(name, key(color), x, y, undefined, { size: [140, 120], ...bare }, [
    text('字', name, 0, 4, { size: 54, color: C.white }),
  ]);
/**
 * Keys 1 to 9 fill three columns 160 apart and three rows 150 apart: 1 is at -160, 100, 5 at 0,
 * -50 and 9 at 160, -200. The 0 is the exception, at 0, -350 between the fingerprint pad and the
 * button that confirms. The message of failure lies hidden on the screen, over the same place as
 * the digits.
 */
const keypad = node('alertMimasuo', {
  ...hidden,
  components: [use(Level_9_Mimasuo, { bg: ref('./bg'), zhiwen: ref('zhiwen'), btns: ref('btns'), nums: ref('nums'), fall: ref('fall'), okbtn: ref('确定') })],
}, [
  backdrop,
  pic('面板', d.keypad, 0, -60, 560, { ...bare, ...blocks, density: 1 }),
  pic('屏', d.cells(76), 0, 260, undefined, bare, [row('nums', 76), text('fall', '验证失败', 0, 0, { size: 64, color: C.red }, hidden)]),
  node('btns', {}, [0, 1, 2, 3, 4, 5, 6, 7, 8, 9].map((n) => button(`${n}`, '#59606e', n ? (((n - 1) % 3) - 1) * 160 : 0, n ? 100 - Math.floor((n - 1) / 3) * 150 : -350))),
  pic('zhiwen', d.fingerprint, -160, -350, 140, bare),
  button('确定', C.jade, 160, -350),
  text('说明', '点空白处关闭', 0, -540, { size: 34, font: 'text', color: C.white }),
]); // biome-ignore format: a tree
const clock = node('alertShizhong', {
  ...hidden,
  components: [use(Level_9_Shizhong, { bg: ref('./bg'), shizhen: ref('shizhen'), fenzhen: ref('fenzhen') })],
}, [
  backdrop,
  pic('钟面', d.dial, 0, 0, 600, { ...bare, ...blocks, density: 1.2 }),
  pic('fenzhen', d.hand(200, C.navy), 0, 0, 200, { ...bare, anchor: [0, 0.5], angle: 30 }),
  pic('shizhen', d.hand(150, C.red), 0, 0, 150, { ...bare, anchor: [0, 0.5], angle: 145 }),
  pic('轴', d.hub, 0, 0, 50, bare),
  text('说明', '拨一拨指针', 0, -370, { size: 40, font: 'text', color: C.white }),
]); // biome-ignore format: a tree
const closeUps = node('alertTexie', hidden, [
  backdrop,
  node('页', { density: 1.1 }, [
    Object.entries(d.pages).map(([name, page]) => pic(name, page, 0, 0, 540, bare)),
    pic('绝句', d.poemPage, 0, 0, 540, bare, [
      pic('零', d.zero.零, -80, 246, undefined, bare),
      pic('0', d.zero.digit, -80, 250, undefined, { ...bare, opacity: 1 }),
    ]),
  ]),
]);
/**
 * The name is the same wherever she appears, so a script has to reach her through her parent, as
 * in 'alertGhost/女鬼'. Her 500 become 300 behind the iron door, 500 in the first fright and 1000 in
 * the last.
 */
const ghost = (scale: number, y: number) => pic('女鬼', d.ghost, 0, y, 500, { ...bare, scale, density: 1.2 });
/**
 * A fright that covers the screen. Only the outer node is hidden, so showing that one brings the
 * colour and everything on it at once.
 */
const scare = (name: string, color: string, ...children: Child[]) =>
  node(name, hidden, [overlay('bg', color, { hidden: false }), children]);
/**
 * The fill and the axe start where the script would put them for 90 of 100 seconds: 0.9 full, and
 * 340 × (0.9 - 0.5) = 136. If the starting time or the length changes, these two numbers must
 * follow, or the bar jumps at the first frame. The door stands at the empty end, so the axe moves
 * towards it as time runs out.
 */
const bar = pic(
  'jdt',
  groove(120, 44, C.night),
  -90,
  477,
  undefined,
  { size: [356, 48], components: [use(SafeWidget, { top: 166 })] },
  [
    pic('jdtV', filling(C.red, 340, 32), 0, 0, 340, {
      ...bare,
      components: [use(Sprite, { mode: 'filled', fill: 0.9 })],
    }),
    pic('门', emoji('door'), -205, 0, 70),
    pic('jdtZ', emoji('axe'), 136, 4, 64),
  ],
);
/**
 * Shared by the three clips of the damaged door.
 */
const broken = { art: d.axedDoor };
/**
 * The keys are the names that `WoodenDoor` plays. The first two bring no picture of their own and
 * show the whole door; the other three put in the axed one, which carries the hint about the bolt.
 * The fast bash shakes for 0.25 seconds instead of 0.4, so it fits easily between blows that come
 * every second.
 */
const bashes = {
  daiji_haomen: 'still',
  wan_haomen: ['shake', 0.4],
  daiji_huaimen: { does: 'still', ...broken },
  men_huaimen: { does: 'shake', seconds: 0.4, ...broken },
  kuai_huaimen: { does: 'shake', seconds: 0.25, ...broken },
} as const;

/**
 * The order of the scene matters. The poem comes before the two boards, which cover -200 to 200
 * while closed and hide its 230 completely; it is seen when they are pushed out to ±225. The
 * shadow comes before the wooden door, to be seen through its glass, and the lectern after the
 * bolt, to stand in front of it. The points such as 'jt1' and 'jt2' are places for sliding parts
 * to rest, not pictures.
 */
export default bundle({
  prefabs: {
    'prefab/level': adventureLevel(Level_284, {
      scale: 0.55,
      scene: [
        background('教室', d.classroom, undefined, { density: 0.45, scale: 1.02 }),
        pointNode({ jt1: [0, -70], jt2: [-480, -70], hb11: [-100, 336], hb12: [-225, 336], hb21: [225, 336], hb22: [100, 336], xsp: [490, 590] }),
        // The wall
        pic('绝句', d.poem, 0, 336, 230, bare),
        pic('黑板1', d.board('好好'), -100, 336, 200, paper, [pic('箭头', d.arrow, 0, -101, 100, { ...bare, ...hidden, flip: true })]),
        pic('黑板2', d.board('学习'), 100, 336, 200, paper, [pic('箭头', d.arrow, 0, -101, 100, { ...bare, ...hidden })]),
        pic('黑板擦', d.eraser, 0, 186, 110, paper),
        pic('黑板牌', d.countdownSign, 60, 590, 440, paper, [pic(`${digitAt(4)}`, d.signDigit, 77, 0, undefined, { ...bare, ...hidden })]),
        pic('时钟', d.wallClock, -520, 650, 200, paper),
        states('灯', { 亮: drawn(d.lamp(true), 260, bare), 暗: drawn(d.lamp(false), 260, bare) }, -270, 770, 260),
        // The wooden door
        pic('门洞', d.doorway('#ffe9a8'), -510, 170, 340, bare),
        pic('影子', d.shadow, -510, 160, 300, bare),
        node('木门', { at: [-510, 160] }, [
          actor('门', cutPaper(puppet(d.woodenDoor(false), bashes)), 0, 0, 630),
          pic('门开', d.doorAjar, 0, 0, 300, { ...bare, ...hidden }),
        ]),
        node('门锁', { at: [-520, 40] }, [
          pic('字条', d.boltNote, 10, 126, 230, paper),
          pic('底板', d.boltPlate, 0, 0, 250, { ...paper, flip: true }),
          node('门栓', { size: [260, 130] }, [pic('图', d.bolt, 0, 0, 230)]),
        ]),
        actor('医生', puppet(d.doctor, { daiji: 'idle', shuohua: 'talk' }), -490, 90, 540, hidden),
        // The iron door
        pic('门框', d.doorway('#12081c'), 510, 170, 340, bare),
        node('铁门', { at: [510, 160], size: [300, 630] }, [
          pic('门', d.ironDoor, 0, 0, 300, bare),
          node('开', hidden, [ghost(0.6, -60)]),
        ]),
        pic('密码锁', d.lock, 450, 160, 130, { components: [use(Wobble, { turn: 0, breath: 0.04, seconds: 1.2 })] }, [glint(62, 84)]),
        pic('显示屏', d.cells(54), 490, 590, undefined, { ...paper, ...hidden }, [row('数字', 54)]),
        // The floor
        pic('讲台', d.lectern, 0, -70, 320),
        node('地板', { at: [-130, -560], size: [300, 200] }, [
          pic('砖', d.tile, 0, 0, 280, bare),
          node('碎', hidden, [
            pic('坑', d.pit, 0, 0, 280, bare),
            node('左', {}, [pic('图', d.shard, -90, 0, 110, paper)]),
            node('右', {}, [pic('图', d.shard, 90, 0, 110, { ...paper, turn: 180 })]),
          ]),
        ]),
        pic('药瓶', d.pills, -130, -520, 110, hidden),
        pic('课桌1', d.desk, 370, -480, 500, bare),
        pic('课桌2', d.desk, 400, -930, 540, bare),
        pic('课桌3', d.desk, -420, -1475, 600, { ...bare, color: '#8f94c6' }),
        pic('课桌4', d.desk, 430, -1480, 600, { ...bare, color: '#8f94c6' }),
        pic('试卷', d.examPaper, 370, -360, 380, paper),
        pic('课本1', d.textbook('语文', C.jade), 278, -340, 190, paper),
        pic('课本2', d.textbook('数学', C.blue), 455, -344, 190, { ...paper, turn: 5 }),
        states('书籍', { 合: drawn(d.book.合, 210, paper), 开: drawn(d.book.开, 210, paper) }, 410, -790, 210),
        pic('棒球棍', d.bat, 90, -965, 200),
        actor('女主', puppet(d.heroine, { chandou: 'tremble', shuohua: 'talk' }), -440, -790, 620),
        // One glint for each digit, in the order of the code, and an arrow for the book, which must be pulled
        node('线索', hidden, [glint(-85, -490), glint(-430, 730), pic('箭头', d.arrow, 240, -790, 100, { ...bare, flip: true }), glint(0, 478), glint(190, 632), glint(540, -300)]),
        node('bangqiugunA', hidden, [node('棒球棍', {}, [actor('棍', puppet(d.bat, { newAnimation: 'chop' }), 0, 60, 330)])]),
        node('xianshuzi', { ...hidden, z: 2 }, [pic('底', key('#10231f'), 0, 0, 120), cell('数字', 0, 1.2)]),
      ],
      above: [
        bar,
        addTimeButton(220, 477, { label: '+60秒', components: [use(SafeWidget, { top: 159 })] }),
        closeUps,
        keypad,
        clock,
        hint('tips1', '铁门太硬，砸不开。\n出口不止这一个', d.bat, -560),
        hint('tips2', '顶住了，多撑10秒！\n不过门栓也被挡住了', d.lectern, -560),
        hint('tips3', '门快撑不住了！\n门外到底是谁？', emoji('door'), -560),
        hint('tips4', '密码齐了！\n可是……真要开这扇门吗？', d.lock, -560),
        scare('alertGhost2', '#3a0c1c', ghost(1, 0)),
        scare('alertGhost', '#0c0814', ghost(2, -300), speech(0, 300, { name: 'speak', words: lines.你是不是开错门了[1], width: 460 })),
      ],
      values: { addTimeBtn: ref('addTimeBtn'), jdtV: ref('jdtV', Sprite), jdtZ: ref('jdtZ') },
    }), // biome-ignore format: one thing a line
  },
  lines: limitSeconds(lines, { 你是不是开错门了: 2 }),
  sounds: [
    '恐怖教室bgm1', '撞门', '撞门2', '斧头砍门', '拖动讲台', '拉开黑板', '验证成功', '验证失败', ['数字', '点击按键'], '时针转动', '敲木板',
    '打破灯泡', '门栓打开', '女鬼出现',
  ], // biome-ignore format: a list
  cover: d.cover,
  answer: d.answer,
});
