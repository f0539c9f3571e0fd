/*
 * Plays the level through by tapping all twelve answers by name, with a screenshot after six.
 */
import { walk } from '#workbench';

export default walk(async (p) => {
  for (const odd of ['三峰骆驼', '仙人掌比耶', '想当长颈鹿', '早就躺平了', '石头是蜗牛', '兔子胆保镖'])
    await p.tap(odd);
  await p.shot('half');
  for (const odd of ['一毛不拔', '骆驼想骑车', '热成冰淇淋', '椰树电扇', '水罐变茶壶', '帐篷梦城堡']) await p.tap(odd);
});
