import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '找出12句职场黑话',
  succesTx: '恭喜转正!,明天继续加班',
  levelTip: '谁在窗台上看热闹,谁霸着办公椅?会说黑话的,没一个在好好上班。',
} satisfies LevelTexts;
