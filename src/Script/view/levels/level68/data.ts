import type { LinkPair } from '#script/view/kinds/DrawLines/LinkPairData.ts';

/** Lines of Tang poems, and what the poet would post today. */
export const pairs: readonly LinkPair[] = [
  { left: '春眠不觉晓', right: '睡过头了', more: '\n全勤奖没了' },
  { left: '云深不知处', right: '没有定位', more: '\n师父失联了' },
  { left: '更上一层楼', right: '电梯坏了', more: '\n我住顶楼' },
  { left: '白头搔更短', right: '脱发严重', more: '\n求生发偏方' },
  { left: '对影成三人', right: '喝出重影', more: '\n再添俩杯子' },
  { left: '家书抵万金', right: '邮费太贵', more: '\n求包邮' },
  { left: '独钓寒江雪', right: '鱼没上钩', more: '\n只钓到了雪' },
  { left: '粒粒皆辛苦', right: '光盘行动', more: '\n碗都舔了' },
];

/** The poet has got a phone. */
export const remarks = ['你不懂我，拉黑了！', '阅读理解，零分！', '作者本人都没这么想！'];
