import { walk } from '#workbench';

export default walk(async (p) => {
  for (const odd of ['兔飞猛进', '扬眉兔气', '动如脱兔', '兔豆', '玉兔', '兔槽']) await p.tap(odd);
  await p.wait(1);
  await p.shot('half');
  for (const odd of ['兔豪', '狡兔三窟', '不吃窝边草', '龟兔赛跑', '兔死狐悲', '兔司']) await p.tap(odd);
});
