/*
 * Assembles the word-tracing level: the grid of characters, eight snapshots above it and a caption
 * for each. Snapshots and captions are computed from one list of places, so they stay aligned.
 */
import { C } from '#art/kit/index.ts';
import { bundle, node, pic, text } from '#art/prefab/index.ts';
import { page } from '#script/control/widgets/parts/prefab.ts';
import { avoidOverlap } from '#script/view/base/prefab.ts';
import { spellLevel } from '#script/view/kinds/SpellWords/prefab.ts';
import { rows, words } from './data.ts';
import { cover, label, snapshot, solution, stationery } from './drawings.ts';
import { LinkGame } from './script.ts';

/**
 * Two rows of four: i = 5 lands at x = 180 - 270 = -90 and y = 226 - 146 = 80.
 */
const places = words.map((name, i) => ({ name, x: (i % 4) * 180 - 270, y: 226 - Math.floor(i / 4) * 146 }));
/**
 * Sits 50 below the snapshot's centre, where the dashes are, and its white strip hides them behind
 * the printed name.
 */
const caption = ({ name, x, y }: (typeof places)[number]) =>
  node(name, { at: [x, y - 50] }, [
    pic('底', label, 0, 0, undefined, { size: [164, 32], look: 'bare' }),
    text('名', name, 0, -2, { size: 29, font: 'text', color: C.red }),
  ]);

/**
 * The keys under lines repeat the idioms in words; a new idiom needs an entry here too.
 */
export default bundle({
  prefabs: {
    'prefab/level': spellLevel(LinkGame, {
      rows,
      selfSound: true,
      place: page(),
      scene: [
        places.map(({ name, x, y }) => pic(`照片${name}`, snapshot(name), x, y, 172, { look: 'paper' })),
        avoidOverlap(pic('文具', stationery, 0, 388, 620)),
      ],
      illustrations: places.map(caption),
    }),
  },
  lines: {
    画蛇添足: ['boy', '画蛇添足！鞋买大了！'],
    指鹿为马: ['man', '指鹿为马！你才是马！'],
    狐假虎威: ['girl', '狐假虎威！我大哥在后头！'],
    对牛弹琴: ['boss', '对牛弹琴！再来一首！'],
    守株待兔: ['cat', '守株待兔！哎哟，撞树了！'],
    井底之蛙: ['grandpa', '井底之蛙！天就这么大！'],
    落汤鸡: ['worker', '落汤鸡！水温刚刚好！'],
    替罪羊: ['woman', '替罪羊！不是我干的！'],
  },
  cover,
  answer: solution,
});
