/*
 * Plays the level from the first prompt to the winning tap and takes screenshots on the way. The
 * order of taps follows the script: four windows with the curtain before the shower, the fight,
 * seven things in the flat, the camera, the man, the phone.
 */
import { type Player, walk } from '#workbench';

/** Swings the telescope until it points at a thing, and taps that. */
async function spot(p: Player, thing: string): Promise<void> {
  for (let swings = 0; swings < 8; swings++) {
    const { x, y } = p.beside(thing, 0, 0);
    const far = Math.hypot(x, y);
    if (far < 120) break;
    // A drag covers at most 340, half on each side of the middle. For a thing at (600, 0) part is
    // about 0.283, so the drag runs from x 170 to -170 and brings it 340 nearer.
    const part = Math.min(1, 340 / far) / 2;
    await p.drag({ x: x * part, y: y * part }, { x: -x * part, y: -y * part });
  }
  await p.tap(p.beside(thing, 0, 0));
  await p.wait(0.6);
}

export default walk(async (p) => {
  await p.tap('是');
  await p.wait(2.6);
  await p.shot('room');
  await p.tap('点击望远镜');
  await p.wait(1.4);
  for (const window of ['点击情侣', '点击主播', '点击痴汉', '洗澡帘子', '点击洗澡']) {
    await spot(p, window);
    if (window === '点击痴汉' || window === '洗澡帘子') await p.shot(window);
  }
  await p.waitFor('点击家暴');
  await p.shot('fight');
  await spot(p, '点击家暴');
  await p.wait(2.2);
  await p.shot('flat');
  for (const item of ['女人', '皮带', '酒瓶', '离婚协议书', '结婚照', '伤情鉴定书', '电视']) {
    await spot(p, `点击${item}`);
    // Documents open a page that has to be closed before the find counts; other clues skip this.
    if (p.sees('alertTX')) {
      await p.shot(item);
      await p.tap('alertTX/bg');
    }
    await p.wait(0.3);
  }
  await p.waitFor('点击摄像头');
  await p.wait(1.1);
  await p.shot('camera');
  await spot(p, '点击摄像头');
  await p.wait(0.6);
  await p.shot('man');
  await spot(p, '点击男人');
  await p.wait(1.6);
  await p.shot('seen');
  await p.tap('end');
  await p.wait(2);
  await p.shot('phone');
  await p.tap('点击电话');
  await p.wait(3.1);
  await p.shot('call');
  await p.tap('hei/bg');
});
