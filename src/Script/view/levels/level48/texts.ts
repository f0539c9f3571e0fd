import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '坚持60S不被追上',
  succesTx: '大师连喊60秒收,收了个寂寞',
  levelTip: '留在下半场，别站红框里。绕圈遛法宝，莲花能挡3秒，满60秒后再被抓就算赢！',
} satisfies LevelTexts;
