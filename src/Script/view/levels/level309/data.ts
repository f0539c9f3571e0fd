export const ingredients = [
  '猪', '尼克号', '喜', '排骨', '可乐', '佛像', '丸子', '水晶球', '牛奶', '猪肉', '竹子', '墙', '白糖', '开水瓶', '虾', '螃蟹', '酒', '鱼', '鸡翅',
] as const; // biome-ignore format: a list

/** A dish, and the two things of which the pot makes it. */
export type DishRecipe = readonly [dish: string, ...pair: (typeof ingredients)[number][]];

export const recipes = [
  ['烤乳猪', '猪', '牛奶'],
  ['水晶虾仁', '虾', '水晶球'],
  ['四喜丸子', '喜', '丸子'],
  ['醉蟹', '螃蟹', '酒'],
  ['糖醋排骨', '白糖', '排骨'],
  ['水煮肉片', '开水瓶', '猪肉'],
  ['可乐鸡翅', '可乐', '鸡翅'],
  ['鱼香肉丝', '鱼', '尼克号'],
  ['佛跳墙', '佛像', '墙'],
] as const satisfies readonly DishRecipe[];

/** The dish that needs no pot: bamboo, and a boy who has earned it. */
export const HIDING = '竹笋炒肉';
export type Dish = (typeof recipes)[number][0] | typeof HIDING;
