/*
 * Taps all ten lies by name, with a screenshot after five.
 */
import { walk } from '#workbench';

export default walk(async (p) => {
  for (const odd of ['花盆藏钱', '加班打游戏', '背书玩手机', '戒酒藏酒', '减肥吃蛋糕']) await p.tap(odd);
  await p.shot('half');
  for (const odd of ['球砸花瓶', '金鱼进猫嘴', '被子画地图', '腿疼跳舞', '狗替我吃菜']) await p.tap(odd);
});
