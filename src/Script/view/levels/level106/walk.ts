/*
 * Taps the ten odd names in two halves, with a picture taken between.
 */
import { walk } from '#workbench';

export default walk(async (p) => {
  // These five hang on the two upper floors.
  for (const odd of ['腊袜子', '辣椒鞭炮', '番茄灯笼', '耳机结', '晾外孙']) await p.tap(odd);
  await p.wait(1);
  await p.shot('half');
  for (const odd of ['中秋横幅', '胖到了', '春联', '倒立门神', '圣诞财神']) await p.tap(odd);
});
