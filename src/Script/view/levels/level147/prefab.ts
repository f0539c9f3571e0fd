/*
 * Lays out level 147 as three screens over one laboratory: choosing keywords, waiting, and the
 * finished boyfriend with his order. Only the first is visible at the start. Slots, questions and
 * body layers are all built alike, as a node whose children are the variants, and the number of a
 * choice picks the child to show. That is why the children must keep the order of the records in
 * the drawings, with an empty node wherever a layer has nothing for a number.
 */
import { type Art, C, emoji as e, panel, button as pill, stamp, tag } from '#art/kit/index.ts';
import {
  bundle,
  button,
  type Child,
  click,
  type NodeOptions,
  type NodeSpec,
  node,
  pic,
  ref,
  text,
  use,
} from '#art/prefab/index.ts';
import { Label, Layout } from '#engine';
import { Wobble } from '#script/control/widgets/motion/Wobble.ts';
import { dot, wide } from '#script/control/widgets/parts/prefab.ts';
import { background, checklist, levelRoot } from '#script/view/base/prefab.ts';
import * as d from './drawings.ts';
import { Level_147, Level_147_Item, Level_147_Result, Level_147_Select } from './script.ts';

/**
 * Level_147_Item shows the child whose index equals its check, 0 until told otherwise, and takes
 * on that child's width. The components are set after the spread, so any given in the options are
 * lost.
 */
const item = (name: string, options: NodeOptions, variants: readonly Child[]): NodeSpec =>
  node(name, { ...options, components: [use(Level_147_Item)] }, variants);

/**
 * One place for each page, in the same order. Chips of 214 at steps of 228 leave gaps of 14 and
 * reach from -335 to 335; the lower row is shifted by half a step, 114.
 */
const SLOTS = [[-228, 450], [0, 450], [228, 450], [-114, 364], [114, 364]] as const; // biome-ignore format: two rows
const slots = d.pages.map(([, color, keywords], i) =>
  item(
    `第${i + 1}格`,
    { at: SLOTS[i], size: [214, 76], hidden: true },
    keywords.map((keyword) =>
      pic(keyword, d.chip(color), 0, 0, undefined, { look: 'bare' }, [
        text('字', keyword, 0, 3, { size: 40, color: C.white }),
      ]),
    ),
  ),
);

const remark = (name: string, words: string): NodeSpec =>
  pic(name, d.balloon, 268, 136, undefined, { look: 'paper' }, [text('话', words, 0, 14, { size: 32, font: 'text' })]);
const heading = (words: string): NodeSpec =>
  text('招牌', words, 0, 566, { size: 68, color: C.rose, outline: [6, C.white] });

/**
 * The select page copies a whole slot once for each of its keywords and lets every copy show
 * another one. Four copies fill the grid exactly: 2 * 214 + 18 = 446 wide and 2 * 76 + 14 = 166
 * high, so a fifth keyword would need a larger group. The refs that begin with a dot name children
 * of selectNode itself.
 */
const choosing = node('gameView', {}, [
  heading('男友定制中心'),
  SLOTS.map(([x, y]) => pic('空格', d.socket, x, y, undefined, { look: 'bare' })),
  node('inputGroup', {}, slots),
  remark('tipsNode', '在下面挑个\n关键词吧'),
  button('randomBtn', pill(C.violet, 240, 100), -215, -596, 240, { label: '随缘', labelLook: { size: 48 } }),
  node(
    'selectNode',
    {
      hidden: true,
      components: [
        use(Level_147_Select, { tipsNode: ref('./问题'), selectGroup: ref('./selectGroup'), nextBtn: ref('./下一步') }),
      ],
    },
    [
      item(
        '问题',
        { at: [0, -222] },
        d.pages.map(([question]) => text('问', question, 0, 0, { size: 48, color: C.white })),
      ),
      node('selectGroup', {
        at: [0, -385],
        size: [446, 166],
        scale: 1.4,
        components: [use(Layout, { kind: 'grid', gapX: 18, gapY: 14 })],
      }),
      button('下一步', pill(C.rose, 380, 100), 145, -596, 380, { label: '下一步', labelLook: { size: 48 } }),
    ],
  ),
  node('createNode', { hidden: true }, [
    text('须知', '一经生成，概不退换', 0, -250, { size: 48, color: C.white }),
    button('createBtn', pill(C.rose, 500, 140), 0, -400, 500, { label: '生成男友', labelLook: { size: 68 } }),
  ]),
]);

/**
 * Starts empty and is aligned left, so x is where the words begin and they can grow to the right.
 */
const status = (line: number, x: number, y: number): NodeSpec =>
  text(`animaLab${line}`, '', x, y, { size: 50, font: 'text', color: '#7dffd8', align: 'left' });
/**
 * The tank and the figure are not in here, since they stay in sight from the choosing screen on;
 * the heart is placed over the figure's chest. The fourth status shares the height of the third
 * and continues to its right.
 */
const working = node('animaView', { hidden: true }, [
  heading('男友培养中'),
  pic('告示', tag('请勿拍打玻璃', C.wine, { font: 'text' }), 0, 390, 380, { look: 'paper' }),
  remark('旁白', '这次一定\n能成功！'),
  pic('心跳', e('red-heart'), 22, 120, 44, { look: 'bare', components: [use(Wobble, { breath: 0.2, seconds: 0.6 })] }),
  status(1, -280, -250),
  status(2, -280, -345),
  status(3, -280, -440),
  status(4, -20, -440),
]);

