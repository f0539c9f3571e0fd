/*
 * Lays out an all-you-can-eat table with its cook and diner, and hands the picture to debtLevel
 * together with Level_271 and the debt. Dishes sit on a grid of columns and rows, and cooked ones
 * wait there hidden until the script shows them. The script finds its parts, their children and
 * their clips by the names given here, so a name has to change in both places.
 */
import { type Art, emoji as e, puppet } from '#art/kit/index.ts';
import { actor, answer, node, pic } from '#art/prefab/index.ts';
import { person } from '#script/view/base/prefab.ts';
import { debtLevel, inFront } from '#script/view/kinds/DebtLevel/prefab.ts';
import debt from './data.ts';
import * as d from './drawings.ts';
import { Level_271 } from './script.ts';

const [A, B, C, D, E] = d.COLUMNS;
const [FAR, MIDDLE, NEAR] = d.ROWS;
/**
 * All plates share the size 255, so when the script fades a cooked dish in over the raw one on the
 * same spot, the plate does not seem to jump in size.
 */
const dish = (name: string, look: Art, x: number, y: number, hidden = false) =>
  answer(name, look, x, y, 255, { look: 'paper', hidden });
/** What a recipe makes. */
const made = (name: string, look: Art, x: number, y: number) => dish(name, look, x, y, true);
/**
 * The script puts this node 200 above a plate, turns only the bottle by 180 degrees and shows the
 * effect. The squirt hangs 160 below the node, so it ends up 40 above the middle of the plate. It
 * is a sibling of the bottle, which keeps it from turning along.
 */
const sauce = (name: string, bottle: Art, squirt: Art, x: number, y: number) =>
  node(name, { at: [x, y], size: [160, 260] }, [
    actor('瓶', puppet(bottle, { daiji: 'still', ji: ['shake', 1] }), 0, 0, 250),
    pic('effect', squirt, 0, -160, 70, { look: 'bare', hidden: true }),
  ]);
/**
 * Each look serves both a growth clip and the rest that follows it: pan1 and daiji2 are fed, pan3
 * and daiji3 are full. That way he does not change shape when the script goes from one to the
 * other.
 */
const [fed, full] = [
  { build: 'round', mood: 'happy' },
  { build: 'huge', mood: 'proud' },
] as const;

/**
 * The 1.67 seconds of pan1 and pan3 equal the time the script waits before he rests and speaks.
 * 九转大肠 stands at 286, -688, which is also where the script's moveTo ends, so these two must move
 * together.
 */
export default debtLevel(Level_271, debt, {
  bill: '还差',
  emblem: e('fork-and-knife-with-plate'),
  voices: { 胖子: 'man', 厨师: 'worker' },
  sounds: [['合成', '合成成功'], '挤酱', '榨汁机', '鸭子叫', '弹出'],
  steps: [
    ['牛扒加小龙虾', d.steak, d.crayfish],
    ['梅子酱加三文鱼', d.plumSauce, d.sashimi],
    ['肥肠进榨汁机', d.sausage, d.juicer],
    ['玛莎拉加炒饭', d.masala, d.rice],
    ['鸭子进柠檬茶', d.duck, d.tea],
  ],
  cover: d.cover,
  place: d.restaurant,
  picture: [
    person('厨师', d.chef, -450, 0, { size: 1.3, moods: { daiji: [{}, { mood: 'nervous' }] } }),
    person('胖子', d.diner, 400, 0, {
      size: 1.45,
      moods: { daiji1: {}, daiji2: fed, daiji3: full },
      acts: { pan1: { does: 'startle', seconds: 1.67, ...fed }, pan3: { does: 'startle', seconds: 1.67, ...full } },
    }),
    inFront(d.edge, 0, 45, 1500),

    dish('馒头', d.buns, B, FAR),
    dish('麻辣小龙虾', d.crayfish, C, FAR),
    made('澳龙', d.lobster, C, FAR),
    dish('汽水', d.soda, D, FAR),
    dish('西瓜', d.melon, E, FAR),
    dish('三文鱼刺身', d.sashimi, A, MIDDLE),
    made('鱼子酱', d.caviar, A, MIDDLE),
    dish('佛跳墙', d.stew, B, MIDDLE),
    dish('蛋炒饭', d.rice, C, MIDDLE),
    made('干净又卫生的炒饭', d.curry, C, MIDDLE),
    dish('鹅肝', d.liver, D, MIDDLE),
    dish('柠檬茶', d.tea, E, MIDDLE),
    made('鸭屎香柠檬茶', d.duckTea, E, MIDDLE),
    dish('生蚝', d.oysters, B, NEAR),
    made('九转大肠', d.nineTurns, 286, -688),

    answer('雪蟹', d.crab, -575, -740, 230, { look: 'paper' }),
    answer('冰淇淋', d.iceCream, -345, -740, 230, { look: 'paper' }),
    pic('冰柜门', d.lid, -460, -740, 500, { look: 'bare' }),
    node('榨汁机', { at: [580, -640], size: [250, 420] }, [
      actor('机身', puppet(d.juicer, { newAnimation: 'still', dou: 'shake' }), 0, 0, 420),
    ]),

    // What can be carried
    dish('澳洲牛扒', d.steak, A, FAR),
    dish('肥肠', d.sausage, C, NEAR),
    pic('小黄鸭', d.duck, A, NEAR, 190, { look: 'paper' }),
    sauce('乌梅子酱', d.plumSauce, d.plumSquirt, -100, -730),
    sauce('玛莎拉酱', d.masala, d.masalaSquirt, 65, -730),
  ],
});
