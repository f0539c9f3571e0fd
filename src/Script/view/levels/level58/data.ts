import type { Poem } from '#script/view/kinds/Poem/PoemSlotData.ts';

/** As the management of the sight has put it up. */
export const poem: Poem = {
  title: '望庐山瀑布',
  poet: '李白',
  lines: [
    ['日照', '香炉', '生紫烟'],
    ['遥看', '瀑布', '挂前川'],
    ['飞流', '直下', '三千尺'],
    ['疑是', '银河', '落九天'],
  ],
  slots: { 香炉: '烤肠', 瀑布: '人海', 三千尺: '三千块', 银河: '水管' },
  decoys: [],
};

/** What is said to it. */
export const remarks = {
  烤肠: '好好的香炉峰，一股孜然味！',
  人海: '排队大半天，只见后脑勺！',
  三千块: '我给你打广告，你收我门票？',
  水管: '下班关了闸，我还望什么？',
  wrong: '我喝多了，也不这么写！',
};
