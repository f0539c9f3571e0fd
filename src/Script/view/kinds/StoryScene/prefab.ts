import { burst, C, mix, button as pill, puppet, securityCamera, sfx } from '#art/kit/index.ts';
import {
  type Art,
  actor,
  type Child,
  caption,
  closeUps,
  type NodeSpec,
  node,
  overlay,
  pic,
  ref,
  speech,
  text,
  use,
  type Values,
} from '#art/prefab/index.ts';
import { Mask, Widget } from '#engine';
import { Wobble } from '#script/control/widgets/motion/Wobble.ts';
import { SafeWidget } from '#script/control/widgets/parts/SafeWidget.ts';
import { background, levelRoot } from '#script/view/base/prefab.ts';
import type { StoryScene } from './StoryScene.ts';

/** The scene in its own units: half as large it fills a phone. */
const SCENE = { width: 1500, height: 2668, scale: 0.5 };

export interface Story<L extends StoryScene> {
  /** Goes on beyond its edges where the screen shows more. (0, 0) is its middle and that of the scene. */
  place?: Art;
  /** Everybody and everything, the hindmost first. */
  scene: readonly Child[];
  width?: number;
  height?: number;
  /** How large a unit of the scene is on the screen at first. */
  scale?: number;
  /** Room below the scene for whatever lies there, from the lower edge of the screen. */
  below?: number;
  /** Where the caption lies; over the lower edge of the scene when nothing is said. */
  captionAt?: Values<Widget>;
  /** What lies on the screen and not in the scene. */
  above?: readonly Child[];
  /** Pages to look at closely. */
  pages?: Record<string, Art | NodeSpec>;
  /** How high their middle lies and the sign below them, where a board at the screen's foot must stay clear. */
  pagesAt?: { middle: number; sign: number };
  /** What a bubble is called. */
  bubble?: string;
  /** What shows on the dark. */
  onDark?: readonly Child[];
  /** In front of everything. */
  over?: readonly Child[];
  values?: Values<L>;
}

/** The mark "咚" for `knock`: it grows by one blow in each of its three states. */
export const knockMark = (x: number, y: number): NodeSpec =>
  node('咚', { at: [x, y], hidden: true }, [1, 2, 3].map((blows) =>
    node(`${blows}`, {}, Array.from({ length: blows }, (_, i) => pic('字', sfx('咚'), i * 150, i * 90, 200))),
  )); // biome-ignore format: a tree

/** The three states of a camera on the wall, for `cycle`. */
export const cameraStates = { 灭: securityCamera(0), 亮: securityCamera(1), 闪: securityCamera(2) };

/** Below the pages "继续" says that they wait for a tap; on its own ground, as it may lie over what stands at the screen's foot. */
function waiting(pages: NodeSpec, y: number): NodeSpec {
  const beats = use(Wobble, { turn: 0, breath: 0.06, seconds: 1.2 });
  const sign = pic('继续', pill(C.navy, 290, 76), 0, y, 290, { hidden: true, components: [beats] }, [
    text('字', '点一下继续', 0, 3, { size: 44, color: 0xffffff }),
  ]);
  return { ...pages, children: [...pages.children, sign] };
}

/** The prefab of a story: its scene behind a window, bubble and caption, pages, the dark. */
export function storyLevel<L extends StoryScene>(type: new () => L, story: Story<L>): NodeSpec {
  const {
    place,
    scene,
    width = SCENE.width,
    height = SCENE.height,
    scale = SCENE.scale,
    below = 0,
    captionAt = { bottom: below + 40 },
    above = [],
    pages,
    pagesAt = { middle: 0, sign: -490 },
    bubble = 'speakItem',
    over = [],
    values,
  } = story;
  const level: Values<StoryScene> = {
    content: ref('content'),
    speakItem: ref(bubble),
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
        {
          size: [750, 1334 - below],
          at: [0, below / 2],
          components: [use(Mask), use(Widget, { ...fill, bottom: below })],
        },
        [
          node('content', { size: [width, height], scale, density: 1 }, [
            place && background('底图', place, undefined, { density: 0.75 }),
            ...scene,
          ]),
        ],
      ),
      ...above,
      speech(0, 0, { name: bubble }),
      overlay('hei', undefined, {}, story.onDark),
      caption(0, 0, { components: [use(SafeWidget, captionAt)] }),
      pages && waiting(closeUps(pages, { y: pagesAt.middle }), pagesAt.sign),
      ...over,
    ],
  );
}

/** "爆炸A", for `explode`: a bang at this place of the scene, before its glare "bg". */
export function blast(x: number, y: number): NodeSpec {
  const [outer, inner] = [burst(600, 520, C.red), burst(470, 400, C.yellow, 13)];
  const bang = puppet(mix(600, 520, [outer, 300, 260], [inner, 300, 260], [sfx('轰！'), 320, 260]), {
    newAnimation: 'grow',
  });
  return node('爆炸A', { at: [x, y], hidden: true }, [
    overlay('bg', C.orange),
    actor('火球', bang, 0, 0, 900, { density: 0.5 }),
  ]);
}
