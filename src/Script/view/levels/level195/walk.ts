/*
 * Finds all twelve answers: each paper's page is closed through otherView before the next tap,
 * then come the eight others.
 */
import { walk } from '#workbench';

export default walk(async (p) => {
  for (const paper of ['poss机', '食谱', '诊断书', '诊疗卡']) {
    await p.tap(paper);
    await p.shot(paper);
    await p.tap('otherView');
  }
  for (const odd of ['剪狗毛的', '救我狗命', '鱼骨片', '萝卜人参']) await p.tap(odd);
  for (const odd of ['奶茶吊瓶', '祖传假发', '钱包把脉', '防舔圈']) await p.tap(odd);
});
