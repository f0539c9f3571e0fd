import { type ChoseQuestData, WRONG as X } from '#script/view/kinds/QuestWalk/ChoseQuestData.ts';

/** How a tile moves: it burns where it is, bounces, chases, spirals outwards, or crosses the field. */
export const ZiMoveType = { 原地火: 0, 弹射: 1, 追逐: 2, 大风车: 3, 弹幕: 4 } as const;
export type ZiMoveType = (typeof ZiMoveType)[keyof typeof ZiMoveType];

export interface Stage {
  seconds: number;
  /** The character on the player's tile. */
  hero: string;
  /** Those of his pursuers, and how they move. */
  foes: string;
  moves: ZiMoveType;
  /** So many come each second: in their order until all have come, or `drawn` at random. */
  wave: number;
  drawn?: boolean;
  /** So many fires break out each second. */
  fires?: number;
}

export const stages: readonly Stage[] = [
  {
    seconds: 10,
    hero: '孙',
    foes: '杨哪靖杨哪靖',
    moves: ZiMoveType.追逐,
    wave: 1,
    drawn: true,
    fires: 2,
  },
  {
    seconds: 5,
    hero: '唐',
    foes: '嫦兔观白高国铁鼠杏孔蝎玉',
    moves: ZiMoveType.弹射,
    wave: 4,
  },
  {
    seconds: 10,
    hero: '曹',
    foes: '丕彰植昂冲熊铄据宇林衮玹峻矩干上彪勤乘整京均棘徽茂',
    moves: ZiMoveType.追逐,
    wave: 4,
  },
  {
    seconds: 10,
    hero: '关',
    foes: '鲁蒙策权陆周黄',
    moves: ZiMoveType.弹幕,
    wave: 3,
    drawn: true,
  },
];

/** The rows on which the field is crossed. */
export const rows = [250, 100, 0, -100, -250];

/** The characters whose tiles are red, blue and green. */
export const colours = { 嫦兔观白火杨哪靖: 0xf8312f, 高国铁鼠: 0x1f7fe0, 杏孔蝎玉: 0x2f9e44 };
/** Those who come as a picture, and the one of them who is turned the other way. */
export const riders = { all: '鲁蒙策权陆周黄', backwards: '黄' };

/** One question after each stage. */
export const quests: readonly ChoseQuestData[] = [
  {
    id: 1,
    quest: '光顾着跑了吧？\n刚才一共烧起了几把火？',
    strAnswers: ['200把', '2把', '20把', '三昧真火'],
    toIds: [X, X, 2, X],
  },
  {
    id: 2,
    quest: '长老好人缘！\n刚才哪一位没来追你？',
    strAnswers: ['白骨精', '祝英台', '蝎子精', '老鼠精'],
    toIds: [X, 3, X, X],
  },
  {
    id: 3,
    quest: '丞相，刚才追着你\n要家产的儿子有几个？',
    strAnswers: ['3个', '300个', '25个', '都不是亲的'],
    toIds: [X, X, 4, X],
  },
  {
    id: 4,
    quest: '东吴的追兵里，\n谁的马是倒着跑的？',
    imgAnswers: ['周瑜', '吕蒙', '黄盖', '孙权'],
    toIds: [X, X, 0, X],
  },
];
