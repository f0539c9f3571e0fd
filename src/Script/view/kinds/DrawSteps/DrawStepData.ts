/** The data file of a character that is drawn by instructions. */
export interface DrawStepData {
  /** What to draw, step by step. */
  tipList: readonly string[];
  /** What is offered after the last step. */
  answerList: readonly string[];
}

/** The same as a level writes it down. */
export interface Lesson {
  /** The character that comes of it. */
  character: string;
  /** What to draw, and which of the character's strokes that is, counted from 1. */
  steps: readonly (readonly [tip: string, strokes: readonly number[]])[];
  /** The characters that are offered. */
  answers: string;
}
