/*
 * Places the car, its flaws, the people and the tools, and adds the overlay for scratching the
 * card. Things that change are given both drawings at once, so the script only has to switch
 * between them. Later entries lie over earlier ones, and the level relies on it: the door hides
 * the mud, and the pile of papers hides the scratch card.
 */
import { C, emoji as e, puppet, reception } from '#art/kit/index.ts';
import { actor, circle, node, overlay, pic, ref, use } from '#art/prefab/index.ts';
import { Mask, TouchBlocker } from '#engine';
import { person } from '#script/view/base/prefab.ts';
import { blast, debtLevel, disguised } from '#script/view/kinds/DebtLevel/prefab.ts';
import { looks, odd, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import debt from './data.ts';
import * as d from './drawings.ts';
import { Level_246, ScratchCover } from './script.ts';

/**
 * The order of the layers matters. `收下` fills the screen but lies beneath `mengban`, whose blocker
 * keeps taps from it until the script turns that blocker off. `touchNode` comes last so that
 * strokes over the ticket reach it. The mask is inverted, so what is drawn into it is cut out of
 * the foil and bares the coupon beneath.
 */
const scratchView = node('clearViewNode', { hidden: true }, [
  node('收下', { size: [2400, 2400], components: [use(TouchBlocker)] }),
  overlay('mengban', C.night, { hidden: false, opacity: 190, components: [use(TouchBlocker)] }),
  pic('刮奖', d.ticket, 0, 60, 600, {}, [
    node('ticketNode', { at: [0, -60], size: [480, 240] }, [
      node('maskNode', { components: [use(Mask, { shape: 'drawn', inverted: true })] }, [
        pic('涂层', d.foil, 0, 0, 480, { look: 'bare' }),
      ]),
    ]),
    node('touchNode', {
      size: [600, 500],
      components: [use(ScratchCover, { mask: ref('maskNode', Mask), ticket: ref('ticketNode') })],
    }),
  ]),
]);

/**
 * The wheels and both blasts stand at -380 and 380, over the wells of the body. The engine, the
 * mud and the coupon start hidden because an earlier step must uncover them. The icons for things
 * in disguise show their true state, not the one the player meets first.
 */
export default debtLevel(Level_246, debt, {
  bill: '车价',
  voices: { 大嫂: 'auntie', 售货员: 'scholar' },
  sounds: ['石头砸车', '石头砸人', '撞车', '被子摩擦'],
  icons: {
    售价牌: d.tag(false),
    二手市场: d.trueSign,
    车门: d.door,
    锈迹斑斑: d.rust,
    车爆胎: d.flatTyre,
    单车轮胎: d.cycleWheel(104),
  },
  steps: [
    ['高跟鞋砸车门', d.heels, d.door],
    ['高跟鞋砸招牌', d.heels, d.grandSign],
    ['大嫂踩车顶', d.wife, d.roofSign],
    ['擦油漆，点锈迹', d.cloth, d.freshPaint],
    ['擦售价牌', d.cloth, d.tag(true)],
    ['挪开资料刮奖', d.card],
  ],
  cover: d.cover,
  place: d.showroom,
  front: [scratchView],
  values: { clearViewNode: ref('clearViewNode'), ticketNode: ref('ticketNode') },
  picture: [
    // The car
    disguised('二手市场', d.grandSign, d.trueSign, -440, 745, 520),
    usual(d.body, 0, 90, 1300),
    usual(d.roofSign, -10, 560, 310),
    node('大嫂落点', { at: [60, 500], size: [900, 440] }),
    odd('全景天窗', d.brolly, 270, 560, 220),
    odd('安全气囊', d.airbags, 280, 370, 185),
    odd('倒车雷达', d.radar, 590, 335, 190),
    disguised('锈迹斑斑', d.freshPaint, d.rust, -400, 305, 280),
    odd('电池引擎', d.engine, -440, 280, 260, { hidden: true }),
    disguised('车爆胎', d.tyre, d.flatTyre, -380, 130, 220),
    looks('单车轮胎', { 前: d.cycleWheel(104), 后: d.cycleWheel(62) }, 380, 130, 220, [circle(220, 220)]),
    odd('海泥', d.mud, -25, 260, 290, { hidden: true }),
    { ...disguised('车门', d.door, d.door, -20, 365, 320), size: [390, 410] },
    node('boom', { at: [0, 130], hidden: true }, [blast('前轮', -380, 340), blast('后轮', 380, 340)]),

    // In front
    disguised('售价牌', d.tag(true), d.tag(false), -570, -150, 290),
    usual(e('potted-plant'), 630, -300, 230),
    usual(e('bucket'), -20, -370, 210),
    usual(reception('贵宾签约', C.navy, 560), 110, -900, 520),
    odd('分期合同', d.contract, 270, -660, 170),
    odd('优惠券', d.coupon, 10, -650, 200, { hidden: true }),
    node('刮刮乐', { at: [10, -580], size: [200, 170] }, [
      actor('卡', puppet(d.card, { daiji: 'still', zhuan: ['spin', 1] }), 0, 0, 140),
    ]),
    person('售货员', d.clerk, 560, -890, { size: 1.35, moods: { daiji: {} } }),
    pic('一堆资料', d.files, 10, -540, 270, { look: 'paper' }),
    pic('抹布', d.cloth, 60, -245, 150, { look: 'paper', turn: -12 }),
    person('大嫂', d.wife, -560, -890, { size: 1.25, moods: { daiji: {} } }),
    node('大嫂高跟鞋', { at: [-270, -790], size: [210, 180] }, [
      pic('寒光', e('collision'), 0, 0, 260, { look: 'bare', hidden: true }),
      pic('鞋', d.heels, 0, 0, 210, { look: 'paper' }),
    ]),
  ],
});
