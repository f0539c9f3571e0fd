/*
 * Wording of the level; the tip gives away both buttons.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '太平间里，找出10处诡异',
  succesTx: '活儿是干不完的,今天早点下班吧',
  levelTip: '写着“遗物柜”的柜门能点开；凳子上的手机一直在震，点一下看看。',
} satisfies LevelTexts;
