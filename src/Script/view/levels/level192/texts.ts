/*
 * Holds the wording of the level; the ten in the title must match the number of odd entries in the
 * prefab.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '找出末班车的10处诡异',
  succesTx: '师傅停车！我走着回去',
  levelTip: '向左拉开失物招领处的帘子。镜子里的三个人，个个有问题。',
} satisfies LevelTexts;
