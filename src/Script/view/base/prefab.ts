/** What the prefabs of all kinds of levels are built on. Build time only. */
import {
  badge,
  C,
  type Clip,
  type Doll,
  emoji,
  finger,
  fit,
  type Look,
  mix,
  type Part,
  button as pill,
  puppet,
  rect,
  tape,
  word,
} from '#art/kit/index.ts';
import {
  ANSWER_ROOM,
  type Art,
  actor,
  addTimeButton,
  type Child,
  clock,
  type Drawn,
  type NodeOptions,
  type NodeSpec,
  node,
  overlay,
  pic,
  ref,
  text,
  type Use,
  use,
} from '#art/prefab/index.ts';
import { Label, Sprite, TouchBlocker } from '#engine';
import { Wobble } from '#script/control/widgets/motion/Wobble.ts';
import { fill } from '#script/control/widgets/parts/prefab.ts';
import { SafeWidget } from '#script/control/widgets/parts/SafeWidget.ts';
import { AvoidOverlap } from './AvoidOverlap.ts';
import { Commentator, type Remarks } from './Commentator.ts';
import { LevelGameBase } from './LevelGameBase.ts';
import { TALK } from './Speech.ts';
import { UIJumpText } from './UIJumpText.ts';

/** A finger that asks for a tap. */
export const tapHere = (x: number, y: number, width: number): NodeSpec =>
  pic('手', finger(), x, y, width, { components: [use(Wobble, { turn: 4, rise: 12, seconds: 0.9 })] });

/** A puppet without its white edge, to stand among painted things. Only its effect keeps one, to be seen on dark walls. */
export function cutPaper(who: ReturnType<typeof puppet>) {
  const parts = Object.entries(who.parts).map(([name, part]): [string, Art | Drawn] => [
    name,
    'look' in part && !name.startsWith('effect') ? { ...part, look: part.look === 'sticker' ? 'paper' : 'bare' } : part,
  ]);
  return { ...who, parts: Object.fromEntries(parts) };
}

/** The root of a level, as large as the screen: the level's component, and whatever else gives it a twist. */
export const levelRoot = (components: readonly Use[], children: readonly Child[]): NodeSpec =>
  node('level', { size: [750, 1334], components: [...components, fill()] }, children);

/**
 * The place in which a level happens. A larger screen shows what the art paints around its box, and then its last pixels, drawn
 * out, but nothing on a side that the art leaves free.
 */
export const background = (
  name: string,
  place: Art,
  width = place.w,
  { components = [], ...options }: NodeOptions = {},
  painted: readonly Child[] = [],
): NodeSpec => {
  const look = {
    look: 'bare',
    density: 1,
    ...options,
    components: [use(Sprite, { mode: 'extended' }), ...components],
  } as const;
  return pic(name, place, 0, 0, width, look, painted);
};

/**
 * A sign, a head or another piece of the scene that shows whole or not at all, on every screen: where the title, the clock or
 * a button lies over it, it goes down, by `drop` at most.
 */
export const avoidOverlap = (thing: NodeSpec, drop = 0): NodeSpec => ({
  ...thing,
  components: [...(thing.components ?? []), use(AvoidOverlap, { drop })],
});

/** A sign of the scene, above the title: that band is free on every screen, and so narrow. */
export const overTitle = (name: string, sign: Art, x = 0): NodeSpec =>
  pic(name, sign, x, 630, (52 * sign.w) / sign.h, { look: 'bare', components: [use(SafeWidget, { top: 3 })] });

/** Things of the scene beside the notch, as high as that: only long phones have this band. */
export const besideNotch = (name: string, things: Art): NodeSpec =>
  pic(name, things, 0, 711, undefined, { look: 'bare', components: [use(SafeWidget, { top: -things.h })] });

