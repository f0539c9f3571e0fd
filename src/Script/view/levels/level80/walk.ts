/*
 * Plays the football level through by tapping its twelve oddities, with a screenshot halfway.
 */
import { walk } from '#workbench';

export default walk(async (p) => {
  for (const odd of ['三步上篮', '角旗晾裤', '帽子戏法', '西瓜当球', '禁区种菜', '真·铲球']) await p.tap(odd);
  await p.shot('half');
  for (const odd of ['人墙三缺一', '红包当红牌', '跳水式假摔', '保龄球后卫', '高尔夫点球', '门将午睡'])
    await p.tap(odd);
});
