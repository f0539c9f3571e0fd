import type { LinkPair } from '#script/view/kinds/DrawLines/LinkPairData.ts';

/** How a guest is related, and what to call them. */
export const pairs: readonly LinkPair[] = [
  { left: '妈妈的婆婆', right: '奶奶', more: '\n又瘦了！' },
  { left: '爸爸的岳父', right: '外公', more: '\n背首诗听听' },
  { left: '奶奶的女儿', right: '姑姑', more: '\n考了第几？' },
  { left: '外婆的儿子', right: '舅舅', more: '\n正月别剃头' },
  { left: '叔叔的妻子', right: '婶婶', more: '\n表演个节目' },
  { left: '姨妈的女儿', right: '表姐', more: '\n别问我对象' },
  { left: '伯父的儿子', right: '堂哥', more: '\n送你套卷子' },
  { left: '爸爸的独子', right: '我自己', more: '\n白磕一个头' },
];

/** Mother stands by. */
export const remarks = ['这孩子，辈分都叫乱了！', '红包又缩回去了！', '别笑，他平时不这样……'];
