/** What instruments play, music and effects: it is recorded, as spoken lines are. */
import { hashOf } from '../kept.ts';
import type { Recipe } from './effects/recipe.ts';
import { tunes } from './effects/tunes.ts';
import { pieces } from './music/index.ts';
import type { Piece, Tune } from './music/score.ts';

const isTune = (entry: [string, Recipe]): entry is [string, Tune] => typeof entry[1] === 'object';
/** By the names under which they are written. */
export const scores: Readonly<Record<string, Piece | Tune>> = {
  ...pieces,
  ...Object.fromEntries(Object.entries(tunes).filter(isTune)),
};

/** Its recording: "music/静思 f6dbc878.mp3". It is another one as soon as the score or an instrument changes. */
export const scoreFile = (name: string): string => `music/${name} ${hashOf(scores[name]).slice(0, 8)}.mp3`;
