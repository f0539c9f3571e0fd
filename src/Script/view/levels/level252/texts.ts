import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '凑齐10万教育金',
  succesTx: '学费到手，蛐蛐改住集体宿舍',
  levelTip: '花瓶砸碎了更值钱，里面还有密码。剪刀在抽屉里，沙发上有块补丁。叔叔嘴里也有货！',
} satisfies LevelTexts;
