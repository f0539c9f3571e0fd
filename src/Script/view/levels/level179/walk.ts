/*
 * Plays the level to its end, finding all twelve things and taking two pictures on the way.
 */
import { walk } from '#workbench';

export default walk(async (p) => {
  await p.tap('电子打卡机');
  // Already found, the reader now opens the keypad.
  await p.tap('电子打卡机');
  for (const key of ['9', '9', '6']) await p.tap(key);
  await p.shot('keypad');
  // Beside the pad lies the backdrop, which closes it.
  await p.tap(p.beside('打卡机按键', 0, -520));
  await p.tap('工作证');
  await p.drag('工作证动', '电子打卡机');
  await p.waitFor('服务台');
  await p.tap('袖子'); // the same tap finds what is in it
  await p.shot('open');
  for (const odd of ['服务台', '先进集体', '云盘', '天鹅快递', '千里眼']) await p.tap(odd);
  for (const odd of ['月老牵网线', '龙王饮水机', '延迟退休', '财神收款码']) await p.tap(odd);
});
