/*
 * Plays the level to its good ending and takes pictures on the way. The helper waits out each
 * scene plus 0.2 seconds, since the level is locked meanwhile. He goes out of the window before it
 * is patched, and the durian goes before the uniform.
 */
import { walk } from '#workbench';

export default walk(async (p) => {
  const fix = async (prop: string, target: string, seconds: number) => {
    await p.drag(prop, target);
    await p.wait(seconds + 0.2);
  };
  await p.waitFor('醉汉');
  await p.wait(0.8);
  await p.swipe('醉汉', 0, -100);
  await p.wait(0.6);
  await p.tap('坐垫');
  await fix('面饼', '破洞', 1.2);
  await p.shot('noodles');
  await p.wait(2);
  await fix('醉汉2', '破窗', 0.5);
  await fix('卷筒纸', '破窗', 0.5);
  // Named with its path because the stain has a child of the same name.
  await fix('content/抹布', '脏东西', 2);
  await fix('榴莲', '大妈', 1.7);
  await fix('空姐服', '大妈', 0.5);
  await fix('餐盘盖', '大妈空姐', 0.2);
  await p.shot('gong');
  await p.wait(1.3);
  await fix('胶水502', '座位', 1.7);
  await p.swipe('坐垫', 0, -330);
  await p.wait(0.7);
  await fix('content/螺丝刀', '铭牌', 1.5);
  await p.tap('机长证');
  await p.wait(0.4);
  await fix('bi', 'my', 1);
  await p.shot('licence');
  await p.wait(2.4);
  await p.shot('tidy');
  await p.tap('submit');
  await p.wait(1.2);
  await p.shot('pleased');
});
