import { answersIn } from '#art/prefab/index.ts';
import { bundleNames, loadSource } from './sources.ts';

const tables = import.meta.glob('/src/Script/view/levels/*/data.ts');
const walks = import.meta.glob<string>('/src/Script/view/levels/*/walk.ts', { query: '?raw', import: 'default' });
const kinds = import.meta.glob<string>('/src/Script/view/kinds/*/*.ts', {
  query: '?raw',
  import: 'default',
  eager: true,
});

/** All levels, a line each: number, kind, title and answers. */
export async function* jokes(): AsyncGenerator<string> {
  const levels = bundleNames.filter((name) => name.startsWith('level')).map((name) => Number(name.slice(5)));
  for (const level of levels.sort((a, b) => a - b)) {
    const { spec, texts } = await loadSource(`level${level}`);
    const root = spec.prefabs?.['prefab/level'];
    const kind = root?.components?.map(({ type }) => kindOf(type)).find(Boolean) ?? '-';
    const answers = [...new Set(await answersOf(level, root ? answersIn(root) : []))];
    yield [level, kind, texts?.levelTitle, answers.join(' ')].join('\t');
  }
}

/** What is found in its picture; or else the words of its data, or those that its walkthrough names. */
async function answersOf(level: number, ringed: readonly { name: string }[]): Promise<string[]> {
  const folder = `/src/Script/view/levels/level${level}`;
  const found = ringed.map(({ name }) => name.replace(/[\dX]+$/, '')).filter((name) => HAN.test(name));
  if (found.length) return found;
  const told = wordsIn(await tables[`${folder}/data.ts`]?.());
  if (told.length > 2) return told;
  const walk = (await walks[`${folder}/walk.ts`]?.()) ?? '';
  return [...walk.matchAll(/'([^'\n]+)'/g)].map(([, words]) => words!).filter((words) => HAN.test(words));
}

/** The folder of the kind that the class belongs to, or the next one that it is made from. */
function kindOf(type: { name: string }): string | undefined {
  if (!type.name) return undefined;
  const declared = new RegExp(`class ${type.name}\\b`);
  const file = Object.keys(kinds).find((path) => declared.test(kinds[path]!));
  return file?.split('/').at(-2) ?? kindOf(Object.getPrototypeOf(type));
}

const HAN = /\p{Script=Han}/u;
/** The short words of a table, and the wrong characters of a text with what is right. */
function wordsIn(table: unknown): string[] {
  if (typeof table === 'string') {
    const short = /^[\p{Script=Han}\w]{1,8}$/u.test(table) && HAN.test(table);
    return short ? [table] : (table.match(/.\{.+?\}/gu) ?? []);
  }
  if (typeof table !== 'object' || table === null) return [];
  return Object.entries(table).flatMap(([key, value]) => [...wordsIn(key), ...wordsIn(value)]);
}
