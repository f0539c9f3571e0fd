import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '朵朵不见了，先查门口',
  levelTip:
    '钥匙在消防栓里，阳台下也要看。卧室的窗户点两次；看过床底，把狗拖到床前再点它，然后再看床底，用钥匙开衣柜。',
} satisfies LevelTexts;
