/*
 * Gives level 252 its title, success line and hint, checked against LevelTexts.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '找10样东西，凑齐10万教育金',
  succesTx: '学费到手,蛐蛐改住集体宿舍',
  levelTip: '花瓶砸碎更值钱，还藏着密码。抽屉里的剪刀，能剪开补丁。叔叔嘴里也有货！账单别碰！',
} satisfies LevelTexts;
