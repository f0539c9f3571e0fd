/*
 * Builds the bundle of a case level: the scene, its cards, the answer row and the clipboard that
 * shows them. `suspect` and `exhibit` each pair a node for the scene with a picture for its card.
 * `caseLevel` takes these pairs with the case's data and sends the nodes into the photograph and
 * the pictures into `img/`. Names hold it together: an exhibit's node name is also the key of its
 * card, and has to match the name used in the data. The level and panel components find their
 * nodes by name too, so a renamed node needs its `ref` renamed with it.
 */
import { C, card, emoji, frame, icon, button as pill, round, slot, stamp, word } from '#art/kit/index.ts';
import {
  type Art,
  asset,
  type BundleSpec,
  bundle,
  button,
  drawn,
  flat,
  jsonFile,
  type NodeSpec,
  node,
  overlay,
  pic,
  ref,
  text,
  use,
} from '#art/prefab/index.ts';
import { Label, Layout, Mask, Sprite, TouchBlocker, Widget } from '#engine';
import { SafeWidget } from '#script/control/widgets/parts/SafeWidget.ts';
import { countdown, countdownRefs, levelRoot } from '#script/view/base/prefab.ts';
import { PhotoWidget } from '#script/view/kinds/FindPicture/PhotoWidget.ts';
import { type CaseFileData, FIRST_CARD, Title } from './CaseFileData.ts';
import { cardPicture, clipboard, cordon, H, marker, reminder, solved, W } from './drawings.ts';
import type { Level_134 } from './Level_134.ts';
import { ZhenTanLabelView } from './ZhenTanLabelView.ts';

/** What has a card: its node in the scene, and what the card shows. */
interface Exhibit {
  /**
   * Its name doubles as the key under which `caseLevel` looks up the card.
   */
  spec: NodeSpec;
  /**
   * Still the bare drawing; `cardPicture` adds the ground and crops a doll.
   */
  shows: Art;
}

/**
 * Keeps the proportions: a drawing of 200 by 300 that is shown 100 wide becomes 150 high.
 */
const heightOf = (art: Art, width: number): number => (width * art.h) / art.w;
/** Places in a scene are those of its backdrop: from the upper left corner to the thing's lower edge. */
const placed = (art: Art, x: number, ground: number, width: number) =>
  [x - W / 2, H / 2 - ground + heightOf(art, width) / 2] as const;

/** The height of the row with a suspect's name and its marker. */
const NAME_ROW = 28;
/** Somebody to question, with the name at the feet, which takes a tap too. Of a doll's wide box only the middle does. */
export function suspect(name: string, art: Art, x: number, ground: number, width: number, shows = art): Exhibit {
  const height = heightOf(art, width);
  // The middle of the picture alone; the name row below the ground line is not counted yet.
  const [left, middle] = placed(art, x, ground, width);
  // The name sets the least width. With three letters that is 26 * 3 + 60 = 138, and the marker,
  // 28 wide at 13 * 3 + 16 = 55, ends at 69, just at the box's edge.
  const size = [Math.max(height > width ? width * 0.86 : width, 26 * name.length + 60), height + NAME_ROW] as const;
  // The ground line as seen from the middle of the box. For a picture 300 high the box is 328, so
  // the feet are at -136, the name at -148 and the box ends at -164.
  const feet = (NAME_ROW - height) / 2;
  // The box grows downwards only: its middle drops by half the name row, and the picture inside is
  // raised by the same half, so the feet stay on `ground`.
  const spec = node(name, { at: [left, middle - NAME_ROW / 2], size }, [
    pic('人', art, 0, NAME_ROW / 2, width, { look: 'paper' }),
    text('名牌', name, 0, feet - 12, { size: 25, font: 'text', color: C.white, outline: [5, C.navy] }),
    pic('记号', marker, 13 * name.length + 16, feet - 12, 28, { look: 'bare' }),
  ]);
  return { spec, shows };
}

