import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '本村不许成精，揪出12个',
  succesTx: '道长说：别的都好收,就那小伙非要教我摇花手',
  levelTip: '马屁要拍够三下，才拍得出精来。斗笠底下露出了什么？点掉它看看。',
} satisfies LevelTexts;
