import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '新室友不对劲，找出12处',
  succesTx: '室友哪儿都好,就是一下雨就想唱歌',
  levelTip: '放大镜、照相机和镜子都在左边床位，找到后点下面的按钮。用放大镜照他的书桌，再点镜片；书包也能点开。',
} satisfies LevelTexts;
