/*
 * Title, success message and hint for level 290, checked against LevelTexts.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '帮山村建一所学校',
  succesTx: '主播整过最狠的活,是盖了一所学校',
  levelTip: '先接电话，再照着弹幕整活。按住主播的头左右划；电钻先去玉米地；石头先用铁铲敲开！',
} satisfies LevelTexts;
