/*
 * Walks through the level and takes shots on the way. The order counts: the news must play before
 * the set can be pushed, and that uncovers the code the phone needs.
 */
import { strike } from '#script/view/kinds/DebtLevel/safe/walk.ts';
import { walk } from '#workbench';
import { CODE } from './data.ts';

export default walk(async (p) => {
  const putAway = async (closeUp: string): Promise<void> => {
    await p.waitFor(closeUp);
    await p.wait(0.6);
    await p.shot('close');
    await p.tap(closeUp);
  };
  await p.tap('假新闻');
  await putAway('电视');
  await p.swipe('电视机', 100, 0);
  await strike(p, '地砖', '老板头');
  await p.tap('抽屉');
  await p.shot('code');
  await p.tap('showImg/辞职报告');
  await putAway('诊断书');
  await p.tap('手机');
  await p.shot('phone');
  for (const digit of CODE) await p.tap(`按键/${digit}`);
  // Covers the second of reading and the boss's four-second walk, during which the screen is
  // locked.
  await p.wait(5.2);
  await p.tap('简历');
  await p.shot('resumes');
  await p.tap('牛/录用');
  await p.drag('画饼', '员工1');
  await p.wait(0.5);
  await p.shot('staffed');
  await p.tap('AI智能');
  for (let i = 0; i < 5; i++) await p.tap('天选打工人');
  await putAway('诊断书');
  await p.tap('showImg/眼圈发黑诊断书');
  await putAway('诊断书');
  await p.tap('关电闸');
  await p.wait(1.2);
  await p.shot('dark');
});
