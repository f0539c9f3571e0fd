import type { Messages } from '#script/view/kinds/TypoHunt/TypoQuestData.ts';

/** "A" is a stranger, "B" the grandmother. */
export const messages: Messages = [
  ['A', '奶奶，是我呀！'],
  ['B', '你是哪位？'],
  ['A', '您最乖的孙子！'],
  ['A', '我出车货{祸}了，'],
  ['A', '急需五万药废{费}！'],
  ['B', '伤得重不重？'],
  ['A', '已经不醒{省}人事！'],
  ['B', '那是谁在打字？'],
  ['A', '真的刻不容暖{缓}！'],
  ['A', '我走头{投}无路了，'],
  ['A', '千万不要抱{报}警！'],
  ['B', '我可是教语文的'],
  ['B', '错字各抄一百遍'],
  ['A', '我再也不赶{敢}了！'],
];

/** She marks it as she would an essay. */
export const remarks = {
  货: '我看你是个假货！',
  废: '净说废话！',
  醒: '该醒醒的是你！',
  暖: '想暖和？局里有暖气。',
  头: '回头是岸，孩子！',
  抱: '警察可不让你抱！',
  赶: '赶紧去自首！',
  miss: '这个字没错，坐下！',
};
