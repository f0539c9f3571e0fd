import type { Chore } from '#script/view/kinds/TidyUp/chores.ts';

/** What she may find. */
export const chores = {
  墙里藏钱: [0, '大宝，墙里怎么长出钱了？你给我解释解释！', 4.3],
  拖鞋藏钱: [0, '你这拖鞋还挺别致啊，没收！', 2.5],
  空调外机藏钱: [0, '你在家吹空调都能吹出钱来？没收', 3],
  没有完成目标: [0, '你背着我藏了这么多钱？没收~', 2.5],
} satisfies Record<string, Chore>;

/** So many stacks lie on the bed, and so many of them can be spent on the game and the live stream together. */
export const [STACKS, SPENDS] = [15, 5];

export const MASSEUR = '谁点的一条龙服务啊？';
/** For the first gift and for all after the third; for the second; for the third. */
export const thanks = [
  '感谢大哥送的礼物！',
  '感谢大哥送的火箭，老板大气',
  '感谢的哥哥送的嘉年华，爱你哟！比心',
] as const;
