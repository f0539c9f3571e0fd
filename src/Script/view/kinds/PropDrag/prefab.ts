import { C, filling, groove, slot } from '#art/kit/index.ts';
import {
  type Art, type Child, click, type NodeSpec, node, pic, ref, text, use, type Values,
} from '#art/prefab/index.ts'; // biome-ignore format: a list
import { Mask, ProgressBar, Sprite, TouchBlocker } from '#engine';
import { Wobble } from '#script/control/widgets/motion/Wobble.ts';
import { fill, mengban, sheet, wide } from '#script/control/widgets/parts/prefab.ts';
import { SafeWidget } from '#script/control/widgets/parts/SafeWidget.ts';
import { storyLevel } from '#script/view/kinds/StoryScene/prefab.ts';
import type { PropDragScene } from './PropDragScene.ts';

/** A thing's place in the strip, and how large its picture is there. */
const CELL = { w: 124, h: 150, gap: 14, picture: 88 };
const COLUMNS = 5;
/** Room that the strip takes from the screen, and below the strip. */
const BELOW = 384;
const MARGIN = 16;

export interface Scene<L extends PropDragScene> {
  /** Goes on beyond its edges where the screen shows more. (0, 0) is its middle and that of the scene. */
  place?: Art;
  /** Everybody and everything, the hindmost first: 1500 units wide, some 1650 high below the title. */
  scene: readonly Child[];
  /** What the strip offers, place by place. Of several things in one place the first shows. Without them the scene has the whole screen. */
  props?: readonly Readonly<Record<string, Art>>[];
  /** Things of the strip that are not there at first. */
  missing?: readonly string[];
  /** A scene that is wider than 1500 can be pulled along. */
  width?: number;
  /** What lies on the screen and not in the scene. */
  above?: readonly Child[];
  /** Somebody's feelings decide: the faces of the meter, from angry to pleased. */
  meter?: readonly [Art, Art, Art];
  /** What the fail view shows: a picture, and in a few words the usual reason. */
  lost: readonly [Art, string];
  values?: Values<L>;
}

/** The prefab of a scene with things to try on it: the strip below, the meter above, the fail view. */
export function propDragLevel<L extends PropDragScene>(
  type: new () => L,
  { place, scene, props = [], missing = [], width, above = [], meter, lost, values }: Scene<L>,
): NodeSpec {
  const gameFail = failView(type, ...lost);
  const level: Values<PropDragScene> = {
    props: ref('props'),
    gameFail: ref(gameFail),
    ...(meter && { happyBar: ref('happyBar', ProgressBar) }),
  };
  return storyLevel(type, {
    place,
    scene,
    width,
    height: 1334, // it never moves up or down
    below: props.length ? BELOW : 0,
    above: [strip(props, missing), meter && feelings(meter), ...above],
    over: [gameFail],
    values: { ...level, ...values } as Values<L>,
  });
}

/** Two rows; more than ten things can be pulled along. */
function strip(props: readonly Readonly<Record<string, Art>>[], missing: readonly string[]): NodeSpec {
  const columns = Math.max(COLUMNS, Math.ceil(props.length / 2));
  const rows = Math.ceil(props.length / columns);
  const [across, up] = [CELL.w + CELL.gap, CELL.h + CELL.gap];
  const size: [number, number] = [columns * across, rows * up];
  const at = (i: number): [number, number] => {
    const row = Math.floor(i / columns);
    const inRow = Math.min(columns, props.length - row * columns);
    return [((i % columns) - (inRow - 1) / 2) * across, ((rows - 1) / 2 - row) * up];
  };
  const things = props.flatMap((place, i) =>
    Object.entries(place).map(([name, look], k) => thing(name, look, at(i), k > 0 || missing.includes(name))),
  );
  const cells = props.map((_, i) => pic(`格${i + 1}`, slot(CELL.w, CELL.h), ...at(i), CELL.w));
  const y = (BELOW - 1334) / 2;
  return node('道具', { at: [0, y], size: [750, size[1]], components: [use(Mask), use(SafeWidget, { left: 0, right: 0, bottom: MARGIN })] }, [
    node('props', { size }, [node('格', {}, cells), ...things]),
  ]); // biome-ignore format: a tree
}
function thing(name: string, look: Art, at: [number, number], hidden: boolean): NodeSpec {
  const width = CELL.picture * Math.min(1, look.w / look.h);
  return node(name, { at, size: [CELL.w, CELL.h], hidden }, [
    pic('图', look, 0, 14, width),
    text('名', name, 0, -52, { size: 25, font: 'text', color: C.walnut, fit: [CELL.w - 12, 34] }),
  ]);
}

const LENGTH = 380;
const feelings = (faces: readonly [Art, Art, Art]): NodeSpec =>
  node('happyBar', { at: [20, 474], size: [LENGTH, 40], components: [use(ProgressBar, { progress: 1, bar: ref('心情', Sprite), length: LENGTH }), use(SafeWidget, { top: 172 })] }, [
    pic('底', groove(), 0, 0, undefined, { size: [LENGTH + 12, 44] }),
    pic('心情', filling(C.rose), 0, 0, undefined, { size: [LENGTH, 32] }),
    node('脸', { at: [-LENGTH / 2 - 16, 2] }, faces.map((face, i) => pic(`${i}`, face, 0, 0, 84, { hidden: i !== 1 }))),
    text('变化', '', LENGTH / 2 + 44, 0, { size: 44, font: 'digits', color: C.red, outline: [7, C.white] }, { hidden: true }),
  ]); // biome-ignore format: a tree

const failView = <L extends PropDragScene>(type: new () => L, look: Art, words: string): NodeSpec =>
  node('gameFail', { size: [750, 1334], hidden: true, components: [fill(), use(TouchBlocker)] }, [
    mengban(),
    node('shibaibg', {}, [
      sheet('纸', 600, 620, { y: 10, turn: 1, tapes: [C.sky] }),
      pic('样子', look, 0, 130, Math.min(300, (300 * look.w) / look.h)),
      text('话', words, 0, -78, { size: 44, font: 'text', color: C.ink, fit: [500, 60] }),
      wide('resetBtn', '再来一次', 0, -200, 420, click(ref('level'), type as new () => PropDragScene, 'OnRestartBtn'), { sign: 'replay' }),
    ]),
  ]); // biome-ignore format: a tree

/** A place of the scene where things can be let go. */
export const area = (name: string, x: number, y: number, w: number, h = w): NodeSpec =>
  node(name, { at: [x, y], size: [w, h] });

/** Options of a part: it is not there at first; it is light or water, and has no edge; it flickers. */
export const later = { hidden: true } as const;
export const bare = { look: 'bare' } as const;
export const flickers = { components: [use(Wobble, { turn: 3, breath: 0.07, seconds: 0.45 })] };
