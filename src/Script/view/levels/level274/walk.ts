/*
 * Finds all ten by script and takes two screenshots.
 */
import { walk } from '#workbench';

export default walk(async (p) => {
  for (const odd of ['口红画墙', '神仙作业', '二哈拆家', '天花板', '手机']) await p.tap(odd);
  // Outlasts the 0.5 s before 弄坏天花板 appears.
  await p.wait(0.6);
  await p.shot('chat');
  // Closing the page is itself the find 表情包轰炸.
  await p.tap('手机屏幕');
  await p.tap('弄坏天花板');
  await p.shot('ceiling');
  for (const odd of ['给电脑洗澡', '书排错了', '地砖贴反', '蛋糕挖心', '悬崖咖啡']) await p.tap(odd);
});
