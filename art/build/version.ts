import { hashOf } from '#art/kept.ts';

const sources = import.meta.glob<string>(
  ['./*.ts', '../fonts/*.ts', '!**/*.test.ts', '!./{credits,dev,main,node-source,plugin,preview,serve,weigh}.ts'],
  { query: '?raw', import: 'default', eager: true },
);
const versionOf = (...files: string[]) => hashOf(...files.map((file) => sources[file]));

/** Change with the code that makes them, so that nothing old is taken for new. */
export const PICTURE_VERSION = versionOf('./cut.ts', './edge.ts');
export const ANSWER_VERSION = versionOf('./answer-picture.ts', './drawn.ts', './painter.ts');
export const SHEET_VERSION = versionOf('./sheets.ts');
export const BUNDLE_VERSION = versionOf(...Object.keys(sources));
