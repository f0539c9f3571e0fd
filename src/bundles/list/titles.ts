import type { LevelTexts } from '#script/data/LevelTexts.ts';
import { levelTypes } from '#script/data/levels.ts';

const files = import.meta.glob<LevelTexts>('/src/Script/view/levels/*/texts.ts', { import: 'default' });

/** The titles of the levels that a list shows, by `levelResId`. */
export const titles: Record<string, LevelTexts> = {};
for (const id of new Set(levelTypes.flatMap((type) => type.levelList))) {
  // A level that is just being written has none: its own build tells what is wrong with it.
  const texts = await files[`/src/Script/view/levels/level${id}/texts.ts`]?.().catch(() => null);
  if (texts) titles[`level${id}`] = { levelTitle: texts.levelTitle };
}
