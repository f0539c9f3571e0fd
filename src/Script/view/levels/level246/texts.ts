/*
 * Supplies the wording; the hint names the tools and their targets.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '找10处毛病，豪车砍到百元内',
  succesTx: '豪车到手,大嫂推着它回了家',
  levelTip: '高跟鞋砸开车门和招牌，\n擦掉油漆，点掉锈斑，\n后面还藏着电池！合同别签！\n大嫂踩车顶，资料下有刮刮乐。',
} satisfies LevelTexts;
