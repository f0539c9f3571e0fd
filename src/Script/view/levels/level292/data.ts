/** What the cleaner thinks of each odd thing in the corridor. */
export const corridor = {
  点击水渍: '倒这么多水，又要我拖干净。',
  点击鞋子: '这客人素质真低，鞋都不放进去。',
  点击门锁: '太粗鲁了，门都给整坏了。',
};
/** The same in the room, in the order in which they lie. The last word is the boss's. */
export const room: Record<string, string> = {
  透视浴缸: '啊~怎么这么多血？',
  透视木工锯: '这是锯子？客人去哪了？',
  透视枕头: '真够邋遢的，脸也不洗，这么大个脸印。',
  透视手: '既然被你发现了，就别走了吧。',
  透视注射器: '咦，这注射器是干嘛的？',
  透视酒杯: '真气人，什么素质。',
  透视麻绳: '这客人好奇怪啊。',
  透视电视: '这动静也太大了吧！',
  透视鞭子: '这是干嘛的。',
};
export const HAND = '透视手';
/** With the first of these the music begins. */
export const alarming = ['透视鞭子', '透视浴缸', '透视木工锯'];

export const OPENING = '老板这么晚还让我来房间。真是可恶。';
export const WELCOME = '你来啦？打扫完了吗？';
export const LAUGH = '哈哈哈哈哈哈哈哈哈';
