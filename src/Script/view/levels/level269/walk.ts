/*
 * Taps all twelve answers, six before the screenshot and six after it.
 */
import { walk } from '#workbench';

export default walk(async (p) => {
  for (const odd of ['夫妻肺片', '蚂蚁上树', '过桥米线', '叫花鸡', '虎皮尖椒', '松鼠鱼']) await p.tap(odd);
  await p.wait(1);
  await p.shot('half');
  for (const odd of ['拍黄瓜', '驴打滚', '老婆饼', '狮子头', '麻将拌面', '手抓饼']) await p.tap(odd);
});
