/*
 * Builds the node trees of the level list, its pages and its two kinds of cards, along with the
 * pictures that they show. The trees nest by path: LevelView is given "prefab/pageritem", and the
 * PageItem in that is given "prefab/levelitem". Within a tree, `ref` ties a component's field to a
 * node by the node's name, so a node and the refs to it must be renamed together. Both kinds of
 * cards start from the same blank photo, whose sprites are filled in later. The page dots are
 * handed the same PageView as the list itself.
 */
import { type Art, art, C, emoji, icon, mix, oval, photo, rect, tape, word } from '#art/kit/index.ts';
import { asset, button, click, node, pic, ref, text, use } from '#art/prefab/index.ts';
import { Label, PageView, Sprite } from '#engine';
import { dot, fill, page } from '#script/control/widgets/parts/prefab.ts';
import { SafeWidget } from '#script/control/widgets/parts/SafeWidget.ts';
import { TesselButton } from '#script/control/widgets/TesselButton.ts';
import { levelTypes } from '#script/data/levels.ts';
import { LevelItem } from './LevelItem.ts';
import { LevelTypeItem } from './LevelTypeItem.ts';
import { LevelView } from './LevelView.ts';
import { PageDots } from './PageDots.ts';
import { PageItem } from './PageItem.ts';

/** The tapes that hold a photo in the album. */
export const pictures: Record<string, Art> = {
  'img/new/1': tape(C.pink, 120, 36),
  'img/new/2': tape(C.amber, 120, 36),
};

/** The empty photo that shows until the level's own picture is there. */
const empty = art(300, 330, rect(0, 0, 300, 330, C.white, 10) + rect(18, 18, 264, 226, C.mist, 8));

/** A level's photo: "prefab/levelitem". */
export const levelitem = button(
  'levelitem',
  empty,
  0,
  0,
  300,
  {
    look: 'paper',
    clicks: click(ref('levelitem'), LevelItem, 'openGame'),
    components: [
      use(TesselButton),
      use(LevelItem, { levelbg: ref('levelbg', Sprite), bgSprite: ref('胶带', Sprite), title: ref('题', Label) }),
    ],
  },
  [
    node('levelbg', { size: [300, 330], components: [use(Sprite, { sizeMode: 'custom' })] }),
    text('题', '', 0, -122, { size: 34, fit: [270, 78] }),
    node('胶带', { at: [0, 158], size: [120, 36], components: [use(Sprite, { sizeMode: 'custom' })] }),
  ],
);

/** "prefab/pageritem" */
export const pageritem = node(
  'pageritem',
  {
    size: [750, 1334],
    components: [use(PageItem, { content: ref('content'), levelitem: asset.prefab('prefab/levelitem') })],
  },
  [node('content')],
);

/** How the categories look, by id: the colour of the card and its sticker. */
const CATEGORIES: Record<number, [color: string, sticker: Art]> = {
  1: [C.lilac, emoji('moon-cake')],
  2: [C.mint, emoji('hatching-chick')],
  3: [C.pink, emoji('rocket')],
  4: [C.sky, emoji('pencil')],
  5: [C.butter, emoji('zany-face')],
  6: [C.lilac, emoji('crystal-ball')],
  7: [C.butter, emoji('party-popper')],
  8: [C.mint, emoji('wrapped-gift')],
};

/** The two pictures of each category's card: its name, and the ground under that. */
export const categoryPictures = Object.fromEntries(
  levelTypes.flatMap(({ id, levelTypeTitle }) => {
    // An id that is not in the table, such as 9, still gets both pictures: a mist-coloured card
    // with a pencil. A new category therefore works before it has a look of its own.
    const [color, sticker] = CATEGORIES[id] ?? [C.mist, emoji('pencil')];
    // The title is set large here and then fitted to a width of 250 around the middle (150, 38) of
    // a 300 x 76 strip, the size of the `levelbg` node on the category's card.
    const name = word(levelTypeTitle, { size: 70, color: C.navy });
    // Two [name, picture] pairs per category; flatMap removes one level of nesting, so fromEntries
    // gets a flat list of pairs. Id 3 gives `titleTypeLevel3` and `titleTypeLevelBg3`. The id is
    // part of the name, so two categories with one id would overwrite each other's pictures.
    return [
      [`titleTypeLevel${id}`, mix(300, 76, [name, 150, 38, 250])],
      [`titleTypeLevelBg${id}`, photo(color, [sticker, 150, 130, 160])],
    ];
  }),
);

/**
 * The keys become the names of hidden nodes under `itemNode`, and the values are the emoji drawn
 * in them. All four stand on the same spot, so two that are shown together would overlap.
 */
const BADGES = { light: 'red-paper-lantern', new: 'new-button', moon: 'full-moon', hot: 'fire' } as const;

/** A category's card: "prefab/levelTypeItem". */
export const levelTypeItem = button(
  'levelTypeItem',
  empty,
  0,
  0,
  300,
  {
    look: 'paper',
    clicks: click(ref('levelTypeItem'), LevelTypeItem, 'openGame'),
    components: [
      use(TesselButton),
      use(LevelTypeItem, {
        itembbg: ref('itembbg', Sprite),
        levelbg: ref('levelbg', Sprite),
        itemNode: ref('itemNode'),
      }),
    ],
  },
  [
    node('itembbg', { size: [300, 330], components: [use(Sprite, { sizeMode: 'custom' })] }),
    node('levelbg', { at: [0, -122], size: [300, 76], components: [use(Sprite, { sizeMode: 'custom' })] }),
    node(
      'itemNode',
      { at: [118, 136] },
      Object.entries(BADGES).map(([flag, sign]) => pic(flag, emoji(sign), 0, 0, 76, { turn: 12, hidden: true })),
    ),
  ],
);

/**
 * Drawn in white because the node that shows it sets a colour of its own. That node starts hidden
 * and is handed to PageDots as its `dot`.
 */
const dotArt = art(20, 20, oval(10, 10, 9, 9, C.white));

/** The level list, over the home screen. */
export default node(
  'levelView',
  {
    size: [750, 1334],
    hidden: true,
    components: [
      fill(),
      use(LevelView, { pageView: ref('pageView', PageView), pageItem: asset.prefab('prefab/pageritem') }),
    ],
  },
  [
    page(),
    node('pageView', { size: [750, 1334], components: [fill(), use(PageView, { content: ref('pages') })] }, [
      node('pages'),
    ]),
    node('页首', { size: [750, 100], at: [0, 542], components: [use(SafeWidget, { top: 76 })] }, [
      pic('页签', tape(C.rose, 380, 84), 0, 0, 380, { turn: -1 }, [
        text('标题', '新关出炉', 0, 3, { size: 54, color: C.white }, { angle: 1 }),
      ]),
      dot('返回', icon('back'), -302, 0, 92, click(ref('levelView'), LevelView, 'onBackHome')),
    ]),
    node(
      '页码',
      {
        size: [600, 30],
        at: [0, -622],
        components: [
          use(SafeWidget, { bottom: 28 }),
          use(PageDots, { pages: ref('pageView', PageView), dot: ref('点') }),
        ],
      },
      [pic('点', dotArt, 0, 0, 18, { look: 'bare', color: '#dcc3a4', hidden: true })],
    ),
  ],
);
