/*
 * Walks through the level by taps and drags and takes pictures on the way. The waits matter: the
 * blow is shot 0.3 s into the swing, the hurt head 0.7 s later.
 */
import { walk } from '#workbench';

export default walk(async (p) => {
  await p.tap('大嫂');
  await p.tap('窗户');
  await p.wait(0.3);
  await p.shot('nobody');
  await p.wait(2);
  await p.drag('锤子', '地砖');
  await p.wait(1.2);
  await p.shot('card');
  await p.tap('金卡');
  await p.drag('锤子', '大哥头');
  await p.wait(0.3);
  await p.shot('blow');
  await p.wait(0.7);
  await p.shot('hurt');
  await p.drag('男士钱包', '窗户');
  await p.wait(1.2);
  await p.shot('gift');
  await p.tap('大哥的馈赠');
  await p.tap('抽屉');
  await p.shot('drawer');
  for (const clue of ['男士金项链', '纹身贴', '粉丝灯牌', '增高鞋垫', '实习工牌', '催收小抄', '闺女书包', '存钱罐'])
    await p.tap(clue);
});
