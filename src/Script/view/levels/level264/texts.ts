/*
 * Supplies the title, success line and hint of level 264.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '找10处猫腻，油钱砍到8元',
  succesTx: '油钱省下了,车是骆驼拉走的',
  levelTip: '招牌和地板砸一砸，泥巴擦一擦。加油机有轮子，往右推！抽完奖，看看你的车。冰淇淋和燃油宝别碰！',
} satisfies LevelTexts;
