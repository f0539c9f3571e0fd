/*
 * Holds the title, success line and tip, which promises twelve dogs.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '找出所有小狗',
  succesTx: '房东说：这哪是养狗,你这是开狗展',
  levelTip: '它们把品种名当了真：柴犬成了柴，秋田犬进了画。沙发、枕头、盆景也看看，一共12只。',
} satisfies LevelTexts;
