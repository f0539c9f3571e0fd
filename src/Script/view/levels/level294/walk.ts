/*
 * Plays level 294 by simulated touch, settling the chores one after another, then calls the wife
 * and takes pictures on the way. The fridge doors are opened before the drops and shut again
 * afterwards, because its two chores count only behind shut doors.
 */
import { walk } from '#workbench';

export default walk(async (p) => {
  const tap = async (item: string): Promise<void> => {
    await p.bringIntoView(item);
    await p.tap(item);
  };
  const carry = async (item: string, to: string): Promise<void> => {
    await p.bringIntoView(item);
    await p.drag(item, to);
    // Outlasts the one second that feeding, washing and refilling take.
    await p.wait(1.1);
  };
  await tap('点击电脑屏幕');
  await p.shot('stream');
  await p.tap('点击关闭电脑跳舞');
  await carry('移动菜', '点击朋友姿势1/菜');
  await carry('移动锅', '灶台锅');
  await tap('点击厕所关');
  for (const pose of [1, 2, 3]) await tap(`点击朋友姿势${pose}`);
  await p.shot('kitchen');
  await tap('点击厕所儿子');
  await carry('移动啤酒', '移动灶台啤酒');
  for (const door of ['上', '下']) await tap(`点击冰箱打开${door}`);
  await carry('移动灶台啤酒', '冰箱/啤酒水');
  await carry('移动朋友姿势4', '冰箱/朋友');
  await p.shot('fridge');
  for (const door of ['上', '下']) await tap(`点击冰箱打开${door}`);
  await carry('移动碗筷脏', '灶台碗');
  await p.bringIntoView('移动拖把');
  await p.shot('sofa');
  await carry('移动巴掌拍', '脸');
  await carry('移动拖把', '桌上水渍');
  await carry('移动拖把', '地面水渍');
  await p.down('移动朋友1');
  // Longer than HEAVE (0.5 s), or the friend would not follow the finger.
  await p.wait(0.6);
  await p.move('窗户');
  await p.up();
  await p.tap('addGet');
  await p.wait(0.6);
  await p.shot('wife');
});
