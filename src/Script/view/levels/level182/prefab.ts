/*
 * Lays out level 182, from the window at the back to the sheets that cover the whole room. The
 * list runs from back to front: the seamstress comes before her machine and sits behind it, while
 * the dark and the white sheet follow the furniture. Window, television and rocking chair are
 * split into a part that moves and a `spot` that stays put and takes the tap. The script addresses
 * both by name.
 */
import type { Art } from '#art/kit/index.ts';
import { answer, bundle, drawn, node, pic, spot, use } from '#art/prefab/index.ts';
import { Mask, Widget } from '#engine';
import { answerStep } from '#script/view/base/prefab.ts';
import { StopPropagation } from '#script/view/base/StopPropagation.ts';
import { alive, decoy, findLevel, odd, tapArea, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import * as d from './drawings.ts';
import { Level_182 } from './script.ts';

const bare = { look: 'bare' } as const;
const cutOut = { look: 'paper' } as const;
/**
 * For sheets, screens and close-ups that the script switches on when their moment comes.
 */
const unseen = { look: 'bare', hidden: true } as const;
/**
 * The middle of the pane in `room`: 750 - 230 = 520 across and 900 - 360 = 540 down. Mask,
 * moonlight and tap spot share it, so they move together.
 */
const WINDOW = [-230, 360] as const;

/**
 * The widget, with 0 on each side, stretches the sheet over its parent, and the other component
 * keeps a tap on the sheet from reaching the room. The script opens and closes it through
 * `showMask`.
 */
const closeUp = (name: string, art: Art) =>
  pic(name, art, 0, 0, 670, {
    ...unseen,
    density: 1.2,
    components: [use(Widget, { left: 0, right: 0, top: 0, bottom: 0 }), use(StopPropagation)],
  });

/**
 * The rope is fixed at 290 above the middle of the window, 100 higher than the pane's upper edge
 * at 190, so its end stays out of sight behind the mask. The three `img/w` pictures serve the
 * three spots, which have no art of their own.
 */
export default bundle({
  prefabs: {
    'prefab/level': findLevel(Level_182, {
      place: d.room,
      picture: [
        node('野人', { at: WINDOW, size: [400, 380], components: [use(Mask)] }, [
          pic('荡藤', d.wildMan, -90, 290, 260, { ...bare, anchor: [0.5, 1], angle: -90 }),
          pic('窗棂', d.bars, 0, 0, 400, bare),
        ]),
        pic('窗户蒙版', d.moonFlash, ...WINDOW, 400, unseen),
        spot('隔壁的野人', ...WINDOW, 400, 380),
        answer('灯', d.lamp, 0, 750, 250, { ...cutOut, ...alive({ turn: 2 }) }),
        answer('猫眼', d.catEye, -624, 270, 170, bare),
        answer('诡异合照', d.groupPhoto, 300, 520, 310, cutOut),
        pic('电视机动', d.television, 230, 248, 320, cutOut, [
          pic('雪花', d.noise, -36, -21, 200, unseen),
          pic('人脸', d.snowman, -36, -21, 200, unseen),
        ]),
        spot('电视雪花', 230, 240, 320, 230),
        usual(d.sideTable, 590, -400, 270),
        odd('收音机', d.radio, 600, -194, 240, alive({ turn: 1.5, seconds: 0.8 })),
        pic('摇椅动', d.rocker, 210, -520, 350, { ...cutOut, anchor: [0.5, 0] }),
        spot('摇椅', 220, -320, 340, 400),
        pic('皮球点', d.chalkRing, -260, -300, 340, { look: 'bare' }),
        pic('盆', d.basin, -50, -190, 180, cutOut),
        pic('女鬼', d.seamstress, -560, -470, 280, { ...bare, opacity: 0 }),
        odd('缝纫机', d.machine, -510, -850, 400),
        decoy(d.guest, -100, -890, 330, alive({ turn: 1, seconds: 0.3 })),
        odd('照相机', d.camera, 560, -870, 230, {}, [
          pic('拍立得', d.polaroid, 0, 60, 170, { ...cutOut, hidden: true }),
        ]),
        odd('皮球', d.ball, 230, -810, 180),
        tapArea(-560, -390, 240, 170), // her face
        pic('灯闪', d.gloom, 0, 0, 1500, { ...bare, density: 0.1, scale: 0 }),
        pic('白蒙版', d.flash, 0, 0, 1500, { ...unseen, density: 0.1, opacity: 0 }),

        answerStep('等他荡过再点', -260, 110),
        answerStep('球拖进白圈，再点它', 34, -520),
      ],
      fixed: [closeUp('恐怖照片', d.horrorPhoto), closeUp('大拍立得', d.bigPrint)],
    }),
  },
  pictures: {
    'img/w隔壁的野人': drawn(d.wildMan, 70),
    'img/w电视雪花': drawn(d.snowyTelevision, 110),
    'img/w摇椅': drawn(d.rocker, 100),
  },
  sounds: [
    ['bgm1', '夜半'],
    ['bgm2', '音乐盒'],
    ['灯电流', '短路电流'],
    ['摇椅', '椅子'],
    ['缝纫机', '齿轮'],
    '黑影',
    ['拍皮球', '皮球'],
    ['收音机2', '收音机'],
    ['相机', '拍照'],
    ['电视雪花', '电视噪音'],
    '猫叫',
  ],
  lines: { 野人叫: ['worker', '哦咦哦咦哦！借过！'], 小孩: ['boy', '哈哈哈哈！'] },
  cover: d.cover,
});
