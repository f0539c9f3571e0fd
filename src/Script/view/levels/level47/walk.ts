/*
 * Follows questions 1, 3, 7 and 9 to the verdict, taking shots on the way.
 */
import { walk } from '#workbench';

export default walk(async (p) => {
  await p.tap('startView');
  await p.wait(0.4);
  await p.shot('words');
  await p.tap('answerFather/三五年');
  await p.wait(0.4);
  await p.shot('pictures');
  await p.tap('answerFather/手机');
  await p.wait(0.4);
  await p.shot('three');
  await p.tap('answerFather/内存已满');
  await p.tap('answerFather/奶茶');
  // Falls between the start of the spin at 2.3 and the next text at 4.6.
  await p.wait(3.2);
  await p.shot('spin');
  await p.waitFor('goodBtn');
  await p.wait(0.6);
  await p.shot('city');
  await p.tap('badBtn');
  await p.wait(0.5);
  await p.shot('word');
});
