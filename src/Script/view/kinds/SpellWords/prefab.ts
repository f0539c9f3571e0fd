import { C, card, type Doll, emoji, fit, key, mix, type Part, puppet, word } from '#art/kit/index.ts';
import {
  type Art,
  actor,
  type Child,
  drawn,
  jsonFile,
  lineLengths,
  type NodeSpec,
  node,
  pic,
  ref,
  speech,
  text,
  use,
  type Values,
} from '#art/prefab/index.ts';
import { Label, Layout, Sprite } from '#engine';
import { SafeWidget } from '#script/control/widgets/parts/SafeWidget.ts';
import { countdown, countdownRefs, levelRoot } from '#script/view/base/prefab.ts';
import { gridFile } from './IdiomGridData.ts';
import type { LinkGame } from './LinkGame.ts';
import { LinkGameItem } from './LinkGameItem.ts';

/** From one cell to the next, and what of it a finger must touch: one that cuts a corner does not catch the cell there. */
const PITCH = 128;
const TOUCHED = 106;
const MARGIN = 18;

interface Spelling {
  /** The grid. Its words are the level's spoken `lines`, in the order in which they may be announced. */
  rows: readonly string[];
  /** Shown in the grid in place of these characters. */
  pictures?: Readonly<Record<string, Art>>;
  /** Fills the screen, also that of a long phone. */
  place: Child;
  /** Stands above the grid, from the middle of its upper edge. */
  scene?: readonly Child[];
  /** What comes to light with a word, named by it; in the scene. */
  illustrations?: readonly NodeSpec[];
  /** An `announcer` of the scene: only the word that it says counts. */
  announcer?: NodeSpec;
  /** Where nobody announces them, the words are heard when they are found. */
  selfSound?: boolean;
}

/** The prefab of a level in which words are spelled in a grid. */
export function spellLevel(type: new () => LinkGame, level: Spelling): NodeSpec {
  const { rows, pictures = {}, place, scene = [], illustrations = [], announcer: speaker, selfSound } = level;
  const height = PITCH * rows.length;
  const values: Values<LinkGame> = {
    levelData: jsonFile('json/levelData', gridFile({ rows, words: lineLengths() })),
    ...countdownRefs,
    HorizontalNum: rows[0]?.length,
    VerticalNum: rows.length,
    layout: ref('layout'),
    item: ref('item'),
    illustrations: ref('illustrations'),
    selfSound,
    PlayByLine: !speaker,
    ...(speaker && { playSoundBtn: ref(speaker), playSoundTime: ref('playSoundTime', Label) }),
  };
  const bottom = -667 + MARGIN;
  const hidden = illustrations.map((one) => ({ ...one, hidden: true }));
  return levelRoot(
    [use(type, values)],
    [
      place,
      ...countdown(),
      node('桌', { size: [750, 1334], components: [use(SafeWidget, { bottom: 0 })] }, [
        node('景', { at: [0, bottom + height] }, [...scene, node('illustrations', {}, hidden)]),
        node('layout', { at: [0, bottom + height / 2], components: [use(Layout, { kind: 'grid' })] }),
      ]),
      cell(pictures),
    ],
  );
}

/** The cell to copy. */
function cell(pictures: Readonly<Record<string, Art>>): NodeSpec {
  const tile = [PITCH - 8, PITCH - 8] as const;
  const item = use(LinkGameItem, {
    bg: ref('./bg'),
    zi: ref('./zi', Label),
    showSprite: ref('./showSprite'),
    scope: ref('./scope'),
    specialItemList: Object.entries(pictures).map(([name, art]) => ({
      name,
      spriteFrame: drawn(art, 84, { look: 'bare' }),
    })),
  });
  return node('item', { size: [PITCH, PITCH], hidden: true, components: [item] }, [
    pic('底', key(), 0, 0, undefined, { size: tile, look: 'paper' }),
    pic('bg', key(), 0, 0, undefined, { size: tile, look: 'bare', opacity: 0 }),
    text('zi', '', 0, 8, { size: 74, font: 'text' }),
    node('showSprite', { at: [0, 6], hidden: true, components: [use(Sprite)] }),
    node('scope', { size: [TOUCHED, TOUCHED] }),
  ]);
}

