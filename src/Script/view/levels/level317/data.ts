/*
 * Holds the story as constant data, three chapters with roles, spoken lines and clue captions, and
 * derives from it the union type of its lines.
 */
import type { Chapter } from '#script/view/kinds/StoryScene/clues/ClueStory.ts';

/** A man follows a woman through the night. Whoever is afraid changes with every chapter. */
export const story = [
  {
    opening: '这是一个无人的深夜',
    roles: ['男人', '女人'],
    says: ['女人', '他是不是在跟踪我？'],
    clues: {
      害怕1: '她看起来好像很害怕',
      绳子: '这个男人想干嘛？',
      阴笑: '他笑的好奇怪',
      报纸: '这究竟是谁做的？',
    },
  },
  {
    opening: '深夜无人的郊外',
    roles: ['男人', '女人'],
    says: ['女人', '你跑什么？'],
    clues: {
      害怕2: '他在怕什么？',
      指甲: '这指甲是用来防身的嘛？',
      衣服: '这里好像很多人来过。',
      告示牌: '所以，和失踪案有关嘛？',
    },
    twins: { 指甲: ['指甲1', '指甲2'] },
  },
  {
    opening: '哦豁！又回到了刚刚的地方。',
    roles: ['男人', '女人'],
    says: ['男人', '别跑啊，你跑什么？', 3],
    clues: {
      害怕3: '她在害怕什么？',
      旋风腿: '如此惊人的脚力。',
      驱魔秘籍: '这是什么？',
      单身证明: '他是不是拿错了？',
      兴奋: '他为什么这么高兴？',
    },
    finds: 4,
  },
] as const satisfies readonly Chapter[];

type Story = (typeof story)[number];
/**
 * `T extends T` takes each member of the union by itself. Without it `keyof` would keep just the
 * keys the three clue tables share, and they share none.
 */
type Values<T> = T extends T ? T[keyof T] : never;
export type Line = Story['opening'] | Story['says'][1] | Values<Story['clues']>;
