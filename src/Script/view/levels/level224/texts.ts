import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '劝退大妈',
  succesTx: '没有一个大妈能抵挡打折的诱惑',
  levelTip: '拖动道具劝退大妈：她最爱打折。先让司机把车开走，再给超市添个喇叭。',
} satisfies LevelTexts;
