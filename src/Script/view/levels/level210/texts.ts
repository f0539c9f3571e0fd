import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '公厕里,找出10处不对劲',
  succesTx: '保洁阿姨说:别的厕所有人,我这儿有马',
  levelTip: '厕所门都敲一敲:有的有人,有的不是人。',
} satisfies LevelTexts;
