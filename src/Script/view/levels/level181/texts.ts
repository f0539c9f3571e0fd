/*
 * Holds the level's title, success line and hint, checked against `LevelTexts`.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '接亲堵门，找出10处不着调',
  succesTx: '伴娘说：一杯奶茶的事,你怎么不早说',
  levelTip: '敬茶的桌上有杯奶茶：点它，再拖给喊渴的伴娘，拿她的钥匙开柜子。气球和喜字也看仔细。',
} satisfies LevelTexts;
