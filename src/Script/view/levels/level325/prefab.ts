/*
 * Lays out the nodes of the level, its spoken lines, cover and answer strip. The stages follow one
 * another as classroom, school gate and family photo, with the opening rows, the choice buttons
 * and the two sets of remarks in layers outside them. Much is built hidden and waits for the
 * script to show it by node name, so a name changed here must be changed there too. Clue nodes
 * bear the clue's name with an X at the end.
 */
import {
  type Art, arrow, blackboard, bubble, burst, C, clock, door, emoji, house, key, land, photo, podium, portrait, rays, room, schoolDesk, tree,
} from '#art/kit/index.ts'; // biome-ignore format: a list
import { answer, bundle, button, drawn, flat, node, overlay, pic, spot, text, use } from '#art/prefab/index.ts';
import { Mask } from '#engine';
import { Wobble } from '#script/control/widgets/motion/Wobble.ts';
import { HitArea } from '#script/view/base/HitArea.ts';
import { avoidOverlap, person, strip } from '#script/view/base/prefab.ts';
import { backdrop, clueLines, onBody, paced, STAGE, stagedLevel } from '#script/view/kinds/StagedClue/prefab.ts';
import { clues, durations, gossip, greetings } from './data.ts';
import * as d from './drawings.ts';
import { Level_325 } from './script.ts';

/**
 * Shared by both fathers, their clues and the hand-in-hand picture, whose width is 300 * 2.2 =
 * 660, so that they change size together.
 */
const SIZE = 2.2;
/**
 * Each turns an offset on one father's body into a place on the stage. His clues and his hand are
 * placed through it and stay on him when he is moved or resized here.
 */
const [onRich, onPoor] = [onBody(-340, -560, SIZE), onBody(300, -560, SIZE)];
const hidden = { hidden: true };
/**
 * The const assertion keeps 'bare' a literal type; as a plain string it would no longer fit a
 * parameter that takes only certain looks.
 */
const worn = { hidden: true, look: 'bare' } as const;
const beats = [use(Wobble, { turn: 0, breath: 0.08, seconds: 1.2 })];
/**
 * Shown from the start, hence the explicit false.
 */
const plain = (color: string) => overlay('底色', color, { hidden: false });
/**
 * Its 4200 square reaches far beyond the words, so a touch need not hit them. It stays hidden
 * until the script's awaitTap shows it and listens.
 */
const click = (color: string) =>
  node('click', { size: [4200, 4200], hidden: true }, [
    text('继续', '点一下继续', 0, -1060, { size: 76, color }, { components: beats }),
  ]);

/**
 * Built twice for the school stage, once inside the mask and once at full size. The options carry
 * what differs: place and scale for the first, hidden for the second.
 */
const classroom = (options = {}) =>
  backdrop(
    room({ ...STAGE, edge: 1750, wall: '#f7efd8', panels: '#9fd0b4', floor: 'planks', ceiling: 'lights' }),
    [
      flat(blackboard('距高考还有100天'), -20, 600, 820),
      flat(clock(4, 30), -580, 640, 190),
      flat(door(C.jade, { open: true, behind: '#cfeaf8' }), 600, 250, 370),
      flat(podium(), -20, 20, 300),
      ...[-400, 400].map((x) => avoidOverlap(pic('前排', schoolDesk(), x, -1330, 640, { look: 'paper' }))),
    ],
    options,
  );
/** The mask is so many times larger than its size says, so that grown it covers the longest phone. */
const PEEP = 1.8;

/**
 * The inner classroom undoes the mask's place and scale: 440 + 1.8 * (-440 / 1.8) = 0, and 1.8 /
 * 1.8 = 1. It therefore lies just where the hidden full one does, and the script can swap them
 * unnoticed. The script enlarges the mask's width and height, not its scale, which would enlarge
 * the picture as well. At 2500 the opening measures 2500 * 1.8 = 4500.
 */
const school = [
  plain(C.night),
  node('mask', { at: [0, 440], size: [640, 560], scale: PEEP, components: [use(Mask, { shape: 'ellipse' })] }, [
    classroom({ at: [0, -440 / PEEP], scale: 1 / PEEP }),
  ]),
  classroom(hidden),
  person('同学', d.classmate, 300, -760, { size: 2.1, moods: { daiji: {} }, hidden: true }),
  pic('我', d.hao.as({ mood: 'speechless' }), -320, -330, 630, hidden, [
    pic('课桌', schoolDesk(), 0, -350, 620),
    pic('课本', emoji('books'), -210, -70, 170),
  ]),
  click(C.white),
];

