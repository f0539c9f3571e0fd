import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '找10处破绽，赔款砍到0元',
  succesTx: '车主连夜自首,说派出所阳气足',
  levelTip: '先把黑猫拖上车顶，再照路灯下、车头、后窗和车主，看到了就点镜片。点车门进去，后视镜和空调也要照！',
} satisfies LevelTexts;
