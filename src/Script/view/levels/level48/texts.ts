/*
 * The hint gives the same rules as the drawn solution.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '坚持60S不被追上',
  succesTx: '大师连喊60秒收,收了个寂寞',
  levelTip: '留在下半场，只有内丹怕碰。鬼火来了别缩墙角，绕大圈遛成一串，莲花护体3秒。满60秒后被抓也算赢！',
} satisfies LevelTexts;
