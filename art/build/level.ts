import type { BundleSpec } from '#art/prefab/index.ts';
import type { LevelTexts } from '#script/data/LevelTexts.ts';
import { LevelGameBase } from '#script/view/base/LevelGameBase.ts';

/** Stops at what a level's files must say alike: where they do not, only a player would notice. */
export function checkLevel(name: string, { prefabs }: BundleSpec, texts: LevelTexts, script: object = {}): void {
  const level = prefabs?.['prefab/level']?.components?.find(({ type }) => type.prototype instanceof LevelGameBase);
  if (!level) return;
  const { name: type } = level.type;
  if (!(type in script))
    throw new Error(`${name} needs a script.ts that exports ${type}: the game finds the class there`);
  const parts = texts.succesTx?.split(',').length ?? 0;
  if (parts > 2)
    throw new Error(`texts.ts of ${name}: a success line has two parts, not ${parts}; "，" does not divide it`);
}
