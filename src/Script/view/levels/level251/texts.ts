/*
 * Names the level and gives its winning words and hint.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '把加班减到0小时',
  succesTx: '准点下班，原来天是亮的',
  levelTip: '放完假新闻，把电视推开，后面有手机密码。画的饼拖给睡着的同事。招人要看清简历！',
} satisfies LevelTexts;
