import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '海上惊魂，该信谁',
  succesTx: '人心比鬼可怕，爸妈做鬼也护着你',
  levelTip: '别跟他出海。谁都有五处不对劲，可是不是人不要紧，要看谁想害你',
} satisfies LevelTexts;
