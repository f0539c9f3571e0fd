/*
 * Lays out level 244: the pictures by area of the hall, their places and sizes, and the voices and
 * sounds. The script finds these parts by name, so a new name must be changed there too. Parts
 * marked hidden wait for the script to show them. Two names occur twice: 小青 is both the picture
 * inside the window and the hidden spot that takes the tap, and 手机群聊 is both the ringing phone and
 * the large page in front. The sister flies from window to spot, which is 130 and -1250 seen from
 * the window, so moving either one changes her flight.
 */
import { C, drum, emoji as e, incense, moonWindow, puppet, shelf, steam, table, vat } from '#art/kit/index.ts';
import { actor, node, pic, spot, use } from '#art/prefab/index.ts';
import { Mask, TouchBlocker } from '#engine';
import { person } from '#script/view/base/prefab.ts';
import { debtLevel } from '#script/view/kinds/DebtLevel/prefab.ts';
import { looks, odd, tapArea, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import debt from './data.ts';
import * as d from './drawings.ts';
import { Level_244 } from './script.ts';

/**
 * The pose for the act 吹, with one hand at the mouth. The horn is not part of it: the script shows
 * it as a separate child when the act starts and hides it when he goes back to daiji. Its swelling
 * takes three rounds of 1.2 s, which fills the 3.6 s the act lasts.
 */
const blows = { does: 'idle', mood: 'blink', arms: ['hold', 'mouth'] } as const;

export default debtLevel(Level_244, debt, {
  bill: '还差',
  voices: { 白娘子: 'woman', 许仙: 'man', 法海: 'elder' },
  lines: { '姐姐，俺替你去': 'clerk' },
  sounds: ['喇叭', '消息', '收妖', '光头'],
  icons: { 小青: d.green },
  steps: [
    ['唢呐给许仙', d.suona, d.husband],
    ['点开柜子', d.cabinet(true)],
    ['聊斋拖给手机', d.ghostBook, d.phone],
  ],
  cover: d.cover,
  place: d.hall,
  picture: [
    // His corner
    usual(shelf(C.wood, 240), 620, 540, 240),
    odd('飘油洗发水', d.shampoo, 620, 575, 170),
    looks('柜子', { 关: d.cabinet(false), 开: d.cabinet(true) }, 605, 40, 250),
    odd('千年灵芝', d.lingzhi, 605, 50, 180, { hidden: true }),
    odd('聊斋', d.ghostBook, 605, -145, 145, { hidden: true }),
    odd('假发', d.wig, 605, 255, 190),
    pic('手机', d.phone, 605, -252, 120, { look: 'paper' }),
    odd('手机群聊', d.ringing, 605, -355, 180, { hidden: true }),

    // On the dais
    actor('吸尘器', puppet(d.cleaner, { daiji: 'still', xi: 'tremble' }), 40, 30, 520, {}, [
      pic('吸力', d.wind, -170, 130, 240, { hidden: true, look: 'bare' }),
    ]),
    person('白娘子', d.white, -280, -270, { size: 1.3, moods: { daiji: {} } }),
    person('许仙', d.husband, -570, -250, { size: 1.3, moods: { daiji: {} }, acts: { 吹: blows } }, [
      pic('吹唢呐', d.suona, 0, 24, 240, { hidden: true, anchor: [0.04, 0.5], angle: -15 }),
    ]),
    odd('唢呐', d.standingSuona, -500, -210, 130, { turn: 18 }), // in his belt
    person('法海', d.monk, 310, -260, { size: 1.65, moods: { daiji: {} } }, [
      node('光头', { at: [0, 180], size: [190, 100], components: [use(Mask, { shape: 'ellipse' })] }, [
        pic('反光', d.gleam, -140, 0, 60, { look: 'bare' }),
      ]),
    ]),
    odd('蛇蜕', d.skin, -410, -345, 250),
    odd('情书', d.letter, 330, -150, 196, { turn: -14 }),
    odd('植发年卡', d.hairCard, -290, 370, 196),

    // His supper
    usual(vat(), -640, -520, 190),
    usual(e('lotus'), -640, -400, 150),
    usual(table('#9c4f3c', 230, 290), 612, -860, 230),
    usual(incense(), 610, -590, 170),
    usual(table('#9c4f3c', 760, 230), 110, -860, 760),
    odd('紫金钵火锅', d.hotBowl, -100, -672, 230, {}, [pic('热气', steam(), 0, 130, 130, { look: 'bare' })]),
    tapArea(-100, -446, 130, 150, '紫金钵火锅'), // its steam
    odd('素鸡腿', d.drumstick, 270, -664, 210),
    odd('蓝牙木鱼', d.woodfish, 220, -870, 200),
    odd('雄黄酒', d.realgar, -60, -875, 160),
    odd('功德码', d.merit, 615, -860, 220),
    usual(drum(), -630, -870, 200),

    // Where the sister comes from, and where she lands
    pic('窗户', moonWindow(false), -540, 610, 340, { look: 'paper' }, [
      pic('小青', d.green, 0, 0, 300, { hidden: true, scale: 0.4 }, [
        pic('话', d.offer, 150, 270, 440, { hidden: true, look: 'paper' }),
      ]),
    ]),
    { ...spot('小青', -410, -640, 220, 440), hidden: true },
  ],
  fixed: [pic('手机群聊', d.group, 0, -900, 540, { hidden: true, components: [use(TouchBlocker)] })],
});
