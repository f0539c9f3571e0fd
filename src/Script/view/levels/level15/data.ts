import type { LinkPair } from '#script/view/kinds/DrawLines/LinkPair.ts';

/** English as it is written into the margins of schoolbooks. */
export const pairs: readonly LinkPair[] = [
  { left: '阿婆', right: '苹果', more: '\napple', thirdTap: '苹果多次点击' },
  { left: '怕死', right: '通过', more: '\npass', thirdTap: '通过多次点击' },
  { left: '八哥', right: '漏洞', more: '\nbug', thirdTap: '漏洞多次点击' },
  { left: '踢车', right: '老师', more: '\nteacher', thirdTap: '老师多次点击' },
  { left: '叶落', right: '黄色', more: '\nyellow', thirdTap: '黄色多次点击' },
  { left: '盆', right: '钢笔', more: '\npen', thirdTap: '钢笔多次点击' },
  { left: '偶认橘', right: '橘子', more: '\norange', thirdTap: '橘子多次点击' },
  { left: '孤独', right: '很好', more: '\ngood', thirdTap: '很好多次点击' },
];
