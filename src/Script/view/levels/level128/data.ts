import type { Remarks } from '#script/view/kinds/TypoHunt/TypoHunt.ts';

/** A year of hard work. */
export const report = [
  '尊敬的老板：',
  '今年我按步{部}就班，',
  '准时来，准时摸鱼。',
  '开会时全神惯{贯}注，',
  '梦里也名列前矛{茅}。',
  '同事夸我谈笑风声{生}，',
  '可工资总不径{胫}而走。',
  '明年我会再接再励{厉}，',
  '迫不急{及}待想要加薪！',
  '　　摸鱼部王小懒',
];

/** The boss takes every wrong character at its word. */
export const remarks: Remarks = {
  步: '部门的部！你哪个部门的？',
  惯: '开会睡觉，都是惯的！',
  矛: '带矛上班？你想造反？',
  声: '小声点！我听见了！',
  径: '工资没长腿，是你手快！',
  励: '不用激励，先干活！',
  急: '急也没用！',
  miss: '这个字没错，错的是你！',
  end: '错字没了，加薪也没了！',
};
