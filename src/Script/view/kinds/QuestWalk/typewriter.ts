import type { TimelineStep } from '#engine';

/** The steps of a timeline that add one line after another to a text: the first after `first` seconds, then `every` so many. */
export const typed = (
  label: { text: string },
  lines: readonly string[],
  first: number,
  every: number,
): TimelineStep[] => lines.map((line, i) => [first + i * every, () => void (label.text += line)]);
