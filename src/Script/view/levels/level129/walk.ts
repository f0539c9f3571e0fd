/*
 * Taps the twelve finds by name, with a picture taken after the first six.
 */
import { walk } from '#workbench';

export default walk(async (p) => {
  for (const odd of ['投币望织女', '付费流星', '月亮招租', '娃要补票', '王母收费站', '织女带货']) await p.tap(odd);
  await p.shot('half');
  for (const odd of ['喜鹊计步费', '老牛停车费', '天价玫瑰', '星星论斤卖', '瓶装银河', '同心锁摊']) await p.tap(odd);
});
