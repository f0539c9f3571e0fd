/*
 * Lays out the level as one tree of named nodes and hands it, with the script class and the price
 * data, to debtLevel. The script fetches its nodes by the names given here, so a name has to be
 * changed in both places. Positions count from the middle of the house, with y growing upwards.
 * Later entries lie over earlier ones, which puts the gold door before the iron one and the carpet
 * over the key. Much of the picture starts hidden and is switched on by the script when an earlier
 * step is done.
 */
import { C, emoji as e, puppet } from '#art/kit/index.ts';
import { actor, answer, caption, circle, drawn, limitSeconds, node, pic, ref, use } from '#art/prefab/index.ts';
import { Particles } from '#engine';
import { person } from '#script/view/base/prefab.ts';
import { debtLevel, hammerAt, inFront, mallet } from '#script/view/kinds/DebtLevel/prefab.ts';
import { Lens } from '#script/view/kinds/FindPicture/Lens.ts';
import { glass, glassAt, lensView } from '#script/view/kinds/FindPicture/parts/prefab.ts';
import { alive, looks, odd } from '#script/view/kinds/FindPicture/prefab.ts';
import debt, { ASIDE, SHOES } from './data.ts';
import * as d from './drawings.ts';
import { Level_261 } from './script.ts';

/**
 * The lens view and its tint take the size of the whole house, so what the glass shows shares the
 * coordinates of the picture: 岳父的搓衣板 lies at 520, 590, just where 窗户 does.
 */
const size = [d.house.w, d.house.h] as const;
const hidden = true;
const PAPER = { look: 'paper' } as const;
/**
 * For parts that wait for the script or the glass. It is spread into larger options where a part
 * also moves or needs a size.
 */
const UNSEEN = { look: 'bare', hidden } as const;
/** Where the three men stand, and how large they are. */
const LANE = { ground: -890, size: 1.2 };
/**
 * A shadow has to cover the man himself, so it takes the same x and the same scale as his person
 * entry. A pic is placed by its middle, hence half the scaled height is added to the ground: a
 * drawing 400 high would be centred at -890 + 400 * 1.2 / 2 = -650.
 */
const shadow = (name: string, who: typeof d.groom, x: number) =>
  pic(name, d.shadow(who), x, LANE.ground + (who.h * LANE.size) / 2, who.w * LANE.size, UNSEEN);
/**
 * Sits on the hidden node 粒子 beside 伴郎右, so nothing flies before salute switches that node on. The
 * negative gravityY pulls the pieces back down.
 */
const confetti = use(Particles, {
  count: 50,
  style: {
    picture: drawn(d.confetti, 20, { look: 'bare' }),
    duration: 1.5,
    rate: 60,
    life: 1.8,
    angle: 115,
    angleVar: 22,
    speed: 800,
    speedVar: 200,
    gravityY: -700,
    size: [40, 30],
    sizeVar: 8,
  },
});

/**
 * The keys of values are the names of fields in Level_261, which use these nodes without looking
 * them up. The lock is a child of 上锁的鞋柜, and its active flag is what tells the script whether the
 * cabinet is still locked. The sparks are a child of the blade, and the blade of the cutter, so
 * hiding the cutter hides all three. The clip names under moods and acts, such as daiji1 or ding,
 * are the ones the script plays, and the 0.7 seconds of the groom's daiji2 are part of the timing
 * in confess.
 */
