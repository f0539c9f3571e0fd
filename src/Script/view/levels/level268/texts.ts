/*
 * Title, success line and tip of the level, checked against LevelTexts.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '找10处黑幕，医药费砍到0元',
  succesTx: '账单清零，伤口也长好了',
  levelTip: '开着灯，照刀、匾、证书和仪器。点太平间关灯，再照资料室、告知书、空椅子。长按小姐姐，变脸再点。鞋套别碰！',
} satisfies LevelTexts;
