import type { PriceEntry } from './DebtLevelData.ts';

const worth = ({ price = 0 }: PriceEntry): number => price;
const sum = (entries: readonly PriceEntry[]): number => entries.reduce((all, entry) => all + worth(entry), 0);

/** Of the clues that were not taken the dearest; null if any of them in place of the traps would have paid what is lacking. */
export function overlooked(
  entries: readonly PriceEntry[],
  taken: ReadonlySet<PriceEntry>,
  lacking: number,
): PriceEntry | null {
  const traps = [...taken].filter((entry) => worth(entry) < 0);
  const left = entries.filter((entry) => worth(entry) > 0 && !taken.has(entry)).sort((a, b) => worth(a) - worth(b));
  const spared = sum(left.slice(0, traps.length)) - sum(traps);
  return spared >= lacking ? null : (left.at(-1) ?? null);
}
