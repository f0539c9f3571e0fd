/*
 * Plays the level through from the warning to the verdict and takes pictures on the way. The order
 * is the one the scenes demand, and things are found by their node names.
 */
import { walk } from '#workbench';

export default walk(async (p) => {
  const tap = async (...things: string[]): Promise<void> => {
    for (const thing of things) await p.tap(thing);
  };
  /** A close look is left by a tap beside what it shows. */
  const leave = (look: string) => p.tap(p.beside(look, 0, 250));
  await p.tap('是');
  await p.wait(1);
  await tap('门', '寻人启事', '消防栓');
  await p.shot('landing');
  await tap('小脚印', '备用钥匙');

  await p.waitFor('客厅');
  // Waits until the dark cover, 1 s and a 0.5 s fade, is gone.
  await p.wait(1.6);
  await p.shot('living room');
  await tap('阳台', '掉落的鞋子');
  await p.shot('balcony');
  await leave('阳台UI');
  await tap('撕开的合影', '蜡笔画', '打开的电视', '新闻', '生日蛋糕');

  await p.waitFor('卧室');
  await p.shot('bedroom');
  // 分手信 needs its layer's name, as the opened page is called the same.
  await tap('床上的行李箱', '卧室/分手信', '信', '点击窗户', '一只鞋', '点击窗户', '地上的人影');
  await p.shot('street');
  await leave('窗外UI');
  await tap('看床底', '奇怪的孩子们');
  await p.wait(0.5);
  await p.shot('under the bed');
  await leave('床底界面');
  await p.drag('旺财炸毛', '拖狗子点');
  await tap('旺财炸毛', '看床底', '诡异的玩偶');
  await leave('床底界面');
  await p.wait(2.5);
  await p.drag('衣柜钥匙', '锁住的衣柜');
  await p.shot('found');
  await p.wait(1.6);
  await p.shot('verdict');
  await p.tap('判决');
});
