/** A question with its answers, in words or, where there are none, in pictures. */
export interface ChoseQuestData {
  id: number;
  quest: string;
  strAnswers?: readonly string[];
  /** Names of pictures: "img/" and the name in the level's bundle. */
  imgAnswers?: readonly string[];
  /** The question after each answer, or `WRONG`. Without them it is the last one of a walk. */
  toIds?: readonly number[];
  /** Names of the pictures that are shown with the question. Its answers then stand in one row. */
  imgList?: readonly string[];
  /** What a graded quiz explains after each answer; an empty one moves on by itself. */
  trueStr?: readonly string[];
}

/** Where a wrong answer leads. */
export const WRONG = -1;

/** The data file of a level with questions; the first is asked first. */
export interface QuestFile {
  data: readonly ChoseQuestData[];
  /** The captions of pictures, by name. */
  imgName?: Readonly<Record<string, string>>;
}

/** The answers that a question shows. */
export const answersOf = ({ strAnswers, imgAnswers = [] }: ChoseQuestData): readonly string[] =>
  strAnswers?.length ? strAnswers : imgAnswers;

/** What he says to a player who is pleased with him, and to one who is not. */
export const lastWords = { pleased: '那是天桥底下谁人不知道我半仙？！', cross: '搏君一笑开心就好~~' };

/** What he types before he names the city. */
export const incantation = [
  '天地合而万物生\n',
  '阴阳接而变化起\n',
  '我虽不能预测未来，但...\n',
  '已有之事，后必再有\n',
  '已行之事，后必再行\n',
  '冥冥之中我能感觉到\n',
  '你的所在地是：',
];
