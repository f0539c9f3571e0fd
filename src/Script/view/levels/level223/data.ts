/** Every line, and who says it. */
export const lines = {
  我好害怕快救救我: 'woman',
  你可别剪错了: 'woman',
  '喂！你到底是在救我还是害我！': 'woman',
  谢谢你: 'woman',
  '啊。。。': 'woman',
  这样舒服多了: 'woman',
  这东西有毒: 'woman',
  好热: 'woman',
  好冷: 'woman',
  '嗯，还是鸟好吃！': 'woman',
  '我什么档次，你就给我吃这个': 'woman',
  现在暖和多了: 'woman',
  别动我的瓜: 'cat',
  真上头: 'cat',
} as const;
/**
 * Taken from the keys above, so a new line with its speaker is accepted at once and a misspelt one
 * fails to compile.
 */
export type Line = keyof typeof lines;
