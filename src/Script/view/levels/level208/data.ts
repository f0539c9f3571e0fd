/** The words of two rounds as they lie, and the order in which they must be picked. */
export interface PickOrderData {
  Game1: readonly string[];
  Game2: readonly string[];
  Game1answerList: readonly string[];
  Game2answerList: readonly string[];
}

/** A morning before work, and an evening before a date. */
export const rounds: PickOrderData = {
  Game1: ['起床', '去上班', '拉', '吃包子', '洗手', '坐马桶', '提裤子', '擦'],
  Game2: ['放热水', '穿西裤', '穿秋裤', '穿皮鞋', '系鞋带', '擦干', '去约会', '泡澡'],
  Game1answerList: ['起床', '坐马桶', '拉', '擦', '提裤子', '洗手', '吃包子', '去上班'],
  Game2answerList: ['放热水', '泡澡', '擦干', '穿秋裤', '穿西裤', '穿皮鞋', '系鞋带', '去约会'],
};

/** How large a word's card is, and where the one with that number lies: two columns, from the top. */
export const CARD = [236, 100] as const;
export const seatOf = (k: number): [x: number, y: number] => [k % 2 ? 200 : -200, -160 - Math.floor(k / 2) * 140];
