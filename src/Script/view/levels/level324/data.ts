import type { Chapter } from '#script/view/kinds/StoryScene/clues/ClueStory.ts';

/** A beaten maid swaps her son for her mistress's daughter. He grows up rich, and never learns who his mother is. */
export const story = [
  {
    opening: '女佣打碎了一个盘子，正在遭到主人的羞辱。',
    roles: ['女佣', '女主'],
    apart: 300,
    says: ['女主', '这点小事都做不好，你干什么吃的？'],
    clues: {
      伤痕: '看来她不是第一次被打。',
      怀孕: '她们都怀孕了。',
    },
    twins: { 伤痕: ['伤痕1', '伤痕2', '伤痕3'], 怀孕: ['怀孕1', '怀孕2'] },
  },
  {
    opening: '她们的小孩同时在医院降生！',
    roles: ['女佣', '女主', '婴儿'],
    apart: 200,
    says: ['女佣', '儿子，妈妈受了一辈子苦，再也不会让你受苦了。'],
    clues: {
      头发: '他们长的和自己母亲真像。',
      若有所思: '她看起来若有所思。',
      难产: '她是难产了嘛？',
      日期: '他们是同一天生的。',
    },
    twins: { 头发: ['头发1', '头发2'], 日期: ['日期1', '日期2'] },
  },
  {
    opening: '年少的家主继承了家业',
    roles: ['女佣', '女主', '男主', '小女佣'],
    apart: 160,
    says: ['男主', '小丽，你今天又漂亮了！'],
    clues: {
      男头发: '他头发的颜色怎么和女佣一样？',
      女脸: '她怎么长和以前的女主人一样？',
      女伤: '她好像遭受过虐待。',
      女主: '她是那次难产走的嘛？',
      女眼神: '看起来她也喜欢少爷。',
      男眼神: '看起来他很爱慕小丽。',
    },
  },
  {
    opening: '年少的家主继承了家业',
    roles: ['女佣', '男主', '小女佣'],
    apart: 200,
    says: ['男主', '小丽，小丽……'],
    clues: {
      遗照: '她是怎么死的？',
      伤心: '他看起来很悲伤。',
      偷笑: '她为什么在笑？',
    },
  },
  {
    opening: '年少的家主继承了家业',
    roles: ['女佣', '男主', '小女佣'],
    apart: 200,
    says: ['男主', '小丽，你终于可以瞑目了。'],
    clues: {
      珍藏: '这是他珍藏的照片。',
      照片: '这是遗照嘛？',
      牌匾: '这是什么意思？',
    },
  },
] as const satisfies readonly Chapter[];
