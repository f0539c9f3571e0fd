import {
  type Art,
  art,
  C,
  light,
  line,
  lit,
  mix,
  oval,
  type Part,
  rect,
  ring,
  round,
  tape,
  word,
} from '#art/kit/index.ts';
import {
  type Child, type NodeOptions, type NodeSpec, node, overlay, pic, ref, text, use, type Values,
} from '#art/prefab/index.ts'; // biome-ignore format: a list
import { Mask } from '#engine';
import { HitArea } from '#script/view/base/HitArea.ts';
import { tally } from '#script/view/base/prefab.ts';
import { UIJumpText } from '#script/view/base/UIJumpText.ts';
import { type Story, storyLevel } from '../StoryScene/prefab.ts';
import type { XrayScene } from './XrayScene.ts';

/** A mask for a lens: what it holds shows only in the lens, or only `outside` it. */
export const masked = (name: string, pictures: readonly Child[], { outside = false } = {}): NodeSpec =>
  node(name, { size: [0, 0], components: [use(Mask, { shape: 'ellipse', inverted: outside })] }, pictures);

/** A thing that is seen through. */
const GLASSY = '#4a6cc4';

/** A thing as everybody sees it, and what the lens sees in it, drawn in a box of the same shape. */
export interface Secret {
  /** Without it there is nothing to see but through the lens. */
  looks?: Art;
  /** Without it the thing only turns glassy. */
  hides?: Art;
}

/** A thing, and what is drawn into it for the lens. */
export const secret = (looks: Art, ...hides: (Part | string)[]): Required<Secret> => ({
  looks,
  hides: mix(looks.w, looks.h, ...hides),
});
/** Both in one picture, for the answer. */
export const seenThrough = ({ looks, hides }: Required<Secret>): Art =>
  art(looks.w, looks.h, lit(looks, 'moonlight').svg + hides.svg);

/** Something with a secret: "maskx" holds how it looks, and over that "mask" holds what the lens sees. */
export function xray(
  name: string,
  { looks, hides }: Secret,
  x: number,
  y: number,
  width: number,
  options: NodeOptions = {},
): NodeSpec {
  const { w, h } = (looks ?? hides) as Art;
  const size = [width, (width * h) / w] as const;
  const outside = (more: NodeOptions) => looks && pic('样子', looks, 0, 0, width, { look: 'paper', ...more });
  return node(name, { at: [x, y], size, ...options }, [
    node('maskx', {}, [outside({}) ?? node('样子', { size })]),
    masked('mask', [
      node('真相', { size }, [outside({ color: GLASSY }), hides && pic('秘密', hides, 0, 0, width, { look: 'rim' })]),
    ]),
  ]);
}

/** The rim of a glass of that size. */
const glassRim = (size: number, color: string): Art => {
  const [r, thick] = [size / 2, Math.max(12, size * 0.06)];
  const mid = r + thick;
  return art(
    2 * mid,
    2 * mid,
    oval(mid, mid, r, r, 'rgba(120,220,255,0.16)') +
      oval(mid, mid, r + thick / 2 - 1, r + thick / 2 - 1, 'none', { stroke: color, 'stroke-width': thick }) +
      oval(mid, mid, r, r, 'none', { stroke: light(0.7), 'stroke-width': thick / 4 }) +
      line(`M${mid - r * 0.8} ${mid - r * 0.3}A${r * 0.86} ${r * 0.86} 0 0 1 ${mid - r * 0.35} ${mid - r * 0.78}`, light(0.55), thick / 2),
  ); // biome-ignore format: a drawing
};
const grip = art(76, 250, rect(22, 0, 32, 60, C.amber) + rect(4, 44, 68, 204, C.wine, 30) + rect(18, 66, 12, 150, light(), 6)); // biome-ignore format: a drawing
/** Its handle, to the lower right. */
function handle(size: number): NodeSpec {
  const width = size * 0.2;
  const off = (size / 2 + width * 1.8) * Math.SQRT1_2;
  return pic('把手', grip, off, -off, width, { angle: 45, look: 'rim', components: [use(HitArea)] });
}

/**
 * The overlay "maskAlert" of a `PadLens`, last in the scene. `frame` is drawn around the window, `width` wide; without one it
 * is a magnifier. The button that closes it hangs on its rim.
 */
export function padLens(size: number, { frame, width = size }: { frame?: Art; width?: number } = {}): NodeSpec {
  const pad = Math.max(width, 200);
  const rim = (width / 2) * Math.SQRT1_2 + 60;
  return node('maskAlert', { hidden: true }, [
    node('maskItem', {}, [
      masked('遮罩', [
        overlay('bg', C.night, { hidden: false, opacity: 50, size: [8000, 8000] }),
        pic('img', frame ?? glassRim(size, C.amber), 0, 0, frame && width, { look: 'bare' }),
      ], { outside: true }),
    ]),
    node('触摸', { size: [pad, pad] }, [!frame && handle(size)]),
    pic('maskBtn', round(word('收', { color: C.white }), C.red), rim, rim, 150),
  ]); // biome-ignore format: a tree
}

const LENS = 420;

interface XrayStory<L extends XrayScene> extends Story<L> {
  /** Where the lens lies at first, and whether the story brings it only later. */
  lens: { at: readonly [x: number, y: number]; hidden?: boolean };
  /** What stands before the number on the screen, what that is at first, and what follows it. */
  counts: readonly [words: string, from: number, of?: string];
}

/** The prefab of a story with a lens, its ring and its number. */
export function xrayLevel<L extends XrayScene>(type: new () => L, story: XrayStory<L>): NodeSpec {
  const { lens, counts, scene, above = [], values, ...rest } = story;
  const howTo = text('字', '拖着我看，点一下揪出来', 0, 2, { size: 48, font: 'text', color: C.white });
  const sign = { look: 'paper', components: [use(HitArea)], touchThrough: true } as const;
  return storyLevel<XrayScene>(type, {
    ...rest,
    scene: [
      overlay('夜', C.night, { hidden: false, z: -1 }),
      ...scene,
      pic('quan', ring(), 0, 0, undefined, { size: [300, 300], look: 'bare', hidden: true }),
      node('maskItem', { size: [LENS, LENS], ...lens }, [
        handle(LENS),
        pic('镜片', glassRim(LENS, C.amber), 0, 0, undefined, { look: 'bare', components: [use(HitArea)] }),
        pic('用法', tape(C.navy, 620, 96, 'plain'), -110, -LENS / 2 - 90, 620, sign, [howTo]),
      ]),
    ],
    above: [tally(...counts), ...above],
    values: {
      maskItem: ref('maskItem'),
      quan: ref('quan'),
      font: ref('计数/font', UIJumpText),
      ...values,
    } as Values<XrayScene>,
  });
}