/** The least that a thumb can hit. */
const THUMB = 88;
/** How far from a thing's middle its marker stands: the larger the thing, the emptier its corners. */
const nearEdge = (length: number): number => Math.min(length / 2 - 12, length * 0.27 + 14);
/** Something to examine, with a marker at its corner. Its card `shows` it from nearer, if that tells more. */
export function exhibit(name: string, art: Art, x: number, ground: number, width: number, shows = art): Exhibit {
  const height = heightOf(art, width);
  // Only the tap area grows to the thumb's size; the picture and its marker keep to the real
  // measures. At a width of 60 the marker stands 18 from the middle (60 / 2 - 12), at 200 it
  // stands 68 (200 * 0.27 + 14).
  const spec = node(
    name,
    { at: placed(art, x, ground, width), size: [Math.max(width, THUMB), Math.max(height, THUMB)] },
    [
      pic('物', art, 0, 0, width, { look: 'paper' }),
      pic('记号', marker, nearEdge(width), nearEdge(height), 32, { look: 'bare' }),
    ],
  );
  return { spec, shows };
}

/**
 * What one case brings along besides its data file.
 */
interface Case {
  /**
   * Shown `W` wide around the middle, so it should have the proportions of `scene`; otherwise the
   * exhibits' places no longer fit it.
   */
  place: Art;
  /** From back to front. */
  exhibits: readonly Exhibit[];
  /** The card whose picture is pinned to the introduction. */
  victim: string;
  /** For the answer picture: why each card of the solution is right, in one short line. */
  reasons?: readonly string[];
  /** In its place: the answer in several pages, where the hint popup asks for those. */
  pages?: readonly Art[];
  /** What the card "手机" shows. */
  chat?: Art;
  /** The colour of the clipboard. */
  board?: string;
  cover: Art;
}

/** The bundle of a case. */
export function caseLevel(
  type: new () => Level_134,
  levelNum: number,
  data: CaseFileData,
  { place, exhibits, victim, reasons, pages = [], chat, board = C.wood, cover }: Case,
): BundleSpec {
  // Keyed by node name, so of two exhibits with the same name the later one gives the card.
  const cards = new Map(exhibits.map(({ spec, shows }) => [spec.name, cardPicture(shows)]));
  // Stops the build when the data name a card that nothing in the scene has, rather than leaving
  // the gap to be found in play.
  const pictureOf = (name: string): Art => {
    const picture = cards.get(name);
    if (!picture) throw new Error(`level ${levelNum} does not show "${name}"`);
    return picture;
  };
  // Only people and objects get a picture file; entries with other titles need no exhibit. The
  // snapshots on the clipboard load from the same `img/` names, so the victim and the solution
  // must be among these.
  const filed = data.answerList.filter(({ title }) => title === Title.person || title === Title.object);
  // `eventNode` and `showMask` are deliberately one node here. The names are those given to the
  // nodes further down.
  const level = use(type, {
    ...countdownRefs,
    levelData: jsonFile('json/levelData', data),
    eventNode: ref('showMask'),
    showMask: ref('showMask'),
    showImg: ref('showImg'),
    answerFather: ref('answerFather'),
    answerItem: ref('answerItem'),
    zhenTanView: ref('zhenTanView', ZhenTanLabelView),
    pushBtn: ref('pushBtn'),
  });
  // `answer`, `TypeList` and `reasons` run in parallel: the entry at one index makes one row of
  // the answer picture. A missing category or reason leaves its text empty, but a missing card
  // throws. Pages count from 1, as in `tis/level7Tis_1` for level 7.
  return bundle({
    prefabs: {
      'prefab/level': levelRoot(
        [level],
        [countdown(), photograph(place, exhibits), answerRow(), panel(levelNum, data, victim, board)],
      ),
    },
    pictures: {
      ...Object.fromEntries(filed.map(({ name }) => [`img/${name}`, drawn(pictureOf(name), 220, { look: 'bare' })])),
      ...Object.fromEntries(
        pages.map((page, i) => [`tis/level${levelNum}Tis_${i + 1}`, drawn(page, 600, { look: 'bare' })]),
      ),
      ...(chat && { 'img/聊天': drawn(chat, 330, { look: 'bare' }) }),
    },
    texts: { title: Object.values(Title) },
    ...(reasons && {
      answer: solved(data.answer.map((name, i) => [data.TypeList[i] ?? '', name, pictureOf(name), reasons[i] ?? ''])),
    }),
    cover,
  });
}

