import { bubble, card } from '#art/kit/index.ts';
import { type NodeOptions, type NodeSpec, node, pic } from '../node.ts';
import { text } from '../text.ts';

interface SpeechOptions extends NodeOptions {
  name?: string;
  words?: string;
  width?: number;
  height?: number;
  /** Where the tail is; 'beside' points to a mouth at the bubble's left, 'none' is a voice from nowhere. */
  tail?: NonNullable<Parameters<typeof bubble>[0]>;
  fontSize?: number;
}

/** A speech bubble: the balloon "bg" and a label. Hidden at first, as scripts copy or show it. Its place is where the tail ends. */
export const speech = (
  x: number,
  y: number,
  {
    name = 'speakItem',
    words = '',
    width = 350,
    height = 130,
    tail = 'left',
    fontSize = 36,
    ...options
  }: SpeechOptions = {},
): NodeSpec =>
  node(name, { at: [x, y], size: [width, height + 44], anchor: [0.5, 0], hidden: true, ...options }, [
    pic('bg', bubble(tail), 0, height / 2 + 22, undefined, { size: [width, height + 44] }),
    text('文字', words, 0, height / 2 + 44, { size: fontSize, font: 'text', fit: [width - 48, height - 26] }),
  ]);

/** Where captions show, below in the picture: a strip of paper with one label. Hidden at first. */
export const caption = (
  x: number,
  y: number,
  { name = 'tips', width = 660, ...options }: { name?: string; width?: number } & NodeOptions = {},
): NodeSpec =>
  pic(name, card(), x, y, undefined, { size: [width, 96], hidden: true, ...options }, [
    text('文字', '', 0, 0, { size: 34, font: 'text', fit: [width - 50, 80] }),
  ]);
