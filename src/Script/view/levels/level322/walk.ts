import { findClues } from '#script/view/kinds/StagedClue/walk.ts';
import { walk } from '#workbench';

export default walk(async (p) => {
  await p.wait(2.2);
  await p.shot('notice');
  await p.waitFor('prop1');
  await p.wait(1.1);
  await findClues(p, '费用单', '合照', '怀表', '病危通知');
  await p.shot('ward');
  await p.waitFor('手机特写/继续');
  await p.shot('phone');
  await p.tap('手机特写');
  await p.wait(6.2);
  await findClues(p, '催婚短信', '果篮', '断角眼镜', '手串');
  await p.shot('son');
  await p.waitFor('茧手X');
  await findClues(p, '保健品', '破衣服', '小孩子', '茧手');
  await p.waitFor('给儿子');
  await p.shot('choice');
  await p.tap('花瓶小');
  await p.wait(1);
  await p.shot('news');
});