/**
 * The poor father's clues can be seen at once, except the mirror, which waits for the sack to be
 * opened. The rich father and his clues are hidden until his car has come. The car starts off to
 * the right at x 1500 and stops at -310, where the spot for it already lies. Its door is anchored
 * at a top corner, so that it swings on that corner when turned. The hand-in-hand picture is
 * raised by half the drawing's height to stand where the person stood.
 */
const gate = [
  backdrop(
    land({ ...STAGE, edge: 1650, sky: '#ffd9b0', floor: 'slabs', ground: '#e3d3bd', far: 'nothing', clouds: 3 }),
    [
      flat(house('#fff0cf', { floors: 5, w: 520 }), 0, 640, 900),
      flat(tree('#f2b53c'), -720, 640, 620),
      flat(tree('#e8933a'), 740, 620, 580),
      flat(d.gate, 0, 510, 1900),
      flat(d.shadow, -10, -110, 300, { look: 'bare' }),
      flat(d.shadow, 300, -534, 420, { look: 'bare' }),
      flat(d.road, 0, -1230, 1900, { look: 'bare' }),
    ],
  ),
  person('我', d.hao, -10, -130, {
    size: 1.45,
    moods: { daiji: { mood: 'wronged' } },
    acts: { xiao: { does: 'idle', mood: 'happy' } },
  }),
  person('生爸', d.poor, ...onPoor(0, 0), {
    size: SIZE,
    moods: { daiji: { mood: 'moved' } },
    acts: { dashou_qinba: { does: 'idle', mood: 'happy' } },
  }),
  answer('补丁衣服X', d.patches, ...onPoor(0, 138), 160, { look: 'bare' }),
  answer('破鞋X', d.shoes, ...onPoor(0, 26), 230, { look: 'bare' }),
  answer('波浪鼓X', d.drum, ...onPoor(-106, 186), 170, { look: 'paper', turn: -12 }),
  answer('寻人启事X', d.poster, ...onPoor(136, 196), 220, { look: 'paper', turn: 6 }),
  node('蛇皮袋', { at: [580, -640], size: [300, 300] }, [
    pic('蛇皮袋', d.sack, 0, 0, 300),
    pic('蛇皮袋开', d.openSack, 0, 0, 300, hidden),
  ]),
  answer('镜子X', d.mirror, 580, -500, 170, { hidden: true, look: 'paper', turn: 8 }),
  pic('养爸1', burst(500, 700, C.butter), ...onRich(0, 210), 600, { ...worn, density: 0.4 }),
  person('养爸', d.rich, ...onRich(0, 0), { size: SIZE, moods: { daiji: { mood: 'sad' } }, hidden: true }),
  pic('养爸牵手', d.rich.as({ mood: 'happy' }), ...onRich(0, d.rich.h / 2), 300 * SIZE, hidden, [
    pic('握手', d.clasp, 320, -160, 250, { look: 'paper' }),
    pic('心', emoji('sparkling-heart'), 320, -20, 130),
  ]),
  node('跑车', { at: [1500, -820], hidden: true }, [
    pic('养父', d.rich.as({ posture: 'kneel' }), 30, 130, 330),
    pic('车身', d.sportsCar, 0, 0, 880, {}, [flat(emoji('ribbon'), 300, 80, 150)]),
    pic('车门', d.carDoor, -114, 62, 260, { anchor: [0, 1], look: 'paper' }),
  ]),
  answer('白发X', d.whiteHair, ...onRich(-14, 346), 180, worn),
  answer('报纸X', d.newspaper, ...onRich(-128, 192), 210, { hidden: true, look: 'paper', turn: -8 }),
  answer('怀表X', d.watch, ...onRich(-6, 116), 140, { hidden: true, look: 'paper' }),
  answer('录取通知书X', d.envelope, -590, -740, 220, { hidden: true, look: 'paper', turn: -12 }),
  { ...spot('法拉利X', -310, -820, 800, 300), hidden: true },
  pic('手1', d.warmth, ...onRich(112, 150), 180, worn),
  pic('手2', d.warmth, ...onPoor(-92, 150), 180, worn, [
    pic('箭头', arrow(), -96, 155, 230, { flip: true, components: [...beats, use(HitArea)] }),
  ]),
];

/**
 * The photo starts at opacity 0 rather than hidden, because the script only fades it up to 255.
 */
const ending = [
  node('背景', {}, [
    plain('#ffcf8f'),
    pic('光', rays('#ffe2b0'), 0, 0, 750, { scale: 5.6, look: 'bare', density: 0.7 }),
  ]),
  pic('全家福', d.family, 0, 40, 1300, { opacity: 0, turn: -2, look: 'paper', density: 0.6 }),
  click(C.walnut),
];

