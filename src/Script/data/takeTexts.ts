import type { Bundle } from '#engine';
import { GlobalData } from './GlobalData.ts';
import { type LevelTexts, TEXTS } from './LevelTexts.ts';

/**
 * Writes the texts that a bundle has brought into the level table, so that nobody waits for those of levels that he does not
 * play: "Home" brings the titles of the list, a level all of its own. What a table from the net says stays.
 */
export function takeTexts(bundle: Bundle | null): void {
  const brought = bundle?.has('json', TEXTS) && bundle.json<Record<string, LevelTexts>>(TEXTS);
  if (!brought) return;
  for (const row of GlobalData.gmData.level) {
    const texts = brought[row.levelResId];
    if (!texts) continue;
    row.levelTitle ||= texts.levelTitle;
    row.succesTx ||= texts.succesTx ?? '';
    row.quiet ||= texts.quiet ?? false;
    row.levelTip ||= texts.levelTip ?? '';
  }
}
