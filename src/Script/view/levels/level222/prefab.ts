import {
  type Art,
  art,
  C,
  card,
  cloud,
  dark,
  doll,
  emoji as e,
  hut,
  light,
  line,
  many,
  mist,
  mix,
  oval,
  type Part,
  path,
  photo,
  pine,
  puppet,
  rays,
  rect,
  repaint,
  silhouette,
  word,
} from '#art/kit/index.ts';
import { actor, bundle, type Child, node, pic, speech, text } from '#art/prefab/index.ts';
import { tailpiece } from '#script/view/base/prefab.ts';
import { character, dropLevel, shapes } from '#script/view/kinds/UpColor/prefab.ts';
import { Level_222 } from './script.ts';

/** Everything in one colour, from its darkest to its lightest. */
const inOne =
  (dark: readonly number[], light: readonly number[]) =>
  (piece: Art): Art =>
    repaint(piece, (color) => {
      const [r = 0, g = 0, b = 0] = [1, 3, 5].map((i) => Number.parseInt(color.slice(i, i + 2), 16) / 255);
      const k = r * 0.3 + g * 0.59 + b * 0.11;
      return `#${dark
        .map((low, i) =>
          Math.round(low + ((light[i] ?? 0) - low) * k)
            .toString(16)
            .padStart(2, '0'),
        )
        .join('')}`;
    });
const grey = inOne([92, 88, 104], [250, 249, 252]);
const golden = inOne([140, 70, 10], [255, 236, 130]);

// ---- The country: sky, mountains with their river, meadow
const WIDE = 750;
const sky = (color: string): Art =>
  art(
    WIDE,
    700,
    rect(0, 0, WIDE, 700, color) + oval(120, 640, 300, 120, light(0.25)) + oval(620, 660, 300, 110, light(0.25)),
  );
const peak = (x: number, h: number, w: number, color: string) =>
  path(`M${x - w} 300L${x} ${300 - h}L${x + w} 300z`, color) +
  path(`M${x} ${300 - h}L${x + w} 300H${x + w * 0.2}z`, dark(0.12)) +
  path(
    `M${x} ${300 - h}l${w * 0.26} ${h * 0.26}l${-w * 0.14} ${-h * 0.05}l${-w * 0.12} ${h * 0.1}l${-w * 0.12} ${-h * 0.09}l${-w * 0.14} ${h * 0.04}z`,
    C.white,
  );
const mountains = art(
  WIDE,
  300,
  peak(600, 150, 170, '#9fb7d8') +
    peak(420, 190, 170, '#7f9fd0') +
    peak(60, 200, 180, '#7f9fd0') +
    peak(240, 270, 210, '#5f86c4') +
    path('M238 150Q270 190 226 220T280 300H360Q270 250 268 222T250 150z', C.sky),
);
const ground = art(
  WIDE,
  1000,
  rect(0, 0, WIDE, 1000, '#9fd06a') +
    oval(180, 120, 330, 60, '#b2dc80') +
    oval(620, 330, 300, 60, '#b2dc80') +
    path('M280 0Q340 60 300 120T380 330Q390 420 330 520H430Q500 400 440 320T380 110Q400 50 360 0z', '#e9d3a0') +
    rect(0, 550, WIDE, 450, '#f0dcb2') +
    rect(0, 550, WIDE, 12, '#d9bd86'),
);

// ---- Who lives there
const general = doll('man', { hat: 'general', wear: 'armour', on: ['beard'], mood: 'asleep' });
const beauty = doll('woman', { hair: 'bun', wear: 'hanfu', arms: ['mouth', 'down'], mood: 'shy' });
const lord = doll('uncle', { build: 'stout', hat: 'official', wear: 'official', on: ['moustache'], mood: 'sleepy' });
const soldier = doll('boy', { hat: 'general', wear: 'armour', mood: 'nervous' });
const cactus = (face: string) =>
  mix(160, 190, [e('cactus'), 80, 95, 178], oval(68, 84, 6, 7, C.ink), oval(94, 84, 6, 7, C.ink), face);