export default debtLevel(Level_261, debt, {
  bill: '砍掉',
  emblem: e('red-envelope'),
  voices: { 新郎: 'man', 岳父: 'boss', 新娘: 'beauty', 伴郎左: 'guard', 伴郎右: 'lad' },
  lines: { ...limitSeconds({ [SHOES]: 'boss' }, 1), [ASIDE.heard]: 'boss' },
  sounds: ['心跳', '电锯切割', '石头砸人', '开锁', '点击锁', '礼炮', ['成功音效', '吹喇叭']],
  icons: {
    第一扇门: d.goldDoor,
    第二扇门: d.ironDoor,
    钥匙开门: d.key,
    电锯割门: d.cutter,
    爱你的心: d.heart,
    锤子: mallet,
  },
  steps: [
    ['先用锤子砸手', mallet, d.hand],
    ['照新郎和捧花', glass, d.groom],
    ['照大门和窗户', glass, d.lattice],
    ['地毯往左滑', d.carpet],
    ['钥匙开门', d.key, d.goldDoor],
    ['切割机开门', d.cutter, d.ironDoor],
    ['满九处点柜子', d.cabinet],
    ['开锁开柜拿鞋', d.smallKey, d.cabinet],
  ],
  cover: d.cover,
  values: {
    lens: ref('镜子', Lens),
    heiYanHua: ref('烟花左'),
    heiYanHua1: ref('烟花右'),
    zzxYueFu: ref('岳父'),
    tipsNode: ref('tips'),
  },
  place: d.house,
  picture: [
    // Upstairs
    person('新娘', d.bride, -490, 330, { size: 1, moods: { daiji: {} } }),
    inFront(d.rail, -490, 385, 440),
    pic('窗户', d.lattice, 520, 590, 300, PAPER),
    pic('烟花左', d.firework(C.rose), -570, 120, 300, { ...UNSEEN, ...alive({ turn: 12 }) }),
    pic('烟花右', d.firework(C.blue), 480, 260, 260, { ...UNSEEN, ...alive({ turn: 12 }) }),

    // The gate
    odd('翻墙梯', d.ladder, 590, -250, 220),
    pic('场景花', d.flowers, -600, -130, 170, PAPER),
    pic('抽屉钥匙', d.smallKey, -150, -40, 180, { ...PAPER, hidden }),
    person('岳父', d.father, -110, -165, { size: 1.3, moods: { daiji: {} }, acts: { da: ['hit', 0.5] } }),
    {
      ...looks('上锁的鞋柜', { 关: d.cabinet, 开: d.openCabinet }, 180, -70, 250, [
        pic('锁', d.lock, 0, -30, 110, PAPER),
      ]),
      hidden,
    },
    answer('婚鞋', d.shoes, 180, -80, 190, { ...PAPER, hidden }),
    node('门洞', { at: [0, -55], size: [620, 340] }),
    pic('铁门', d.ironDoor, 0, -35, 620, PAPER),
    pic('金门', d.goldDoor, 0, -55, 620, PAPER),
    node('岳父手', { at: [130, 70], size: [230, 170] }, [
      actor('手', puppet(d.hand, { daiji: 'idle', da: 'shake' }), 0, 0, 170),
    ]),
    answer('钥匙', d.key, 150, -295, 180, { ...PAPER, hidden }),
    pic('地毯', d.carpet, 60, -295, 440, PAPER),

    // The lane
    person('伴郎左', d.fitter, -570, LANE.ground, {
      size: LANE.size,
      moods: { daiji1: {}, daiji2: { arms: ['shrug', 'shrug'] } },
      acts: { ding: 'still' },
    }),
    person('新郎', d.groom, -230, LANE.ground, {
      size: LANE.size,
      moods: { daiji1: {} },
      acts: { ding: 'still', daiji2: { does: 'love', seconds: 0.7, arms: ['heart', 'heart'], holds: {} } },
    }),
    odd('改口茶', d.tea, -390, -440, 190),
    person('伴郎右', d.gunner, 590, LANE.ground, { size: LANE.size, moods: { daiji: {} }, acts: { ding: 'still' } }, [
      node('粒子', { at: [-190, 50], hidden, components: [confetti] }),
    ]),
    answer('礼炮', d.cannon, 430, -680, 190, PAPER),
    pic('五金底图', d.bench, 170, -600, 290, PAPER),
    odd('五金', d.hardware, 170, -545, 240),
    hammerAt(170, -770, 70),
    answer('切割机', d.cutter, -560, -760, 250, PAPER, [
      pic('锯片', d.blade, 0, 0, 250, UNSEEN, [
        pic('火花', d.sparks, 110, -20, 260, { ...UNSEEN, ...alive({ turn: 30 }) }),
      ]),
    ]),

    // What only the glass shows
    lensView('放大镜', size, [
      pic('透视', d.tint, 0, 0, undefined, { ...UNSEEN, size, opacity: 170 }),
      shadow('黑新郎', d.groom, -230),
      shadow('黑左伴郎', d.fitter, -570),
      shadow('黑右伴郎', d.gunner, 590),
      node('爱你的心', { at: [-240, -730], size: [180, 180], hidden }, [
        pic('心', d.heart, 0, 0, 130, PAPER),
        circle(150, 150),
      ]),
      answer('现场表白', d.crib, -70, -580, 180, { ...PAPER, hidden }),
      answer('被锁住的柜子', d.lockedIn, 180, -80, 200, { ...PAPER, hidden }),
      answer('岳父的搓衣板', d.washboard, 520, 590, 210, { ...PAPER, hidden }),
    ]),
  ],
  over: [glassAt(-200, 20, '放大镜', 90), caption(0, -250, { width: 420 })],
});
