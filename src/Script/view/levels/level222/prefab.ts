/*
 * Lays out the stage of the level and names its sounds, spoken lines, cover and answer. What is
 * grey stands visible from the start, and its coloured twin waits hidden on the same spot until
 * Level_222 fades it in. The script finds these nodes by name, so a renamed part must be renamed
 * there too. Helpers and shared coordinates keep a drop target, its note and its caption together;
 * on the stage y grows upwards from the middle.
 */
import { type Art, C, cloud, emoji as e, hut, pine, puppet } from '#art/kit/index.ts';
import { actor, bundle, type Child, node, pic, text } from '#art/prefab/index.ts';
import { background, tailpiece } from '#script/view/base/prefab.ts';
import { grey } from '#script/view/kinds/UpColor/drawings.ts';
import { character, dropLevel, note, shapes } from '#script/view/kinds/UpColor/prefab.ts';
import {
  beauty,
  cover,
  crow,
  darkCloud,
  general,
  golden,
  ground,
  haze,
  jam,
  lord,
  mountains,
  plate,
  silentCactus,
  singingCactus,
  sky,
  soldier,
  solution,
  sunshine,
  troop,
  tuft,
} from './drawings.ts';
import { Level_222 } from './script.ts';

/**
 * A landscape piece stays centred, so only its height is asked for. A hidden one needs the y of
 * its grey twin and a later place in the scene, or it would fade in beside or beneath it.
 */
const wide = (name: string, art: Art, y: number, hidden = false): Child =>
  background(name, art, undefined, { at: [0, y], hidden });
/**
 * The node's name is the word plus 字, which is how ShowZiNode looks it up; without the suffix the
 * lookup would miss it. The words may fill 184 by 56 of a plate of 196 by 58, which leaves a
 * margin of 6 at the sides.
 */
const caption = (name: string, words: string, x: number, y: number, color: string = C.red): Child =>
  pic(`${name}字`, plate(color), x, y, undefined, { hidden: true, look: 'rim' }, [
    text('字', words, 0, 1, { size: 38, font: 'text', color: C.white, fit: [184, 56] }),
  ]);

/**
 * Where the wording of each idiom stands. Captions, notes and drop points all read it from here,
 * so an idiom moved here moves in all three. 重见天日 has no note, as nothing is dropped for it.
 */
const PLACES = {
  one水千山: [-230, 452],
  乌云密布: [232, 452],
  重见天日: [232, 262],
  乌梅子酱: [-104, 44],
  金屋藏娇: [-232, -262],
  闻鸡起舞: [196, -106],
  孤掌难鸣: [-2, -372],
  草木皆兵: [250, -180],
} as const;
/**
 * Shared by the grey hut, the golden one over it and the drop points of 金 and 娇; the couple inside
 * is placed relative to it.
 */
const HOUSE = [-232, -130] as const;

/**
 * The bird is listed twice among the characters because two idioms use it up. A target may have
 * several drop places: 草木皆兵 accepts a character at the bush as well as at its wording. The note
 * for 孤掌难鸣 begins with two empty texts, matching the two characters that the rooster takes first.
 * In the scene, order is depth: 木后兵 precedes the tree that hides him. Inside 娇 the wrapper around
 * 大帅 must remain the first child, since showBeauty reaches him by position and not by name.
 */
