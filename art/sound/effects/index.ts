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

export const families = { screens, house, people, animals, nature, machines, stories };
const recipes: Record<string, Recipe> = {
  ...screens,
  ...house,
  ...people,
  ...animals,
  ...nature,
  ...machines,
  ...stories,
};

export type EffectName =
  | keyof typeof screens
  | keyof typeof house
  | keyof typeof people
  | keyof typeof animals
  | keyof typeof nature
  | keyof typeof machines
  | keyof typeof stories;
export const effectNames = Object.keys(recipes);
/** Without those that are another's second name. */
export const ownEffects = effectNames.filter((name) => typeof recipes[name] !== 'string');

/** The effect, and by how many decibels it is softer than others. */
export function effect(name: string): { sound: Sound; less: number } {
  const recipe = recipes[name]!;
  if (typeof recipe === 'string') return effect(recipe);
  shuffleChance(name);
  return { sound: recipe(), less: quietness(recipe) };
}
