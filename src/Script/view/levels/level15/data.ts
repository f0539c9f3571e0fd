import type { LinkPair } from '#script/view/kinds/DrawLines/LinkPairData.ts';

/** English as it is written into the margins of schoolbooks. */
export const pairs: readonly LinkPair[] = [
  { left: '阿婆', right: '苹果', more: '\napple' },
  { left: '怕死', right: '通过', more: '\npass' },
  { left: '八哥', right: '漏洞', more: '\nbug' },
  { left: '踢车', right: '老师', more: '\nteacher' },
  { left: '叶落', right: '黄色', more: '\nyellow' },
  { left: '盆', right: '钢笔', more: '\npen' },
  { left: '偶认橘', right: '橘子', more: '\norange' },
  { left: '孤独', right: '很好', more: '\ngood' },
];

/** What the teacher thinks of it. */
export const remarks = ['这口音，零分！', '老外听了，连夜学中文！', '出去，站着念！'];
