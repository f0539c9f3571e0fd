/** The data file of riddles that are spoken; all three tables go by the answer. */
export interface SpokenRiddleData {
  /** The riddles in the order in which they are asked, and the armature that is the clue of each; '' is none. */
  answerList: Readonly<Record<string, string>>;
  /** How long each takes to say. */
  soundTime: Readonly<Record<string, number>>;
  /** Its words, for those who play without sound. */
  answerShow: Readonly<Record<string, string>>;
}

/** What 口 tells of himself. Each riddle names the part that he takes on, and what comes of it. */
export const riddles = {
  咬: '我交了个朋友，\n见面就给他一口！',
  吵: '都叫我少说两句，\n我偏要拿大喇叭！',
  问: '我往门里一站，\n就是十万个为什么！',
  困: '吞了一根木头，\n眼皮就开始打架……',
  吐: '月底只能吃土，\n吃完就后悔了，呕！',
  叹: '又是星期一，\n又要上班了，唉……',
  囱: '头顶翘根毛，\n天天蹲在屋顶冒烟！',
  圆: '吞下一名员工，\n胖得棱角都没了！',
};
export type Answer = keyof typeof riddles;
