/*
 * Cooks all five recipes first, then eats five dishes and four, photographing him after each
 * growth, and ends with the tenth.
 */
import { walk } from '#workbench';

export default walk(async (p) => {
  await p.drag('肥肠', '榨汁机');
  await p.drag('澳洲牛扒', '麻辣小龙虾');
  await p.drag('小黄鸭', '柠檬茶');
  await p.drag('乌梅子酱', '三文鱼刺身');
  await p.drag('玛莎拉酱', '蛋炒饭');
  await p.shot('sauce');
  // The last squeeze needs 1 second and its fade another 0.5.
  await p.wait(2);
  await p.shot('cooked');
  for (const dishes of [
    ['九转大肠', '鱼子酱', '干净又卫生的炒饭', '鸭屎香柠檬茶', '澳龙'],
    ['佛跳墙', '雪蟹', '生蚝', '冰淇淋'],
  ]) {
    for (const dish of dishes) {
      await p.tap(dish);
      await p.wait(0.3);
    }
    await p.wait(1.9);
    await p.shot(`grown${dishes.length}`);
  }
  await p.tap('鹅肝');
});
