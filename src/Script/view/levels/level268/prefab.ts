/*
 * Lays out the clinic corridor and hands it to debtLevel together with the bill, voices, sounds,
 * tips and the class from script.ts. Things that change with the lights carry a light and a dark
 * look, and the finds for the glass lie in two lens views, one for each state of the lights.
 * script.ts reaches the nodes by name and path, so a name changed here must change there too.
 */
import { circle, node, pic, ref, spot } from '#art/prefab/index.ts';
import { person } from '#script/view/base/prefab.ts';
import { debtLevel } from '#script/view/kinds/DebtLevel/prefab.ts';
import { Lens } from '#script/view/kinds/FindPicture/Lens.ts';
import { glass, glassAt, lensView, tint } from '#script/view/kinds/FindPicture/parts/prefab.ts';
import { closeButton, decoy, looks, odd, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import debt from './data.ts';
import * as d from './drawings.ts';
import { Level_268 } from './script.ts';

/**
 * Both lens views and both tints are as large as this, so that places inside them count like those
 * in the picture: 兽医执照 lies at -230, 520 and is 180 wide, exactly like the plain licence.
 */
const size = [1500, 1800] as const;
const hidden = true;
/**
 * The order of the looks matters: flicker() in script.ts swaps the first two, and unmask() shows
 * number 2, so the true face has to stay third.
 */
const greeter = looks('迎宾小姐姐', { 笑脸: d.greeter, 闪烁: d.negative, 真容: d.trueFace }, 250, 240, 290, [
  pic('胸牌', d.badge, 0, -150, 220, { look: 'paper' }),
  circle(240, 400),
]);

/**
 * Two nodes are called 太平间: the looks inside 底图, which the script reaches by their path, and the
 * spot at the same place, which is what gets found. In 资料室 and 死亡告知书 the light look must come
 * before the dark one, because the script picks it by scene number, 0 or 1.
 */
export default debtLevel(Level_268, debt, {
  bill: '账单',
  voices: { 医生: 'scholar', 家属: 'auntie' },
  sounds: [['bgm', '音乐盒']],
  icons: { 太平间: d.morgueOpen, 迎宾小姐姐: d.trueFace },
  steps: [
    ['照医生的刀和匾', glass, d.motto],
    ['照仪器、吊瓶、证书', glass, d.monitor],
    ['点太平间关灯', d.morgue],
    ['照资料室和告知书', glass, d.deathNotice],
    ['照空椅子', glass, d.seats],
    ['长按她，变脸再点', d.greeter],
  ],
  cover: d.cover,
  values: { lens: ref('镜子', Lens) },
  place: d.corridor,
  picture: [
    usual(d.seats, 550, -110, 290),
    usual(d.drip, -190, -780, 150),
    usual(d.monitor, 250, -700, 200),
    decoy(d.licence, -230, 520, 180),
    odd('呼吸收费', d.airMeter, 230, 520, 180),
    odd('确诊转盘', d.wheel, -270, 30, 220),
    odd('收费鞋套', d.overshoes, -20, -50, 190),
    odd('全身绷带', d.mummy, 90, -890, 580),
    person('医生', d.doctor, -540, -640, { size: 1.15, moods: { daiji: {} }, slots: d.knives }),
    person('家属', d.wife, 550, -640, { size: 1.15, moods: { daiji: {} } }),
    pic('暗场景', d.gloom, 0, 0, undefined, { size: [2000, 2400], look: 'bare', opacity: 175, hidden }),
    // What changes in the dark shines through it.
    node('底图', {}, [
      looks('资料室', { 明: d.archive, 暗: d.archiveAjar }, -560, 215, 290),
      looks('太平间', { 明: d.morgue, 暗: d.morgueOpen }, 0, 320, 220),
      looks('死亡告知书', { 明: d.notice, 暗: d.deathNotice }, 560, 400, 220),
      looks('电视', { 雪花: d.snow, 鬼影: d.apparition }, 555, 680, 278),
      pic('医者人心', d.motto, 0, 640, 210, { look: 'paper' }, [pic('光', d.gleam, 0, 0, 210, { look: 'bare' })]),
    ]),
    spot('太平间', 0, 320, 220, 400),
    pic('太平间按钮', d.morgueButton, 0, 190, 190, { look: 'paper', hidden }),
    { ...greeter, hidden },

    lensView(
      '光明放大镜',
      size,
      tint('光明镜片', size, '#fff4d2', [
        odd('杀猪刀', d.butcher, -410, -550, 190, { hidden }),
        odd('医者人心', d.trueMotto, 0, 545, 210, { hidden }),
        odd('兽医执照', d.vet, -230, 520, 180, { hidden }),
        odd('可乐吊瓶', d.cola, -190, -500, 170, { hidden }),
        odd('心跳计价器', d.meter, 250, -468, 210, { hidden }),
      ]),
    ),
    lensView(
      '黑暗放大镜',
      size,
      tint('黑暗镜片', size, '#1e5a48', [
        odd('肥羊名单', d.sheep, -560, 165, 190, { hidden }),
        odd('死亡预约', d.booking, 560, 300, 190, { hidden }),
        odd('老病号', d.oldPatient, 550, -80, 200, { hidden }),
      ]),
    ),
  ],
  fixed: [closeButton('closeViewBtn', { left: 2, top: 2 })],
  over: [glassAt(-200, -60, '光明放大镜')],
});
