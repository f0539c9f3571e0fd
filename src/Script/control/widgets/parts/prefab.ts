/** What all screens and popups are built from. Build time only. */
import {
  type Art,
  art,
  C,
  card,
  type IconName,
  icon,
  line,
  oval,
  panel,
  path,
  button as pill,
  rect,
  ribbon,
  round,
  tape,
  underline,
} from '#art/kit/index.ts';
import {
  type ButtonOptions,
  button,
  type Child,
  type Click,
  type NodeOptions,
  type NodeSpec,
  node,
  pic,
  text,
  type Use,
  use,
} from '#art/prefab/index.ts';
import { Button, Sprite, TouchBlocker, Widget } from '#engine';
import { Wobble } from '#script/control/widgets/motion/Wobble.ts';
import { TesselButton } from '#script/control/widgets/TesselButton.ts';

/** As large as its parent, whatever the screen's shape. */
export const fill = (): Use => use(Widget, { left: 0, right: 0, top: 0, bottom: 0 });

/** The root of a scene; the origin is the middle of the screen. */
export const canvas = (components: readonly Use[], children: readonly Child[]): NodeSpec =>
  node('Canvas', { size: [750, 1334], components: [fill(), ...components] }, children);

/** A ground of any size from one small picture. */
export const tiled = (name: string, tile: Art, { components = [fill()], ...options }: NodeOptions = {}): NodeSpec =>
  node(name, {
    art: tile,
    look: 'bare',
    size: [750, 1334],
    density: 2,
    ...options,
    components: [use(Sprite, { mode: 'tiled' }), ...components],
  });

const dots: Art = art(
  94,
  188,
  rect(0, 0, 94, 188, '#ffd45e') +
    oval(47, 47, 15, 15, '#ffe08a') +
    oval(0, 141, 15, 15, '#ffe08a') +
    oval(94, 141, 15, 15, '#ffe08a'),
);
/** The yellow cover of the album. It lies alike on every screen: the page shows a picture of it before the game does. */
export const cover = (): NodeSpec => tiled('底', dots, { size: [94 * 11, 188 * 10], components: [] });
/** A round meadow on which somebody can stand. */
export const meadow: Art = art(
  690,
  690,
  oval(345, 345, 345, 345, '#fff3cf') +
    oval(345, 345, 304, 304, C.mint) +
    path('M58 450q287-70 574 0a304 304 0 0 1-574 0', '#7fcaa9'),
);
const squares: Art = art(76, 76, rect(0, 0, 76, 76, C.paper) + line('M0 1H76M0 39H76M1 0V76M39 0V76', '#f1dfc0', 2));
/** One ring of the spiral that holds the pages. */
const wire: Art = art(
  62.5,
  46,
  oval(31, 30, 11, 11, C.navy) + line('M31 30V0', C.silver, 9) + line('M28 26V0', C.white, 3),
);

/** A page of the album that fills the screen. */
export const page = (name = '纸'): NodeSpec =>
  node(name, { size: [750, 1334], components: [fill()] }, [
    tiled('方格', squares),
    tiled('线圈', wire, { size: [750, 46], at: [0, 644], components: [use(Widget, { left: 0, right: 0, top: 0 })] }),
  ]);

/** Gives what is in it a heartbeat: the way on. */
export const beating = (name: string, x: number, y: number, child: Child): NodeSpec =>
  node(name, { at: [x, y], components: [use(Wobble, { turn: 0, breath: 0.02, seconds: 1.6 })] }, [child]);

/** Darkens what lies behind a popup and keeps touches from it. */
export const mengban = (): NodeSpec =>
  node('mengban', {
    art: art(8, 8, rect(0, 0, 8, 8, '#fff')),
    look: 'bare',
    size: [4000, 4000], // it covers the screen while the popup is still growing
    color: C.night,
    opacity: 190,
    components: [use(TouchBlocker)],
  });

/** A popup's root: its component, the dark behind it, and what it shows. */
export const popup = (name: string, component: Use, children: readonly Child[]): NodeSpec =>
  node(name, { size: [750, 1334], components: [component] }, [mengban(), ...children]);

/** Ruled lines, and the margin that the teacher writes in. */
const ruled: Art = art(38, 38, line('M0 19H38', '#f1dfc0', 3));
const margin: Art = art(8, 8, rect(0, 0, 8, 8, C.pink));

