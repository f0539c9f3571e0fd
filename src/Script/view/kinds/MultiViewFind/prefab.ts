import {
  type Art,
  C,
  card,
  cropped,
  emoji,
  faded,
  icon,
  mix,
  type Part,
  panel,
  button as pill,
  round,
  silhouette,
  slot,
} from '#art/kit/index.ts';
import {
  button,
  type Child,
  caption,
  circle,
  type Flat,
  jsonFile,
  type NodeSpec,
  node,
  overlay,
  pic,
  ref,
  text,
  use,
  type Values,
} from '#art/prefab/index.ts';
import { Label, Mask, TouchBlocker } from '#engine';
import { SafeWidget } from '#script/control/widgets/parts/SafeWidget.ts';
import type { FindTipEntry } from '../FindPicture/FindTipEntry.ts';
import { glassAt } from '../FindPicture/parts/prefab.ts';
import { closeButton, findLevel } from '../FindPicture/prefab.ts';
import * as d from './drawings.ts';
import { FRAME_HOME, type FrameFind } from './FrameFind.ts';
import type { GlassFind } from './GlassFind.ts';
import { MAGNIFIER, type MultiViewFind } from './MultiViewFind.ts';

/** A picture with several views. */
export interface Views {
  /** The backdrop, 1500 x 1800, and the `usual` things painted into it. */
  place: Art;
  painted: readonly Child[];
  /** What the naked eye sees: answers, the hidden props and whatever else can be tapped. */
  plain: readonly NodeSpec[];
  /** What each prop shows. One that does not lie in `plain` is there from the start. */
  放大镜: readonly NodeSpec[];
  照相机?: readonly NodeSpec[];
  镜子?: readonly NodeSpec[];
  /** What the answer picture says of the answers in `plain`, if a tap is not all. */
  plainStep?: string;
}

/** A prop that is hidden in the picture, by its middle. */
export const hiddenProp = (
  name: d.PropName,
  x: number,
  y: number,
  turn = 0,
  children: readonly Child[] = [],
): NodeSpec => pic(name, d.PROPS[name], x, y, 170, { look: 'paper', turn }, children);

/** A colour over the whole picture. Light falls on everything, so that it picks nothing out. */
export const light = (name: string, color: string, opacity: number): NodeSpec =>
  pic(name, d.tint(color), 0, 0, 30, { size: [1600, 1900], look: 'bare', opacity });
/** The camera's corners. */
export const cameraCorners = (name: string): NodeSpec =>
  pic(name, d.viewfinder, 0, 0, 1440, { look: 'bare', density: 0.5 });

const hidden = true;
const isProp = ({ name }: NodeSpec): boolean => name in d.PROPS;
const isAnswer = (spec: NodeSpec): boolean =>
  !isProp(spec) && spec.children.some((child) => child && 'name' in child && child.name === 'Circle');
const propsOf = (views: Views): d.PropName[] => (Object.keys(d.PROPS) as d.PropName[]).filter((name) => views[name]);

/** The magnifier's round window, with these things behind it. */
const peephole = (width: number, things: readonly NodeSpec[]): NodeSpec =>
  node('maskNode', { size: [width, width], components: [use(Mask, { shape: 'ellipse' })] }, [
    node('fatherNode', {}, things),
    light('镜片', '#fff3b0', 45),
  ]);

/** An answer whose ring fits into the narrow glass. */
const tightlyRinged = (thing: NodeSpec): NodeSpec =>
  isAnswer(thing) ? { ...thing, children: [...thing.children.slice(0, -1), circle(130, 130)] } : thing;

function propButton(name: d.PropName, x: number, locked: boolean): NodeSpec {
  const unknown = mix(
    120,
    120,
    [faded(silhouette(d.PROPS[name], C.walnut), 0.25), 60, 56, 104],
    [emoji('locked'), 98, 94, 46],
  );
  return button(name, slot(150, 184), x, 0, 150, {}, [
    pic('未解锁', unknown, 0, 18, 120, { look: 'bare', hidden: !locked }),
    pic('已解锁', mix(120, 160, [d.PROPS[name], 60, 58, 108]), 0, 0, 120, { look: 'paper', hidden: locked }),
    text('名字', name, 0, -60, { size: 30, font: 'text', color: C.walnut }),
  ]);
}

