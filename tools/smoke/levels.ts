import { bundleNames } from '#art/build/sources.ts';

const asked = process.argv.slice(2).map(Number).filter(Boolean);
const all = bundleNames.flatMap((name) => /^level(\d+)$/.exec(name)?.[1] ?? []).map(Number);
/** Those that the command line names, else all. */
export const levels: readonly number[] = asked.length ? asked : all.sort((a, b) => a - b);
