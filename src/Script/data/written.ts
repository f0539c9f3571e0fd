import type { LevelTexts } from './LevelTexts.ts';

/** What each level says in its texts.ts, by the file's path. While the game is being made, `#written` is tools/written.ts instead. */
export default import.meta.glob<LevelTexts>('/src/Script/view/levels/*/texts.ts', { eager: true, import: 'default' });
