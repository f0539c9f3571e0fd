/** All effects by name. */
import { type Sound, shuffleChance } from '../synth.ts';
import { animals } from './animals.ts';
import { house } from './house.ts';
import { machines } from './machines.ts';
import { nature } from './nature.ts';
import { people } from './people.ts';
import { quietness, type Recipe } from './recipe.ts';
import { screens } from './screens.ts';
import { stories } from './stories.ts';
import { tunes } from './tunes.ts';

export const families = { screens, house, people, animals, nature, machines, stories, tunes };
type Families = typeof families;
export type EffectName = { [F in keyof Families]: keyof Families[F] }[keyof Families];

const recipes: Record<string, Recipe> = Object.assign({}, ...Object.values(families));
export const effectNames = Object.keys(recipes);
/** Without those that are another's second name. */
export const ownEffects = effectNames.filter((name) => typeof recipes[name] !== 'string');

/** The name under which an effect is written. */
export function ownEffect(name: string): string {
  const recipe = recipes[name];
  return typeof recipe === 'string' ? ownEffect(recipe) : name;
}

/** The effect, and by how many decibels it is softer than others. */
export function effect(name: string): { sound: Sound; less: number } {
  const own = ownEffect(name);
  const recipe = recipes[own];
  if (typeof recipe !== 'function') throw new Error(`"${name}" is not made here`);
  shuffleChance(own);
  return { sound: recipe(), less: quietness(recipe) };
}
