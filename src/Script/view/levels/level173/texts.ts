import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '坚持60S不被追上',
  succesTx: '三只猫饿得,回家吃猫粮去了',
  levelTip: '留在下半场，别停在猫爪航道上。绕圈遛调料，盾牌能挡3秒，满60秒后再被抓就算赢！',
} satisfies LevelTexts;