const crow = mix(
  150,
  130,
  [silhouette(e('bird'), '#3a3350'), 75, 65, 130],
  oval(42, 42, 8, 8, C.white),
  oval(40, 42, 4, 4, C.ink),
);
const jam = mix(
  130,
  150,
  [e('jar', {}), 65, 74, 130],
  rect(30, 62, 70, 70, '#7a2b6b', 14),
  oval(52, 88, 14, 13, '#a5408f'),
  oval(78, 102, 14, 13, '#a5408f'),
  rect(36, 26, 58, 16, C.red, 6),
  [e('red-heart'), 65, 64, 40],
);
const tuft = mix(
  220,
  130,
  path(`M6 128${many(11, (i) => `L${14 + i * 19} ${20 + ((i * 37) % 40)}L${24 + i * 19} 92`)}L214 128z`, '#5fae2e'),
  path(`M20 128${many(9, (i) => `L${30 + i * 20} ${56 + ((i * 23) % 30)}L${40 + i * 20} 112`)}L200 128z`, C.leaf),
);
const troop = mix(520, 330, [soldier, 90, 190, 190], [soldier, 430, 190, 190], [soldier, 260, 170, 230]);

// ---- The idioms as they stand in an exercise book, and what they are called in the end
const note = (words: string, x: number, y: number): Child => {
  const letters = [...words];
  return pic(
    `填${words}`,
    mix(
      letters.length * 44 + 20,
      58,
      [card(letters.length * 44 + 20, 58, C.white, 12), letters.length * 22 + 10, 29],
      ...letters.map((letter, i): [Art, number, number] => [
        letter === '□'
          ? art(
              40,
              40,
              rect(3, 3, 34, 34, '#fff3cf', 6, { stroke: C.red, 'stroke-width': 3, 'stroke-dasharray': '6 4' }),
            )
          : word(letter, { size: 38, font: 'text' }),
        i * 44 + 32,
        29,
      ]),
    ),
    x,
    y,
    undefined,
    { look: 'paper' },
  );
};
const caption = (name: string, words: string, x: number, y: number, color: string = C.red): Child =>
  pic(`${name}字`, art(196, 58, rect(0, 0, 196, 58, color, 12)), x, y, undefined, { hidden: true, look: 'rim' }, [
    text('字', words, 0, 1, { size: 38, font: 'text', color: C.white, fit: [184, 56] }),
  ]);

const PLACES = {
  one水千山: [-230, 452],
  乌云密布: [232, 452],
  重见天日: [232, 262],
  乌梅子酱: [-104, 44],
  金屋藏娇: [-232, -262],
  闻鸡起舞: [196, -106],
  孤掌难鸣: [-2, -372],
  草木皆兵: [262, -176],
} as const;
const HOUSE = [-232, -130] as const;

