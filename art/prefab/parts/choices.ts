import { key as block, C, panel } from '#art/kit/index.ts';
import { button } from '../button.ts';
import { type NodeSpec, pic } from '../node.ts';
import { text } from '../text.ts';

interface ChoiceOptions {
  question?: string;
  width?: number;
  /** Node name of each button; by default the choice's own words. */
  names?: readonly string[];
}

/** A question and one button below the other for its answers, each named by its words. Hidden at first. */
export function choices(
  name: string,
  answers: readonly string[],
  x: number,
  y: number,
  { question, width = 560, names = answers }: ChoiceOptions = {},
): NodeSpec {
  const head = question === undefined ? 0 : 130;
  const height = head + answers.length * 116 + 70;
  const colors = [C.orange, C.blue, C.jade, C.violet];
  return pic(name, panel(), x, y, undefined, { size: [width, height], hidden: true }, [
    question !== undefined &&
      text('问题', question, 0, height / 2 - 92, { size: 38, font: 'text', fit: [width - 90, 110] }),
    ...answers.map((words, i) =>
      button(names[i] ?? words, block(colors[i % colors.length]), 0, height / 2 - head - 90 - i * 116, undefined, {
        size: [width - 110, 96],
        label: words,
        labelLook: { size: 38, fit: [width - 150, 76] },
      }),
    ),
  ]);
}
