import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '除夕夜，找出10处挂错的',
  succesTx: '爷爷说：没戴眼镜，看啥都喜庆',
  levelTip: '倒贴的不全是“福”。再比一比灯笼、鞭炮和中国结。',
} satisfies LevelTexts;
