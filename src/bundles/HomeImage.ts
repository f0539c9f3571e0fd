import { type Art, type BundleSpec, bundle, drawn } from '#art/prefab/index.ts';
import { levels, levelTypes } from '#script/data/levels.ts';
import { categoryPictures } from '#script/view/levellist/prefab.ts';
import { titles } from './list/titles.ts';

const listed = new Set(levelTypes.flatMap((type) => type.levelList));
const sources = import.meta.glob<BundleSpec>('../Script/view/levels/level*/prefab.ts', { import: 'default' });

/** The photos of all levels in the list, in its order: what shows together lies together. */
const covers: Record<string, Art | ReturnType<typeof drawn>> = {};
for (const { levelResId } of [...listed].flatMap((id) => levels[id - 1] ?? [])) {
  const source = sources[`../Script/view/levels/${levelResId}/prefab.ts`];
  // A level that is just being written has none: its own build tells what is wrong with it.
  const cover = (await source?.().catch(() => null))?.cover;
  if (cover) covers[`title${levelResId}`] = drawn(cover, 300, { look: 'bare' });
}
for (const [path, picture] of Object.entries(categoryPictures)) covers[path] = drawn(picture, 200, { look: 'bare' });

export default bundle({
  pictures: covers,
  texts: { title: Object.values(titles).map(({ levelTitle }) => levelTitle) },
  deferred: { sheetsFrom: 1 }, // a sheet is a page of the list
});
