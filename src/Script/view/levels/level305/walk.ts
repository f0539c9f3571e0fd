/*
 * Taps the twelve rabbits by name in two halves, with a screenshot between them.
 */
import { walk } from '#workbench';

export default walk(async (p) => {
  for (const odd of ['兔飞猛进', '玉兔', '龟兔赛跑', '扬眉兔气', '兔生兔长', '兔槽']) await p.tap(odd);
  await p.wait(1);
  await p.shot('half');
  for (const odd of ['守株待兔', '兔司', '兔豆', '不吃窝边草', '狡兔三窟', '兔豪']) await p.tap(odd);
});
