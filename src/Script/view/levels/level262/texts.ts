/*
 * Wording for the winter level; its 12 counts names, not drawings.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '东北的冬天，找出12处不对劲',
  succesTx: '奶奶说：煤球逮回来了,炕总算热了',
  levelTip: '煤球逮住一个就算全逮住。再比一比：几座山、两股烟、三个雪人、两把糖葫芦。',
} satisfies LevelTexts;
