/*
 * Plays the level through in two halves of five finds, with a screenshot between them.
 */
import { walk } from '#workbench';

export default walk(async (p) => {
  for (const odd of ['棉鞋', '浴霸跳台', '暖宝宝', '电热毯', '肉色秋衣']) await p.tap(odd);
  await p.wait(1);
  await p.shot('half');
  for (const odd of ['热水袋泳帽', '热得快', '企鹅代游', '暖气片', '水下火锅']) await p.tap(odd);
});
