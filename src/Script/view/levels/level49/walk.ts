/*
 * Walks through level 49 from the first find to the last, with pictures of the blow and what
 * follows.
 */
import { walk } from '#workbench';

export default walk(async (p) => {
  for (const odd of ['半空的门', '画的窗户', '吊扇削灯', '外机进屋', '淋浴插座', '80大锤']) await p.tap(odd);
  await p.wait(1);
  await p.shot('hammer');
  await p.drag('隐藏锤子', '墙');
  await p.wait(0.5);
  await p.shot('blow');
  // About 5 s after the drop: the wall broke at 4.2, and the dust fades only from 5.3.
  await p.wait(4.5);
  await p.shot('dust');
  // Past the 6 s for which the screen is locked, so the taps below count.
  await p.wait(1.5);
  await p.shot('hole');
  for (const odd of ['龙头太长', '撞墙楼梯', '刷漆没退路', '西瓜安全帽', '锯自己这头', '隔壁邻居']) await p.tap(odd);
});
