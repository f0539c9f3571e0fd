/**
 * Holds the spoken lines as literals, from which the type takes its only allowed values.
 */
export const lines = [
  '啊！好热！快帮我凉快凉快',
  '啊！好冷！快帮我暖和起来',
  '谢谢你',
  '这样舒服多了',
  '好奇怪的味道',
  '好热',
  '这样就暖和多了',
  '这就是海的味道',
  '谢谢老板',
] as const;
export type Line = (typeof lines)[number];
