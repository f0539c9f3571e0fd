import type { LinkPair } from '#script/view/kinds/DrawLines/LinkPairData.ts';

/** What people say at home, and what it means elsewhere. */
export const pairs: readonly LinkPair[] = [
  { left: '嘎哈', right: '干什么', more: '\n东北话' },
  { left: '巴适', right: '舒服', more: '\n四川话' },
  { left: '中', right: '行', more: '\n河南话' },
  { left: '恰饭', right: '吃饭', more: '\n湖南话' },
  { left: '埋单', right: '结账', more: '\n广东话' },
  { left: '阿拉', right: '我们', more: '\n上海话' },
  { left: '克里马擦', right: '快点', more: '\n陕西话' },
  { left: '颠儿了', right: '跑了', more: '\n北京话' },
];

/** What a fellow traveller thinks of it. */
export const remarks = ['老乡，你认错老乡了！', '越听越像外语……', '你再编，我就下车了！'];
