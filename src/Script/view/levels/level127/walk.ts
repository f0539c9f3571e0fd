import { walk } from '#workbench';

export default walk(async (p) => {
  for (const odd of ['网红', '掉粉', '割韭菜', '潜水', '翻车', '塌房']) await p.tap(odd);
  await p.tap('平板');
  await p.wait(3.2);
  await p.shot('stream');
  await p.wait(1.2);
  await p.shot('rocket');
  await p.tap('关闭'); // the rocket has flown, and the rest goes on unseen
  for (const odd of ['水军', '上链接', '吸粉', '秒杀']) await p.tap(odd);
});
