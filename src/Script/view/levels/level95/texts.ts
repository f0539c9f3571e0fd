import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '本村不许成精,揪出12个',
  succesTx: '道长说:别的都好收,就那小伙非要教我花手',
  levelTip: '斗笠底下是谁?敲一敲。马屁要拍够三下,才拍得出精来。',
} satisfies LevelTexts;
