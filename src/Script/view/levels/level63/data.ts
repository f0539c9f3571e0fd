import type { Messages } from '#script/view/kinds/TypoHunt/TypoQuestData.ts';

/** "A" is Hou Yi on the earth, "B" Chang'e on the moon. */
export const messages: Messages = [
  ['A', '我的仙丹呢？'],
  ['B', '当成糖豆吃了。'],
  ['A', '那可是双人分{份}！'],
  ['B', '人家也很委曲{屈}。'],
  ['A', '快回来团园{圆}！'],
  ['B', '买不到反{返}程票。'],
  ['A', '那边住得惯吗？'],
  ['B', '独栋大别野{墅}～'],
  ['B', '就是有点寂莫{寞}，'],
  ['B', '幸亏有吴刚。'],
  ['A', '吴刚是谁？！'],
  ['B', '砍树的临{邻}居呀。'],
  ['A', '看我一剑{箭}射过去'],
  ['B', '月亮可就一个！'],
];

/** The jade rabbit has got hold of her phone. */
export const remarks = {
  分: '这下真要分了！',
  曲: '她刚还在哼小曲！',
  园: '他还想来逛公园？',
  反: '反正她也没去买。',
  野: '确实是荒郊野外。',
  莫: '莫非我不算个伴？',
  临: '吴刚大难临头了！',
  剑: '气得兵器都拿错了！',
  miss: '没错，别急红了眼！',
};
