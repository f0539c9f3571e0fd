/*
 * Lays out the studio as a find-the-picture level, with granny's stream as a hidden panel in
 * front. Things to find are odd, while usual and decoy entries fill the scene around them; their
 * heights come from STAGE, BELT and DESK, which tie them to the drawn backdrop. The panel has its
 * own component, ZhiBoJian, which plays the lines and hands its rocket button to whoever started
 * it.
 */
import { C, card, emoji as e, icon, puppet, round } from '#art/kit/index.ts';
import { actor, bundle, circle, drawn, jsonFile, node, pic, ref, use } from '#art/prefab/index.ts';
import { Layout, Mask, RichText, Skeleton, TouchBlocker } from '#engine';
import { answerStep } from '#script/view/base/prefab.ts';
import { PhotoWidget } from '#script/view/kinds/FindPicture/PhotoWidget.ts';
import { alive, decoy, findLevel, odd, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import { danMu } from './data.ts';
import * as d from './drawings.ts';
import { BELT, DESK, STAGE } from './drawings.ts';
import { Level_127 } from './script.ts';
import { ZhiBoJian } from './ZhiBoJian.ts';

const pictures = Object.fromEntries(
  Object.entries(d.gifts).map(([name, gift]) => [name, drawn(gift, 40, { look: 'bare' })]),
);
/**
 * Only a template: it stays hidden, and each clone is switched on and resized to its text. Ten
 * characters give a width of 35 * 10 + 15 = 365, growing to the right from the left anchor.
 */
const comment = pic(
  'ziBase',
  card(60, 60, 'rgba(50,27,65,0.62)', 16),
  0,
  0,
  undefined,
  { size: [100, 46], anchor: [0, 0.5], look: 'bare', hidden: true },
  [node('txt', { at: [8, 0], anchor: [0, 0.5], components: [use(RichText, { fontSize: 32, pictures })] })],
);
const column = node('ziFather', {
  at: [-270, -126],
  size: [0, 0],
  anchor: [0, 0],
  components: [use(Layout, { kind: 'column', gapY: 8, fit: true })],
});
/**
 * The first 火箭 is in the sixth line of danMu, so it appears 5 * 0.6 = 3 seconds after the start.
 * huoJian is the large rocket that flies, huoJianBtn the small button that is handed over.
 */
const stream = use(ZhiBoJian, {
  ziFather: ref('ziFather'),
  ziBase: ref('ziBase'),
  huoJian: ref('huoJian', Skeleton),
  huoJianBtn: ref('火箭'),
  closeBtn: ref('关闭'),
  levelData: jsonFile('json/levelData', { danMu }),
});

/**
 * ZhiBoJian.start works out the width from the height by this same ratio, 642 to 910, so a new
 * size must be changed there too.
 */
const SIZE = [642, 910] as const;
/** It lies between clock and slots. */
const place = use(PhotoWidget, { top: 232, bottom: 384, left: 20, right: 20, picture: ref('直播') });
/** Granny's live stream, which the tablet opens. */
const panel = node('zhiBoJian', { size: SIZE, hidden: true, components: [use(TouchBlocker), place, stream] }, [
  node('直播', { size: SIZE }, [
    pic('画面', d.stream, 0, 0, 642, { density: 1.2 }),
    node('评论', { at: [-20, -300], size: [560, 260], components: [use(Mask)] }, [column, comment]),
    pic('火箭', e('rocket'), 250, -360, 110, {}, [circle(110, 110)]),
    actor('huoJian', puppet(d.rocket, { 1: 'still', 2: ['shake', 2.4] }), 0, -200, 420, { hidden: true, clips: ['2'] }),
    pic('关闭', round(icon('close'), C.red), 290, 420, 88),
  ]),
]);

/**
 * The picture lists eleven odd entries, one fewer than wins; the rocket button belongs to the
 * panel and is not among them. The desk is placed at -900 and is 100 high, which puts its top at
 * DESK. The truck stands on the last parcel, hence BELT + 112.
 */
export default bundle({
  prefabs: {
    'prefab/level': findLevel(Level_127, {
      wins: 12,
      place: d.studio,
      underCorner: e('see-no-evil-monkey'),
      picture: [
        odd('网红', d.net, 580, 440, 220, alive({ turn: 2 })),
        usual(d.ladder, -600, STAGE + 20, 170),
        odd('上链接', d.hoist, -600, 385, 230),
        odd('吸粉', d.rival, -350, STAGE, 320),
        odd('掉粉', d.spilling, -30, STAGE, 330),
        odd('塌房', d.ruin, 275, STAGE + 20, 260),
        odd('割韭菜', d.harvest, 570, STAGE, 280),

        usual(e('shopping-bags'), -630, BELT - 10, 180),
        odd('秒杀', d.assassin, -410, BELT - 10, 200),
        usual(e('alarm-clock'), -200, BELT - 8, 170),
        decoy(d.parcel, 10, BELT, 200, alive({ turn: 1, seconds: 0.5 })),
        odd('翻车', d.crash, 290, BELT - 16, 280),
        usual(d.parcel, 590, BELT, 210),
        decoy(e('delivery-truck'), 595, BELT + 112, 190),

        usual(d.desk, 0, -900, 1500),
        odd('潜水', d.lurker, -580, DESK, 280),
        usual(d.soundman, -300, DESK, 280),
        odd('水军', d.soldier, -20, DESK, 280),
        decoy(d.director, 260, DESK, 280),
        odd('平板', d.tablet, 560, DESK - 6, 290),

        answerStep('点开平板，等火箭飞起', 290, -850),
      ],
      front: [panel],
    }),
  },
  cover: d.cover,
});
