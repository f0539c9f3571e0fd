/*
 * Gives level 184 its title, success line and hint.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '找出12个贼',
  succesTx: '一查监控,来参观的只有一个人',
  levelTip: '长按猫头鹰两秒，向下划掉口罩，再点他们；把法杖拖到巫师手里，宝箱就会打开。',
} satisfies LevelTexts;
