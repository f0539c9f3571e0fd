/**
 * `#written` for the tools, the tests and `npm start`: a level whose texts.ts is broken just now is left out, and keeps no
 * other from being played. Its own bundle tells what is wrong, and so does `npm run build`.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

const files = import.meta.glob<LevelTexts>('/src/Script/view/levels/*/texts.ts', { import: 'default' });
const read = Object.entries(files).map(async ([file, load]) => [file, await load().catch(() => undefined)] as const);

export default Object.fromEntries(await Promise.all(read));