/**
 * The same distance on all four sides: 0 fills the parent, -8 reaches 8 beyond it.
 */
const edges = (all: number) => use(Widget, { left: all, right: all, top: all, bottom: all });
function photograph(place: Art, exhibits: readonly Exhibit[]): NodeSpec {
  // The scene's proportions at a width of 734, which makes it about 1018 high.
  const size = [734, (734 * H) / W] as const;
  const fits = use(PhotoWidget, { top: 236, bottom: 216, left: 8, right: 8, picture: ref('showImg') });
  // Everything here is placed in the scene's own 750 by 1040 units, and `showImg` scales it as a
  // whole. The note comes last so that no exhibit covers it.
  const picture = [
    node('布景', {}, [pic('底图', place, 0, 0, W, { look: 'bare' })]),
    ...exhibits.map(({ spec }) => spec),
    node(FIRST_CARD, { at: [52 - W / 2, H / 2 - 50], size: [THUMB, THUMB] }, [
      pic('便签', reminder, 0, 0, 76, { turn: 6 }),
    ]),
  ];
  // The frame is a sibling of the mask, not its child, or the mask would cut off the 8 by which it
  // overlaps the photograph.
  return node('照片', { at: [0, -10], size, components: [fits] }, [
    node('showMask', { size, components: [use(Mask), edges(0)] }, [
      node('showImg', { size: [W, H], scale: 734 / W }, picture),
    ]),
    node('画框', { art: frame(), look: 'bare', size, components: [edges(-8)] }),
  ]);
}

/**
 * `answerFather` starts empty, and the hidden `answerItem` stands outside it, so it takes no place
 * in the row. Three slots fill the row exactly: 3 * 142 + 2 * 12 = 450.
 */
const answerRow = (): NodeSpec =>
  node('推理', { at: [0, -560], size: [750, 170], components: [use(SafeWidget, { bottom: 22 })] }, [
    node('answerFather', { at: [-120, 0], size: [450, 170], components: [use(Layout, { kind: 'row', gapX: 12 })] }),
    pic('answerItem', slot(142, 170), 0, 0, 142, { hidden: true }, [
      flat(word('?', { size: 76, color: '#dcc09a' }), 0, 18, 42, { look: 'bare' }),
      node('iconSprite', { at: [0, 19], scale: 0.5, components: [use(Sprite)] }),
      text('nameLabel', '', 0, -56, { size: 28, font: 'text', color: C.walnut, fit: [124, 38] }),
    ]),
    button('pushBtn', pill(C.red, 220, 104), 242, 0, 220, { label: '提交', labelLook: { size: 52 } }),
  ]);

/** A card's words, from the top of their box down. */
const words = (name: string, top: number, size = 32): NodeSpec =>
  text(
    name,
    '',
    -280,
    top,
    { size, font: 'text', align: 'left', wrap: 560, lineHeight: size * 1.45 },
    { anchor: [0, 1] },
  );
/**
 * Sits at the same height as `btnView`, so views with these buttons must not show together with
 * it.
 */
const leave = (name: string, label: string, color: string): NodeSpec =>
  button(name, pill(color, 320, 96), 0, -374, 320, { label, labelLook: { size: 46 } });

/** A card's picture as a snapshot, a little askew. */
const snapshot = (name: string, x: number, y: number, angle: number): NodeSpec =>
  pic('快照', card(), x, y, undefined, { size: [172, 172], look: 'paper', angle }, [
    node('相片', { art: asset.picture(`img/${name}`), size: [220, 220], scale: 0.7 }),
  ]);

