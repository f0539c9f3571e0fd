import { walk } from '#workbench';

export default walk(async (p) => {
  const club = '高尔夫球杆移动';
  for (const key of ['妇女', '香槟', '果盘', '麦克风', '金项链', '电视开', '盖子']) await p.tap(`点击${key}`);
  for (const target of ['画破', '破洞']) {
    await p.drag(club, target);
    await p.wait(0.7);
  }
  await p.tap('点击破洞纸');
  await p.shot('open');
  for (const key of ['电视', '钙奶', '钱', '名单']) await p.tap(`点击${key}`);
  await p.drag(club, '点击赖总');
  await p.wait(0.25);
  await p.shot('wig');
  await p.tap('点击开关');
  await p.shot('dark');
  await p.tap('点击钻石');
});