/** The countdown below the title, and beside it the button that sells more time. */
export const countdown = (x = -80, label?: string): NodeSpec[] => {
  const components = [use(SafeWidget, { top: 159 })];
  return [clock(x, 477, { components }), addTimeButton(x + 210, 477, { label, components })];
};
/** Hands both to the level's component. */
export const countdownRefs = { time: ref('time', Label), addTimeBtn: ref('addTimeBtn') };

/** A title of the level's own, hidden at first, in the place of the game's. Its label is "showLabel". */
export const titleTape = (name: string, words = ''): NodeSpec =>
  pic(
    name,
    tape(C.rose, 470, 74),
    0,
    566,
    470,
    { turn: -1, hidden: true, components: [use(SafeWidget, { top: 64 })] },
    [text('showLabel', words, 0, 2, { size: 44, color: C.white, fit: [412, 60] }, { angle: 1 })],
  );

/** A number below the title that counts to each new value: its `UIJumpText` is on "计数/font". */
export const tally = (prefix: string, from = 0, suffix = ''): NodeSpec =>
  pic('计数', pill(C.navy, 330, 76), 0, 477, 330, { components: [use(SafeWidget, { top: 152 })] }, [
    text(
      'font',
      `${prefix}${from}${suffix}`,
      0,
      3,
      { size: 40, color: C.yellow },
      { components: [use(UIJumpText, { prefix, suffix })] },
    ),
  ]);

/** A heart and the label "failLabel" for `Lives`; if they are `sold`, the button "addCountBtn" beside them. */
export const livesCounter = (x = 0, sold = false): NodeSpec[] => [
  pic('生命', pill(C.navy, 150, 62), x, 477, 150, { components: [use(SafeWidget, { top: 159 })] }, [
    pic('心', emoji('red-heart'), -60, 0, 76),
    text('failLabel', '3', 20, 2, { size: 40, color: C.white }),
  ]),
  ...(sold
    ? [addTimeButton(x + 170, 477, { name: 'addCountBtn', label: '+1次', components: [use(SafeWidget, { top: 159 })] })]
    : []),
];

/** An overlay for `growCloseUp`: child 0 darkens the screen, and the pages follow, so wide when they have grown. */
export const growingPages = (name: string, pages: Record<string, Art>, width = 620): NodeSpec =>
  node(name, { size: [2400, 2400], hidden: true, components: [use(TouchBlocker)] }, [
    overlay('bg', C.night, { hidden: false, opacity: 190 }),
    ...Object.entries(pages).map(([page, art]) => pic(page, art, 0, 0, width, { hidden: true })),
  ]);

/** What comes to light where nothing is left to take: a row of things, and words below them. */
export const tailpiece = (name: string, y: number, words: string, ...things: readonly Art[]): NodeSpec =>
  node(name, { at: [0, y], hidden: true }, [
    ...things.map((thing, i) => pic(`${i}`, thing, (i - (things.length - 1) / 2) * 128, 44, 108)),
    pic('结语', word(words, { font: 'brush', size: 50 }), 0, -70, undefined, { look: 'bare' }),
  ]);

export interface PersonOptions extends Omit<NodeOptions, 'size'> {
  /** Times the doll's own size. */
  size?: number;
  /** What he can be like, the first at first. In each he rests and speaks; the second look is the one in which he speaks. */
  moods?: Record<string, Partial<Look> | readonly [rests: Partial<Look>, speaks: Partial<Look>]>;
  /** Whatever else he does. */
  acts?: Record<string, Clip>;
  /** What he wears that the script can take off him. */
  slots?: Parameters<typeof puppet>[2];
}

/** Somebody who can talk: name, doll, and where his feet stand. */
export function person(
  name: string,
  who: Doll,
  x: number,
  ground: number,
  { size = 1.6, moods = { 站着: {} }, acts = {}, slots, ...options }: PersonOptions = {},
  children: readonly Child[] = [],
): NodeSpec {
  const clips: Record<string, Clip> = {};
  for (const [mood, looks] of Object.entries(moods)) {
    const [rests, speaks] = isPair(looks) ? looks : [looks, looks];
    clips[mood] = { does: 'idle', ...rests };
    clips[mood + TALK] = { does: 'talk', ...rests, ...speaks };
  }
  const height = who.h * size;
  return actor(name, puppet(who, { ...clips, ...acts }, slots), x, ground + height / 2, height, options, children);
}
const isPair = (looks: object): looks is readonly [Partial<Look>, Partial<Look>] => Array.isArray(looks);

