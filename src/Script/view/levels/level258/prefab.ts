/*
 * Lays out the old room as one tree of named nodes and bundles it with the spoken lines, the
 * sounds, the cover and the answer checklist. The names are the keys by which the round code finds
 * things through part and child, so a rename has to be made on both sides. What a later round
 * brings stands in the tree from the start, hidden, and is switched on when its turn comes. The
 * picture is listed from the back wall forward, and the full-screen layers carry z 1000 to lie
 * above the rest.
 */
import { C, paperServant, puppet } from '#art/kit/index.ts';
import {
  actor,
  bundle,
  caption,
  limitSeconds,
  node,
  overlay,
  pic,
  ref,
  speech,
  spoken,
  use,
} from '#art/prefab/index.ts';
import { Widget } from '#engine';
import { endView } from '#script/view/base/ending/prefab.ts';
import { HitArea } from '#script/view/base/HitArea.ts';
import { checklist, person } from '#script/view/base/prefab.ts';
import { StopPropagation } from '#script/view/base/StopPropagation.ts';
import { alive, findLevel, looks } from '#script/view/kinds/FindPicture/prefab.ts';
import { EYES_OPEN, GUEST, INVITATION } from './data.ts';
import * as d from './drawings.ts';
import { Level_258 } from './script.ts';

/**
 * A node with this flag exists but is inactive, so part finds it at once and a round need only set
 * active.
 */
const hidden = true;
/**
 * The look of the solid things; flames, footprints and the ghost pass 'bare' instead.
 */
const look = 'paper';
/** What a round brings. */
const later = { look, hidden } as const;
/** A tap on it is no miss. */
const ownTaps = { components: [use(StopPropagation)] };
/**
 * Builds one eyelid: side 1 is the upper, -1 the lower, which is the same drawing mirrored by a
 * negative y scale. It rests at side * EYES_OPEN, the same height from which NextRound starts its
 * blink. The anchor lies at LID_EDGE, so that line of the drawing is what reaches y 0 when the
 * lids close.
 */
const lid = (name: string, side: number) =>
  pic(name, d.eyelid, 0, side * EYES_OPEN, undefined, {
    look: 'bare',
    size: [1500, 1500],
    anchor: [0.5, d.LID_EDGE],
    scale: [1, side],
  });
/**
 * One leaf of the cabinet as seen from inside. The two differ in x alone; the second starts at
 * 1050 and ShowEndView slides it to 380.
 */
const inner = (name: string, x: number) => pic(name, d.doorInside, x, 0, 1200, { look: 'bare', density: 0.5 });

/**
 * The order of looks and children matters, because other code picks them by index. For 柜子, 0 is 关,
 * 1 is 开 and 2 is 藏人; 纸钱 lies scattered at 0 and is held at 1; 牌位 has fallen at 0 and stands at 1;
 * 剪刀 is open at 0 and closed at 1. In 眨眼 the first child is moved as the upper lid, and in 失败女鬼
 * the first child is the one that rises.
 */
