/*
 * Assembles the chat level: the messages go to the level and to the answer picture, so the
 * corrections cannot drift from the typos. The fade belongs in front, over the chat, with half its
 * height of 48 added to the view's lower edge so that it ends exactly there.
 */
import { C } from '#art/kit/index.ts';
import { bundle, pic, spoken } from '#art/prefab/index.ts';
import { besideNotch } from '#script/view/base/prefab.ts';
import { corrections, portrait } from '#script/view/kinds/TypoHunt/drawings.ts';
import { backdrop, readingAnimal, VIEW } from '#script/view/kinds/TypoHunt/parts/prefab.ts';
import { chatLevel } from '#script/view/kinds/TypoHunt/prefab.ts';
import { messages, remarks } from './data.ts';
import { archer, cover, earth, fade, goddess, moon, phone, rabbit } from './drawings.ts';
import { Level_63 } from './script.ts';

/**
 * Apart from miss, each remark is keyed by a wrong character as it stands in messages; a new typo
 * needs its own key.
 */
const reader = readingAnimal(rabbit, -260, 260, remarks);

export default bundle({
  prefabs: {
    'prefab/level': chatLevel(Level_63, {
      messages,
      reader,
      A: [portrait(archer, C.orange), C.white],
      B: [portrait(goddess, C.navy), '#ffe9a0'],
      scene: [
        backdrop('月亮', moon),
        besideNotch('地球', earth),
        reader,
        pic('手机', phone, 0, -230, undefined, { look: 'paper', density: 1.5 }),
      ],
      front: [pic('淡出', fade, 0, VIEW.y - VIEW.h / 2 + 24, undefined, { look: 'bare' })],
    }),
  },
  lines: spoken('girl', Object.values(remarks)),
  cover,
  answer: corrections(messages.map(([, words]) => words)),
});
