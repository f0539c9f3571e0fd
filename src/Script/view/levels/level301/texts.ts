import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '帮大爷识破骗局',
  succesTx: '脸是假的，想念是真的',
  levelTip: '把镜子拖到他脸上照一照。杯子要往左推，翻转按钮要长按。',
} satisfies LevelTexts;
