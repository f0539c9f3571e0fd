/*
 * Holds the title, the success line and the hint shown.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '坚持60S不被追上',
  succesTx: '三只猫饿得,回家吃猫粮去了',
  levelTip: '留在下半场，只有小心心怕碰。调料来了别缩墙角，绕大圈遛成一串，盾牌护体3秒。满60秒后被抓也算赢！',
} satisfies LevelTexts;
