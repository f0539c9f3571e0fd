import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '找10样东西，帮大郎凑齐彩礼',
  succesTx: '大郎抱得美人归,婚后坚决不喝药',
  levelTip: '两个抽屉里的东西别急着交给王婆，先拖到大郎身上用掉！柜子里也有家底。贷款的事别提。',
} satisfies LevelTexts;
