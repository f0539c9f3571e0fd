/** A question with its answers, in words or, where there are none, in pictures. */
export interface ChoseQuestData {
  id: number;
  quest: string;
  strAnswers?: readonly string[];
  /** Names of pictures: "img/" and the name in the level's bundle. It is written below them. */
  imgAnswers?: readonly string[];
  /** The question after each answer. Without them it is the last one. */
  toIds?: readonly number[];
}

/** The data file of a level with questions; the first is asked first. */
export interface QuestFile {
  data: readonly ChoseQuestData[];
}

/** The answers that a question shows. */
export const answersOf = ({ strAnswers, imgAnswers = [] }: ChoseQuestData): readonly string[] =>
  strAnswers?.length ? strAnswers : imgAnswers;

/** What he says to a player who is pleased with him, and to one who is not. */
export const lastWords = { pleased: '那是天桥底下谁人不知道我半仙？！', cross: '搏君一笑开心就好~~' };
