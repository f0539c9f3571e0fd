/*
 * Lays ten names from the Journey to the West out on a board of six by five characters, with a
 * remark for each.
 */
import type { WordBlocks } from '#script/view/kinds/FitBlocks/WordBlocks.ts';

/** The names, and what is said when each is complete. */
export const remarks = {
  孙悟空: '弼马温，你的马呢？',
  猪八戒: '又要散伙？先把行李放下！',
  沙和尚: '他就一句：大师兄说得对！',
  白骨精: '三界减肥冠军！',
  红孩儿: '小朋友，不许玩火！',
  牛魔王: '俩老婆，一把扇子！',
  二郎神: '三只眼，配眼镜真贵！',
  铁扇公主: '电风扇见了都喊祖奶奶！',
  唐僧: '全天下都想尝一口！',
  如来佛: '你们都在他手心里！',
};

/**
 * Equal digits form one piece and dots mark characters outside the pieces. 悟 has a dot, while 孙
 * above it and 空 below belong to pieces 1 and 5, which is what the tip in texts.ts speaks of.
 */
export const travellers: WordBlocks = {
  words: Object.keys(remarks),
  board: ['红孙牛如来佛', '孩悟魔唐僧铁', '儿空王白二扇', '沙和尚骨郎公', '猪八戒精神主'],
  blocks: ['11132.', '...322', '55633.', '5.6.44', '5.66.4'],
};
