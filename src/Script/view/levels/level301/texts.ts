/*
 * Holds the level's title, tip and other texts, checked against LevelTexts.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '帮大爷识破骗局',
  succesTx: '脸是假的，想念是真的',
  quiet: true,
  levelTip: '镜子拖到他脸上，再点一下。杯子往左推，躲着的人往右拉，翻转键要长按。耳机、开关、抽屉、路由器都点一点。',
} satisfies LevelTexts;
