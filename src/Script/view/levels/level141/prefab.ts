/*
 * Builds the chat level from the message list, the remarks and the drawings. The wrong characters
 * in the messages are also the keys of the remarks, so a new mistake needs a remark of its own.
 * The spoken lines and the answer picture follow from the same two tables.
 */
import { C } from '#art/kit/index.ts';
import { bundle, pic, spoken } from '#art/prefab/index.ts';
import { avoidOverlap } from '#script/view/base/prefab.ts';
import { corrections, portrait } from '#script/view/kinds/TypoHunt/drawings.ts';
import { backdrop, reading } from '#script/view/kinds/TypoHunt/parts/prefab.ts';
import { chatLevel } from '#script/view/kinds/TypoHunt/prefab.ts';
import { messages, remarks } from './data.ts';
import { assistant, cover, customer, entry, hamster, phone, storeRoom } from './drawings.ts';
import { Level_141 } from './script.ts';

/**
 * Used twice below, as the level's reader and as a piece of the scene, so both mean the same
 * figure.
 */
const reader = reading(assistant, -250, remarks, { mood: 'wink' });

export default bundle({
  prefabs: {
    'prefab/level': chatLevel(Level_141, {
      messages,
      reader,
      A: [portrait(assistant, C.yellow), '#ffd2a8'],
      B: [portrait(customer, C.mint), '#c9ecff'],
      scene: [
        backdrop('仓库', storeRoom),
        reader,
        pic('手机', phone, 0, -275, undefined, { look: 'paper', density: 1.5 }, [
          avoidOverlap(pic('输入栏', entry, 0, -432, undefined, { look: 'bare' })),
        ]),
        pic('仓鼠', hamster, 270, 296, 136),
      ],
    }),
  },
  lines: spoken('clerk', Object.values(remarks)),
  cover,
  answer: corrections(messages.map(([, words]) => words)),
});
