/** The data file of phrases to spell. */
export interface MemePhraseData {
  /** In the order of play. No character stands twice in one, but for those that are `DOUBLED`. */
  Answer: readonly string[];
  /** Seconds of rest after each; 3 where it is not told. */
  SoundTime: Readonly<Record<string, number | string>>;
}

/** Their tiles can fill two slots. */
export const DOUBLED = '糟糕班';

/** The museum's treasures, and what the label below each says. */
export const exhibits = {
  吃瓜群众: '不明真相，但瓜很甜',
  我裂开了: '刚写完的作业没保存',
  蓝瘦香菇: '难受，想哭',
  笑出猪叫: '哈哈哈哈哼哼哼',
  鸭梨山大: '这个水果压得我喘不过气',
  糟糕糟糕: '掉一块喊一声，掉了两块',
  下班变加班: '六点整，老板：开个短会',
};
export type Phrase = keyof typeof exhibits;
