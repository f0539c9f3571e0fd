import type { LevelTexts } from './LevelTexts.ts';

export interface LevelRow extends Required<LevelTexts> {
  /** 1 to 325. The level's index, which the game uses everywhere else, is one less. */
  id: number;
  /** Names its bundle, its folder, its pictures and its saved marks. */
  levelResId: string;
  levelAnswer: string;
  /** The game does not read these; scripts from outside may. */
  levelDescribe: string;
  levelName: string;
  IsHot: number;
  IsNew: number;
  /** A table from the net may give a maze's ghosts other speeds. */
  extraData?: { initSpeed?: number; maxSpeed?: number };
}

export interface LevelCategory {
  id: number;
  levelTypeTitle: string;
  levelFlag?: 'light' | 'new' | 'moon' | 'hot';
  /** Left out of the category list. */
  hideFlag?: boolean;
  /** Level ids in the order in which they are shown. */
  levelList: number[];
}

const LEVELS = 325;

/** The ids in a list like '303, 312'. */
export const idsIn = (list: string): Set<number> => new Set(list.split(',').map(Number).filter(Boolean));

const levelRow = (id: number): LevelRow => ({
  id,
  levelResId: `level${id}`,
  levelTitle: '',
  succesTx: '',
  quiet: false,
  levelTip: '',
  levelAnswer: '按照附件提示通关',
  levelDescribe: '',
  levelName: '',
  IsHot: 0,
  IsNew: 0,
});

/** The level table. Each level says in its own folder what stands in its row, and bundles bring that: see `takeTexts`. */
export const levels: LevelRow[] = Array.from({ length: LEVELS }, (_, i) => levelRow(i + 1));

const listed = [
  318, 306, 316, 320, 317, 319, 312, 303, 315, 291, 310, 298, 302, 295, 308, 229, 284, 313, 292, 232, 309, 299, 314, 307, 294, 250,
  286, 290, 305, 301, 293, 251, 236, 248, 252, 300, 282, 288, 285, 246, 296, 254, 241, 249, 255, 245, 304, 283, 253, 244, 242, 289,
]; // biome-ignore format: a list of numbers

/** The home screen opens the second category on a device and the last one in a browser. */
export const levelTypes: LevelCategory[] = [
  { id: 7, levelTypeTitle: '喜迎国庆', levelFlag: 'light', levelList: [] },
  { id: 2, levelTypeTitle: '新关出炉', levelFlag: 'new', levelList: listed },
  { id: 1, levelTypeTitle: '中秋快乐', levelFlag: 'moon', levelList: [] },
  { id: 3, levelTypeTitle: '热关速玩', levelFlag: 'hot', levelList: [] },
  { id: 4, levelTypeTitle: '趣味文字', levelList: [] },
  { id: 5, levelTypeTitle: '离谱汉字', levelList: [] },
  { id: 6, levelTypeTitle: '汉字魔法', levelList: [] },
  { id: 8, levelTypeTitle: '新关出炉2', levelList: listed },
];
