import { walk } from '#workbench';

export default walk(async (p) => {
  await p.tap('消防箱'); // the same tap finds what is in it
  await p.shot('cabinet');
  for (const odd of [
    '辣条钢筋',
    '塔吊午睡',
    '一线牵',
    '创可贴补墙',
    '泡面安全帽',
    '狗当配重',
    '豆腐承重柱',
    '板凳叠罗汉',
    '气球安全绳',
    '煤气罐烤肠',
    '纸板安全员',
  ])
    await p.tap(odd);
});
