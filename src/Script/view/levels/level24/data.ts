import type { LinkPair } from '#script/view/kinds/DrawLines/LinkPairData.ts';

/** The first half of a saying, and the second, which only sounds like what follows from it. */
export const pairs: readonly LinkPair[] = [
  { left: '外甥打灯笼', right: '照旧', more: '\n照的是舅' },
  { left: '孔夫子搬家', right: '净是输', more: '\n净是书' },
  { left: '和尚打伞', right: '无法无天', more: '\n没头发没天' },
  { left: '小葱拌豆腐', right: '一清二白', more: '\n一青二白' },
  { left: '腊月的萝卜', right: '动了心', more: '\n冻了心' },
  { left: '梁山的军师', right: '无用', more: '\n人家叫吴用' },
  { left: '旗杆绑鸡毛', right: '好大胆子', more: '\n好大的掸子' },
  { left: '狗撵鸭子', right: '呱呱叫', more: '\n鸭子喊的' },
];

/** The comic’s partner has not turned up. */
export const remarks = ['去你的吧！哪儿挨哪儿啊！', '台下可要退票了！', '您这是捧哏还是拆台？'];
