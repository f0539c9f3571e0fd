export const ziStr = ['鼠', '牛', '虎', '兔', '龙', '蛇', '马', '羊', '猴', '鸡', '狗', '猪'] as const;
export const TIGER = 3;

/** The five prizes that a ticket may hide, each with the riddle that is printed on it. */
export const RIDDLES = {
  三羊开泰: '中奖的羊太孤单，送两只去作伴',
  二龙戏珠: '两条龙，都惦记着那只宝箱',
  四马难追: '马屁挨个拍，看它跑不跑',
  五虎上将: '中奖的虎点将，四只都去报到',
  鸡犬不宁: '鸡和狗一碰面，准能闹翻天',
};
export type SpecialPrize = keyof typeof RIDDLES;

/** An animal, and what it may pay when it wins. */
export interface ItemType {
  id: number;
  name: string;
  Price: readonly number[];
}
export interface Ticket {
  /** The winning animal, and those under the cover. */
  rightId: number;
  disposition: readonly number[];
  /** The animals that can be touched once they are free; -1 is the winning symbol itself. */
  specialId?: readonly number[];
  special?: SpecialPrize;
}

export const typeData: ItemType[] = ziStr.map((name, i) => ({
  id: i + 1,
  name,
  Price: i + 1 === TIGER ? [50_000, 80_000] : [20, 30, 50],
}));

const ids = (animals: string): number[] =>
  [...animals].map((name) => typeData.find((type) => type.name === name)?.id ?? -1);
/** In `loose`, "奖" is the winning symbol. */
const ticket = (wins: string, animals: string, special?: SpecialPrize, loose = ''): Ticket => ({
  rightId: ids(wins)[0] as number,
  disposition: ids(animals),
  ...(special && { special, specialId: ids(loose) }),
});

export const gameData = [
  ticket('猪', '猪鼠牛兔蛇猴'),
  ticket('羊', '羊羊牛鼠鸡猴', '三羊开泰', '羊'),
  ticket('兔', '鼠牛蛇猴狗猪'),
  ticket('蛇', '龙龙兔鼠猪牛', '二龙戏珠', '龙'),
  ticket('牛', '马马马马猴兔', '四马难追', '马'),
  ticket('虎', '虎虎虎虎兔猪', '五虎上将', '虎'),
  ticket('鸡', '狗猴蛇鼠羊牛', '鸡犬不宁', '奖狗'),
];
