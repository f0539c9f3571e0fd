import { walk } from '#workbench';

export default walk(async (p) => {
  for (const odd of ['旱鸭子', '猪鼻插葱', '披羊皮的狼', '掸子孔雀', '充气企鹅']) await p.tap(odd);
  await p.swipe('老虎', 120, 0);
  await p.wait(0.9);
  await p.shot('torn');
  for (const odd of ['纸老虎', '绿胶鞋', '水管蛇', '刷漆斑马', '指鹿为马']) await p.tap(odd);
});