/** A layer of the boyfriend, counted from his feet; a variant that belongs to another layer is empty. */
const layer = (name: string, x: number, y: number, variants: readonly (Art | null)[], width?: number): NodeSpec =>
  item(
    name,
    { at: [x, y] },
    variants.map((art) => (art ? pic('样', art, 0, 0, width, { look: 'bare' }) : node('无'))),
  );
const hairs = Object.values(d.hairs);
/**
 * Makes the layers of one build, back to front: clothes, hair, face, gift. Heights count from the
 * feet, and h - 164 puts the head's box, 328 high, level with the top of the figure.
 */
const layersOf = ({ h, clothes }: (typeof d.builds)[number], first: boolean): NodeSpec[] => {
  // The first build doubles the letter, as the fields of the result page do: D gives checkDD there
  // and checkD otherwise.
  const name = (letter: string): string => `check${letter.repeat(first ? 2 : 1)}`;
  // The two empty variants keep the numbering of the X layer: hair 3 is still child 3, although
  // only the last two styles are drawn there.
  return [
    layer(name('D'), 0, h / 2, clothes),
    layer(name('A'), 0, h - 164, hairs.slice(0, 2)),
    layer(`${name('A')}X`, 0, h - 164, [null, null, ...hairs.slice(2)]),
    layer(name('B'), 0, h - 164, Object.values(d.faces)),
    layer(name('E'), first ? 116 : 96, first ? 186 : 212, Object.values(d.gifts), 84),
  ];
};
/**
 * What lies behind him comes first, to be covered by the rest, and is shared by both builds. With
 * five layers for each build this makes eleven, one for each check field of the result page.
 */
const layers = [
  layer('checkC', 0, 190, Object.values(d.kinds)),
  ...d.builds.flatMap((build, i) => layersOf(build, i === 0)),
];

/**
 * Narrows the handler to four names, so a misspelt one fails to compile.
 */
const on = (handler: 'onClickBack' | 'onClickShare' | 'onClickRestart' | 'onClickNext') =>
  click(ref('resultView'), Level_147_Result, handler);
const labelColor = C.lilac;
/**
 * The layers are wired by their own names, so a renamed layer would no longer reach its field. The
 * itemGroup has no width: the script sets each chip to the left of it by half the chip's width,
 * which lines up their right edges at x 342 and, at scale 0.9, centres them on the order sheet.
 * Five chips take 5 * 76 + 4 * 16 = 444 of its 470.
 */
const result = node(
  'resultView',
  {
    hidden: true,
    components: [
      use(Level_147_Result, {
        itemGroup: ref('itemGroup'),
        nextBtn: ref('nextBtn'),
        shareBtn: ref('shareBtn'),
        ...Object.fromEntries(layers.map(({ name }) => [name, ref(name)])),
      }),
    ],
  },
  [
    background('展台', d.showroom, undefined, { density: 0.75 }),
    text('喜报', '你的男友出厂了', 0, 540, { size: 80, color: C.rose, outline: [7, C.white] }),
    pic('订单', panel(200, 200, C.paper, C.rose), 246, 40, undefined, { size: [236, 690], look: 'paper' }, [
      text('题', '配置单', 0, 285, { size: 46 }),
      pic('章', stamp('合格'), 0, -258, 130, { look: 'bare', turn: -12 }),
    ]),
    node('itemGroup', {
      at: [342, 70],
      size: [0, 470],
      scale: 0.9,
      components: [use(Layout, { kind: 'column', gapY: 16 })],
    }),
    node('男友', { at: [-120, -345], scale: 1.35, density: 2.4 }, layers),
    dot('backBtn', e('house'), -305, -530, 96, on('onClickBack'), { label: '返回', labelColor }),
    dot('restartBtn', e('counterclockwise-arrows-button'), -185, -530, 96, on('onClickRestart'), {
      label: '再来一个',
      labelColor,
    }),
    wide('nextBtn', '下一关', 55, -530, 320, on('onClickNext')),
    dot('shareBtn', e('clapper-board'), 295, -530, 96, on('onClickShare'), {
      color: C.jade,
      label: '分享录屏',
      labelColor,
    }),
  ],
);

/**
 * The tipsNode here is the scientist's balloon; the select page has a field of the same name that
 * holds the question.
 */
const level = use(Level_147, {
  gameView: ref(choosing),
  tipsNode: ref('tipsNode'),
  randomBtn: ref('randomBtn'),
  inputGroup: ref('inputGroup'),
  selectNode: ref('selectNode'),
  createNode: ref('createNode'),
  createBtn: ref('createBtn'),
  animaView: ref(working),
  animaLab1: ref('animaLab1', Label),
  animaLab2: ref('animaLab2', Label),
  animaLab3: ref('animaLab3', Label),
  animaLab4: ref('animaLab4', Label),
  resultView: ref(result),
});

/**
 * Later nodes lie on top, so the figure floats in front of the tank, and the result, which brings
 * its own background, covers the laboratory once shown.
 */
export default bundle({
  prefabs: {
    'prefab/level': levelRoot(
      [level],
      [
        background('实验室', d.lab),
        pic('培养罐', d.tank, 0, 84, undefined, { look: 'bare', density: 1.5 }),
        pic('未知', d.unknown, 0, 84, 190, { look: 'bare', components: [use(Wobble, { rise: 8 })] }),
        choosing,
        working,
        result,
      ],
    ),
  },
  sounds: [
    ['数码音', '机器人'],
    ['诞生', '升级'],
  ],
  cover: d.cover,
  answer: checklist(
    ['点关键词\n再点下一步', e('label')],
    ['选满五个\n也可以随缘', e('game-die')],
    ['点生成男友', d.tank],
    ['等他出厂', d.unknown],
  ),
});
