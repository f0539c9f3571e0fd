/*
 * Title, closing words and hint shown around the level.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '找出疑点，看清该信谁',
  succesTx: '做鬼也要护着你的，是爸妈',
  quiet: true,
  levelTip: '别跟他出海。是人是鬼不要紧，要看谁想害你。',
} satisfies LevelTexts;
