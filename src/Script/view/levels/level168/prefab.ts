/*
 * Lays out the flea market as one list of named and unnamed pictures, each placed by x, y and
 * width. Pictures made with flat have no name and are scenery; those made with answer are the
 * words to find, eleven of them. The twelfth word is the node U盘, whose children Level_168 looks
 * up by name and switches on and off, as it looks up 盘子 for the drop. Renaming any of these here
 * means renaming them in the script and the walk too.
 */
import { emoji as e } from '#art/kit/index.ts';
import { answer, bundle, circle, drawn, flat, node, pic } from '#art/prefab/index.ts';
import { answerStep } from '#script/view/base/prefab.ts';
import { alive, findLevel } from '#script/view/kinds/FindPicture/prefab.ts';
import * as d from './drawings.ts';
import { Level_168 } from './script.ts';

/**
 * Passed as it is, or spread where an entry adds a turn, a motion or hidden. The const assertion
 * keeps the look a literal, where a plain object would widen it to string.
 */
const paper = { look: 'paper' } as const;

/**
 * U盘 stacks three pictures and a circle of 200: 磁铁 shows at first, while 优盘 and 装盘 wait hidden
 * until the magnet has been dropped. The picture 'img/wU盘' is drawn from the stick, which is what
 * the word has become by the time it counts. Three pictures share the name 摆设, so that name does
 * not tell them apart.
 */
export default bundle({
  prefabs: {
    'prefab/level': findLevel(Level_168, {
      place: d.market,
      underCorner: e('seal'),
      picture: [
        flat(d.seller, 60, 730, 440),
        flat(d.board, -470, 760, 400, { turn: -5 }),
        flat(e('megaphone'), 340, 760, 140, { turn: 20 }),
        flat(e('money-bag'), 475, 760, 130),

        flat(e('jeans'), -350, 440, 220, { turn: 8 }),
        flat(e('dress'), -140, 440, 220, { turn: -10 }),
        answer('T恤', d.tee, -550, 440, 210, { ...paper, turn: -9 }),
        flat(e('socks'), -590, 210, 160, { turn: 16 }),
        flat(e('billed-cap'), -410, 210, 170, { turn: -12 }),
        answer('V领', d.vNeck, -170, 225, 220, { ...paper, turn: 7 }),

        pic('盘子', d.plate, 520, 430, 250, paper),
        flat(e('teapot'), 240, 470, 200, { turn: -10 }),
        answer('维C', d.vitamin, 230, 240, 190, paper),
        flat(e('tangerine'), 400, 210, 130),
        flat(e('red-apple'), 520, 190, 120, { turn: 20 }),
        flat(e('spoon'), 620, 220, 130),

        flat(e('guitar'), -590, -90, 270, { turn: -20 }),
        answer('K歌', d.karaoke, -340, -90, 220, { ...paper, turn: 8 }),
        flat(e('radio'), -110, -10, 190, { turn: -8 }),
        flat(e('videocassette'), -150, -210, 150, { turn: 14 }),
        pic('摆设', e('optical-disk'), -10, -190, 120, paper),

        answer('B超', d.superB, 210, -70, 210, { ...paper, turn: 10 }),
        flat(e('teddy-bear'), 400, -60, 180, { turn: -12 }),
        answer('Q弹', d.bouncy, 580, -80, 180, { ...paper, ...alive({ rise: 5 }) }),
        pic('摆设', e('robot'), 180, -310, 160, { ...paper, turn: -14 }),
        answer('O型血', d.bloodRing, 380, -290, 185, { ...paper, turn: 6 }),
        pic('摆设', e('nesting-dolls'), 580, -320, 180, { ...paper, ...alive({ turn: 3 }) }),

        answer('X光', d.crossedTubes, -560, -430, 200, paper),
        flat(e('hammer'), -380, -420, 170),
        flat(e('light-bulb'), -270, -400, 110, { turn: 20 }),
        answer('S钩', d.hook, -130, -440, 180, { ...paper, turn: 12 }),
        flat(e('wrench'), -600, -650, 160),
        flat(e('screwdriver'), -270, -650, 160, { turn: -30 }),
        flat(e('gear'), -110, -660, 130),

        answer('AA制', d.goDutch, 180, -580, 270, { ...paper, turn: -5 }),
        flat(e('abacus'), 410, -550, 150, { turn: 10 }),
        answer('E人', d.extrovert, 600, -610, 195, { ...paper, turn: -6 }),
        flat(e('alarm-clock'), 400, -720, 140, { turn: -12 }),
        flat(d.tag('2元'), 50, 330, 110, { turn: 60 }),
        flat(d.tag('5元'), -470, -240, 110, { turn: -14 }),
        flat(d.buyer, 150, -810, 220),
        flat(d.shoe, -440, -860, 90, { turn: -10 }),
        flat(d.shoe, -310, -860, 90, { turn: 10 }),

        node('U盘', { at: [-440, -640], size: [320, 200] }, [
          pic('优盘', d.stick, 0, 0, 150, { ...paper, hidden: true }),
          pic('磁铁', d.magnet, 0, 0, 160, paper),
          pic('装盘', d.magnet, 44, 22, 100, { ...paper, hidden: true }),
          circle(200, 200),
        ]),

        answerStep('把磁铁拖进盘子，再点它', 60, 760),
      ],
    }),
  },
  pictures: { 'img/wU盘': drawn(d.stick, 90) },
  cover: d.cover,
});
