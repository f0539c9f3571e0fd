/*
 * Builds the level's prefab, sounds, spoken lines and cover. Scenery starts as grey drawings with
 * coloured twins hidden over them, and Level_217 fades a twin in when its characters are placed.
 * The names tie it all together: a point, its note and mostly its coloured part share one, and the
 * script looks parts up by it. Renaming a point or part here therefore means renaming it in the
 * script's rules and reactions too.
 */
import { C, incense } from '#art/kit/index.ts';
import { type Art, bundle, limitSeconds, type NodeOptions, type NodeSpec, node, pic } from '#art/prefab/index.ts';
import { background } from '#script/view/base/prefab.ts';
import { dusky, grey } from '#script/view/kinds/UpColor/drawings.ts';
import { cloth, dropLevel, note, shapes, threeRows } from '#script/view/kinds/UpColor/prefab.ts';
import * as d from './drawings.ts';
import { Level_217 } from './script.ts';

const BARE: NodeOptions = { look: 'bare', density: 1.5 };
/**
 * The options given come last and win over BARE: 光 lowers the density to 0.3, while a thing
 * without options keeps 1.5.
 */
const thing = (name: string, art: Art, x: number, y: number, width: number, options: NodeOptions = {}): NodeSpec =>
  pic(name, art, x, y, width, { ...BARE, ...options });
/** A thing in grey, and hidden over it in its colours. */
const twice = (name: string, art: Art, x: number, y: number, width: number, options: NodeOptions = {}): NodeSpec[] => [
  thing(`灰${name}`, grey(art), x, y, width, options),
  thing(name, art, x, y, width, { ...options, hidden: true }),
];
/**
 * Makes the same picture at both sides of the middle, left one first: x 165 gives -165 and 165.
 * Both nodes carry one name, so they are shown and hidden through the node that holds them.
 */
const pair = (name: string, art: Art, x: number, y: number, width: number): NodeSpec[] =>
  [-x, x].map((at) => thing(name, art, at, y, width));
/**
 * A tile for half of a character: the third entry gives it the narrow shape, where whole
 * characters such as 布 are listed with just a name and a colour.
 */
const half = (name: string, color: string) => [name, color, shapes.NARROW] as const;
/**
 * WOOD and FIRE each appear three times among the characters, as each has three points to fill.
 */
const WOOD = half('木', C.green);
const FIRE = half('火', C.red);

/**
 * The 17 characters fill the 13 points exactly: 柚子, 柿子, 棺材 and 香炉 take two each and the other nine
 * take one, so a changed tile needs a matching change in the rules. The last position listed for a
 * point is where its note is written, as with 棺材 at 90, -322. Later scene entries lie over earlier
 * ones, so a coloured part must follow its grey one. 发财 sits inside 棺材 and stays unseen until both
 * are shown. The 2 given for each fruit's line matches the two seconds the script waits before 合集.
 */
