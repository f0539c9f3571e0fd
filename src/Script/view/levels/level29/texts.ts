import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '找出最值钱的字',
  succesTx: '掌柜的出不起价,你却拿它玩游戏',
  levelTip: '金子也有买不到的东西：一寸光阴一寸金。拆出“日”和“寸”试试。',
} satisfies LevelTexts;
