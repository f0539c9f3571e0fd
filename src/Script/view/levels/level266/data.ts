import type { Chore } from '#script/view/kinds/TidyUp/chores.ts';

/** What she may find. */
export const chores = {
  墙里藏钱: [0, '大宝，墙里怎么长出钱了？你给我解释解释！', 4.3, '墙上这么大个洞，快拿出来！'],
  拖鞋藏钱: [0, '你这拖鞋还挺别致啊，没收！', 2.5, '鞋都撑成这样了，快拿出来！'],
  空调外机藏钱: [0, '你在家吹空调都能吹出钱来？没收', 3, '一开空调就吹出来了，快拿走！'],
  没有完成目标: [0, '你背着我藏了这么多钱？没收~', 2.5],
} satisfies Record<string, Chore>;

/** So many stacks lie on the bed, and so many of them can be spent on the game and the live stream together. */
export const [STACKS, SPENDS] = [15, 5];

/** What he says himself. */
export const asides = {
  西瓜: '上半个瓜还没盖回去呢',
  半满: '先别盖，瓜里还能塞！',
  整瓜: '整个的瓜塞不进，先切开',
  冰箱: '冰箱门还没打开呢',
  拖鞋: '塞鞋里？一抬脚就露馅！',
  羊肉卷: '盒子满着呢，羊肉先倒掉',
  插座: '插座后头是空的，先推开',
  暗格: '这块地板松了，先撬开',
  马桶: '马桶盖还没掀开呢',
  老婆: '她盯着我呢，不敢塞！',
  搓衣板: '别碰它，膝盖疼！',
  电饭煲: '她天天做饭，一揭锅就露馅',
  空调: '太高了，我够不着',
  家规: '这上头写着呢，工资上交！',
  钟: '时间就是金钱，它不缺！',
};

export const MASSEUR = '谁点的一条龙服务啊？';
/** For the first gift and for all after the third; for the second; for the third. */
export const thanks = [
  '感谢大哥送的礼物！',
  '感谢大哥送的火箭，老板大气',
  '感谢的哥哥送的嘉年华，爱你哟！比心',
] as const;
