import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '便利店夜班，活到天亮',
  succesTx: '工资日结,命也是',
  levelTip: '照守则做：先点二维码，再收回她的酒。最后钟停了，箱子底下有螺丝刀。',
} satisfies LevelTexts;
