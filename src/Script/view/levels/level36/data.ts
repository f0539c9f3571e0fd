import type { Lesson } from '#script/view/kinds/DrawSteps/DrawStepData.ts';

/** The master hands on his last trick, as a matchstick man. */
export const lesson: Lesson = {
  character: '六',
  steps: [
    ['第一式，灵魂出窍：\n高处斜画一小道，当脑袋', [1]],
    ['第二式，一马平川：\n双臂伸成一条线，别碰脑袋', [2]],
    ['第三式，左腿离家出走：\n往左下踢，不许连着胳膊', [3]],
    ['第四式，右腿另立门户：\n往右下蹬，跟谁也不挨着', [4]],
  ],
  answers: '大文火立六',
};
