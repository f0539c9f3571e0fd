import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '照出10处破绽，砍掉彩礼',
  succesTx: '媳妇没娶成，领了五万悬赏',
  levelTip:
    '拖动放大镜，看到破绽就点镜片。头顶要点两下；点过脸，嘴还要点两下。喜字、木桶和嫁妆也别放过，找齐再按“就这价”。',
} satisfies LevelTexts;
