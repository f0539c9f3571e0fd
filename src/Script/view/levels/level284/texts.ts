import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '逃出深夜的教室',
  succesTx: '药不能停，门不能乱开',
  levelTip: '撞门的不一定是坏人。木门的门栓锈了，先按住一秒，再向右拉。',
} satisfies LevelTexts;
