import { walk } from '#workbench';

export default walk(async (p) => {
  await p.shot('hall');
  for (let i = 0; i < 8 && p.find('showImg').scale > 0.5; i++) await p.pinch('showMask', 0.3); // the long drags need the whole hall in sight
  for (const y of [100, 0, -100]) await p.tap(p.beside('左柜子', 0, y));
  await p.tap(p.beside('右柜子', 40, -120));
  await p.tap('龇牙');
  await p.tap('绝世名作');
  await p.swipe('绝世名作', 0, 60);
  await p.swipe('书架上的书', -150, 0);
  await p.drag('showImg/钥匙', 'showImg/锁');
  await p.drag('烟袋', '地道盖子');
  await p.wait(1.2);
  await p.shot('prying');
  await p.ready();
  for (let turn = 0; turn < 2; turn++) await p.swipe('墙壁机关', 60, 0);
  await p.wait(4);
  await p.shot('aside');
  for (const treasure of ['黄金屋', 'showImg/地契', '烟袋', '尚方宝剑', '账本', '颜如玉']) await p.tap(treasure);
  for (const treasure of ['兔首', '大金牙', '小金库', '夜明珠', '金砖垫桌']) await p.tap(treasure);
});
