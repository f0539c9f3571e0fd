import type { Pieces } from '#script/view/kinds/JoinPieces/CharCombineRecord.ts';

/** What lies on the counter at first, what can be made of it, and what the pawnbroker offers. */
export const pieces: Pieces = {
  宝: { combination: ['宀', '玉'], description: '五两，上周的古董' },
  明: { combination: ['日', '月'], description: '三文，明天再来' },
  村: { combination: ['木', '寸'], description: '不收，村长不答应' },
  金: { description: '百两！可惜还有价' },
  贝: { description: '一文，回商朝花去' },
  车: { description: '八两，落地就打折' },
  时: { combination: ['日', '寸'], description: '这……买不起！', right: true, sound: '光阴' },
  守: { combination: ['宀', '寸'], description: '守财奴，倒贴不要' },
  宋: { combination: ['宀', '木'], description: '宋？白送才要' },
  肘: { combination: ['月', '寸'], description: '二十文，要酱的' },
  杳: { combination: ['木', '日'], description: '杳无音信，死当' },
  钥: { combination: ['金', '月'], description: '三文一把，你配吗' },
  钰: { combination: ['金', '玉'], description: '金玉其外，不收' },
  钡: { combination: ['金', '贝'], description: '钡餐？管饭也不收' },
  宀: { description: '两文，光有个房顶' },
  玉: { description: '十文，酒瓶底磨的' },
  日: { description: '烫手，后羿才收' },
  月: { description: '不值钱，月月光' },
  木: { description: '三文，当柴烧' },
  寸: { description: '一文，休想进尺' },
};
