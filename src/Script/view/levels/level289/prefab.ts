/*
 * Builds the level's node tree and lists the pictures, spoken lines and sounds it needs. The
 * table, the tip pages, the finale and both menus start hidden, with the theatre and the magician
 * behind them. Components find their nodes by `ref`, so a renamed node must be renamed in its
 * reference too. Where a component shows one child by index, the order of the children carries
 * meaning.
 */
import { C, emoji, icon, button as pill, word } from '#art/kit/index.ts';
import {
  type Art,
  actor,
  asset,
  bundle,
  button,
  type Child,
  drawn,
  node,
  overlay,
  pic,
  ref,
  spoken,
  text,
  use,
} from '#art/prefab/index.ts';
import { Mask } from '#engine';
import { Wobble } from '#script/control/widgets/motion/Wobble.ts';
import { background, levelRoot } from '#script/view/base/prefab.ts';
import { BURNS, COLUMNS, HELD, MUSINGS, paiAll, QUESTIONS, TIPS } from './data.ts';
import * as d from './drawings.ts';
import { Level_289, Level_289_End, Level_289_Pai, Level_289_Paiimg, Level_289_Tips } from './script.ts';

const bare = { look: 'bare' } as const;
/**
 * Turns and rises, for things that hover; `glows` below has no turn and just swells and shrinks.
 */
const floats = use(Wobble, { turn: 3, rise: 8, seconds: 2.4 });
const glows = use(Wobble, { turn: 0, breath: 0.1, seconds: 1 });
/**
 * Gives each field the reference to the node of the same name: 'mask' becomes `mask: ref('mask')`.
 * Fields whose node is called otherwise are written out where they are used.
 */
const refs = (...names: string[]) => Object.fromEntries(names.map((name) => [name, ref(name)]));

/**
 * `hidden` stands before `children`, so a button with something on it has to pass false
 * explicitly.
 */
const choice = (name: string, label: string, color: string, y: number, hidden = false, children: Child[] = []) =>
  button(name, pill(color, 420, 110), 0, y, 420, { label, labelLook: { size: 48 }, hidden }, children);
/**
 * Hidden from the start, since most balloons wait for their turn. Those that appear together with
 * their page are spread into a new object with `hidden: false`.
 */
const words = (name: string, art: Art, x: number, y: number) =>
  pic(name, art, x, y, art.w, { hidden: true, look: 'paper', density: 1.25 });
/**
 * The factor 1.38 is 276 / 200, the shape of the drawings: a width of 150 gives a height of 207.
 * It starts with the back up; `showFace` swaps the picture later. `options` comes last and can
 * override the size.
 */
const card = (name: string, x: number, y: number, width: number, options = {}) =>
  pic(name, drawn(d.back, 200, bare), x, y, undefined, { size: [width, width * 1.38], ...options });
/** Cards that dance, each pass in another figure. */
const shuffle = (name: string, place: (k: number) => readonly [x: number, y: number, angle: number]) =>
  node(name, {}, Array.from({ length: 11 }, (_, i) => {
    // `k` runs from -1 through 0 to 1 over the eleven cards. In the fan, card 0 lies at -250, -50
    // turned by 45, card 5 at 0, 80 upright, and card 10 mirrors card 0. In the ring 2.85 radians
    // are about 163 degrees, so position and angle keep step.
    const [x, y, angle] = place(i / 5 - 1);
    return card(`${i}`, x, y, 150, { angle, components: [use(Wobble, { turn: 16, rise: 46, seconds: 0.4 })] });
  })); // biome-ignore format: a tree
const hand = (name: string, pose: Art, y: number, ...holds: Child[]) =>
  node(name, { at: [0, -420], hidden: true }, [...holds, pic('手', pose, 30, y, 320, { density: 1, look: 'bare' })]);

/**
 * The columns stand at -236, 0 and 236, over the outlines drawn on the felt. Group and button of a
 * column share their last letter, and that letter is what pairs them. `paiItem` is a hidden card
 * with its component already tied to its picture.
 */
