import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '登机前收拾好机舱',
  succesTx: '看着是头等舱,飞不飞得到另说',
  levelTip: '顺序别错：先把醉汉拉下座位，扔出破窗，再补窗；大妈先吃榴莲，再换制服，最后用餐盘盖瘦脸。',
} satisfies LevelTexts;
