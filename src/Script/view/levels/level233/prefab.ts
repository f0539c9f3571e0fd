/*
 * Builds the level's prefab from the drawings and binds it to Level_233, together with its voice
 * lines, sounds, cover and answer. Both views are laid out in one node, the yard's things being
 * offset by Y. The script finds nodes, states and clips by the names given here, so a name changed
 * on one side has to be changed on the other. Nodes marked with later are those the script brings
 * in during play.
 */
import { C, centred, type Doll, emoji as e, puppet, smoke } from '#art/kit/index.ts';
import { actor, bundle, limitSeconds, node, pic, states, use } from '#art/prefab/index.ts';
import { Mask } from '#engine';
import { background } from '#script/view/base/prefab.ts';
import { ropeCoil, stone } from '#script/view/kinds/PropDrag/drawings.ts';
import { area, bare, flickers, later, propDragLevel } from '#script/view/kinds/PropDrag/prefab.ts';
import { lines, YARD as Y } from './data.ts';
import * as d from './drawings.ts';
import { Level_233 } from './script.ts';

/**
 * Shared by the man, the woman on the sofa and the swimmers, so that they keep one scale when one
 * node takes over from another.
 */
const TALL = 660;
const doll = { density: 0.85 };
/**
 * The const assertion keeps 'cheer' a literal, which a plain array of strings would lose when it
 * is spread into a pose.
 */
const up = { arms: ['cheer', 'cheer'] } as const;
/**
 * The keys are the clip names that the script plays. The lying poses pa and pa1 are upright here;
 * the script turns the node by -80 degrees.
 */
const hero = puppet(d.hero, {
  daiji1: 'idle',
  pao: { does: 'run', mood: 'proud' },
  zou: 'walk',
  zou1: 'walk',
  shuai: { does: 'still', ...up, mood: 'terrified' },
  pa: { does: 'still', ...up, mood: 'dizzy' },
  pa1: { does: 'idle', ...up, mood: 'dizzy' },
});
/**
 * This puppet also makes the flight into the pond, with the clip fei, after she has left the sofa.
 */
const stuck = puppet(d.sister, {
  daiji: 'cry',
  daiji1: { does: 'idle', mood: 'surprised' },
  da: 'hit',
  hei: { does: 'still', on: ['soot'], mood: 'dizzy' },
  tan: { does: 'still', ...up, mood: 'terrified' },
  fei: { does: 'shake', ...up, mood: 'terrified' },
  chou: { does: 'jump', ...up, mood: 'happy' },
  bao: 'love',
});
/**
 * Each clip may bring its own picture, so one node can show splash, sparks or blast. The lengths
 * matter to the script: loudian takes 0.6 seconds, and mendWire() starts the blast at 0.6.
 */
const effect = puppet(d.effects.splash, {
  shuihua: ['pulse', 0.6],
  shuichi_dian: { does: 'shake', seconds: 1, art: d.effects.sparks },
  loudian: { does: 'shake', seconds: 0.6, art: d.effects.sparks },
  baozha: { does: 'pulse', seconds: 0.8, art: d.effects.bang },
});
/** Somebody in the pond: what is under water is cut off. */
const swimmer = (name: string, who: Doll, x: number, y: number) =>
  node(name, { ...later, at: [x, y], size: [520, 460], components: [use(Mask)] }, [
    actor(
      '人',
      puppet(who.as({ ...up, mood: 'terrified' }), {
        daiji: 'swing',
        daiji1: 'shake',
        bao: { does: 'swing', mood: 'dizzy' },
        yi: { does: 'float', mood: 'happy' },
        quan: { does: 'float', mood: 'happy' },
      }),
      0,
      -90,
      TALL,
      doll,
      [
        pic('yi', d.lifeJacket, 0, -110, 170, later),
        pic('quan', d.tyre, 0, -170, 300, later),
        pic('浪', d.swell, 0, -280, 380, { ...later, ...bare }),
      ],
    ),
  ]);
/**
 * The order of the two states counts, because electrify() picks them by number: 0 is 亮 and 1 is 暗.
 */
const skull = (name: string, x: number, y: number) =>
  states(name, { 亮: d.xray(C.yellow), 暗: d.xray(C.night) }, x, y, 380, { ...later, density: 0.6 });
/**
 * The coil with the stone on it is one picture, as the stone is tied on by a change of state.
 */
const weighted = centred(220, 150, [ropeCoil, 0, 0], [stone, 56, 30, 110]);

/**
 * The places of several nodes depend on each other. The hood hangs 134 left of its pivot, so a
 * turn of -25 degrees lifts its middle by about 57. A swimmer's mask ends 230 below the middle, at
 * the ripples, and the swell lies 370 below, so it shows only with the mask off. The flood is
 * anchored at its lower edge and therefore grows upwards. Two voice lines are limited to 0.9 and 2
 * seconds, to end when arrive() and rescue() go on.
 */
