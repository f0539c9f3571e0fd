import { C } from '#art/kit/index.ts';
import { type FontName, Label, RichText } from '#engine';
import { type Child, type Color, type NodeOptions, type NodeSpec, node } from './node.ts';
import { use } from './use.ts';

export interface TextLook {
  size?: number;
  /** 'title' by default: round and playful; 'text' for speech and reading; 'brush' for poems; 'digits' for counters. */
  font?: FontName;
  color?: Color;
  align?: 'left' | 'center' | 'right';
  bold?: boolean;
  lineHeight?: number;
  /** Lines are broken at this width. */
  wrap?: number;
  /** The letters are made smaller until the text fits this box. */
  fit?: readonly [width: number, height: number];
  /** Width and colour of an outline. */
  outline?: readonly [width: number, color: Color];
}

/** As the engine knows it. */
export const colorNumber = (color: Color): number =>
  typeof color === 'number' ? color : Number.parseInt(color.slice(1, 7), 16);

/** A text: name, words, place, look. It grows from its middle, or from the side that it is aligned to. */
export function text(
  name: string,
  words: string,
  x: number,
  y: number,
  {
    size = 40,
    font = 'title',
    color = C.ink,
    align = 'center',
    bold = false,
    lineHeight = 0,
    wrap,
    fit,
    outline,
  }: TextLook = {},
  options: NodeOptions = {},
  children: readonly Child[] = [],
): NodeSpec {
  const box = fit ?? (wrap && ([wrap, size * 1.3] as const));
  return node(
    name,
    {
      at: [x, y],
      color,
      anchor: [{ left: 0, center: 0.5, right: 1 }[align], 0.5],
      ...(box && { size: box }),
      ...options,
      components: [
        use(Label, {
          text: words,
          fontSize: size,
          font,
          ...(bold && { bold }),
          ...(align !== 'center' && { align }),
          ...(lineHeight && { lineHeight }),
          ...(fit ? { overflow: 'shrink' as const } : wrap ? { overflow: 'wrap' as const } : {}),
          ...(outline && { outline: outline[0], outlineColor: colorNumber(outline[1]) }),
        }),
        ...(options.components ?? []),
      ],
    },
    children,
  );
}

/** A text in several looks: `<color=#f00>red</color> <size=30>small</size>`. */
export function richText(
  name: string,
  words: string,
  x: number,
  y: number,
  { size = 34, font = 'text', color = C.ink, align = 'left', lineHeight = 0, wrap = 0 }: TextLook = {},
  options: NodeOptions = {},
): NodeSpec {
  return node(name, {
    at: [x, y],
    color,
    anchor: [{ left: 0, center: 0.5, right: 1 }[align], 0.5],
    ...options,
    components: [
      use(RichText, { text: words, fontSize: size, font, align, lineHeight, maxWidth: wrap }),
      ...(options.components ?? []),
    ],
  });
}