/**
 * The script shows a row every 1.5 s from 0.5 s on, so these three begin at 0.5, 2 and 3.5 s,
 * before the tap is awaited at 5 s. A fourth would begin just then.
 */
const OPENING = ['我叫小浩，今天满十八岁。', '爸爸很有钱，也很疼我。', '只是，我们长得一点也不像……'];
/**
 * The name serves as node name and label alike, and the script listens on it under btnList. At x
 * -133 and 133, buttons 250 wide leave a gap of 16 between them.
 */
const choice = (name: string, color: string, x: number) =>
  button(name, key(color, 250, 96), x, 0, 250, { label: name, labelLook: { size: 48 } });
/**
 * The node is named after its key in the gossip, by which the script finds it. The children keep
 * the order of the data, since the script pairs remark and sound by index; each entry needs a
 * drawing at the same index.
 */
const remarks = (list: keyof typeof gossip) =>
  node(
    list,
    hidden,
    gossip[list].map(([, , words], i) => {
      // Speakers change sides: the first stands at x -260 with the bubble at 90, the second at 260
      // with the bubble at -90. Rows go down by 290, from 300 to 10 to -280.
      const side = i % 2 ? -1 : 1;
      return node(`议论${i + 1}`, { at: [0, 300 - i * 290], hidden: true }, [
        pic('人', d.gossips[i] as Art, -260 * side, 0, 150),
        pic('bg', bubble('none'), 90 * side, 0, undefined, { size: [490, 160] }),
        text('话', words, 90 * side, 0, { size: 42, font: 'text' }),
      ]);
    }),
  );

/**
 * The two fives in parts match the script's two partEnds: five clues on the poor father's side,
 * then five on the rich one's. For gossip, the voice is chosen by index, with 'man' after the
 * first three, and the number is read from what follows the first dash in the sound's name; a name
 * without a dash would give NaN.
 */
export default bundle({
  severalScenes: true,
  prefabs: {
    'prefab/level': stagedLevel(Level_325, {
      stages: [school, gate, ending],
      parts: [5, 5],
      closeUps: { 寻人启事: d.posterPage, 镜子: d.likeness, 报纸: d.newsPage, 怀表: d.watch, 录取通知书: d.offer },
      above: [
        node(
          'labList',
          {},
          OPENING.map((row, i) =>
            text(`行${i + 1}`, row, 0, -150 - i * 100, { size: 44, font: 'text', color: C.white }, hidden, [
              i === 1 && pic('合影', d.together, 190, 280, 230, { turn: 6, density: 1 }),
            ]),
          ),
        ),
        node('btnList', { at: [0, 451], size: [640, 96], hidden: true }, [
          choice('选养父', C.blue, -133),
          choice('选亲爸', C.orange, 133),
        ]),
      ],
      over: [remarks('list'), remarks('list1')],
    }),
  },
  pictures: { 'imgw/w法拉利': drawn(d.sportsCar, 100), 'imgw/w白发': drawn(d.greying, 84) },
  lines: {
    ...paced(
      {
        ...clueLines(clues, { 生爸: 'worker', 养爸: 'boss' } as const, 'worker'),
        [greetings.同学]: 'clerk',
        [greetings.生爸]: 'worker',
        [greetings.养爸]: 'boss',
      },
      durations,
    ),
    ...Object.fromEntries(
      Object.values(gossip).flatMap((list) =>
        list.map(([, sound, words], i) => [
          sound,
          [
            (['auntie', 'granny', 'guard'] as const)[i] ?? 'man',
            words.replace('\n', ''),
            Number(sound.split('-')[1]),
          ] as const,
        ]),
      ),
    ),
  },
  sounds: [['前bgm', '静思'], ['后bgm', '伤心'], '成功', ['车辆行驶声', '加速声'], ['刹车音效', '刹车']],
  cover: photo(
    '#ffd9b0',
    [d.rich.as({ mood: 'suspicious' }), 64, 166, 140],
    [d.poor.as({ mood: 'moved' }), 238, 166, 140],
    [d.hao.as({ mood: 'speechless' }), 150, 200, 130],
    [emoji('red-question-mark'), 150, 66, 60],
  ),
  answer: strip(
    ['补丁、破鞋\n波浪鼓、寻人启事', d.patches, d.shoes, d.drum, d.poster],
    ['点开蛇皮袋，点镜子', d.sack, d.mirror],
    ['法拉利、白发、报纸\n怀表、录取通知书', d.sportsCar, d.greying, d.newspaper, d.watch, d.envelope],
    ['别选！把亲爸的手\n向左滑给养父', portrait(d.rich), emoji('left-arrow'), portrait(d.poor), emoji('handshake')],
  ),
});
