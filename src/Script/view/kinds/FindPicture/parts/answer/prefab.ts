/** An answer picture for levels whose answers cannot all be seen at once. */
import { type Art, C, cropped, mix, oval, type Part, rect, word } from '#art/kit/index.ts';
import type { Child, NodeSpec } from '#art/prefab/index.ts';

const isNode = (child: Child): child is NodeSpec => !!child && 'children' in child;
const isPainted = (child: Child): child is Extract<Child, { flat: Art }> =>
  !!child && !Array.isArray(child) && 'flat' in child;
const ringOf = (thing: NodeSpec): NodeSpec | undefined =>
  thing.children.filter(isNode).find((child) => child.name === 'Circle');

/** A scene as one drawing: what shows at first, and over that every answer, ringed. */
export function ringed(place: Art, things: readonly Child[]): Art {
  const draw = (child: Child, x: number, y: number): Part[] => {
    if (isPainted(child)) return [[child.flat, x + child.at[0], y - child.at[1], child.width]];
    if (!isNode(child) || child.hidden) return [];
    const { art, at = [0, 0], anchor = [0.5, 0.5], width } = child;
    const [cx, cy] = [x + at[0], y - at[1]];
    const inside = child.children.flatMap((part) => draw(part, cx, cy));
    if (!art || !('svg' in art)) return inside;
    const w = width ?? art.w;
    return [[art, cx + (0.5 - anchor[0]) * w, cy - ((0.5 - anchor[1]) * w * art.h) / art.w, w], ...inside];
  };
  const [x, y] = [place.w / 2, place.h / 2];
  const answers = things.filter(isNode).filter(ringOf);
  const rings = answers.map((answer) => {
    const [[dx, dy], [w, h]] = [answer.at ?? [0, 0], ringOf(answer)?.size ?? [0, 0]];
    const pen = (stroke: string, width: number) =>
      oval(x + dx, y - dy, w * 0.46, h * 0.46, 'none', { stroke, 'stroke-width': width });
    return pen(C.white, 24) + pen(C.red, 13);
  });
  const rest = things.filter((thing) => !answers.includes(thing as NodeSpec));
  const shown = [...rest, ...answers.map((answer) => ({ ...answer, hidden: false }))];
  return cropped(mix(place.w, place.h, place.svg, ...shown.flatMap((thing) => draw(thing, x, y)), ...rings));
}

/** Two scenes with the steps below them, or one with the steps beside it. */
export function answerSheet(scenes: readonly Art[], steps: readonly string[]): Art {
  const beside = scenes.length === 1;
  const lines = steps.map((step, i): Part => {
    const words = word(step, { font: 'text', size: beside ? 20 : 24, color: C.ink });
    return beside ? [words, 328 + words.w / 2, ((i + 0.5) * 470) / steps.length] : [words, 278, 360 + i * 40];
  });
  const pictures = scenes.map((scene, i): Part => (beside ? [scene, 160, 235, 320] : [scene, 138 + i * 280, 166, 274]));
  return mix(556, 470, rect(0, 0, 556, 470, C.paper, 8), ...pictures, ...lines);
}
