import { badge, C, type Clip, type Doll, fit, type Look, mix, type Part, puppet, rect, word } from '#art/kit/index.ts';
import {
  type Art,
  actor,
  type Child,
  caption,
  closeUps,
  type NodeOptions,
  type NodeSpec,
  node,
  overlay,
  pic,
  ref,
  speech,
  use,
  type Values,
} from '#art/prefab/index.ts';
import { Mask, Widget } from '#engine';
import { levelRoot } from '#script/view/levels/base/prefab.ts';
import { TALK } from '#script/view/levels/base/Speech.ts';
import { SafeWidget } from '#script/view/parts/SafeWidget.ts';
import type { StoryScene } from './StoryScene.ts';

/** The scene in its own units: half as large it fills a phone. */
export const SCENE = { width: 1500, height: 2668, scale: 0.5 };

export interface PersonOptions extends Omit<NodeOptions, 'size'> {
  /** Times the doll's own size. */
  size?: number;
  /** What he can be like, the first at first. In each he rests and speaks; the second look is the one in which he speaks. */
  moods?: Record<string, Partial<Look> | readonly [rests: Partial<Look>, speaks: Partial<Look>]>;
  /** Whatever else he does. */
  acts?: Record<string, Clip>;
}

/** Somebody who can talk: name, doll, and where his feet stand. */
export function person(
  name: string,
  who: Doll,
  x: number,
  ground: number,
  { size = 1.6, moods = { 站着: {} }, acts = {}, ...options }: PersonOptions = {},
  children: readonly Child[] = [],
): NodeSpec {
  const clips: Record<string, Clip> = {};
  for (const [mood, looks] of Object.entries(moods)) {
    const [rests, speaks] = isPair(looks) ? looks : [looks, looks];
    clips[mood] = { does: 'idle', ...rests };
    clips[mood + TALK] = { does: 'talk', ...rests, ...speaks };
  }
  const height = who.h * size;
  return actor(name, puppet(who, { ...clips, ...acts }), x, ground + height / 2, height, options, children);
}
const isPair = (looks: object): looks is readonly [Partial<Look>, Partial<Look>] => Array.isArray(looks);

interface Story<L extends StoryScene> {
  /** Painted larger than the scene: tall phones and tablets show more of it. (0, 0) is the middle of both. */
  place?: Art;
  /** Everybody and everything, the hindmost first. */
  scene: readonly Child[];
  width?: number;
  height?: number;
  /** Room below the scene for whatever lies there, from the lower edge of the screen. */
  below?: number;
  /** Where the caption lies; over the lower edge of the scene when nothing is said. */
  captionAt?: Values<Widget>;
  /** What lies on the screen and not in the scene. */
  above?: readonly Child[];
  /** Pages to look at closely. */
  pages?: Record<string, Art | NodeSpec>;
  /** In front of everything. */
  over?: readonly Child[];
  values?: Values<L>;
}

/** The prefab of a story: its scene behind a window, bubble and caption, pages, the dark. */
export function storyLevel<L extends StoryScene>(type: new () => L, levelNum: number, story: Story<L>): NodeSpec {
  const {
    place,
    scene,
    width = SCENE.width,
    height = SCENE.height,
    below = 0,
    captionAt = { bottom: below + 40 },
    above = [],
    pages,
    over = [],
    values,
  } = story;
  const level: Values<StoryScene> = {
    levelNum,
    content: ref('content'),
    speakItem: ref('speakItem'),
    tips: ref('tips'),
    hei: ref('hei'),
    ...(pages && { alertTX: ref('alertTX') }),
  };
  const fill = { left: 0, right: 0, top: 0, bottom: 0 };
  return levelRoot(
    [use(type, { ...level, ...values } as Values<L>)],
    [
      node(
        'window',
        { size: [750, 1334 - below], at: [0, below / 2], is: [use(Mask), use(Widget, { ...fill, bottom: below })] },
        [
          node('content', { size: [width, height], scale: SCENE.scale, density: 1 }, [
            place && pic('底图', place, 0, 0, undefined, { look: 'bare' }),
            ...scene,
          ]),
        ],
      ),
      ...above,
      speech(0, 0),
      overlay('hei'),
      caption(0, 0, { is: [use(SafeWidget, captionAt)] }),
      pages && closeUps(pages),
      ...over,
    ],
  );
}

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
      [badge(`${i + 1}`), x + 42, 44],
    ];
  };
  const whole = mix(steps.length * (width + gap) - gap, height, ...steps.flatMap(card));
  const small = Math.min(0.75, LONGEST / whole.w);
  return mix(whole.w * small, height * small, [whole, (whole.w * small) / 2, (height * small) / 2, whole.w * small]);
}
/** The hint popup shows it higher than wide, and pictures that are longer are heavy. */
const LONGEST = 1620;
