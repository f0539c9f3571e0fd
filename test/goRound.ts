import { GlobalData } from '#script/data/GlobalData.ts';

/** "Next" goes round these levels alone, for a test that has no others. */
export function goRound(...ids: number[]): void {
  GlobalData.getNextLevelId = (id) => {
    const later = ids.filter((other) => other > id);
    const next = Math.min(...(later.length ? later : ids));
    return next === id ? null : (GlobalData.gmData.level[next - 1] ?? null);
  };
}
