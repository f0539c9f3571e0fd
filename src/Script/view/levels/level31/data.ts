import type { Lesson } from '#script/view/kinds/DrawSteps/DrawStepData.ts';

/** A girl on the beach knows where the treasure lies. */
export const lesson: Lesson = {
  character: '挖',
  steps: [
    ['左边插一根带钩的长铲子，\n拦腰画一横，下面再一挑', [1, 2, 3]],
    ['右上角盖一个扁屋顶，\n顶上竖一根小天线', [4, 5, 6]],
    ['屋檐底下，\n贴两撇八字胡', [7, 8]],
    ['胡子下面游来一只鸭子，\n一笔画完，长得像个2', [9]],
  ],
  answers: '控拧挖按鸭',
};
