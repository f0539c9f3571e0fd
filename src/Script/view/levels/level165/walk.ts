/*
 * Plays level 165 from start to finish with drags, swipes and taps, taking pictures on the way.
 * Its steps must follow the order of the stages in the scene, and its waits must outlast the
 * timers there.
 */
import { walk } from '#workbench';

export default walk(async (p) => {
  const zi = (name: string): string => `ziFather/${name}`;
  // `above` lifts the drop point: 150 over the hero is the middle of the box that takes 怒.
  const put = (name: string, place: string, above = 0) => p.drag(zi(name), p.beside(place, 0, above));
  const look = async (after: number, name: string): Promise<void> => {
    await p.wait(after);
    await p.shot(name);
  };
  await put('岳', '墙');
  // 90 up is more than the 60 the hair needs.
  await p.swipe(zi('岳'), 0, 90);
  await look(0.6, 'hair');
  await put('怒', zi('岳'), 150);
  await p.ready();
  await p.shot('rain');
  await put('日', '天空');
  await p.wait(3.2);
  await p.tap(zi('岳'));
  await p.tap(zi('岳'));
  await put('秦', '空白处');
  await p.wait(4);
  await put('金', '金处');
  await put('箭', zi('岳'));
  await look(2.5, 'aim');
  await look(3.6, 'merit');
  await p.tap(zi('金'));
  await p.tap(zi('金'));
  await look(3, 'storm');
  await p.wait(3.2);
  for (let i = 0; i < 3; i++) {
    await p.swipe(zi('路牌'), 0, -60);
    await p.wait(0.9);
  }
  await p.swipe(zi('日'), 0, 60);
  await look(1.2, 'moon');
  await put('点', zi('日'));
  await put('白', zi('岳'));
  await look(2, 'white');
  // Twenty hits with three tools in turn; the picture is taken after the fifteenth.
  for (let hit = 0; hit < 20; hit++) {
    await p.tap(['巴掌', '拖鞋', '马桶塞'][hit % 3] as string);
    if (hit === 14) await look(0.2, 'traitor');
  }
});
