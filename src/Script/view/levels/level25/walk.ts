import { walk } from '#workbench';

export default walk(async (p) => {
  for (const odd of ['企鹅', '浣熊', '奶牛', '饭团', '小狗', '斑马']) await p.tap(odd);
  await p.shot('half');
  for (const odd of ['北极熊', '程序员', '小猪', '汤圆', '足球', '饲养员']) await p.tap(odd);
});
