import { hashOf } from '#art/kept.ts';
import { ANSWER_ROOM } from '#art/prefab/index.ts';
import { packages } from '../../package-lock.json';

const sources = import.meta.glob<string>(
  ['./*.ts', '../fonts/*.ts', '!**/*.test.ts', '!./{credits,dev,main,node-source,plugin,preview,serve,weigh}.ts'],
  { query: '?raw', import: 'default', eager: true },
);
const versionOf = (...files: string[]) => hashOf(...files.map((file) => sources[file]));

/** Change with what makes them, so that nothing old is taken for new. */
export const PICTURE_VERSION = hashOf(versionOf('./cut.ts', './edge.ts'), packages['node_modules/@resvg/resvg-js']);
export const ANSWER_VERSION = hashOf(
  versionOf('./answer-picture.ts', './drawn.ts', './painter.ts', './stage.ts'),
  ANSWER_ROOM,
);
export const SHEET_VERSION = hashOf(PICTURE_VERSION, versionOf('./sheets.ts'), packages['node_modules/sharp']);
export const BUNDLE_VERSION = hashOf(SHEET_VERSION, ANSWER_VERSION, sources);
