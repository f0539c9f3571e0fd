/*
 * Plays the level through, six false instruments before the screenshot and six after.
 */
import { walk } from '#workbench';

export default walk(async (p) => {
  for (const odd of ['锅盖镲', '衣架三角铁', '西瓜定音鼓', '皮搋子小号', '花洒萨克斯', '大葱长笛']) await p.tap(odd);
  await p.shot('half');
  for (const odd of ['暖气手风琴', '拉面竖琴', '火腿提琴', '球拍吉他', '麻将钢琴', '油条指挥棒']) await p.tap(odd);
});
