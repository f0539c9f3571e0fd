import type { Lesson } from '#script/view/kinds/DrawSteps/DrawStepData.ts';

/** Father is asleep in a white vest, and little brother has found a pen. */
export const lesson: Lesson = {
  character: '完',
  steps: [
    ['嘘——在爸爸胸口上方，\n斜着画一小段葱花', [1]],
    ['葱花下面扣一个宽锅盖，\n两头都往下弯', [2, 3]],
    ['锅盖下横放两根筷子，\n上面短，下面长', [4, 5]],
    ['长筷子长出两条腿：\n左腿开溜，右腿跪下翘脚尖', [6, 7]],
  ],
  answers: '宗元玩完穴',
};
