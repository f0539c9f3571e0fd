/*
 * Builds the stall in layers, from the signs at the back over the cook to the guests at their
 * table, and adds a second set of things that can only be seen through the magnifying glass. These
 * lie in lensView, mostly on the same place and at the same size as an innocent decoy in the
 * stall. Level_272 finds the parts by name, switches the hidden ones on and off and plays the
 * clips defined here.
 */
import { C, emoji as e, smoke, stool } from '#art/kit/index.ts';
import { circle, drawn, node, pic, ref, use } from '#art/prefab/index.ts';
import { Particles } from '#engine';
import { person } from '#script/view/base/prefab.ts';
import { debtLevel, disguised } from '#script/view/kinds/DebtLevel/prefab.ts';
import { Lens } from '#script/view/kinds/FindPicture/Lens.ts';
import { glass, glassAt, lensView } from '#script/view/kinds/FindPicture/parts/prefab.ts';
import { decoy, looks, odd, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import debt from './data.ts';
import * as d from './drawings.ts';
import { Level_272 } from './script.ts';

/**
 * The glass layer and its tint take the measures of the stall itself, so that a position means the
 * same spot inside the glass and outside it.
 */
const size = [d.stall.w, d.stall.h] as const;
const hidden = true;
/**
 * Shared by the cook and his double in the glass. The script plays daiji and dou on both at once,
 * so both need the same clips, and equal sizes keep them in line.
 */
const cook = {
  size: 1.6,
  moods: { daiji: {} },
  acts: { dou: { does: 'shake', mood: 'laughing', arms: ['cheer', 'cheer'] } },
} as const;
/**
 * 40 flakes a second that live 1.5 seconds make 60 at a time, which is just the count. Raising the
 * rate or the life calls for a higher count. The flakes start above the cook at 310, 330 and
 * gravity draws them down towards the dish; the script starts and stops them through the node's
 * active flag.
 */
const dandruff = use(Particles, {
  count: 60,
  style: {
    picture: drawn(d.flake, 20, { look: 'bare' }),
    duration: 0,
    rate: 40,
    life: 1.5,
    spreadX: 110,
    spreadY: 20,
    angle: 200,
    angleVar: 60,
    speed: 130,
    speedVar: 60,
    gravityY: -420,
    size: [24, 18],
    sizeVar: 5,
  },
});

/**
 * Order in picture is drawing order: the snowed dish follows the plain one at 150, -300 and hides
 * it once it is active, and the table comes after the guests. The scale's children 正 and 反 are
 * what the script swaps when it tumbles. The lens in values is what the script slows down in
 * onLoad.
 */
export default debtLevel(Level_272, debt, {
  bill: '账单',
  voices: { 老板: 'worker', 大壮: 'man', 小美: 'woman' },
  sounds: ['秤盘', '躲闪', '被子摩擦'],
  icons: { 缺斤少两: d.scale(true), 坑人烧烤: d.wiped, 没洗过的锅: d.dirtyPot },
  steps: [
    ['抹布擦招牌', d.cloth, d.greasy],
    ['抹布擦锅', d.cloth, d.cleanPot],
    ['秤点两下', d.scale(false)],
    ['开音响，点盘子', d.speaker, d.snowed],
    ['照柜台，点镜片', glass, d.skewers('纯羊肉')],
    ['再照老板的脚', glass, d.cook],
  ],
  cover: d.cover,
  values: { lens: ref('镜子', Lens) },
  place: d.stall,
  picture: [
    // The stall
    disguised('坑人烧烤', d.greasy, d.wiped, -470, 660, 440),
    disguised('没洗过的锅', d.cleanPot, d.dirtyPot, -595, 410, 250),
    looks('缺斤少两', { 正: d.scale(false), 反: d.scale(true) }, -365, 415, 195, [circle(195, 210)]),
    usual(e('salt'), -160, 305, 100),
    usual(e('garlic'), -130, 600, 130),
    usual(e('hot-pepper'), -10, 610, 130),
    decoy(d.jar('辣椒', ''), -620, 28, 150),
    decoy(d.skewers('纯羊肉'), -380, 28, 210),
    decoy(d.wings('今日鲜', C.jade), -100, 28, 230),
    decoy(d.oil('好油', C.yellow), -310, -232, 150),
    odd('自送锦旗', d.banner, 620, 380, 185),

    // The cook
    person('老板', d.cook, 310, -220, cook),
    usual(d.crate, 635, -260, 180),
    pic('音响', d.speaker, 635, -45, 165, { look: 'paper' }),
    usual(smoke(), -90, -270, 150),
    usual(d.grill, -30, -480, 540),
    usual(d.dish, 150, -300, 200),
    odd('头皮屑', d.snowed, 150, -300, 200, { hidden }),
    node('toupixie', { at: [310, 330], hidden, components: [dandruff] }),

    // The guests
    usual(stool(C.red), -570, -1020, 260),
    usual(stool(C.red), 580, -1020, 260),
    person('大壮', d.big, -570, -830, { size: 1.2, moods: { daiji: {} } }),
    person('小美', d.slim, 580, -830, { size: 1.2, moods: { daiji: {} } }),
    usual(d.table, 0, -930, 860),
    odd('回收竹签', d.sticks, -280, -640, 150),
    odd('天价菜单', d.menu, -40, -630, 250),
    odd('收费纸巾', d.tissues, 240, -630, 206),
    odd('掺水啤酒', d.beer, -290, -815, 170),
    odd('餐前花生', d.nuts, -20, -800, 206),
    pic('抹布', d.cloth, 260, -740, 190, { look: 'paper' }),

    // What only the glass shows
    lensView('放大镜', size, [
      pic('烧烤摊透明 copy', d.tint, 0, 0, undefined, { size, look: 'bare', opacity: 140, hidden }),
      person('老板放大镜下', d.devil, 310, -220, { ...cook, hidden }),
      odd('试吃蟑螂', d.taster, -620, 28, 150, { hidden }),
      odd('鸭肉羊串', d.skewers('其实鸭', true), -380, 28, 210, { hidden }),
      odd('过期鸡翅', d.wings('三年前', C.red), -100, 28, 230, { hidden }),
      odd('地沟油', d.oil('地沟', '#8a7a3a', true), -310, -232, 150, { hidden }),
      odd('抠脚', d.foot, 350, -250, 220, { hidden }),
    ]),
  ],
  over: [glassAt(-42, 166, '放大镜', 90)],
});
