import { LevelGameBase } from '#script/view/base/LevelGameBase.ts';
import type { Source } from './collect.ts';

/** Stops at what a level's files lack or do not say alike: only a player would notice. */
export function checkLevel(name: string, { spec, texts, script = {} }: Source): void {
  const level = spec.prefabs?.['prefab/level']?.components?.find(({ type }) => type.prototype instanceof LevelGameBase);
  if (!level) return;
  const { name: type } = level.type;
  if (!(type in script))
    throw new Error(`${name} needs a script.ts that exports ${type}: the game finds the class there`);
  if (!texts) throw new Error(`${name} needs a texts.ts: the player would see no title`);
  const parts = texts.succesTx?.split(',').length ?? 0;
  if (parts > 2)
    throw new Error(`texts.ts of ${name}: a success line has two parts, not ${parts}; "，" does not divide it`);
}