export default bundle({
  prefabs: {
    'prefab/level': dropLevel(Level_222, 222, {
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
        草木皆兵: [[262, -262], PLACES.草木皆兵],
        乌云密布: [[232, 400]],
        乌梅子酱: [[-104, 119], PLACES.乌梅子酱, [-100, 225]],
        one水千山: [PLACES.one水千山, [-140, 330], [-230, 330]],
      },
      scene: [
        pic('天', grey(sky('#9fd8f5')), 0, 462, undefined, { look: 'bare', density: 1 }),
        pic('乌云密布', sky('#5d6384'), 0, 462, undefined, { look: 'bare', density: 1, hidden: true }),
        pic(
          '重见天日',
          mix(
            WIDE,
            700,
            [sky('#7fd0fa'), 375, 350],
            [rays('#ffe9a8', 1500, 1500), 607, 455],
            [e('sun-with-face'), 607, 455, 126],
          ),
          0,
          462,
          undefined,
          { look: 'bare', density: 1, hidden: true },
        ),
        pic('山', grey(mountains), 0, 290, undefined, { look: 'bare', density: 1 }),
        pic('one水千山', mountains, 0, 290, undefined, { look: 'bare', density: 1, hidden: true }),
        pic('山上云雾', mist(WIDE, 130), 0, 216, undefined, { look: 'bare', density: 1, hidden: true }),
        pic('地', grey(ground), 0, 142 - 500, undefined, { look: 'bare', density: 1 }),
        pic('枯草', grey(tuft), 262, -274, 166),
        node('草木皆兵', { hidden: true }, [
          pic('绿地', ground, 0, 142 - 500, undefined, { look: 'bare', density: 1 }),
          pic('兵', troop, 240, -284, undefined, { scale: 0.1 }),
          pic('草', tuft, 262, -274, 166),
        ]),
        pic('木后兵', soldier, -350, 206, 84),
        pic('木', grey(pine()), -346, 200, 100),
        pic('绿木', pine(), -346, 200, 100, { hidden: true }),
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
        pic('掌', grey(cactus(line('M72 104h18', C.ink, 4))), -2, -262, 130),
        pic(
          '孤掌难鸣',
          cactus(oval(81, 106, 9, 11, C.wine) + line('M140 30l14-12M146 52h16M60 22l-8-14', C.red, 6)),
          -2,
          -262,
          130,
          { hidden: true },
        ),
        pic('兵字', character('兵', C.green), 262, -262, 110, { hidden: true }),
        pic('乌鸦', crow, 60, 420, 110, { hidden: true }),
        pic('乌梅子酱', jam, -300, 119, 92, { hidden: true }),
        pic('云', cloud(), 60, 400, 150, { hidden: true, look: 'bare' }),
        note('□水千山', ...PLACES.one水千山),
        note('□云密布', ...PLACES.乌云密布),
        note('乌□子酱', ...PLACES.乌梅子酱),
        note('□屋藏□', ...PLACES.金屋藏娇),
        note('闻□起舞', ...PLACES.闻鸡起舞),
        note('孤掌难□', ...PLACES.孤掌难鸣),
        note('草木皆□', ...PLACES.草木皆兵),
        pic(
          '乌云',
          mix(
            300,
            150,
            [cloud('#6d7190'), 150, 75, 290],
            [cloud('#8589a8'), 170, 92, 200],
            line('M96 84H200M120 62L96 84L120 106', C.white, 9),
          ),
          232,
          350,
          264,
          { hidden: true },
        ),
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
          '八个成语，一字不差！',
          e('rooster'),
          e('cactus'),
          e('sun-with-face'),
          e('sunflower'),
          jam,
        ),
        speech(0, 0),
      ],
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
    '没有金屋，我可不来！': 'beauty',
    '鸡还没叫，我先鸣？': 'boy',
    '乌云没来，哪来的乌梅？': 'girl',
    one水千山: ['man', '玩水千山！'],
    '不对，是万水千山': 'narrator',
    大帅探头: ['boss', '谁在看我夫人？'],
    讨厌: ['beauty', '讨厌！'],
  },
  cover: photo(C.butter, [golden(hut()), 120, 130, 170], [character('娇', C.rose), 216, 180, 84]),
  answer: mix(
    556,
    470,
    ...[
      ['金', '娇', '金屋藏娇'],
      ['又', '鸟', '闻鸡起舞'],
      ['口', '鸟', '孤掌难鸣'],
      ['丘', '八', '草木皆兵'],
      ['乌', '', '乌云密布'],
      ['梅', '', '乌梅子酱'],
      ['一', '', '一水千山'],
      ['推开乌云', '', '重见天日'],
    ].flatMap(([first = '', second = '', idiom = ''], i): Part[] => [
      [word(second ? `${first}+${second}` : first, { font: 'text', size: 38, color: C.red }), 120, i * 58 + 32],
      [word('→', { font: 'text', size: 38 }), 264, i * 58 + 32],
      [word(idiom, { font: 'text', size: 42 }), 420, i * 58 + 32],
    ]),
  ),
});
