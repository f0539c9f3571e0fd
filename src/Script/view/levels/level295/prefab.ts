/*
 * Assembles level 295 for the Level_295 script: its scene, spoken lines, sounds, cover and answer.
 * The pictures come from drawings.ts and the lines from data.ts, while node names are the contract
 * with script.ts, which finds, shows and drags them by name. The women start in group1, between
 * lake and surface, and script.ts moves them to group2 when they leap out. Things that appear
 * later, such as the guard, the boy, the night and the close-up, already stand in the scene but
 * hidden.
 */
import { bush, C, cloud, type Doll, emoji, splash } from '#art/kit/index.ts';
import { bundle, flat, limitSeconds, node, overlay, pic, ref, states, text } from '#art/prefab/index.ts';
import { background, person } from '#script/view/base/prefab.ts';
import { storyLevel } from '#script/view/kinds/StoryScene/prefab.ts';
import { lines } from './data.ts';
import * as d from './drawings.ts';
import { Level_295 } from './script.ts';

/**
 * Shared by the lake and its surface, which script.ts lowers and fades as one body of water, so
 * they should look alike.
 */
const layer = { look: 'bare', density: 0.8 } as const;

/** Up to her chest in the water, but it is not as deep as she says. Her name and "2" is what she is saved with. */
const woman = (name: string, who: Doll, x: number, weapon: 'duster' | 'slipper') => [
  person(name, who, x, -404, { size: 2, ...d.bathing(weapon) }, [
    pic('shui', splash(), 210, -230, 220, { hidden: true }),
  ]),
  node(`${name}2`, { at: [x, 0], hidden: true }, [
    pic('游泳圈', d.ringFront, 0, 20, 430),
    pic('气球', d.balloon, -190, 456, 180, { hidden: true }),
  ]),
];

/**
 * Later entries lie in front. The surface therefore covers the women's lower halves, and the night
 * darkens the shore but not the moon or the boy, who come after it. script.ts switches the pump
 * and its outlet by number: 0 is 停 in both, and 1 is 抽 or 排, so the order of those states counts.
 * The two extra lines without punctuation are the granny's voice for what both women say together:
 * standUp strips ， and ！ from the text and plays the sound of that name.
 */
export default bundle({
  prefabs: {
    'prefab/level': storyLevel(Level_295, {
      width: 1900,
      scene: [
        // The lake
        background('远岸', d.farShore, undefined, { at: [0, 525], density: 0.8 }, [
          // When the moon is up, school is over.
          flat(emoji('school'), -590, 120, 230),
          flat(cloud(), -860, 440, 360),
          flat(cloud(), 930, 420, 400),
        ]),
        pic('湖水', d.lake, 0, 10, undefined, layer),
        pic('皮划艇', d.kayak, -1250, 310, 440),
        node('group1', {}, [woman('老婆', d.wife, -390, 'duster'), woman('老妈', d.mother, 390, 'slipper')]),
        pic('水面', d.surface, 0, -260, undefined, layer),
        // The shore
        background('岸', d.shore, undefined, { at: [0, -1025], density: 0.8 }, [
          flat(bush(), -900, 400, 400),
          flat(bush(C.green, C.white), 940, 380, 380),
          flat(bush(C.green), -690, -300, 330),
          flat(bush(), 700, -330, 300),
        ]),
        node('水泵', { at: [530, -660], size: [380, 320] }, [
          states('抽水', { 停: d.pump(false), 抽: d.pump(true), 完: d.pump(false, '白抽') }, 0, 0, 380),
          node('排水', {}, [node('停'), pic('排', emoji('sweat-droplets'), 160, 50, 120, { hidden: true })]),
        ]),
        pic('告示牌', d.notice, -560, -690, 340, {}, [
          pic('泥巴', d.mud, 0, 96, 310),
          pic('抹布', d.rag, 0, 0, 150, { hidden: true }),
        ]),
        pic('气球', d.balloon, -284, -610, 180),
        person('老公', d.husband, 20, -1150, { size: 1.75, ...d.worrying }),
        pic('游泳圈', d.swimRing, -400, -1120, 270),
        pic('手机', emoji('mobile-phone'), 290, -1190, 180, { turn: 70 }),
        pic('电池', emoji('battery'), 550, -1080, 190),
        person('保安', d.guard, 420, -1290, { size: 1.8, hidden: true, ...d.guarding }),
        // The night, and what lies in front of it
        node('夜色', { hidden: true }, [
          overlay('暗', '#1c1654', { hidden: false, opacity: 122 }),
          pic('星星', d.stars, 0, 1170, d.stars.w * 2, { look: 'bare', density: 0.5 }),
        ]),
        states('太阳', { 太阳: emoji('sun-with-face'), 月亮: emoji('full-moon-face') }, 250, 915, 220),
        person('儿子', d.boy, -730, -1240, { size: 1.8, hidden: true }, [node('click', { size: [640, 860] })]),
        pic('水花1', splash(), -390, -10, 460, { hidden: true }),
        pic('水花2', splash(), 390, -10, 460, { hidden: true }),
        node('group2'),
        pic('特写', d.beating, 0, 0, 760, { hidden: true }),
      ],
      above: [
        pic('alertX', d.phone, 0, 40, 380, { hidden: true }, [
          text('谁', '水上救援队', 0, -20, { size: 50, color: C.white }),
          text('字', '需要救援队嘛？', 0, -90, { size: 38, color: '#c9f0ff', font: 'text' }),
        ]),
      ],
      values: { laopo: ref('老婆'), laoma: ref('老妈') },
    }),
  },
  lines: {
    ...limitSeconds(lines, {
      '救我！': 1,
      '你不爱我了么？还不赶紧救我！': 2,
      '老娘养你几十年，不得先救我？': 2,
      '好啊，你个兔崽子！': 1,
      '好啊，你个负心汉！': 1,
      '你们是不识字还是咋滴？': 1.7,
      '今天我考试打了个零分。': 2,
      '你又没写不能泡澡！走开！': 1.8,
    }),
    你又没写不能泡澡走开: ['granny', '你又没写不能泡澡！走开！', 1.8],
    走开关你什么事: ['granny', '走开，关你什么事！', 1.6],
  },
  sounds: ['水花', '老妈打人', '老婆打人', '抽水泵', '放水声', '下课铃声'],
  cover: d.cover,
  answer: d.answer,
});
