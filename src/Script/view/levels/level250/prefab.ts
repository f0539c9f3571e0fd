import { type Art, C, puppet } from '#art/kit/index.ts';
import { actor, type Child, drawn, type NodeSpec, node, overlay, pic, ref, text, use } from '#art/prefab/index.ts';
import { Particles, TouchBlocker } from '#engine';
import { checkButton, debtLevel } from '#script/view/kinds/DebtLevel/prefab.ts';
import { usual } from '#script/view/kinds/FindPicture/prefab.ts';
import debt from './data.ts';
import * as d from './drawings.ts';
import { Level_250 } from './script.ts';

const hidden = true;
const look = 'paper';

const goods = {
  二手火箭: d.rocket, 名画: d.paintings[0] as Art, 南极冰山: d.iceberg, 夕阳红产业: d.inventions[0] as Art, VIP包厢: d.box,
  医美海报: d.poster, 臭脚球队: d.team, 黄金跑车: d.car, 塑料袋: d.bag, 撒钱: d.flying,
}; // biome-ignore format: a table

/** Something for sale, by its lower edge: its picture "tu", and whatever else it can show. */
function ware(name: keyof typeof goods, x: number, bottom: number, more: readonly Child[] = []): NodeSpec {
  const { w, h } = goods[name];
  return node(name, { at: [x, bottom + h / 2], size: [w, h] }, [pic('tu', goods[name], 0, 0, w, { look }), ...more]);
}
/** One that looks different whenever it is bought again. */
function changing(name: keyof typeof goods, x: number, bottom: number, kinds: readonly Art[]): NodeSpec {
  const { w } = goods[name];
  const change = node(
    'change',
    {},
    kinds.map((kind, i) => pic(`${i}`, kind, 0, 0, w, { look, hidden: i > 0 })),
  );
  return { ...ware(name, x, bottom), children: [pic('tu', goods[name], 0, 0, w, { look, hidden }), change] };
}
const pile = (name: string, x: number): Child => [
  usual(d.pile, x, -790, 180),
  node(name, { at: [x, -700], size: [195, 195] }, [pic('一沓', d.wad, 0, 0, 170, { look, hidden })]),
];
const sheet = (name: string, page: Art): NodeSpec =>
  node(name, { size: [2400, 2400], hidden, components: [use(TouchBlocker)] }, [
    overlay('bg', C.night, { hidden: false, opacity: 170 }),
    pic('纸', page, 0, 0, 600, { density: 1.4 }),
  ]);
const money = use(Particles, {
  count: 40,
  style: {
    picture: drawn(d.note, 90, { look: 'bare' }),
    duration: 0.4, rate: 90, life: 1.6, angle: 90, angleVar: 50, speed: 1000, speedVar: 350, gravityY: -1100, size: [110, 100], spinVar: 400,
  },
}); // biome-ignore format: a table

export default debtLevel(Level_250, debt, {
  bill: '还剩',
  voices: { 大嫂: 'woman', 阿富: 'man' },
  sounds: ['扣钱', '撒钱'],
  icons: goods,
  cover: d.cover,
  values: {
    saQianDian: ref('saQianDian', Particles),
    titleBtn: ref('titleBtn'),
    okView: ref('okView'),
    startView: ref('startView'),
    labelNode: ref('labelNode'),
  },
  place: d.mall,
  picture: [
    // The shops
    ware('二手火箭', -478, 430),
    changing('名画', 0, 428, d.paintings),
    ware('南极冰山', 478, 430),
    changing('夕阳红产业', -478, -10, d.inventions),
    ware('VIP包厢', 0, -10, [pic('狂欢', d.party, 0, 0, 400, { look, hidden })]),
    ware('医美海报', 478, 10),

    // The hall
    ware('臭脚球队', 70, -600),
    ware('黄金跑车', 490, -505),
    actor('大嫂', puppet(d.wife, { daiji: 'idle' }), -570, -655, 510),
    actor('阿富', puppet(d.hero, { chang: 'idle', sha: { does: 'cheer', seconds: 0.8 } }), -290, -655, 510),
    { ...ware('撒钱', -270, -850), hidden },
    ware('塑料袋', 604, -695),
    pile('钱堆1', -80),
    pile('钱堆2', 105),
    pile('钱堆3', 280),
    node('saQianDian', { at: [-270, -400], hidden, components: [money] }),
    node('复制池'),
    text('labelNode', '', 0, 0, { size: 76, font: 'digits', color: C.red, outline: [14, C.white] }, { hidden }),
  ],
  over: [{ ...checkButton('交账', { top: -62 }), name: 'titleBtn' }],
  front: [sheet('okView', d.profit), sheet('startView', d.will)],
});
