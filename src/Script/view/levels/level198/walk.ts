/*
 * Rubs three times first, since the hidden ace needs that, then taps the finds, the remote die
 * last.
 */
import { walk } from '#workbench';

export default walk(async (p) => {
  for (let i = 0; i < 3; i++) await p.tap('点击搓牌');
  await p.wait(1);
  await p.shot('rubbing');
  for (const odd of ['梁上君子', '蓝牙耳机', '潜望镜', '科技眼镜', '三只手', '袖里藏牌', '五张A', '记号牌'])
    await p.tap(odd);
  await p.tap('特异功能搓牌');
  await p.shot('ace');
  await p.tap('遥控骰子');
});