interface SheetOptions {
  y?: number;
  /** Degrees clockwise. */
  turn?: number;
  color?: string;
  /** Colours of the tapes that hold it: two at the corners, or one in the middle. */
  tapes?: readonly string[];
}

/** A sheet of writing paper of any size, from a few small pictures. */
export function sheet(
  name: string,
  width: number,
  height: number,
  { y = 0, turn = 0, color = C.paper, tapes = [] }: SheetOptions = {},
): NodeSpec[] {
  const lines = Math.floor((height - 60) / 38) * 38;
  const strip = (tint: string, i: number) => {
    const side = tapes.length === 1 ? 0 : i ? 1 : -1;
    return pic('胶带', tape(tint, 190, 52), side * (width / 2 - 74), y + height / 2 + (side ? -8 : 4), 190, {
      look: 'paper',
      angle: -38 * side,
    });
  };
  return [
    node(name, { at: [0, y], angle: -turn }, [
      pic('面', card(60, 60, color, 16), 0, 0, undefined, { size: [width, height], look: 'paper' }),
      tiled('线', ruled, { size: [width - 48, lines], components: [] }),
      pic('边', margin, 70 - width / 2, 0, undefined, { look: 'bare', size: [3, height - 32] }),
    ]),
    ...tapes.map(strip),
  ];
}

/** A framed board with its name on a ribbon. */
export const board = (words: string, width: number, height: number, color: string = C.yellow): NodeSpec[] => [
  pic('框', panel(200, 200, C.paper, color), 0, 0, undefined, { size: [width, height] }),
  pic('标题', ribbon(C.rose), 0, height / 2 - 4, 440, {}, [text('字', words, 0, 12, { size: 54, color: C.white })]),
];

interface WideOptions extends Omit<ButtonOptions, 'clicks' | 'size' | 'color'> {
  color?: string;
  height?: number;
  /** Size of the words. */
  size?: number;
  /** A sign before the words. */
  sign?: IconName;
}

/** A wide button with words on it. */
export function wide(
  name: string,
  words: string,
  x: number,
  y: number,
  width: number,
  clicks: Click,
  { color = C.red, height = 116, size = 54, sign, ...options }: WideOptions = {},
  children: readonly Child[] = [],
): NodeSpec {
  const shift = sign ? size * 0.62 : 0;
  return button(
    name,
    pill(color, 230, height),
    x,
    y,
    undefined,
    { ...options, size: [width, height], clicks, components: [use(TesselButton), ...(options.components ?? [])] },
    [
      sign && pic('图标', icon(sign), -(words.length * size) / 2 - size * 0.28, 4, size * 1.1, { look: 'bare' }),
      text('文字', words, shift, 5, { size, color: C.white }),
      ...children,
    ],
  );
}

interface DotOptions extends Omit<ButtonOptions, 'clicks' | 'label' | 'color'> {
  color?: string;
  /** Words below it, and their colour if they lie on something dark. */
  label?: string;
  labelColor?: string;
}

/** A round button with a sign, and words below if you like. */
export const dot = (
  name: string,
  sign: Art,
  x: number,
  y: number,
  width: number,
  clicks: Click,
  { color = C.blue, label, labelColor, ...options }: DotOptions = {},
  children: readonly Child[] = [],
): NodeSpec => {
  const look = labelColor ? ({ color: labelColor, outline: [8, C.night] } as const) : { color: C.walnut };
  return button(
    name,
    round(sign, color),
    x,
    y,
    width,
    { ...options, clicks, components: [use(TesselButton), ...(options.components ?? [])] },
    [label !== undefined && text('名', label, 0, -width * 0.5 - 26, { size: 28, ...look }), ...children],
  );
};

/** Words that can be tapped, underlined: the way out that needs no button. */
export const link = (
  name: string,
  words: string,
  x: number,
  y: number,
  clicks: Click,
  { color = C.walnut, size = 34 } = {},
): NodeSpec =>
  node(
    name,
    {
      at: [x, y],
      size: [words.length * size + 60, 84],
      components: [use(Button, { clicks: [clicks], scaleTo: 0.93 }), use(TesselButton)],
    },
    [
      text('文字', words, 0, 4, { size, color }),
      pic('线', underline(240, color), 0, -size * 0.75, words.length * size * 0.96, { look: 'bare', opacity: 150 }),
    ],
  );

/** The corner button that closes a popup. */
export const closeButton = (x: number, y: number, clicks: Click): NodeSpec =>
  dot('关闭', icon('close'), x, y, 84, clicks, { color: C.red });
