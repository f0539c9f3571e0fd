import {
  art,
  C,
  card,
  dark,
  light,
  line,
  many,
  mix,
  oval,
  path,
  photo,
  place,
  puppet,
  rect,
  ribbon,
  word,
} from '#art/kit/index.ts';
import { actor, bundle, node, pic, ref, text, use } from '#art/prefab/index.ts';
import { Label, Widget } from '#engine';
import { levelRoot } from '#script/view/base/prefab.ts';
import { pieces } from '#script/view/kinds/JoinPieces/prefab.ts';
import { records } from './data.ts';
import { Level_28 } from './script.ts';

const PIECES = pieces(records, {
  雪: [C.blue, 'below'],
  冷: ['#3f7fff', 'beside'],
  尘: [C.wood, 'below'],
  毛: [C.orange],
  羽: [C.violet],
  山: [C.green],
  零: [C.red, 'below'],
  翎: [C.jade, 'beside'],
  岭: [C.green, 'beside'],
  雨: [C.blue],
  令: [C.wine],
  彐: [C.rose],
  冫: ['#3f7fff'],
  小: [C.plum],
  土: [C.walnut],
});
const lying = (name: keyof typeof records, x: number, y: number) => ({ ...PIECES[name]!, at: [x, y] as const });

// ---- The stall, its table, and a scale that has seen everything
const TABLE = 690;
const stall = mix(
  750,
  1624,
  [place('market', { w: 750, h: 1000, look: -0.5 }), 375, 420],
  rect(0, TABLE, 750, 1000, '#e2a560'),
  line(
    many(6, (i) => `M0 ${TABLE + 150 + i * 150}H750`),
    dark(0.12),
    6,
  ),
  rect(0, TABLE, 750, 26, '#f0bd7f'),
  line(
    many(5, (i) => `M${60 + i * 160} ${TABLE + 60 + (i % 3) * 300}h70`),
    dark(0.1),
    6,
  ),
  rect(0, 0, 750, TABLE, light(0.25)),
);
const body = mix(
  560,
  260,
  path('M90 40H470L540 230Q542 256 516 256H44Q18 256 20 230z', C.red),
  path('M24 210H536L540 232Q540 256 516 256H44Q20 256 20 232z', dark(0.18)),
  rect(60, 96, 440, 112, C.night, 18),
  rect(200, 0, 160, 50, C.steel, 8),
);
const pan = mix(420, 60, oval(210, 26, 208, 24, C.silver), oval(210, 20, 190, 15, '#f3f0f8'));
const egg = mix(
  200,
  240,
  path('M100 6C160 6 194 96 194 146A94 90 0 0 1 6 146C6 96 40 6 100 6z', '#fff3dc'),
  path('M20 186A94 90 0 0 0 180 186Q100 226 20 186z', dark(0.08)),
  oval(70, 60, 16, 26, light(0.9)),
  oval(66, 130, 10, 13, C.ink),
  oval(134, 130, 10, 13, C.ink),
  oval(46, 158, 15, 9, C.pink),
  oval(154, 158, 15, 9, C.pink),
  line('M82 154q18 20 36 0', C.ink, 7),
);

export default bundle({
  prefabs: {
    'prefab/level': levelRoot(
      [
        use(Level_28, {
          levelNum: 28,
          eventNode: ref('eventNode'),
          ziFather: ref('ziFather'),
          itemCloneBaseFather: ref('itemCloneBaseFather'),
          chengNode: ref('chengNode'),
          chengLabel: ref('chengLabel', Label),
          endLabel: ref('endLabel'),
          eggdg: ref('eggdg'),
          levelData: records,
        }),
      ],
      [
        pic('底图', stall, 0, 0, 750, { density: 1, look: 'bare' }),
        pic('秤', body, 0, 108, 520, {}, [
          text('chengLabel', '放上来称称', 0, -22, { size: 44, font: 'text', color: '#8dffb0', fit: [380, 80] }, {}, [
            text('零', '0.000', 0, 0, { size: 66, font: 'digits', color: '#8dffb0' }, { hidden: true }),
          ]),
        ]),
        pic('chengNode', art(4, 4, ''), 0, 316, 4, { look: 'bare' }, [pic('盘', pan, 0, -84, 400)]),
        pic('纸条', card(), 0, -604, undefined, { size: [600, 70] }, [
          text('说明', '叠在一起能合体，双击能拆开', 0, 0, { size: 36, font: 'text', fit: [540, 50] }),
        ]),
        node('ziFather', { at: [0, -290], size: [360, 270], scale: 1.5 }, [
          lying('雪', -150, 55),
          lying('毛', -35, 95),
          lying('冷', 115, 80),
          lying('山', -140, -110),
          lying('尘', -15, -55),
          lying('羽', 125, -75),
        ]),
        node('itemCloneBaseFather', { hidden: true }, Object.values(PIECES)),
        actor('eggdg', puppet(egg, { daiji: 'jump' }), 0, 350, 210, { hidden: true }),
        pic('endLabel', ribbon(C.rose, 700), 0, -70, 700, { hidden: true }, [
          text('字', '轻到没有，原来是个零蛋！', 0, 10, { size: 50, color: C.white, fit: [560, 70] }),
        ]),
        node('eventNode', { size: [750, 1334], is: [use(Widget, { left: 0, right: 0, top: 0, bottom: 0 })] }),
      ],
    ),
  },
  lines: { 零蛋: ['girl', '零斤零两，零蛋一个！'] },
  cover: photo(C.butter, [egg, 190, 120, 110], [word('零', { color: C.red, size: 120, font: 'text' }), 96, 140]),
  answer: mix(
    556,
    470,
    [word('雪', { font: 'text', color: C.blue }), 90, 70, 90],
    [word('冷', { font: 'text', color: '#3f7fff' }), 90, 180, 90],
    [word('双击拆开', { font: 'text', size: 34 }), 240, 124],
    [word('雨', { font: 'text', color: C.blue }), 400, 70, 90],
    [word('令', { font: 'text', color: C.wine }), 400, 180, 90],
    line('M270 170H330M310 154l20 16-20 16', C.red, 9),
    [word('叠在一起', { font: 'text', size: 34 }), 130, 330],
    line('M230 330H300M280 314l20 16-20 16', C.red, 9),
    [word('零', { font: 'text', color: C.red }), 390, 330, 130],
    [word('放到秤上', { font: 'text', size: 34 }), 278, 436],
  ),
});