export default bundle({
  prefabs: {
    'prefab/level': propDragLevel(Level_233, {
      lost: [d.hero.as({ mood: 'cry' }), '救人失败'],
      scene: [
        node('showImg', {}, [
          background('屋子', d.flat, undefined, { density: 0.55 }),
          background('院子', d.yard, undefined, { at: [Y + 90, 0], density: 0.55 }),
          // The room
          states('马桶', d.toilets, -530, 0, 320, {}, [
            pic('搅拌', d.hammer, 20, 90, 200, { ...later, ...flickers, turn: 50 }),
          ]),
          pic('马桶盖', d.lid, -530, 6, 300, { look: 'paper' }),
          pic('泡沫水', d.foam, -530, 40, 250, later),
          pic('钥匙', e('key'), 330, 410, 150),
          node('电线', { at: [560, 210] }, [
            pic('断', d.cable, 0, 0, 260, bare),
            pic('接好', d.link, 0, 0, 150, { ...later, ...bare }),
          ]),
          area('补电闸线', 560, 210, 240),
          states('电箱', d.fuseBoxes, 560, 560, 260, {}, [pic('盖子', d.boxDoor, 0, 0, 260)]),
          pic('电闸线', d.link, 560, 480, 130, { ...later, turn: 90 }),
          actor('大嫂沙发', stuck, 130, -130, TALL, doll),
          node('大嫂手', { at: [330, -210], size: [330, 330] }, [pic('缝', d.gap, 0, 0, 190, { look: 'paper' })]),
          pic('大嫂原地', d.sister.as({ mood: 'love', arms: ['heart', 'heart'] }), 130, -130, 440, {
            ...later,
            density: 0.7,
          }),
          pic('短路爆炸', smoke('#4a4458'), 200, -120, 700, { ...later, ...bare, density: 0.4 }),
          pic('锤子', d.hammer, -520, -906, 220, { turn: -40 }),
          // The yard
          area('池塘里', Y + 290, 130, 1100, 700),
          pic('吊车绳子', d.hanging, Y - 40, 720, 180),
          pic('救生衣', d.lifeJacket, Y - 500, 290, 220),
          swimmer('大嫂水里', d.sister, Y + 40, 290),
          swimmer('大叔', d.uncle, Y + 480, 270),
          swimmer('小伙水里', d.hero, Y + 250, 80),
          skull('大嫂骷髅头', Y + 40, 290),
          skull('大叔骷髅头', Y + 480, 270),
          states('抽水机', d.pumps, Y + 540, -330, 320),
          states('绳子', { 绳: ropeCoil, 绑石头: weighted }, Y + 120, -480, 240, later),
          pic('汽车', d.car, Y + 300, -910, 860, { density: 0.7 }),
          node('车盖', { at: [Y + 30, -900], size: [290, 150] }, [
            node('盖', { at: [130, 0] }, [pic('板', d.hood, -134, 0, 290)]),
          ]),
          pic('电瓶', d.battery, Y + 30, -870, 140, later),
          pic('杠杆鱼', d.frozenFish, Y - 80, -850, 140, { ...later, turn: 80 }),
          pic('后轮', d.wheel, Y + 548, -1040, 200),
          pic('车轮', d.looseWheel, Y + 36, -1082, 200),
          pic('石头', stone, Y + 90, -1150, 160),
          pic('冻鱼', d.frozenFish, Y - 590, -640, 240),
          // What shows above his hair is not his.
          actor('小伙', hero, -950, -480, TALL, { ...doll, size: [300, 540] }, [
            node('抱着', { ...later, size: [520, TALL] }, [pic('大嫂', d.carried, 60, -150, 520, { density: 0.7 })]),
          ]),
          node('甩绳', later, [
            pic('绳子根', d.strand, 0, 0, undefined, { ...bare, size: [100, 16], anchor: [0, 0.5] }),
            states('绳子头', { 绳: ropeCoil, 石头: stone }, 0, 0, 110),
          ]),
          actor('effectNode', effect, 0, 0, 440, { ...later, density: 0.6 }),
          node('shui_dong', { ...later, at: [0, -1650] }, [
            pic('水', d.water, 0, 0, undefined, { ...bare, size: [2000, 10], anchor: [0.5, 0], density: 0.1 }),
          ]),
        ]),
      ],
    }),
  },
  lines: limitSeconds({ ...lines, '嘶啊（被蛰）': ['woman', '嘶，啊！'] }, { 救救我: 0.9, 这东西滑溜溜的: 2 }),
  sounds: [
    '马桶搅拌',
    '马桶碎',
    '水泡',
    '开电闸门',
    '电闸',
    '尖叫',
    '短路电流',
    '爆炸',
    '石头砸车',
    '落水',
    '咕咕咕',
    '滑动2',
    '石头砸人',
    '惨叫',
    ['锤子砸', '砸墙'],
    ['弹飞', '弹簧'],
    ['打开车盖', '开柜门'],
    ['关闭车盖', '关柜门'],
    ['甩绳子', '丢出去'],
  ],
  cover: d.cover,
  answer: d.answer,
});
