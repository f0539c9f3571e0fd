/** One grid to remember. */
export interface MemoryRound {
  xSize: number;
  ySize: number;
  /** So many cards show a picture. */
  answerCount: number;
  /** Which of `cardNameArray` they may show. */
  picList: readonly number[];
}

const SUITS = ['红桃', '黑桃', '方块', '梅花'] as const;
export const CHESSMEN = ['黑卒', '红兵', '黑将', '红帅', '红炮', '黑炮', '黑士', '红仕', '红相', '黑象', '黑车', '红车', '黑马', '红马']; // biome-ignore format: a list
export const BAMBOOS = ['幺鸡', '二条', '三条', '四条', '五条', '六条', '七条', '八条', '九条'];
export const cardNameArray = [...SUITS, ...CHESSMEN, ...BAMBOOS];

const placesOf = (names: readonly string[]): number[] => names.map((name) => cardNameArray.indexOf(name));

/** Without diamonds: they are called 方块 too, as the cards are when the player is told to remember them. */
const PLAIN = SUITS.filter((suit) => suit !== '方块');
/** Without those of which a game has only one. */
const MANY = CHESSMEN.filter((man) => man !== '黑将' && man !== '红帅');

export const mapDatas: MemoryRound[] = [
  { xSize: 3, ySize: 3, answerCount: 3, picList: placesOf(PLAIN) },
  { xSize: 3, ySize: 3, answerCount: 4, picList: placesOf(PLAIN) },
  { xSize: 4, ySize: 4, answerCount: 5, picList: placesOf(MANY) },
  { xSize: 4, ySize: 4, answerCount: 6, picList: placesOf(MANY) },
  { xSize: 5, ySize: 5, answerCount: 7, picList: placesOf(BAMBOOS) },
];

/** What the old man says after a wrong card, and after each round. */
export const remarks = {
  wrong: '年纪轻轻，记性还不如我！',
  1: '这局是让你的！',
  2: '扑克不算，换象棋！',
  3: '刚才风大，迷眼了！',
  4: '逼我拿出麻将！',
};
