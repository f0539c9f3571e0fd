import type { WordBlocks } from '#script/view/kinds/FitBlocks/WordBlocks.ts';

/** The events, and how he takes part in each. */
export const captions = {
  铁人三项: '吃喝睡',
  马拉松: '通宵追剧',
  举重: '举奶茶',
  自由泳: '上班摸鱼',
  太极拳: '推活甩锅',
  平衡木: '婆媳之间',
  百米冲刺: '赶末班车',
  跳水: '我的基金',
  拔河: '抢被子',
  花样滑冰: '踩香蕉皮',
};

export const sports: WordBlocks = {
  words: Object.keys(captions),
  board: ['铁马拉松举重', '人自太极拳百', '三由平衡木米', '项泳跳水拔冲', '花样滑冰河刺'],
  blocks: ['11.22.', '.13.44', '5.33.4', '55.66.', '.77...'],
};