export default bundle({
  prefabs: {
    'prefab/level': dropLevel(Level_222, {
      characters: [
        ['鸟', C.orange, shapes.NARROW],
        ['丘', C.green, shapes.FLAT],
        ['金', '#d99400'],
        ['一', C.blue],
        ['口', C.orange, shapes.NARROW],
        ['梅', C.wine],
        ['乌', C.navy],
        ['又', C.orange, shapes.NARROW],
        ['娇', C.rose],
        ['八', C.green, shapes.FLAT],
        ['鸟', C.orange, shapes.NARROW],
      ],
      points: {
        金屋藏娇: [HOUSE, PLACES.金屋藏娇],
        娇: [HOUSE, PLACES.金屋藏娇],
        闻鸡起舞: [[84, 20], PLACES.闻鸡起舞, [196, 20]],
        孤掌难鸣: [[-2, -268], PLACES.孤掌难鸣],
        草木皆兵: [[262, -288], PLACES.草木皆兵],
        乌云密布: [[232, 400]],
        重见天日: [PLACES.重见天日],
        乌梅子酱: [[-104, 119], PLACES.乌梅子酱, [-100, 225]],
        one水千山: [PLACES.one水千山, [-140, 330], [-230, 330]],
      },
      scene: [
        wide('天', grey(sky('#9fd8f5')), 462),
        wide('乌云密布', sky('#5d6384'), 462, true),
        wide('重见天日', sunshine, 462, true),
        wide('山', grey(mountains), 288),
        wide('one水千山', mountains, 288, true),
        pic('山上云雾', haze, 0, 216, undefined, { hidden: true, look: 'bare', density: 1 }),
        wide('地', grey(ground), -358),
        pic('枯草', grey(tuft), 262, -274, 166),
        node('草木皆兵', { hidden: true }, [
          wide('绿地', ground, -358),
          pic('兵', troop, 240, -284, undefined, { scale: 0.1 }),
          pic('草', tuft, 262, -274, 166),
        ]),
        pic('木后兵', soldier, -322, 200, 74),
        pic('木', grey(pine()), -324, 196, 88),
        pic('绿木', pine(), -324, 196, 88, { hidden: true }),
        pic('屋', grey(hut()), ...HOUSE, 236),
        pic('金屋藏娇', golden(hut()), ...HOUSE, 236, { hidden: true }),
        node('娇', { at: [HOUSE[0] + 10, HOUSE[1] - 20], hidden: true }, [
          node('后', {}, [pic('大帅', lord, 0, -15, 96)]),
          pic('美人', beauty, 0, -14, 100),
        ]),
        pic('将军', grey(general), 214, 30, 130, {}, [pic('呼噜', e('zzz'), 58, 80, 44, { look: 'bare' })]),
        actor('将军起舞', puppet(general.as({ mood: 'happy' }), { bai: 'dance' }), 214, 30, 200, {
          hidden: true,
          clips: ['bai'],
        }),
        pic('将军醒了', general.as({ mood: 'happy', arms: ['hip', 'raise'] }), 214, 30, 130, { hidden: true }),
        node('闻鸡起舞', { at: [84, 20] }),
        pic('掌', silentCactus, -2, -262, 130),
        pic('孤掌难鸣', singingCactus, -2, -262, 130, { hidden: true }),
        pic('兵字', character('兵', C.green), 262, -288, 110, { hidden: true }),
        pic('乌鸦', crow, 60, 420, 110, { hidden: true }),
        pic('乌梅子酱', jam, -300, 119, 92, { hidden: true }),
        pic('云', cloud(), 60, 400, 150, { hidden: true, look: 'bare' }),
        pic('乌云', darkCloud, 232, 350, 264, { hidden: true }),
        caption('one水千山', 'one水千山', ...PLACES.one水千山, C.blue),
        caption('万水千山', '万水千山', ...PLACES.one水千山),
        caption('乌云密布', '乌云密布', ...PLACES.乌云密布, C.navy),
        caption('重见天日', '重见天日', ...PLACES.重见天日, C.orange),
        caption('乌梅子酱', '乌梅子酱', ...PLACES.乌梅子酱, '#8a2f7a'),
        caption('金屋藏娇', '金屋藏娇', ...PLACES.金屋藏娇, '#d99400'),
        caption('闻鸡起舞', '闻鸡起舞', ...PLACES.闻鸡起舞, C.orange),
        caption('孤掌难鸣', '孤掌难鸣', ...PLACES.孤掌难鸣, C.rose),
        caption('草木皆兵', '草木皆兵', ...PLACES.草木皆兵, C.green),
        tailpiece(
          '一字不差',
          -542,
          '七个成语，一瓶果酱！',
          e('rooster'),
          e('cactus'),
          e('sun-with-face'),
          e('sunflower'),
          jam,
        ),
      ],
      notes: [
        note('one水千山', ...PLACES.one水千山, '□水千山'),
        note('乌云密布', ...PLACES.乌云密布, '□云密布'),
        note('乌云密布+乌梅子酱', ...PLACES.乌梅子酱, '', '乌□子酱'),
        note('金屋藏娇+娇', ...PLACES.金屋藏娇, '□屋藏…', '金屋藏□'),
        note('闻鸡起舞', ...PLACES.闻鸡起舞, '闻□起舞', '闻□起舞'),
        note('闻鸡起舞+孤掌难鸣', ...PLACES.孤掌难鸣, '', '', '孤掌难□', '孤掌难□'),
        note('草木皆兵', ...PLACES.草木皆兵, '草木皆□', '草木皆□'),
      ].map((idiom) => ({ ...idiom, scale: 1.3 })),
    }),
  },
  sounds: ['鸡曲', '小兵'],
  lines: {
    金屋藏娇: 'narrator',
    闻鸡起舞: 'narrator',
    孤掌难鸣: 'narrator',
    草木皆兵: 'narrator',
    乌云密布: 'narrator',
    重见天日: 'narrator',
    乌梅子酱: 'girl',
    one水千山: ['man', '玩水千山！'],
    '不对，是万水千山': 'narrator',
    大帅探头: ['boss', '谁在看我夫人？'],
    讨厌: ['beauty', '讨厌！'],
  },
  cover,
  answer: solution,
});
