import { C, emoji as e, jar, oldTable, plaque, puppet } from '#art/kit/index.ts';
import { actor, node, spot, text } from '#art/prefab/index.ts';
import { person } from '#script/view/base/prefab.ts';
import { debtLevel, inFront } from '#script/view/kinds/DebtLevel/prefab.ts';
import { looks, odd, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import debt, { GROWTH } from './data.ts';
import * as d from './drawings.ts';
import { Level_240 } from './script.ts';

const [SIZE, FEET] = [1.33, -820];
const groom = person('武大郎', d.groom, 10, FEET, {
  size: SIZE,
  moods: { daiji: d.short, daiji2: { ...d.short, ...d.handsome }, daiji3: { mood: 'happy' }, daiji4: d.handsome },
  slots: { 帽子: { on: 'head', shows: { 矮: d.scarfAt(345), 高: d.scarfAt(345 + GROWTH / SIZE) }, first: '矮' } },
  acts: {
    tou1: { does: 'pulse', seconds: 1, ...d.short, ...d.handsome },
    tou2: { does: 'pulse', seconds: 1, ...d.handsome },
    chang1: { does: 'pulse', seconds: 1.75, mood: 'happy' },
    chang2: { does: 'pulse', seconds: 1.75, ...d.handsome },
  },
});

export default debtLevel(Level_240, debt, {
  bill: '彩礼',
  voices: { 潘金莲: 'beauty', 武大郎: 'man', 王婆: 'granny' },
  sounds: ['升级', ['头变大', '变身'], ['长高', '弹簧']],
  icons: { 头巾: d.scarf },
  steps: [
    ['点开上抽屉', d.drawerLooks.开],
    ['鞋垫拖给大郎', d.insoles, d.groom.as(d.short)],
    ['点开下抽屉', d.drawerLooks.开],
    ['面膜拖给大郎', d.mask, d.groom.as(d.short)],
    ['点开柜子', d.cupboard(true)],
  ],
  cover: d.cover,
  place: d.street,
  picture: [
    // Upstairs
    person('潘金莲', d.bride, -450, 230, { size: 1.1, moods: { daiji: [{}, { mood: 'angry' }] } }),
    inFront(d.balcony, -450, 300, 500),
    odd('叉竿', d.pole, -60, 280, 340),
    odd('两份婚书', d.promises, 250, 470, 230),
    odd('美颜画像', d.portrait, 530, 370, 230),

    // The shop
    usual(plaque('王婆茶坊'), 280, 170, 400),
    usual(jar('茶'), 0, -112, 130),
    usual(jar('茶', C.jade), 190, -112, 130),
    looks('柜子', { 关: d.cupboard(false), 开: d.cupboard(true) }, -520, -140, 256),
    odd('1800平豪宅', d.deed, -520, -145, 195, { hidden: true }),
    odd('武松家书', d.letter, -520, 30, 200),
    odd('扁担贷', d.loan, -250, -340, 180),
    usual(oldTable(), 520, -370, 340),
    usual(e('teapot'), 440, -170, 130),
    usual(e('teacup-without-handle'), 590, -170, 100),

    // The street
    usual(d.chest, -510, -880, 420),
    looks('抽屉上', d.drawerLooks, -510, -595, 380),
    looks('抽屉下', d.drawerLooks, -510, -765, 380),
    odd('炊饼', d.cakes, -600, -490, 200),
    odd('砒霜', d.poison, -400, -495, 155),
    { ...groom, size: [300 * SIZE, d.groom.h * SIZE - 2 * GROWTH] },
    node('武大郎区域', { at: [10, FEET + 290], size: [380, 600] }),
    spot('头巾', 10, FEET + 460, 250, 170),
    person('王婆', d.matchmaker, 540, -890, { size: 1.35, moods: { daiji: {} } }),
    odd('西门回扣', d.ingot, 320, -690, 180),
    odd('自夸的瓜', d.melon, 235, -880, 210),
    odd('金面膜', d.mask, -400, -800, 150, { hidden: true }),
    odd('增高鞋垫', d.insoles, -410, -625, 170, { hidden: true }),
    actor('升级', puppet(d.glory, { newAnimation: ['pulse', 1] }), 10, -450, 560, { hidden: true }),
    node('身高值', { at: [250, -430], hidden: true }, [
      text('数', '120cm', 0, 0, { size: 90, font: 'digits', color: C.red, outline: [10, C.white] }),
    ]),
  ],
});
