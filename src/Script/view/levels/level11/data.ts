import type { Messages } from '#script/view/kinds/TypoHunt/TypoQuestData.ts';

/** "A" is a stranger, "B" the grandmother. */
export const messages: Messages = [
  ['A', '奶奶，我是您孙子！'],
  ['B', '哪个孙子？'],
  ['A', '最孝顺的那个！'],
  ['A', '我出车货{祸}了，'],
  ['A', '急需五万元医药废{费}！'],
  ['B', '伤得重不重？'],
  ['A', '已经不醒{省}人事了！'],
  ['B', '那是谁在打字？'],
  ['A', '别问了，刻不容暖{缓}！'],
  ['A', '快把钱转到我帐{账}户，'],
  ['A', '千万不要抱{报}警！'],
  ['B', '奶奶教了一辈子语文'],
  ['B', '先把错字抄一百遍！'],
  ['A', '奶奶，我再也不赶{敢}了'],
];

/** She marks it as she would an essay. */
export const remarks = {
  first: '往上拉，后面还有呢。',
  货: '我看你是个假货！',
  废: '净说废话！',
  醒: '该醒醒的是你！',
  暖: '想暖和？局里有暖气。',
  帐: '你住帐篷里呀？',
  抱: '警察可不让你抱！',
  赶: '赶紧去自首！',
  miss: '这个字没错，坐下！',
};
