/** What a graded quiz says of the player. */
import { GameUtil } from '#script/control/GameUtil.ts';

/** What a quiz calls its players, one for each rating, from the best to the worst. */
export type Titles = readonly [string, string, string, string];

/** The first that he has enough right answers for is his; he has beaten between so many players of a hundred. */
const RATINGS = [
  { from: 7, beaten: [96, 98] },
  { from: 5, beaten: [80, 94] },
  { from: 3, beaten: [31, 78] },
  { from: 0, beaten: [1, 29] },
] as const;
const ratingOf = (right: number) => RATINGS.find(({ from }) => right >= from) ?? RATINGS[3];

const black = (words: string): string => `<color=#000000>${words}</c>`;
const red = (words: string | number): string => `<color=#ff0000>${words}</c>`;

/** The lines that tell how many were right. */
export function scoreLines(right: number, asked: number): string[] {
  const [least, most] = ratingOf(right).beaten;
  return [
    black('在本次测试中'),
    black('你答对了') + red(right) + black('题'),
    black('正确率') + red(Math.floor((right * 100) / asked)) + black('%'),
    black('超过了本游戏') + red(GameUtil.limitInteger(least, most)) + black('%的玩家'),
  ].map((line) => `${line}\n`);
}

/** The lines that give him a title. */
export const titleLines = (right: number, titles: readonly string[]): string[] => [
  `${black('你的评分为：')}\n`,
  red(`<size=70>${titles[RATINGS.indexOf(ratingOf(right))] ?? ''}</size>`),
];
