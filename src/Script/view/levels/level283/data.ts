import type { BagAdventure } from '#script/view/kinds/Adventure/BagAdventure.ts';

/** Every line by the name of its sound. All but the last are the girl's behind the bars. */
export const lines = {
  救我出去: ['beauty', '救我出去。'],
  想想办法帮我打开: ['beauty', '想想办法，帮我打开。'],
  啊你打到我了: ['beauty', '啊，你打到我了！'],
  我好像饿了: ['beauty', '我好像饿了。'],
  嗯真香: ['beauty', '嗯！真香。'],
  我不吃熟的: ['beauty', '我不吃熟的。'],
  好像能用得上: ['beauty', '好像能用得上。'],
  好奇怪的感觉: ['beauty', '好奇怪的感觉。'],
  啊符咒: ['beauty', '啊！符咒，我怕。'],
  被你发现了: ['ghost', '被你发现了！'],
  xxx: ['ghost', '哈哈哈哈。'],
  救救我: ['woman', '救救我！'],
} as const;
export type Line = keyof typeof lines;
export type Story = BagAdventure<Line>;

/** The magnifier's window: 120 on the screen. */
export const MAGNIFIER = 200;
