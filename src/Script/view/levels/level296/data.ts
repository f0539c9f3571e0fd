/** What she says when somebody has woken her. */
export const BRIDE = '老公，你叫醒我干嘛？';
/** What the caption says of things that are tapped in vain. */
export const answers = {
  妹子: '呼……再睡五分钟……',
  被子: '被子长在她身上了，掀不动',
  柱子鸡: '站得太高，得拿东西打',
  罐子: '盖子拧死了，得打碎',
  鱼缸: '缸里的鱼噘着嘴，想亲谁？',
  空调: '没有遥控器，按不动',
  电视: '十二点了，她还没醒',
  工具箱: '箱子空了，就剩旁边那颗螺丝',
  拖鞋: '拖鞋也在等她下床',
};
