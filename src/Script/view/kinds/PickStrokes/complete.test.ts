import { expect, test } from 'vitest';
import type { PickStrokes } from '#script/view/kinds/PickStrokes/PickStrokes.ts';
import { commonCharacters, findHidden } from '#test/kinds/hiddenCharacters.ts';
import { strokeLevels } from '#test/kinds/strokes.ts';
import { play } from '#test/playing.ts';

/** The strokes of a plain character are at most so far off. */
const PLAIN = 0.28;
/** They lie as they should, and yet nobody reads them so: two lines that do not meet are no 厂. */
const NOT_READ = '广门厂了川立巧入告酷';

test.each(strokeLevels)('level %i takes every common character that can plainly be picked out', async (id) => {
  const { level } = await play<PickStrokes>(id);
  const { answer } = level.levelData;
  const refused = level.characters.flatMap(({ name }) =>
    commonCharacters()
      .filter((character) => !answer[character] && !NOT_READ.includes(character))
      .flatMap((character) => {
        const strokes = findHidden(character, name, PLAIN);
        return strokes && strokes.length > 1 ? `${character}: ${name} ${strokes.join(' ')}` : [];
      }),
  );
  expect(refused).toEqual([]);
});