export default bundle({
  prefabs: {
    'prefab/level': dropLevel(Level_217, {
      tray: { ...threeRows(6), pitch: 102 },
      // biome-ignore format: row by row
      characters: [
        WOOD, ['布', C.violet], half('虫', C.orange), FIRE, ['照', C.navy], half('由', C.jade),
        half('官', C.walnut), FIRE, ['花', C.rose], half('丁', C.orange), WOOD, ['果', C.wine],
        half('市', C.jade), WOOD, half('户', C.orange), ['布', C.violet], FIRE,
      ],
      points: {
        孝布1: [
          [-315, 340],
          [-315, 220],
        ],
        孝布2: [
          [315, 340],
          [315, 220],
        ],
        长明灯1: [
          [-165, 400],
          [-165, 312],
        ],
        长明灯2: [
          [165, 400],
          [165, 312],
        ],
        遗照: [
          [0, 380],
          [0, 300],
        ],
        灵烛1: [
          [-165, 190],
          [-165, 104],
        ],
        灵烛2: [
          [165, 190],
          [165, 104],
        ],
        香炉: [
          [0, 176],
          [0, 104],
        ],
        柚子: [
          [-175, 16],
          [-175, -62],
        ],
        柿子: [
          [0, 16],
          [0, -62],
        ],
        苹果: [
          [175, 16],
          [175, -62],
        ],
        灵花: [
          [-270, -210],
          [-270, -322],
        ],
        棺材: [
          [90, -250],
          [-10, -250],
          [190, -250],
          [90, -322],
        ],
      },
      scene: [
        background('灰灵堂', dusky(d.hall)),
        node('灰灯', {}, pair('灯', grey(d.lamp), 165, 400, 110)),
        node('长明灯', { hidden: true }, [
          background('灵堂', d.hall),
          thing('鬼火', d.spirits, 0, -110, 750),
          thing('光', d.ghostLights, 0, 270, 750, { density: 0.3 }),
          ...pair('灯', d.greenLamp, 165, 400, 110),
        ]),
        twice('孝布1', d.drape, -310, 330, 130),
        twice('孝布2', d.drape, 310, 330, 130, { scale: [-1, 1] }),
        thing('孝布3', d.swag, 0, 500, 750, { hidden: true, density: 1 }),
        thing('空相框', grey(d.emptyFrame), 0, 380, 170),
        thing('遗照', d.portrait, 0, 380, 170, { hidden: true }),
        node('灰桌子', {}, [
          thing('桌', grey(d.table), 0, -20, 520),
          ...pair('烛', grey(d.candle(false)), 165, 184, 60),
        ]),
        node('桌子', { hidden: true }, [
          thing('桌', d.table, 0, -20, 520),
          ...pair('烛', d.candle(true), 165, 184, 60),
        ]),
        twice('香炉', incense(), 0, 180, 120),
        twice('柚子', d.pomelo, -175, 20, 130),
        twice('柿子', d.persimmons, 0, 20, 130),
        twice('苹果', d.apples, 175, 20, 130),
        twice('灵花', d.wreath, -270, -226, 180),
        node('棺材底图', { at: [90, -270] }, [
          thing('盖着', grey(d.coffinLid), 0, 86, 400),
          thing('棺身', grey(d.coffinBox), 0, 0, 380),
        ]),
        node('棺材', { at: [90, -270], hidden: true }, [
          thing('盖着', d.coffinLid, 0, 86, 400),
          thing('发财', d.fortune, 0, 156, 400, { hidden: true }),
          thing('棺身', d.coffinBox, 0, 0, 380),
        ]),
        cloth('#e9dfd0', C.plum),
        thing('贺词', d.blessing, 0, -516, 440, { hidden: true, density: 1 }),
      ],
      notes: [
        note('孝布1', -315, 220, '孝□'),
        note('孝布2', 315, 220, '孝□'),
        note('长明灯1', -165, 312, '长明(□丁)'),
        note('长明灯2', 165, 312, '长明(火□)'),
        note('遗照', 0, 300, '遗□'),
        note('灵烛1', -165, 104, '灵(□虫)'),
        note('灵烛2', 165, 104, '灵(火□)'),
        note('香炉', 0, 104, '香□', '香□'),
        note('柚子', -175, -62, '□子', '□子'),
        note('柿子', 0, -62, '□子', '□子'),
        note('苹果', 175, -62, '苹□'),
        note('灵花', -270, -322, '灵□'),
        note('棺材', 90, -322, '□材', '□材'),
      ],
    }),
  },
  sounds: ['拖动弹回', '合成成功'],
  lines: limitSeconds(
    {
      柚子: ['ghost', '柚子，保佑你！'],
      柿子: ['ghost', '柿子，事事顺！'],
      苹果: ['ghost', '苹果，保平安！'],
      合集: ['ghost', '保佑你，事事平安，常来玩啊！'],
      见棺发财大吉大利: ['lad', '见棺发财，大吉大利！'],
    },
    { 柚子: 2, 柿子: 2, 苹果: 2, 见棺发财大吉大利: 3 },
  ),
  cover: d.cover,
  answer: d.solution,
});
