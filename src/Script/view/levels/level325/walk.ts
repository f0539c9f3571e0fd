/*
 * Plays the level to its good ending and takes a picture at each turn of the story.
 */
import { findClues } from '#script/view/kinds/StagedClue/walk.ts';
import { walk } from '#workbench';

/**
 * The waits of 3.5 and 3.3 s outlast the 6.5 s of class and black screen. The swipe of -90 exceeds
 * the 50 the right hand needs.
 */
export default walk(async (p) => {
  await p.waitFor('stage1/click');
  await p.shot('opening');
  await p.tap('stage1/click');
  await p.wait(3.5);
  await p.shot('class');
  await p.wait(3.3);
  await findClues(p, '寻人启事', '补丁衣服', '破鞋', '波浪鼓');
  await p.tap('stage2/蛇皮袋');
  await p.shot('poor');
  await findClues(p, '镜子');
  await p.waitFor('prop2');
  await p.wait(0.3);
  await p.shot('rich');
  await findClues(p, '报纸', '怀表', '录取通知书', '白发', '法拉利');
  await p.wait(1.2);
  await p.shot('choice');
  await p.swipe('手2', -90, 0);
  await p.shot('joined');
  await p.waitFor('stage3/click');
  await p.shot('family');
  await p.tap('stage3/click');
});
