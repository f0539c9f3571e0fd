/*
 * Plays level 59 through by tapping the ten stories by name, one after another, with a picture
 * taken after the fifth.
 */
import { walk } from '#workbench';

/**
 * The names must equal those given to `odd` in the level's prefab.
 */
export default walk(async (p) => {
  for (const odd of ['愚公移山', '螳臂当车', '掩耳盗铃', '自相矛盾', '铁杵磨针']) await p.tap(odd);
  await p.shot('half');
  for (const odd of ['画龙点睛', '亡羊补牢', '拔苗助长', '鹬蚌相争', '刻舟求剑']) await p.tap(odd);
});
