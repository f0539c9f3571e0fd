import { art, bubble, C, rect } from '#art/kit/index.ts';
import {
  actor,
  answer,
  bundle,
  circle,
  drawn,
  jsonFile,
  node,
  overlay,
  pic,
  ref,
  spoken,
  text,
  use,
} from '#art/prefab/index.ts';
import { Mask, TouchBlocker, Widget } from '#engine';
import { fill } from '#script/control/widgets/parts/prefab.ts';
import { SafeWidget } from '#script/control/widgets/parts/SafeWidget.ts';
import { background, levelRoot, titleTape } from '#script/view/base/prefab.ts';
import { barrage, gifts, LevelData } from './data.ts';
import * as d from './drawings.ts';
import { Stream } from './Stream.ts';
import { level_302 } from './script.ts';

const paper = { look: 'paper' } as const;
const backdrop = { density: 0.7 } as const;
const giftPictures = gifts.map(([who, what, picture]) => drawn(d.gift(who, what, picture), 330, { look: 'bare' }));
const commentPictures = barrage.map((words) => drawn(d.comment(words), 340, { look: 'bare' }));
const numbered = <T>(path: string, pictures: T[]) =>
  Object.fromEntries(pictures.map((picture, i) => [path + (i + 1), picture]));

const streamer = (who: typeof d.streamer, x: number, y: number, height: number, bubbleX: number) =>
  actor('精神小伙', who, x, y, height, { z: 1 }, [
    node('dialogNode', { at: [bubbleX, height / 2 - 40], hidden: true }, [
      pic('bg', bubble('left'), 0, 96, undefined, { size: [520, 192], density: 1.5 }),
      text('labStr', '', 0, 118, { size: 42, font: 'text', fit: [470, 124] }),
    ]),
  ]);
/** A picture in front of everything, which waits for a tap. */
const closeUp = (name: string, art: typeof d.ledger, width: number) =>
  node(name, { size: [2400, 2400], hidden: true, components: [use(TouchBlocker)] }, [
    overlay('暗', C.night, { hidden: false, opacity: 200 }),
    pic('图', art, 0, 0, width, { density: 1.3 }),
    text('继续', '点一下继续', 0, -500, { size: 44, color: C.white }),
  ]);

const onAir = node('map1', {}, [
  background('屋', d.hut, undefined, backdrop),
  answer('锦旗', d.pennant, 220, 690, 250, paper),
  answer('新冰箱', d.newFridge, 500, 250, 320, paper),
  pic('大爷', d.oldMan, 170, -170, 520, paper),
  answer('红包', d.envelope, 20, -330, 190, paper),
  answer('大米', d.rice, 510, -470, 300, paper),
  answer('棉被', d.quilt, 240, -790, 340, paper),
  answer('食用油', d.oil, 540, -775, 170, paper),
  streamer(d.streamer, -380, -160, 900, 170),
]);
const offAir = node('map2', { hidden: true }, [
  background('棚', d.studio, undefined, backdrop),
  node('坏冰箱', { at: [490, 400], size: [360, 800] }, [
    pic('壳', d.fridgeShell, 0, 0, 300, paper),
    pic('冰箱门上', d.upperDoor, 4, 210, 300, paper),
    pic('冰箱门下', d.lowerDoor, 10, -100, 300, { ...paper, turn: 2 }),
    pic('冰箱门掉', d.fallenDoor, 0, -340, 360, { ...paper, hidden: true }),
    circle(300, 624),
  ]),
  pic('表弟', d.cousin, -470, -360, 440, paper),
  answer('假发', d.wig, -210, -400, 190, paper),
  answer('沙子', d.sand, 150, 130, 240, paper),
  answer('水军', d.phoneFarm, 480, -330, 340, paper),
  answer('茶水', d.tea, 80, -450, 250, paper),
  answer('练功券', d.playMoney, 150, -895, 240, paper),
  pic('导演', d.director, 490, -930, 440, paper, [pic('牌', d.directorTag, 0, -200, 150)]),
  answer('洋葱', d.onion, -540, -920, 210, paper),
  answer('剧本', d.screenplay, -310, -890, 200, { ...paper, turn: -6 }),
  answer('手机', d.phone, -100, -895, 140, { ...paper, turn: 8 }),
  streamer(d.offDuty, -330, 240, 660, 170),
]);

export default bundle({
  prefabs: {
    'prefab/level': levelRoot(
      [
        use(level_302, {
          content: ref('showImg'),
          liveUI: ref('liveUI'),
          levelJsonData: jsonFile('json/levelJsonData', { LevelData }),
        }),
      ],
      [
        overlay('底', C.night, { hidden: false }),
        node('showMask', { size: [750, 1334], components: [use(Mask), fill()] }, [
          node('showImg', { size: [d.WIDE, d.HIGH], scale: 0.5, density: 1 }, [onAir, offAir]),
        ]),
        node(
          'liveUI',
          {
            size: [750, 1094],
            components: [use(Stream, { bundle: 'level302' }), use(Widget, { left: 0, right: 0, top: 260, bottom: 20 })],
          },
          [
            pic('直播中', d.onAirSign, -240, 0, 230, { components: [use(SafeWidget, { top: -96 })] }),
            node('礼物', { size: [700, 170], components: [use(Widget, { top: 50, left: 20 })] }),
            node('弹幕', { size: [700, 440], components: [use(Mask), use(Widget, { bottom: 30, left: 20 })] }),
            node('giftItem', { art: giftPictures[0], scale: 2, hidden: true }),
            node('barrageItem', { art: commentPictures[0], scale: 2, hidden: true }),
          ],
        ),
        titleTape('gametitle'),
        pic('进度底', art(150, 62, rect(0, 0, 150, 62, C.navy, 31)), 280, 477, 150, {
          components: [use(SafeWidget, { top: 164 })],
        }),
        text(
          'progressNode',
          '(0/6)',
          280,
          477,
          { size: 38, font: 'digits', color: C.white, fit: [130, 54] },
          { components: [use(SafeWidget, { top: 164 })] },
        ),
        closeUp('手机特写', d.ledger, 520),
        closeUp('结束', d.banned, 640),
        overlay('黑屏'),
      ],
    ),
  },
  pictures: { ...numbered('img/礼物/礼物', giftPictures), ...numbered('img/弹幕/弹幕', commentPictures) },
  lines: spoken(
    'lad',
    LevelData.map(({ str }) => str),
  ),
  sounds: ['成功', '蹦'],
  cover: d.cover,
  answer: d.answer,
});