export default bundle({
  prefabs: {
    'prefab/level': findLevel(Level_258, {
      place: d.room,
      bars: [],
      below: 50,
      values: { speakItem: ref('speakItem'), speeches: ref('speeches'), tipsNode: ref('tips') },
      picture: [
        // The back wall
        pic('shandian', d.bolt, 30, 470, 120, { look: 'bare', hidden }),
        pic('shandian1', d.bolt, -515, 220, 240, { look: 'bare', hidden }),
        pic('门', d.door, -515, 195, 340, { look, ...ownTaps }, [pic('敲', d.knock, 40, 150, 280, { hidden })]),
        node('鞋子窗户点', { at: [-30, 470], size: [420, 380] }),
        pic('诡异的画', d.painting, 490, 720, 260, { ...later, ...alive({ turn: 2 }) }),
        pic('桌子', d.table, -30, -30, 500, { look }),
        node('桌上', { at: [-30, 210], size: [500, 320] }),
        { ...looks('柜子', { 关: d.cabinetShut, 开: d.cabinetOpen, 藏人: d.cabinetAjar }, 490, 150, 420), ...ownTaps },

        // The floor
        pic('脚印', d.footprint, -520, -190, 220, { look: 'bare', hidden, turn: 20 }),
        pic('脚印2', d.footprint, -300, -260, 220, { look: 'bare', hidden, turn: 10 }),
        pic('脚印3', d.footprint, -70, -310, 220, { look: 'bare', hidden, turn: 20 }),
        pic('床', d.bed, -360, -560, 720, { look }),
        pic('棺材', d.coffin, -270, -560, 720, later, [
          pic('棺盖', d.lid, -120, 125, 720, { look, components: [use(HitArea)] }),
        ]),
        node('鞋子点', { at: [-360, -815], size: [420, 260] }),
        pic('火盆', d.brazier, 490, -920, 380, { look }, [
          node('炭'),
          pic('火', d.flame, 0, 100, 170, { look: 'bare', ...alive({ turn: 5 }) }),
        ]),

        // The guest
        pic('绳子', d.rope, 250, 710, 200, later),
        node('人', { at: [230, -480], size: [300, 540], hidden }, [
          person('shu1', d.guest, 0, -270, { size: 1.25 }),
          pic('shu2', d.crouching, 0, 0, 375, later),
          actor('shu3', puppet(d.caught, { diao: 'swing', luo: 'tremble' }), 0, 0, 560, { hidden, angle: 180 }),
          pic('shu4', d.peeking, 0, 0, 300, { look: 'bare', hidden }),
        ]),

        // What is carried about
        pic('长明灯', d.lamp, -170, 245, 190, { look }, [
          node('芯'),
          pic('火', d.lampFlame, 0, 90, 190, { look: 'bare', ...alive({ turn: 6 }) }),
        ]),
        { ...looks('纸钱', { 散落: d.money, 手持: d.heldMoney }, -30, -870, 320), hidden },
        pic('抹布', d.rag, 130, -850, 230, later),
        pic('绣花鞋', d.shoes, 490, -110, 220, later),
        pic('纸人', paperServant(C.rose), 580, -490, 260, later),
        { ...looks('牌位', { 倒下: d.fallenTablet, 立起: d.standingTablet }, 540, -560, 340), hidden },
        pic('八卦镜', d.mirror, 490, 100, 230, later),
        { ...looks('剪刀', { 开: d.scissors, 合: d.closedScissors }, -60, -835, 220), hidden },

        // Over everything
        overlay('shanguang_1', '#cfeaff', { opacity: 50, z: 1000 }),
        node('endView', { hidden, z: 1000 }, [
          overlay('夜', '#06201f', { hidden: false, opacity: 170 }),
          pic('女鬼', d.ghost, 0, -100, 1100, { look: 'bare', density: 0.7, ...alive({ turn: 2 }) }),
          inner('柜门1', -950),
          inner('柜门2', 1050),
        ]),
        overlay('白屏', C.white, { opacity: 240, z: 1000 }),
        node('失败女鬼', { hidden, z: 1000 }, [pic('鬼', d.ghost, 27, -2000, 1100, { look: 'bare', density: 0.7 })]),
        node('眨眼', { hidden, z: 1000 }, [lid('上眼皮', 1), lid('下眼皮', -1)]),
      ],
      over: [node('speeches', { components: [use(Widget, { left: 0, right: 0, top: 0, bottom: 0 })] })],
      front: [
        speech(0, 0),
        caption(0, 0),
        endView('长住客', d.ending, '天亮了，柜门却再也没打开。\n好消息是：这间房从此不收你房钱。'),
      ],
    }),
  },
  lines: { ...limitSeconds(spoken('man', Object.values(GUEST)), 2), [INVITATION]: 'ghost' },
  sounds: [
    ['bgm', '夜半'], ['雷', '打雷'], '敲门声', ['诡异物品', '突然出现'], '棺材板关上', ['烧毁', '燃烧'], '脚步渐进', '被子摩擦', '滑动2',
    ['摆放牌位', '敲木板'], ['剪破', '剪刀'], ['柜门开', '开柜门'], ['柜门关', '关柜门'], '诡异笑声',
  ], // biome-ignore format: a list
  cover: d.cover,
  answer: checklist(
    ['点门进屋', d.door],
    ['点棺材', d.coffin],
    ['纸钱拖进火盆', d.money],
    ['抹布拖到脚印上', d.rag],
    ['鞋放到床前踏板', d.shoes],
    ['纸人拖进火盆', paperServant(C.rose)],
    ['牌位放上桌', d.tablet],
    ['油灯拖到火盆', d.lamp],
    ['开柜，把镜子\n拖到画上', d.mirror],
    ['剪刀拖到绳子上', d.scissors],
    ['点他，让他蹲下', d.crouching],
    ['把他拖进\n打开的柜子', d.cabinetOpen],
  ),
});