/** Lets somebody have a word for what the player does: in bubbles with rows of `longest` characters, or `unwritten`. */
export function commentator(who: NodeSpec, remarks: Remarks = {}, { longest = 7, unwritten = false } = {}): NodeSpec {
  const bubble = unwritten ? {} : { speakItem: ref('speakItem') };
  const says = use(Commentator, { level: ref('level', LevelGameBase), remarks, longest, ...bubble });
  return { ...who, components: [...(who.components ?? []), says] };
}
/** Hands him to the level's component, if there is one. */
export const commented = (who?: NodeSpec) => (who ? { commentator: ref(who, Commentator) } : {});

/** Says in the answer picture what to do at that place; the level itself never shows it. */
export const answerStep = (words: string, x: number, y: number): NodeSpec =>
  text('步骤', words, x, y, { size: 84, font: 'text', color: C.white, outline: [12, C.wine] }, { hidden: true });

/** The answer as a strip of pictures, to be pulled along: what to do, and with what. */
export function strip(...steps: readonly (readonly [words: string, ...things: Art[]])[]): Art {
  const [width, height, gap] = [440, 470, 24];
  const card = ([words, ...things]: (typeof steps)[number], i: number): (Part | string)[] => {
    const x = i * (width + gap);
    const columns = things.length > 2 ? Math.ceil(things.length / 2) : things.length;
    const rows = Math.ceil(things.length / columns);
    const [w, h] = [(width - 40) / columns, 290 / rows];
    const put = (thing: Art, k: number): string =>
      fit(thing, x + 20 + w * ((k % columns) + 0.5), 30 + h * (Math.floor(k / columns) + 0.5), w - 16, h - 16);
    const label = word(words, { font: 'text', size: 38, gap: 0.3 });
    return [
      rect(x, 10, width, height - 20, C.white, 26),
      rect(x + 14, 24, width - 28, 300, '#dff1fb', 18),
      things.map(put).join(''),
      [label, x + width / 2, 390, Math.min(label.w, width - 40)],
      [badge(`${i + 1}`), x + 33, 35, 50],
    ];
  };
  const whole = mix(steps.length * (width + gap) - gap, height, ...steps.flatMap(card));
  const small = Math.min(0.75, LONGEST / whole.w);
  return mix(whole.w * small, height * small, [whole, (whole.w * small) / 2, (height * small) / 2, whole.w * small]);
}
/** The hint popup shows it higher than wide, and pictures that are longer are heavy. */
const LONGEST = 1620;

/** The answer as a list in two columns that the hint popup shows whole: every step in order, and its thing. */
export function checklist(...steps: readonly (readonly [words: string, thing: Art])[]): Art {
  const [width, height] = ANSWER_ROOM;
  const rows = Math.ceil(steps.length / 2);
  const [w, h] = [width / 2, height / rows];
  const entries = steps.flatMap(([words, thing], i) => {
    const [x, y] = [Math.floor(i / rows) * w, (i % rows) * h];
    const label = word(words, { font: 'text', size: 23, gap: 0.3 });
    const wide = Math.min(label.w, w - 96);
    return [
      rect(x + 3, y + 3, w - 6, h - 6, C.white, 14),
      rect(x + 7, y + 7, 78, h - 14, '#dff1fb', 11),
      fit(thing, x + 48, y + h / 2 + 2, 64, h - 26),
      fit(badge(`${i + 1}`), x + 18, y + 17, 36, 30),
      fit(label, x + 88 + (w - 94) / 2, y + h / 2, wide, h - 12),
    ];
  });
  return mix(width, height, ...entries);
}
