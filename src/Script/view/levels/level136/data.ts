import type { LinkPair } from '#script/view/kinds/DrawLines/LinkPairData.ts';

/** Customers out of the old stories, and what each of them should have had. */
export const pairs: readonly LinkPair[] = [
  { left: '愚公', right: '挖掘机', more: '\n子孙放假了' },
  { left: '夸父', right: '跑鞋', more: '\n追不上包退' },
  { left: '曹冲', right: '地磅', more: '\n不用搬石头' },
  { left: '女娲', right: '强力胶', more: '\n天漏也能粘' },
  { left: '司马光', right: '游泳圈', more: '\n缸保住了' },
  { left: '嫦娥', right: '返程票', more: '\n兔子半价' },
  { left: '孟母', right: '学区房', more: '\n一次搬到位' },
  { left: '匡衡', right: '台灯', more: '\n邻居下的单' },
];

/** The seller has never had such an audience. */
export const remarks = ['发错货了！差评刻碑上了！', '亲，跨朝代不包退啊！', '老祖宗退出了直播间……'];
