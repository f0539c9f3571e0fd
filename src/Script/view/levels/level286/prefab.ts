/*
 * Lays out the whole level on one stage: a shop front, the road before it, and hidden pieces that
 * only the video needs. script.ts turns the street into the video by showing and hiding these
 * nodes, so their names are a contract. It reaches them as 点击… and 移动…, or by a path such as
 * 点击路人/问号, and keys its tap handlers by the same names without 点击. The card pictures use those
 * short names too. Above the scene sit two rows of slots, one for each half of the level, and a
 * black overlay that covers the change.
 */
import { arrow, C, tape } from '#art/kit/index.ts';
import { actor, bundle, node, overlay, pic, text, use } from '#art/prefab/index.ts';
import { SafeWidget } from '#script/control/widgets/parts/SafeWidget.ts';
import { HitArea } from '#script/view/base/HitArea.ts';
import {
  beats,
  cardPictures,
  prop,
  slots,
  standing,
  valuedLevel,
  voiced,
} from '#script/view/kinds/PrefixItemScene/prefab.ts';
import { PROOFS, street, VALUABLES, video } from './data.ts';
import * as d from './drawings.ts';
import { Level_286 } from './script.ts';

/**
 * For pieces that script.ts brings in later, by appear, swap, fly, uncover or a change of state.
 * Figures with two states, such as 老板1 and 老板2, hide the second one.
 */
const hidden = { hidden: true };
/**
 * 950 lies above the 900 that script.ts gives to a find under the lens, so a find that is still
 * showing does not cover an open close-up.
 */
const closeUp = { hidden: true, z: 950 };
/**
 * Can be spread beside other options, as 点击手机 does. A piece that also needs a HitArea writes its
 * own list instead, because a second components key would replace this one.
 */
const beating = { components: [beats] };

/**
 * Some positions belong together and must move together. 点击录音笔 and its mark 线索/兜里 share 44, -340;
 * both ketchup props share -470, -640. The bin's node is anchored at its lower right corner, so
 * the quarter turn in tipBin tips it over that corner. Both granny figures are turned by 90 to lie
 * on the road, and script.ts picks between them by the number in their names. 呔 joins the spoken
 * lines because frighten plays it.
 */
export default bundle({
  prefabs: {
    'prefab/level': valuedLevel(Level_286, {
      titles: ['赔偿金额', '索赔金额'],
      place: d.street,
      scene: [
        // The shop
        prop('点击牌匾', d.board, -80, 428, 510),
        prop('点击摄像头', d.camera, -600, 440, 220),
        prop('点击空调', d.cooler, 570, 330, 270),
        standing('点击招财猫', d.luckyCat, -430, -94, 170),
        standing('点击大哥大', d.brickPhone, -255, -94, 84),
        standing('点击冰箱', d.freezer, 570, -270, 320),
        standing('点击自行车', d.bicycle, 330, -560, 340),
        node('点击老板', { at: [0, -240], size: [300, 600] }, [
          actor('老板1', d.boss[0], 0, 0, 600),
          actor('老板2', d.boss[1], 0, 0, 600, hidden),
        ]),
        prop('点击手表', d.watch, 128, -322, 66, { size: [130, 150] }),
        prop('点击皮带', d.belt, 0, -412, 150, { size: [150, 130] }),
        node('移动垃圾桶', { at: [-560, -500], size: [180, 270], anchor: [1, 0] }, [
          pic('桶', d.dustbin, -85, 130, 170, { look: 'paper' }),
        ]),
        // The road
        pic('血迹', d.blood, -190, -880, 330, { look: 'bare' }),
        node('点击奶奶', { at: [-60, -800], size: [540, 280] }, [
          actor('奶奶1', d.granny[0], 0, 0, 540, { angle: 90 }),
          actor('奶奶2', d.granny[1], 0, 0, 480, { angle: 90, hidden: true }),
        ]),
        node('点击孙子', { at: [-540, -750], size: [320, 470] }, [actor('孙子', d.grandson, 0, 0, 490)]),
        node('点击路人', { at: [570, -690], size: [300, 580] }, [
          actor('路人', d.passerBy, 0, 0, 580),
          pic('手机', d.phone, -150, -70, 90, hidden),
          pic('问号', d.wink, -150, 170, 90, { hidden: true, components: [beats, use(HitArea)] }),
        ]),
        prop('点击手机', d.phone, 420, -740, 96, { hidden: true, turn: -10, ...beating }),
        // Only in the video
        node('线索', hidden, [
          pic('取景框', d.finder, 0, -210, 1460, { look: 'bare', density: 0.6 }),
          pic('推', arrow(C.yellow), -490, -370, 130, beating),
          pic('包', d.purse, 270, -730, 170, { look: 'paper' }),
          pic('包里', d.wink, 330, -660, 64, beating),
          pic('兜里', d.wink, 44, -340, 64, beating),
        ]),
        node('移动路人手', { at: [420, -560], size: [200, 260], hidden: true }, [
          pic('滑', arrow(C.yellow), 50, 190, 110, { turn: 90, components: [beats, use(HitArea)] }),
        ]),
        pic('垃圾桶番茄酱', d.ketchup, -620, -300, 80, hidden),
        prop('点击番茄酱显示', d.ketchup, -470, -640, 90, { hidden: true, turn: 60 }),
        prop('番茄酱', d.ketchup, -470, -640, 120, hidden),
        prop('目击证人', d.witness, 570, -690, 200, hidden),
        pic('生龙活虎', d.leaping, -170, -480, 520, hidden),
        pic('蛇', d.snake, -170, -840, 200, hidden),
        prop('移动蛇', d.snake, -590, -870, 210, hidden, [node('trigger', { size: [120, 120] })]),
        prop('点击放大镜底', d.lensPlace, 290, -910, 190, { hidden: true, look: 'bare' }),
        node('移动放大镜', { at: [290, -900], size: [180, 180], hidden: true }, [
          pic('logo1', d.lens, 0, 0, 180),
          pic('logo2', d.lens, 20, -20, 320, { hidden: true, look: 'bare' }),
          node('trigger', { size: [60, 60] }),
        ]),
        prop('点击录音笔', d.recorder, 44, -340, 220, hidden),
        prop('点击手机聊天记录', d.message, 270, -720, 220, hidden),
        prop('点击显示手机特写', d.footage, 0, -200, 760, closeUp),
        prop('点击聊天记录', d.chat, 0, -200, 760, closeUp),
      ],
      above: [
        slots('wupingBox1', VALUABLES),
        slots('wupingBox2', PROOFS, true),
        pic('标题', tape(C.jade, 470, 74), 0, 566, 470, { hidden: true, components: [use(SafeWidget, { top: 64 })] }, [
          text('字', '找6个碰瓷的证据', 0, 2, { size: 44, color: C.white }),
        ]),
      ],
      over: [overlay('黑屏')],
    }),
  },
  // biome-ignore format: a table
  pictures: cardPictures({
    手表: d.watch, 皮带: d.belt, 招财猫: d.luckyCat, 空调: d.cooler, 自行车: d.bicycle, 冰箱: d.freezer, 大哥大: d.brickPhone, 牌匾: d.board,
    生龙活虎: d.leaping, 摄像头: d.camera, 目击证人: d.witness, 聊天记录: d.message, 录音笔: d.recorder, 番茄酱: d.ketchup,
  }),
  lines: { ...voiced(['boss', 'lad', 'granny', 'man'], street, video), 呔: 'granny' },
  sounds: [
    ['bgm1', '侦探'],
    ['成功4', '成功'],
  ],
  cover: d.cover,
  answer: d.answer,
});