/**
 * Something or somebody that says at a tap which word is to be found. Its bubbles hang at (x, y) from its middle. `orders` are
 * pictures of the words, for those who play without sound.
 */
export function announcer(who: NodeSpec, x: number, y: number, idle: string, orders: WordPictures = {}): NodeSpec {
  const pictures = Object.entries(orders).map(([word, art]) =>
    pic(word, art, 0, 0, 96, { look: 'bare', hidden: true }),
  );
  const bubble = (name: string, hidden: boolean, say: string, inside: readonly Child[] = []): NodeSpec => {
    const { children, ...balloon } = speech(x, y, { name, words: say, width: 330, height: 96, fontSize: 38, hidden });
    return { ...balloon, children: [...children, ...inside] };
  };
  return {
    ...who,
    children: [
      ...who.children,
      bubble('showSprite', false, idle),
      bubble('playFlag', true, '', [
        pic('喇叭', emoji('speaker-high-volume'), -104, 92, 64, { look: 'bare' }),
        text('playSoundTime', '0.0', pictures.length ? -24 : 36, 92, { size: 54, font: 'digits', color: C.orange }),
        pictures.length > 0 && node('要的', { at: [92, 92] }, pictures),
      ]),
    ],
  };
}

/** A picture of each word, in their order. */
export type WordPictures = Readonly<Record<string, Art>>;

interface Talk {
  who: Doll;
  /** What stands in their bubble until they are asked. */
  idle: string;
  slides: WordPictures;
  /** Shown when all words are found. */
  last: Art;
  /** Stands behind the speaker and the slides. */
  behind: readonly Child[];
}

/** Somebody gives a talk: the slide beside them shows the word that they announce, and the next covers it when that is found. */
export function slideShow({
  who,
  idle,
  slides,
  last,
  behind,
}: Talk): Pick<Spelling, 'announcer' | 'scene' | 'illustrations'> {
  const moods = { showSprite: 'idle', playFlag: 'talk', 收工: 'cheer' } as const;
  const height = (200 * who.h) / who.w;
  const doll = actor('讲解', puppet(who, moods), -270, 16 + height / 2, height, { clips: Object.keys(moods) });
  const speaker = announcer(doll, 150, 284 - height / 2, idle);
  const [first = last, ...next] = [...Object.values(slides), last];
  const slide = (name: string, art: Art) => pic(name, art, 100, 176, 500, { look: 'bare', density: 1.5 });
  return {
    announcer: speaker,
    scene: [...behind, slide('第一页', first), speaker],
    illustrations: Object.keys(slides).map((name, i) => slide(name, next[i]!)),
  };
}

/** An illustration that says what a picture was called. */
export const nameTag = (name: string, x: number, y: number, paper: string = C.white, ink: string = C.red): NodeSpec =>
  pic(name, card(120, 120, paper, 10), x, y, undefined, { size: [name.length * 28 + 22, 42], look: 'bare' }, [
    text('名', name, 0, 1, { size: 28, font: 'text', color: ink }),
  ]);

/** The answer picture of six words, in their order. */
export const answerSheet = (pictures: WordPictures): Art =>
  mix(
    556,
    470,
    ...Object.entries(pictures).flatMap(([name, picture], i): (Part | string)[] => {
      const [x, y] = [(i % 2) * 278 + 139, Math.floor(i / 2) * 157 + 58];
      return [
        fit(picture, x, y, 250, 112),
        [word(`${i + 1} ${name}`, { size: 30, font: 'text', color: C.red }), x, y + 76],
      ];
    }),
  );
