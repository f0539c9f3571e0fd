const scripts = import.meta.glob<Record<string, unknown>>('../view/levels/*/script.ts');

/** What a level's script exports. The table of them grows with the game, so this module only comes with the first level. */
export const scriptOf = async (level: string): Promise<Record<string, unknown>> =>
  (await scripts[`../view/levels/${level}/script.ts`]?.()) ?? {};
