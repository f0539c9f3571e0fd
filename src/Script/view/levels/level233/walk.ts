/*
 * Plays one level through its named nodes, tapping and dragging in a fixed order, with pauses
 * between steps and four screenshots on the way.
 */
import { walk } from '#workbench';

export default walk(async (p) => {
  await p.wait(1.7);
  await p.shot('stuck');
  await p.tap('小伙');
  await p.tap('马桶');
  await p.drag('锤子', '马桶');
  await p.wait(2.6);
  await p.drag('泡沫水', '大嫂手');
  await p.wait(5.5);
  await p.shot('carried');
  await p.wait(4);
  await p.drag('冻鱼', '车盖');
  await p.shot('pond');
  for (let hit = 0; hit < 3; hit++) await p.drag('showImg/石头', '车轮');
  await p.wait(0.6);
  await p.drag('救生衣', '大嫂水里');
  await p.drag('车轮', '大叔');
  await p.wait(0.5);
  await p.shot('saved');
});
