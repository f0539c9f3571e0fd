/*
 * Taps five finds, takes a picture, then taps the other five.
 */
import { walk } from '#workbench';

export default walk(async (p) => {
  for (const odd of ['小鸡炖蘑菇', '红枣人参汤', '温水煮青蛙', '粉条炖八戒', '清蒸蟹将']) await p.tap(odd);
  await p.shot('half');
  for (const odd of ['麻辣龙王', '盐水龟丞相', '番茄牛魔王', '唐僧泡茶', '涮羊大仙']) await p.tap(odd);
});