function panel(
  levelNum: number,
  { TypeList: categories, answer }: CaseFileData,
  victim: string,
  board: string,
): NodeSpec {
  const label = (name: string) => ref(name, Label);
  // `nameLabel` is given with its parent because the answer slot has a node of that name too.
  const view = use(ZhenTanLabelView, {
    levelNum,
    bgNodes: [ref('卷宗'), ref('结案卷宗')],
    titleLabel: label('titleLabel'),
    startView: ref('startView'),
    startLabel: label('startLabel'),
    startCloseBtn: ref('startCloseBtn'),
    endView: ref('endView'),
    endLabel: label('endLabel'),
    endCloseBtn: ref('endCloseBtn'),
    peopleView: ref('peopleView'),
    peopleIcon: ref('peopleIcon', Sprite),
    nameLabel: label('peopleView/nameLabel'),
    statusLabel: label('statusLabel'),
    gongCiLabel: label('gongCiLabel'),
    itemView: ref('itemView'),
    itemIcon: ref('itemIcon', Sprite),
    itemInfoLabel: label('itemInfoLabel'),
    closeBtn: ref('closeBtn'),
    btnView: ref('btnView'),
  });
  // Centres the row: three categories stand at -198, 0 and 198, with gaps of 12. A fourth would
  // make the row 780 wide, more than the board's 680. The walkthrough taps these buttons by the
  // name `选` plus category.
  const category = (name: string, i: number) =>
    button(`选${name}`, pill(C.blue, 186, 92), (i - (categories.length - 1) / 2) * 198, 0, 186, {
      label: name,
      labelLook: { size: 40 },
      hidden: true,
    });
  const flatBoard = { look: 'bare', density: 1 } as const;
  // The views lie on top of each other on one board, so all but `startView` begin hidden, as do
  // the closing board and the close button. The node is far larger than the scene so that its
  // `TouchBlocker` also covers what lies around the clipboard.
  return node(
    'zhenTanView',
    { at: [0, -40], size: [2400, 2400], hidden: true, components: [view, use(TouchBlocker)] },
    [
      overlay('bg', C.night, { hidden: false, opacity: 150 }),
      pic('卷宗', clipboard(board, C.paper), 0, 0, 680, flatBoard),
      pic('结案卷宗', clipboard(C.jade, '#fff3cf'), 0, 0, 680, { ...flatBoard, hidden: true }),
      text('titleLabel', Title.intro, 0, 348, { size: 56, color: C.walnut }),
      node('startView', {}, [
        pic('侦探', emoji('detective-light'), -220, 352, 84, { look: 'bare' }),
        words('startLabel', 284),
        pic('警戒线', cordon(600), 0, -180, 600, { look: 'paper', turn: -4 }),
        snapshot(victim, 0, -180, 4),
        text('玩法', '点开人物和物品，选出答案，再提交', 0, -292, { size: 26, font: 'text', color: C.wood }),
        leave('startCloseBtn', '开始调查', C.red),
      ]),
      node('endView', { hidden: true }, [
        pic('印章', stamp('破案'), 218, 354, 150, { look: 'bare', turn: 12 }),
        words('endLabel', 284),
        answer.map((name, i) => snapshot(name, (i - (answer.length - 1) / 2) * 196, -204, i % 2 ? -3 : 4)),
        leave('endCloseBtn', '结案', C.jade),
      ]),
      node('peopleView', { hidden: true }, [
        node('peopleIcon', { at: [-142, 140], scale: 1.25, components: [use(Sprite)] }),
        text('nameLabel', '', 20, 190, { size: 52, font: 'text', align: 'left' }),
        text('statusLabel', '关系：', 20, 110, { size: 28, font: 'text', align: 'left', color: C.wood }),
        pic('供词', card(120, 120, '#f6ead2'), 0, -150, undefined, { size: [596, 250], look: 'bare' }),
        words('gongCiLabel', -46, 34),
      ]),
      node('itemView', { hidden: true }, [
        node('itemIcon', { at: [0, 102], scale: 1.7, components: [use(Sprite)] }),
        words('itemInfoLabel', -102),
      ]),
      node('btnView', { at: [0, -374], hidden: true }, [
        categories.map(category),
        text('提示', '— 我认为这是 —', 0, 72, { size: 26, font: 'text', color: C.wood }),
      ]),
      button('closeBtn', round(icon('close'), C.red), 296, 420, 92, { hidden: true }),
    ],
  );
}