const table = node('牌桌', { hidden: true }, [
  background('幕布', d.drapes, 1100, { at: [0, 590], density: 0.7 }),
  actor('小魔术师', d.watcher, 250, 470, 400),
  background('桌布', d.felt, 1100, { at: [0, -210], density: 0.7 }),
  text('玩法', '心里记住一张牌，三次都点它所在的列', 0, -540, { size: 38, color: '#bfe8d6' }),
  node('feipai', { hidden: true }, [
    shuffle('扇', (k) => [k * 250, 80 - k * k * 130, -k * 45]),
    shuffle('圈', (k) => [Math.sin(k * 2.85) * 230, Math.cos(k * 2.85) * 230, -k * 163]),
    shuffle('浪', (k) => [Math.sin(k * 4) * 200, -k * 260, k * 30]),
  ]),
  node('nalie', { at: [-40, 520], hidden: true }, [
    words('一', d.asked('你心中所选的牌\n在哪一列？'), 0, 0),
    words('二', d.asked('这一次，这张牌\n在哪一列呢？'), 0, 0),
    words('三', d.asked('最后一次选择！'), 0, 0),
  ]),
  COLUMNS.map((letter, i) => [
    node(`paiGroup${letter}`, { at: [(i - 1) * 236, -6], size: [226, 760] }),
    button(`paiBtn${letter}`, pill(C.orange, 220, 96), (i - 1) * 236, -460, 220, {
      label: '就这列',
      labelLook: { size: 44 },
      hidden: true,
    }),
  ]),
  node('paiItem', { hidden: true, components: [use(Level_289_Pai, { pai: ref('./pai') })] }, [card('pai', 0, 0, 200)]),
]);

/**
 * The pages under `tips` are shown by index, so index 2 is 三 because it is the third child. The
 * button belongs to all pages and waits hidden until the page has stood for three seconds.
 */
const tips = node(
  'alertTips',
  { hidden: true, components: [use(Level_289_Tips, { tips: ref('./tips'), btn: ref('继续') })] },
  [
    node('tips', {}, [
      words('一', d.said('欢迎来到魔法的世界！\n我是一个魔术师。'), 0, 440),
      node('二', { hidden: true }, [
        { ...words('话', d.said('我可以隔着屏幕，\n窥探你内心的想法。'), 0, 440), hidden: false },
        pic('yanjing', d.eyes, 0, 34, 180, { hidden: true, look: 'bare', density: 1, components: [glows] }),
      ]),
      node('三', { hidden: true }, [
        { ...words('话', d.said('接下来我需要你选中\n这其中的一张牌，\n并记住它。'), 0, 440), hidden: false },
        pic('牌', d.deck, 0, -250, 520, { density: 1.25, components: [floats] }),
      ]),
    ]),
    choice('继续', '继续', C.orange, -540, true),
  ],
);

/**
 * Two fields have to be spelled out: `btn`, whose node is called 神奇, and `tips`, which is looked
 * up by a path.
 */
const finale = use(Level_289_End, {
  ...refs('shou1', 'shou2', 'shou3', 'shou3pai', 'shou4', 'shou4pai', 'mask', 'fire'),
  tips: ref('./tips'),
  btn: ref('神奇'),
});
/**
 * The card in the hand comes before the picture of the hand and so lies beneath the fingers. The
 * last card is `BURNS` high, and the mask over it hangs from its top edge by its anchor: as its
 * height shrinks, the back disappears from the bottom up. The back is moved down by half of
 * `BURNS` inside the mask to lie exactly on the face. The balloons follow the order of `MUSINGS`.
 */
