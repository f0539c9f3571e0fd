import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '坚持60S不被追上',
  succesTx: '说好的60秒,大师你也打诳语',
  levelTip: '留在下半场，别站红框里。绕圈遛法宝，莲花能挡3秒，撑到倒计时结束！',
} satisfies LevelTexts;
