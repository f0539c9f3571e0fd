/** Layers and the magnifying glass, for pictures that hold more than one sees at once. */
import { art, C, filling, groove, light, line, mix, oval, rect } from '#art/kit/index.ts';
import { type Child, type NodeSpec, node, pic, ref, text, use } from '#art/prefab/index.ts';
import { Mask, Widget } from '#engine';
import { Lens, type LensKind, lensKinds } from '../Lens.ts';
import { STAGES } from '../SceneLayers.ts';

/** Holds the things of one of the `SceneLayers`. It takes no taps itself. */
export const layer = (name: string, things: readonly Child[], hidden = false): NodeSpec =>
  node(name, { hidden }, things);

/** For `over`: the "progressBar" of three scenes with their names, so far below the picture's upper edge. */
export const sceneProgress = (names: readonly [string, string, string], top: number): NodeSpec =>
  pic(
    '进度',
    groove(),
    0,
    376 - top,
    undefined,
    { size: [470, 48], look: 'rim', components: [use(Widget, { top, centerX: 0 })] },
    [
      pic('progressBar', filling(), -228, 0, undefined, { size: [63, 36], look: 'bare', anchor: [0, 0.5] }),
      STAGES.map((width, i) =>
        text('场景', names[i] ?? '', width - 262, 1, {
          size: 26,
          font: 'text',
          color: C.white,
          outline: [4, C.walnut],
        }),
      ),
    ],
  );

/** Lies in a picture of that size, and holds what only the glass shows. */
export const lensView = (name: string, size: readonly [number, number], things: readonly Child[]): NodeSpec =>
  node(name, { size: [2200, 2200], components: [use(Mask, { shape: 'ellipse' })] }, [node('镜下', { size }, things)]);

/** The film grows thick in steps, from beyond a thing's edge to its inside: so many of its widths from the middle. */
const THICKENS = [0.64, 0.6, 0.56, 0.52, 0.48];
/**
 * For a `lensView`: the things that only the glass shows, and before them a film in that colour. The picture shows through it,
 * but not where they lie. The level must `ignoreTaps` on the film.
 */
export function tint(
  name: string,
  [w, h]: readonly [number, number],
  color: string,
  things: readonly NodeSpec[],
  onFilm: readonly NodeSpec[] = [],
): NodeSpec[] {
  const [across, down] = [w * 1.3, h * 1.3]; // its rim fades
  const thick = [...things, ...onFilm].flatMap(({ art: look, at: [x, y] = [0, 0], width = 0 }) => {
    if (!look || !('w' in look)) return [];
    return THICKENS.map((reach) => {
      const [rx, ry] = [width * reach, (width * reach * look.h) / look.w];
      return rect(across / 2 + x - rx, down / 2 - y - ry, 2 * rx, 2 * ry, color, Math.min(rx, ry), { opacity: 0.37 });
    });
  });
  const film = art(across, down, rect(0, 0, across, down, color, 0, { opacity: 0.3 }) + thick.join(''));
  const small = mix(across / 8, down / 8, [film, across / 16, down / 16, across / 8]); // soft edges are all it has
  return [pic(name, small, 0, 0, undefined, { size: [across, down], look: 'bare' }, onFilm), ...things];
}

const rim = (color: string, width: number) => oval(100, 100, 82, 82, 'none', { stroke: color, 'stroke-width': width });
/** A magnifying glass, its handle to the lower right. */
export const glass = art(
  300,
  300,
  rim(C.navy, 18) +
    rim(C.blue, 7) +
    line('M164 164L272 272', C.navy, 34) +
    line('M176 176L264 264', C.violet, 16) +
    line('M46 74Q60 46 90 40', light(0.9), 9),
);

/** The glass "镜子" for `over`, by the middle of its lens. The level gets it as `lens: ref('镜子', Lens)`. */
export const glassAt = (x: number, y: number, view = '放大镜', angle = 0, kind: LensKind = 'wide'): NodeSpec => {
  const width = Math.round(lensKinds[kind].size * 2.06);
  const components = [use(Lens, { hole: ref(view), ...lensKinds[kind] })];
  return pic('镜子', glass, x, y, width, { angle, look: 'paper', anchor: [1 / 3, 2 / 3], components }, [
    node('镜片', { size: [0.61 * width, 0.61 * width] }),
    node('镜柄', { at: [0.39 * width, -0.39 * width], size: [0.62 * width, 0.2 * width], angle: -45 }),
  ]);
};
