/** What a player can read just now, and whether one text lies over another. */
import { Drawing, inPolygon, Label, type Node, RichText, Sprite, type Vec2 } from '#engine';
import { charWidth } from '#engine/components/text-measure.ts';
import { Tip } from '#script/control/view/Tip.ts';

export type Text = Label | RichText;

/** Below this share of its full strength nobody reads a text; a picture of the other hides or veils what lies behind it. */
const [READABLE, VEILS] = [0.25, 0.4];
/** Whatever takes more of the screen is a page, and not a bubble or a caption. */
const PAGE = 0.35;

/** Can it be read? */
export function isReadable({ node, enabled }: Text): boolean {
  let strength = enabled && node.shown ? 1 : 0;
  for (let n: Node | null = node; n; n = n.parent) strength *= n.opacity / 255;
  return strength >= READABLE;
}

/** All texts below a node that can be read. */
export const textsIn = (root: Node): Text[] => layersIn(root).flatMap(({ text }) => text ?? []);

/** Only the letters of a text. */
export const lettersOf = (text: string): string => text.replace(/<[^>]*>/g, '').replace(/[^\p{L}\p{N}]/gu, '');

/**
 * Texts that lie over others, with the balloon or strip on which they stand. What lies behind a page does not count, and a
 * single letter is a sign.
 */
export function overlaps(root: Node): string[] {
  const layers = layersIn(root);
  const written = layers.flatMap((layer, order) => {
    const { text, node } = layer;
    const marks = text ? marksOf(text).filter(({ at }) => root.containsLocal(at) && !node.cutOffAt(at)) : [];
    return text && marks.length > 1 ? [{ text, node, order, marks, letters: lettersOf(text.text) }] : [];
  });
  const screen = root.width * root.height;
  return written.flatMap((high) => {
    const mine = layers
      .slice(0, high.order)
      .filter(({ text, node }) => !text && high.marks.every(({ at }) => covers(node, at)));
    const panel = mine.findLast(({ node }) => node.isIn(high.node.parent as Node) || high.node.isIn(node));
    const { width, height } = panel?.node.worldBox() ?? { width: 0, height: 0 };
    const isBubble = width * height < screen * PAGE;
    const first = panel && isBubble ? layers.indexOf(panel) : high.order;
    const covered = written.filter((low) => {
      if (low.order >= first || low.letters === high.letters) return false;
      const under = low.marks.filter(({ at }) =>
        panel && isBubble ? covers(panel.node, at) : high.marks.some(({ cell }) => inPolygon(at, cell)),
      );
      const isBehindPage = (): boolean =>
        layers
          .slice(low.order, first)
          .some(
            ({ text, node }) =>
              !text && isNearer(node, high.node, low.node) && under.every(({ at }) => covers(node, at)),
          );
      return under.length > 0 && !isBehindPage();
    });
    return covered.map((low) => `"${high.text.text}" lies over "${low.text.text}"`.replace(/\n/g, ''));
  });
}

/** Does it lie in something that holds the one, but not the other? */
function isNearer(node: Node, to: Node, than: Node): boolean {
  for (let n = to.parent; n && !than.isIn(n); n = n.parent) if (node === n || node.isIn(n)) return true;
  return false;
}

interface Layer {
  node: Node;
  text?: Text;
}
/** Texts that can be read, and whatever hides something, from the back to the front. Toasts fly over everything, and are gone at once. */
function layersIn(node: Node, above = 1): Layer[] {
  const strength = above * (node.opacity / 255);
  if (!node.active || strength < READABLE || node.get(Tip)) return [];
  const layers: Layer[] = [];
  const picture = node.get(Sprite)?.picture && node.get(Sprite)?.enabled;
  if ((picture || node.get(Drawing)?.enabled) && strength >= VEILS) layers.push({ node });
  const text = node.get(Label) ?? node.get(RichText);
  if (text?.enabled && text.text.trim()) layers.push({ node, text });
  return [...layers, ...node.drawOrder.flatMap((child) => layersIn(child, strength))];
}

/** Does the node's rectangle hold this place of the screen? */
function covers(node: Node, at: Vec2): boolean {
  const { x, y } = node.toLocal(at);
  const [across, up] = [x / node.width + node.anchorX, y / node.height + node.anchorY];
  return across >= 0 && across <= 1 && up >= 0 && up <= 1;
}

/** A character's middle on the screen, and the corners of the room that it takes. */
interface Mark {
  at: Vec2;
  cell: readonly Vec2[];
}
function marksOf(text: Text): Mark[] {
  const { node } = text;
  const [left, top] = [-node.anchorX * node.width, (1 - node.anchorY) * node.height];
  return rowsOf(text).flatMap(({ x, y, width, text: row, size }) => {
    const chars = [...row];
    const step = width / chars.length;
    return chars.flatMap((char, i) => {
      if (!lettersOf(char)) return [];
      const [from, middle, half] = [left + x + i * step, top - y, size * 0.42];
      const corners = [
        [0, -half],
        [step, -half],
        [step, half],
        [0, half],
      ] as const;
      const cell = corners.map(([dx, dy]) => node.toWorld({ x: from + dx, y: middle + dy }));
      return [{ at: node.toWorld({ x: from + step / 2, y: middle }), cell }];
    });
  });
}
/** Its rows: where they begin, and how far their middles lie below the top. */
function rowsOf(text: Text): readonly { x: number; y: number; width: number; text: string; size: number }[] {
  if (text instanceof RichText) return text.parts;
  const { node, lines, lineStep, drawnSize: size, font, bold, align } = text;
  const side = { left: 0, center: 0.5, right: 1 }[align];
  return lines.map((line, i) => {
    const width = [...line].reduce((sum, char) => sum + charWidth(char, { font, bold, size }), 0);
    const y = node.height / 2 + (i - (lines.length - 1) / 2) * lineStep;
    return { x: (node.width - width) * side, y, width, text: line, size };
  });
}