interface Extras<L extends MultiViewFind> {
  magnifier: NodeSpec;
  clocked?: boolean;
  /** A button at the end of the row of props. */
  beside?: NodeSpec;
  over?: readonly Child[];
  front: readonly Child[];
  values: Values<L>;
}

function viewsLevel<L extends MultiViewFind>(type: new () => L, views: Views, extras: Extras<L>): NodeSpec {
  const { place, painted, plain, 照相机: camera, 镜子: mirror } = views;
  const { magnifier, clocked = false, beside, over = [], front, values } = extras;
  const props = propsOf(views);
  const isHidden = (name: string): boolean => plain.some((thing) => thing.name === name);
  const shared: Values<MultiViewFind> = {
    answerFather: null,
    pointFather: ref('pointFather'),
    btnFather: ref('btnFather'),
    closeViewBtn: ref('closeViewBtn'),
    finishCountLabel: ref('finishCountLabel', Label),
    tipsNode: ref('tips'),
  };
  return findLevel(type, {
    place,
    clocked,
    over: [...over, closeButton('closeViewBtn')], // over the glass, too
    bars: [],
    wins: [...plain, ...props.flatMap((name) => views[name] ?? [])].filter(isAnswer).length,
    values: { ...shared, ...values } as Values<L>,
    picture: [
      painted,
      node('pointFather', {}, [
        node('基础', {}, plain),
        magnifier,
        camera &&
          node('照相机', { hidden }, [...camera, light('照相机蒙版', '#6fe8d0', 50), cameraCorners('照相机底')]),
        mirror &&
          node('镜子', { hidden }, [
            ...mirror,
            light('镜子蒙版', '#ffe9b0', 50),
            pic('镜子底', d.mirrorRim, 0, 0, 1500, { look: 'bare', density: 0.5 }),
          ]),
      ]),
    ],
    front: [
      node('道具栏', { at: [0, -510], size: [710, 200], components: [use(SafeWidget, { bottom: 44 })] }, [
        node('提示位', { at: [0, 160] }, [caption(0, 0, { width: 710 })]),
        pic('计数', card(176, 184, C.navy), -262, 0, 176, {}, [
          text('已找到', '已找到', 0, 38, { size: 28, font: 'text', color: C.lilac }),
          text('finishCountLabel', '0/0', 0, -14, { size: 52, color: C.yellow, fit: [150, 64] }),
        ]),
        node(
          'btnFather',
          {},
          props.map((name, i) => propButton(name, -70 + i * 172, isHidden(name))),
        ),
        beside && node('按钮位', { at: [274, 0] }, [beside]),
      ]),
      ...front,
    ],
  });
}

/** The prefab of a `GlassFind`; its last page shows that picture. */
export function glassLevel<L extends GlassFind>(
  type: new () => L,
  views: Views,
  data: GlassFind['levelData'],
  ending: Art,
): NodeSpec {
  const glass = { ...glassAt(-20, -300, 'maskNode', 0, 'narrow'), name: '手持放大镜', hidden };
  const values: Values<GlassFind> = {
    levelData: jsonFile('json/levelData', data),
    fdjSpriteNode: ref(glass),
    endView: ref('endView'),
    endLabel: ref('endLabel', Label),
    nextGameBtn: ref('nextGameBtn'),
  };
  return viewsLevel(type, views, {
    magnifier: node(MAGNIFIER, { hidden }, [peephole(190, views.放大镜.map(tightlyRinged))]),
    over: [glass],
    values: values as Values<L>,
    front: [
      node('endView', { hidden }, [
        overlay('bg', C.night, { hidden: false, opacity: 245, components: [use(TouchBlocker)] }),
        pic('结局图', ending, 0, 220, 440, { look: 'bare', density: 1.2 }),
        text('endLabel', '', 0, -190, { size: 38, font: 'text', color: C.mist, fit: [660, 280] }),
        button('nextGameBtn', pill(C.red), 0, -440, 340, { label: '继续', labelLook: { size: 50 } }),
      ]),
    ],
  });
}

