/*
 * Finds all eleven. The fifth pull must come before the uprooted tree and the pipe, which appear
 * within the one second waited.
 */
import { walk } from '#workbench';

export default walk(async (p) => {
  await p.tap('DJ');
  for (let i = 0; i < 4; i++) await p.tap('黛玉倒拔垂杨柳');
  await p.shot('pulling');
  await p.tap('黛玉倒拔垂杨柳');
  await p.wait(1);
  await p.shot('uprooted');
  for (const odd of ['林黛玉拔树', '下水管道']) await p.tap(odd);
  for (const odd of ['鲁智深葬花', '武松撸虎', '张飞绣花', '宝玉自拍', '电扇借东风', '小黄鸭', '空调外机'])
    await p.tap(odd);
});
