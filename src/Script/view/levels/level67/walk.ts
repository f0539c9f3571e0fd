import { walk } from '#workbench';

export default walk(async (p) => {
  for (const odd of ['刷脸进站', '试喝一桶', '出口成章', '紧握扶手', '现场演奏']) await p.tap(odd);
  await p.shot('half');
  for (const odd of ['没跑，在滑', '注意脚下', '一碗米线', '先下一盘', '小心地滑']) await p.tap(odd);
});