/** The prefab of a `FrameFind`. With `hints` it has a clock, and the button "vvsBtn" that sells them. */
export function frameLevel<L extends FrameFind>(
  type: new () => L,
  views: Views,
  records: FindTipEntry[],
  { hints = false } = {},
): NodeSpec {
  const { x, y } = FRAME_HOME;
  // What lies behind the window is counted from where the frame is brought out.
  const behind = views.放大镜.map(({ at = [0, 0], ...thing }): NodeSpec => ({ ...thing, at: [at[0] - x, at[1] - y] }));
  const values: Values<FrameFind> = {
    levelData: jsonFile('json/levelData', records),
    daAnLabel: ref('daAnLabel', Label),
    daAnCloseBtn: ref('daAnCloseBtn'),
    ...(hints && { vvsBtn: ref('vvsBtn') }),
  };
  const hintButton = button('vvsBtn', card(190, 230, C.violet), 0, 0, 190, { scale: 0.8 }, [
    pic('视频', emoji('clapper-board'), 0, 34, 110),
    text('文字', '看提示', 0, -58, { size: 44, color: C.white }),
  ]);
  return viewsLevel(type, views, {
    magnifier: node(MAGNIFIER, { at: [x, y], size: [420, 420], hidden }, [
      peephole(d.FRAME_WINDOW, behind),
      pic('镜框', d.lensFrame, 0, 0, 420, { look: 'paper' }),
    ]),
    clocked: hints,
    beside: hints ? hintButton : undefined,
    values: values as Values<L>,
    front: [
      pic('答案', panel(), 0, 0, undefined, { size: [620, 300], hidden, components: [use(TouchBlocker)] }, [
        text('daAnLabel', '', 0, 0, { size: 38, font: 'text', wrap: 520 }),
        button('daAnCloseBtn', round(icon('close'), C.red), 290, 130, 88),
      ]),
    ],
  });
}

const COLORS = { props: C.orange, plain: C.red, 放大镜: C.blue, 照相机: C.jade, 镜子: C.navy };

/** The answer picture: all views in one, each ringed in its own colour. */
export function answerOf(views: Views): Art {
  const { place, painted, plain, plainStep = '这几处\n直接点' } = views;
  const props = propsOf(views);
  const part = (art: Art, [x, y]: readonly [number, number], width = art.w, turn = 0, flip = false): Part => [
    art,
    place.w / 2 + x,
    place.h / 2 - y,
    width,
    turn,
    flip,
  ];
  const drawn = ({ art, at = [0, 0], width, turn, flip }: NodeSpec): Part[] =>
    art && 'svg' in art ? [part(art, at, width, turn, flip)] : [];
  const rings = (things: readonly NodeSpec[], color: string, size = 1): string[] =>
    things
      .flatMap(drawn)
      .map(([art, x, y, width = art.w]) => d.ringAround(x, y, size * width, (size * width * art.h) / art.w, color));
  const scene = mix(
    place.w,
    place.h,
    place.svg,
    ...(painted.flat(9) as Flat[]).map(({ flat, at, width, turn, flip }) => part(flat, at, width, turn, flip)),
    ...[...plain, ...props.flatMap((name) => views[name] ?? [])].flatMap(drawn),
    ...props.flatMap((name) => rings((views[name] ?? []).filter(isAnswer), COLORS[name], 1.1)),
    ...rings(plain.filter(isAnswer), COLORS.plain, 0.85),
    ...rings(plain.filter(isProp), COLORS.props),
  );
  return d.answerSheet(cropped(scene), [
    [COLORS.props, '先点这里\n拿到道具'],
    [COLORS.plain, plainStep],
    ...props.map((name) => [COLORS[name], `用${name}\n看了再点`] as const),
  ]);
}