const end = node('alertEnd', { hidden: true, components: [finale] }, [
  overlay('暗', C.night, { hidden: false, opacity: 150 }),
  pic('牌堆', d.deck, 0, -250, 560, { density: 1 }),
  hand('shou1', d.hands[0], -240),
  hand('shou2', d.hands[1], -170),
  hand('shou3', d.hands[2], -170, card('shou3pai', HELD.x, HELD.y, 250)),
  node('shou4', { at: [0, 40], hidden: true }, [
    pic('光', d.glory, 0, 0, 2000, { look: 'bare', density: 0.4, opacity: 150, components: [floats] }),
    node('牌', { scale: 1.7 }, [
      card('shou4pai', 0, 0, BURNS / 1.38),
      node('mask', { at: [0, BURNS / 2], size: [240, BURNS], anchor: [0.5, 1], components: [use(Mask)] }, [
        card('背', 0, -BURNS / 2, BURNS / 1.38),
      ]),
      node(
        'fire',
        { at: [0, 40 - BURNS / 2], hidden: true },
        d.flames.map((flame, i) => pic(`${i}`, flame, 0, 0, 280, { ...bare, hidden: i > 0 })),
      ),
    ]),
  ]),
  node(
    'tips',
    { at: [0, 440] },
    ['这张……嗯……', '应该不是。', '那是……这张吗？', '应该也不是。', '接下来，\n就是见证奇迹的时刻！'].map((line, i) =>
      words(`${i}`, d.said(line), 0, 0),
    ),
  ),
  choice('神奇', '太神奇了', C.orange, -540, true),
]);

/**
 * A balloon with its buttons; the menu is hidden as a whole, so the balloon inside must not be.
 */
const menu = (name: string, line: string, ...buttons: Child[]) =>
  node(name, { hidden: true }, [{ ...words('话', d.said(line), 0, 440), hidden: false }, ...buttons]);

/**
 * The pictures are named `pai/` and the card, as `showFace` asks for them. The spoken lines come
 * from the same tables the level plays them from, without the times in `TIPS`; 这张嘛 is added by
 * hand because the finale names it directly.
 */
export default bundle({
  prefabs: {
    'prefab/level': levelRoot(
      [
        use(Level_289, {
          table: ref('牌桌'),
          ...refs('alertTips', 'yanjing', 'feipai', 'nalie', 'paiItem', 'alertEnd', 'alertNext', 'alertVideo'),
        }),
      ],
      [
        background('舞台', d.stage, 1100, { density: 0.7 }),
        actor('魔术师', d.performer, 0, -54, 720, { density: 1.25 }),
        table,
        tips,
        end,
        menu(
          'alertNext',
          '不信？\n换一张牌再试试！',
          choice('nextBtn1', '再玩一次', C.orange, -456, false, [
            pic('爱心', emoji('red-heart'), 190, 36, 104, {}, [
              pic('魔力', word('魔力', { size: 26, color: C.white }), 0, 10, undefined, bare),
              text('次数', 'x0', 0, -17, { size: 30, color: C.white, font: 'digits' }),
            ]),
          ]),
          choice('nextBtn2', '下一关', C.jade, -588),
        ),
        menu(
          'alertVideo',
          '我的魔力用完了，\n帮我补充一点吧？',
          choice('videoBtn1', '补充魔力', C.orange, -456, false, [pic('视频', icon('video'), -150, 4, 60, bare)]),
          choice('videoBtn2', '不看了', C.steel, -588),
        ),
        node('paiimg', {
          components: [
            use(Level_289_Paiimg, Object.fromEntries(paiAll.map((name) => [name, asset.picture(`pai/${name}`)]))),
          ],
        }),
      ],
    ),
  },
  pictures: Object.fromEntries(paiAll.map((name) => [`pai/${name}`, drawn(d.face(name), 144, bare)])),
  lines: spoken('scholar', [...TIPS.flat().map(([, line]) => line), ...QUESTIONS, ...MUSINGS, '这张嘛']),
  sounds: ['洗牌', '发牌', '诡异转场1', '火焰', ['bgm', '音乐盒']],
  texts: { digits: 'x0123456789' },
  cover: d.cover,
  answer: d.answer,
});
