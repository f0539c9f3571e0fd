/*
 * Plays through the ten finds, with pictures of the open page and of the digging.
 */
import { walk } from '#workbench';

export default walk(async (p) => {
  for (const odd of ['无人机放羊', '机器人插秧', '梯田扶梯', '水牛充电', '网店']) await p.tap(odd);
  await p.wait(0.3);
  await p.shot('page');
  await p.tap('新农村网页');
  for (let i = 0; i < 3; i++) {
    await p.tap('挖石油');
    await p.wait(0.3);
    if (i < 2) await p.shot(`blow${i}`);
    // Together with the 0.3 before, 0.8 seconds pass, longer than a blow of 0.7, so the next tap
    // counts.
    await p.wait(0.5);
  }
  await p.shot('oil');
  for (const odd of ['挖石油', '跑车耕地', '光伏葵花', '公鸡打卡', '猪敷面膜']) await p.tap(odd);
});
