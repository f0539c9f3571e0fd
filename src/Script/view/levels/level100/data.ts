import type { LinkPair } from '#script/view/kinds/DrawLines/LinkPairData.ts';

/** Names in the master’s diary, and the things that were called so of old. */
export const pairs: readonly LinkPair[] = [
  { left: '竹夫人', right: '竹编抱枕', more: '\n抱着凉快' },
  { left: '汤婆子', right: '暖脚壶', more: '\n灌的是热水' },
  { left: '孔方兄', right: '铜钱', more: '\n藏在鞋底' },
  { left: '狸奴', right: '猫', more: '\n它才是主子' },
  { left: '婵娟', right: '月亮', more: '\n远在天边' },
  { left: '杜康', right: '酒', more: '\n偷喝三坛' },
  { left: '无肠公子', right: '螃蟹', more: '\n已经蒸了' },
  { left: '不夜侯', right: '茶', more: '\n喝了睡不着' },
];

/** His wife has read it. */
export const remarks = ['还敢编！搓衣板伺候！', '你跟老爷是一伙的吧？', '对不上！接着跪！'];
