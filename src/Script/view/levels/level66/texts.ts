import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '单身公寓,找出10处秀恩爱',
  succesTx: '他说:狗粮管饱,今晚的外卖钱省下了',
  levelTip: '成双成对的,点一个就算一对。连架上的钟都动了情,只有他还单着。',
} satisfies LevelTexts;
