/*
 * Plays the level through in one fixed order of taps, drags and swipes, taking pictures of some
 * scenes between them. The waits are fixed numbers, so a scene that grows longer needs a longer
 * wait here.
 */
import { walk } from '#workbench';

export default walk(async (p) => {
  /** Watches a scene of so many seconds, and keeps a picture of one moment of it. */
  const watch = async (name: string, at: number, seconds: number) => {
    await p.wait(at);
    await p.shot(name);
    // With at 2 and seconds 4 this waits another 2.3, the last 0.3 being slack before the next
    // step.
    await p.wait(seconds - at + 0.3);
  };
  await p.waitFor('妹子');
  await p.wait(0.8);
  await p.tap('电视柜抽屉/把手');
  await p.tap('床头柜抽屉/把手');
  await p.drag('遥控器', '空调');
  await watch('cold', 2, 4);
  await p.drag('青蛙', '鱼缸');
  await watch('frog', 3, 5);
  await p.drag('螺丝', '粉饼');
  await watch('noodles', 1, 2.5);
  await p.swipe('绳子', 0, -120);
  await watch('light', 1, 2.7);
  await p.swipe('窗户', 120, 0);
  await watch('noise', 1.15, 3);
  await p.drag('content/筋膜枪', '床');
  await p.wait(2.3);
  await p.drag('弹弓', 'content/罐子');
  await watch('bites', 4.6, 6);
  await p.drag('弹弓', '柱子鸡');
  await p.wait(1.6);
  await p.drag('羽毛A', '妹子');
  await p.wait(4);
  await p.shot('bride');
});
