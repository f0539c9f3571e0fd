/*
 * Gives the level its title, success line and hint, checked against LevelTexts.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '空间站外，找出10处诡异',
  succesTx: '地面呼叫：,你们不是只去了八个人吗？',
  levelTip: '太空里点不着火，也吹不响口哨。再看看头盔里的脸、腰上的绳和电池板。',
} satisfies LevelTexts;
