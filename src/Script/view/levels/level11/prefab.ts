/*
 * Puts the chat together from the messages, two portraits and a scene stacked from the room
 * through the grandmother to the phone. In a message such as 货{祸} the wrong character stands
 * before its correction, and the remarks are keyed by that wrong character, so both must change
 * together.
 */
import { C } from '#art/kit/index.ts';
import { bundle, pic, spoken } from '#art/prefab/index.ts';
import { avoidOverlap } from '#script/view/base/prefab.ts';
import { corrections, portrait } from '#script/view/kinds/TypoHunt/drawings.ts';
import { backdrop, reading } from '#script/view/kinds/TypoHunt/parts/prefab.ts';
import { chatLevel } from '#script/view/kinds/TypoHunt/prefab.ts';
import { messages, remarks } from './data.ts';
import { cover, grandmother, keys, phone, sittingRoom, swindler } from './drawings.ts';
import { Level_11 } from './script.ts';

/**
 * One object serves twice, as the level's reader and as a part of its scene, so keep it shared and
 * don't build a second.
 */
const reader = reading(grandmother, 230, remarks, { mood: 'smug' });

/**
 * The answer needs the text alone, so the speaker is dropped from each message first.
 */
export default bundle({
  prefabs: {
    'prefab/level': chatLevel(Level_11, {
      messages,
      reader,
      A: [portrait(swindler, C.steel), C.white],
      B: [portrait(grandmother.as({ arms: ['down', 'down'], holds: {} }), C.butter), '#ffe08a'],
      scene: [
        backdrop('客厅', sittingRoom),
        reader,
        pic('手机', phone, 0, -275, undefined, { look: 'paper', density: 1.5 }, [
          avoidOverlap(pic('按键', keys, 0, -436, undefined, { look: 'bare' })),
        ]),
      ],
    }),
  },
  lines: spoken('granny', Object.values(remarks)),
  cover,
  answer: corrections(messages.map(([, words]) => words)),
});
