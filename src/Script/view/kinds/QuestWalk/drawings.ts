import { type Art, art, C, clip, light, mix, type Part, path, rect } from '#art/kit/index.ts';

/** What the question is written in; its tail ends so far from the middle. */
export const balloon = (tail: number): Art =>
  art(690, 206, path(`M${311 + tail} 150q10 34 34 56q14-24 52-56z`, C.white) + rect(0, 0, 690, 176, C.white, 44));

export const rounded = (color: string): Art =>
  art(300, 104, rect(0, 0, 300, 104, color, 52) + rect(30, 12, 200, 7, light(0.5), 4));

/** A picture for a question: a print of 300 x 210 with a white edge. */
export const snapshot = (color: string, ...parts: (Part | string)[]): Art =>
  mix(
    300,
    210,
    rect(0, 0, 300, 210, C.white, 14),
    clip(rect(10, 10, 280, 190, '#000', 8), rect(0, 0, 300, 210, color) + mix(300, 210, ...parts).svg),
  );
