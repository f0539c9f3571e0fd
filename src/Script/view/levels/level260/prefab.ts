/*
 * Lays out the debt level as two layers, 车外 and 车内, each with a lens view that holds the finds
 * only the glass reveals. The inside of the car starts hidden, and script.ts switches between the
 * two. The passenger and the exit button are fixed apart from the picture, and the close-up pages
 * lie in front. Names tie it together: finds are the keys of the clues in data.ts, while layers,
 * lenses and pages are looked up by script.ts.
 */
import { actor, node, pic, ref, states, use } from '#art/prefab/index.ts';
import { Widget } from '#engine';
import { growingPages, person } from '#script/view/base/prefab.ts';
import { debtLevel } from '#script/view/kinds/DebtLevel/prefab.ts';
import { Lens } from '#script/view/kinds/FindPicture/Lens.ts';
import { glass, glassAt, layer, lensView, tint } from '#script/view/kinds/FindPicture/parts/prefab.ts';
import { closeButton, decoy, odd, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import debt from './data.ts';
import * as d from './drawings.ts';
import { Level_260 } from './script.ts';

/**
 * The size of `street` and `cabin`, so the tint of each lens covers its whole place.
 */
const size = [1500, 1800] as const;
const hidden = true;
/**
 * Must name the clips that `acting` defines in drawings.ts, as script.ts plays them by these
 * names.
 */
const clips = ['daiji1', 'daiji3', 'shuo1', 'shuo2', 'shuo3'];

/**
 * The key in `lines` is the spoken text itself, letter for letter the boast in data.ts; it only
 * adds how one syllable is read, so both must be edited together. `values.lens` fills the field
 * that the script merely declares. 超载 and 后视镜的女人 share one spot and size in the mirror, and the
 * lens rules in script.ts decide which of them can be found. The jacket slot goes only to 人物1, who
 * alone hides the certificate.
 */
export default debtLevel(Level_260, debt, {
  bill: '赔偿',
  voices: { 人物1: 'boss', 人物2: 'lad', 人物3: 'boss' },
  lines: { '我这可是大G！见过吗你？': ['boss', '我这可是大G[ji4]！见过吗你？'] },
  sounds: ['开门', '撞车', ['诡异物品', '女鬼出现'], ['点击猫', '猫叫'], '猫炸毛', ['bgm', '夜半']],
  steps: [
    ['先把猫拖上车顶', d.cat, d.jeep],
    ['照车头和后窗', glass, d.jeep],
    ['照车主的肚子', glass, d.owner],
    ['照路灯下', glass, d.lateRider],
    ['点车门，照后视镜', glass, d.woman],
    ['照空调和储物箱', glass, d.draught],
  ],
  cover: d.cover,
  values: { lens: ref('镜子', Lens) },
  place: d.street,
  picture: [
    usual(d.jeep, 160, 50, 1140),
    usual(d.paws, 300, 560, 300),
    usual(d.scooter, -190, -800, 400),
    layer('车外', [
      odd('禁停牌', d.noParking, -390, 380, 180),
      odd('贴纸划痕', d.scratch, 290, 190, 200),
      odd('砖头后轮', d.bricks, 490, 40, 230),
      node('进门', { at: [40, 370], size: [270, 380] }),
      node('黑猫点', { at: [300, 620], size: [520, 220] }),
      odd('洒了的外卖', d.spilt, 160, -850, 230),
      person('人物2', d.rider, -540, -870, { size: 1.25, moods: { daiji: {} } }),
      actor('人物1', d.acting(d.inJacket), 500, -570, 620, { clips }),
      states('黑猫', { 坐着: d.cat, 炸毛: d.bristling }, 110, -560, 220),
    ]),
    lensView(
      '车外放大镜',
      size,
      tint('车外放大镜ui图片', size, '#bfeee0', [
        odd('老头乐', d.buggy, -220, 200, 210, { hidden }),
        odd('修车师傅', d.mechanic, 535, 360, 200, { hidden }),
        odd('女骑手', d.lateRider, -570, 170, 200, { hidden }),
        odd('碰瓷王者荣誉证书', d.certificate, 500, -780, 200, { hidden }),
      ]),
    ),

    layer(
      '车内',
      [
        pic('车厢', d.cabin, 0, 0, 1500, { look: 'bare', density: 0.9 }),
        decoy(d.charm, 150, 210, 110),
        odd('手画驾照', d.licence, -430, 550, 240),
        odd('锅盖方向盘', d.lid, -430, -90, 320),
        odd('半瓶白酒', d.liquor, 0, -640, 170),
      ],
      hidden,
    ),
    lensView(
      '车内放大镜',
      size,
      tint('车内放大镜ui图片', size, '#3f6f6c', [
        odd('阴风空调', d.draught, 0, -40, 220, { hidden }),
        odd('蹲点计划', d.quota, 460, -80, 190, { hidden }),
        odd('超载', d.crowd, 0, 450, 340, { hidden }),
        odd('后视镜的女人', d.woman, 0, 450, 340, { hidden }),
      ]),
    ),
  ],
  fixed: [
    node('后座', { size: [280, 100], components: [use(Widget, { left: 10, bottom: 0 })] }, [
      actor('人物3', d.acting(), 0, 0, 320, { hidden, clips, density: 1.5 }),
    ]),
    closeButton('closeViewBtn'),
  ],
  over: [glassAt(-205, -110, '车外放大镜', 90)],
  front: [
    { ...growingPages('荣誉证书', { 证书: d.award }, 900), density: 1.2 },
    { ...growingPages('后视镜UI', { 超载: d.crowd, 后视镜的女人: d.woman }, 660), density: 1.4 },
  ],
});
