/*
 * Builds the flat of level 266 as a tree of named nodes, along with its close-ups, voices and
 * sounds. Things are listed from back to front: a hollow and its gap come first, then the money,
 * then whatever covers them. The script and the tests reach nodes by name or path, such as
 * 席梦思/直播打赏, so names and nesting matter as much as places. Thing and close-up share a name where
 * one opens the other. Parts marked hidden wait until play reveals them.
 */
import { airConditioner, C, clock, emoji, mirror, plant, riceCooker, table } from '#art/kit/index.ts';
import { bundle, closeUps, flat, limitSeconds, node, pic, ref, spoken, states, text } from '#art/prefab/index.ts';
import { person } from '#script/view/base/prefab.ts';
import {
  crackedWall,
  floorHole,
  hammer,
  outdoorUnit,
  sunlight,
  townWindow,
  wallHole,
} from '#script/view/kinds/TidyUp/drawings.ts';
import { bedWithPile, gaps, type Places, STACK, slots, stacks } from '#script/view/kinds/TidyUp/pile/prefab.ts';
import { remarks, tidyUpLevel } from '#script/view/kinds/TidyUp/prefab.ts';
import { chores, MASSEUR, STACKS, thanks } from './data.ts';
import * as d from './drawings.ts';
import { Level_266 } from './script.ts';

/** What she never finds. */
const safe = (...places: Places) => slots(d.money, d.gap, ...places);
/** What a screen may say: the first at first. */
const notices = (y: number, size: number, all: readonly string[]) =>
  all.map((words, i) => text(`${i}`, words, 0, y, { size, color: C.yellow }, { hidden: i > 0 }));

/**
 * Yields two nodes that go into the list of things apart from each other: the bed stands among the
 * furniture, while inHand comes last so that a carried stack lies over the rest. Of the two names,
 * 钱堆图 is the pile drawn on the bed, whose children are the single stacks, and 一堆钱 is what the
 * player drags. The husband and the phone are children of the bed and so move with the mattress.
 * The one place under it is the 钱床单 of the tests, and count must match the fifteen stacks that the
 * answer shares out.
 */
const { bed, inHand } = bedWithPile(
  {
    names: ['钱堆图', '一堆钱'],
    stack: d.money,
    count: STACKS,
    under: safe([0, 0]),
    x: -580,
    pile: -155,
    frame: d.bed,
    sheet: C.sky,
  },
  [person('大哥', d.husband, 85, -20, { size: 0.9 }), pic('直播打赏', d.phone, 230, 130, 140)],
);

/**
 * The number of slots limits what a place takes: the outdoor unit has two, so a third stack goes
 * back to the pile. Those made by safe, with the socket and the tank, hold 1 + 2 + 3 + 1 + 1 + 1 =
 * 9 stacks; the advert takes one and spending five, which makes 15. Notices must sit on the dark
 * boxes of their pages: on the game page the box is centred at y 465, 185 below the middle at 280,
 * hence -185. The masseur's line is limited to three seconds, which a test relies on.
 */
export default bundle({
  prefabs: {
    'prefab/level': tidyUpLevel(Level_266, {
      place: d.home,
      walker: d.wife.as({ facing: 'left', arms: ['swing', 'down'] }),
      judge: person('大嫂', d.wife, 0, -1000, { size: 2, density: 1.4, moods: {}, acts: d.finds }),
      look: -560,
      values: { otherView: ref('otherView') },
      over: [
        closeUps(
          {
            直播打赏: pic(
              '直播打赏',
              d.streamPage,
              0,
              0,
              480,
              { density: 1.4 },
              notices(-290, 36, ['喜欢主播就刷个礼物吧', '今日消费已达上限']),
            ),
            游戏充值: pic('游戏充值', d.gamePage, 0, 0, 620, { density: 1.4 }, notices(-185, 44, d.ranks)),
            盲人按摩: pic('盲人按摩', d.advert, 0, 0, 480, { density: 1.2 }),
          },
          { name: 'otherView' },
        ),
      ],
      things: [
        // Furniture
        flat(sunlight(), -20, -340, 800, { look: 'bare' }),
        flat(townWindow('#9fdcf5', '#8fa8c9'), 220, 410, 540),
        flat(table(C.walnut, 440, 210), 330, -170, 440),
        flat(emoji('cup-with-straw'), 490, -36, 90),
        flat(emoji('video-game'), 160, -62, 80),
        flat(d.fridge, 730, 60, 280),
        flat(mirror(), 1060, 500, 150),
        flat(d.towelRail, 1060, 260, 200),
        flat(table(C.oak, 380, 130), 720, -590, 380),
        flat(plant(), 1080, -590, 220),
        flat(wallHole, -1050, 280, 230, { look: 'bare' }),
        flat(d.recess, -44, 60, 112, { look: 'bare' }),
        flat(d.gap, -60, 46, STACK, { look: 'bare' }),
        flat(floorHole, 40, -560, 296, { look: 'bare' }),
        flat(d.rules, -780, 274, 270),
        flat(clock(5, 55), -1050, 570, 150),
        flat(airConditioner(), -300, 560, 360),
        flat(riceCooker(), 730, 478, 150),
        flat(d.portrait, -790, 540, 190),
        flat(d.washboard, -1050, -50, 170, { turn: -5 }),
        // Where money can go
        node('墙裂', { at: [-1050, 280], size: [240, 310] }, [
          node('钱', {}, stacks(d.money, [0, -96], [-6, -50], [6, -4], [-4, 42], [4, 88])),
          pic('墙皮', crackedWall(d.WALL), 0, 0, 236, { look: 'bare' }),
        ]),
        pic('盲人按摩', d.advert, -520, 301, 190, { turn: -4 }),
        pic('空调外机', outdoorUnit, 345, 300, 210, {}, stacks(d.money, [-30, -20], [-26, 30])),
        pic('空调风', d.draught, -290, 350, 380, { hidden: true, look: 'bare' }),
        node('插座钱', { at: [-60, 60], size: [140, 140], hidden: true }, [pic('钱', d.money, 0, -14, STACK)]),
        pic('插座', d.socket, -60, 60, 124),
        pic('游戏充值', d.monitor, 290, 50, 270),
        node('西瓜', { at: [730, 125], size: [240, 190] }, [
          pic('整', d.melon, 0, 0, 200),
          pic('开', d.halfMelon, 0, 0, 200, { hidden: true }, safe([-32, 18], [34, 24])),
        ]),
        states('冰箱上', d.fridgeDoor(376, emoji('watermelon')), 730, 222, 280),
        states('冰箱下', d.fridgeDoor(304, emoji('ewe')), 730, -126, 280),
        pic('马桶', d.openToilet, 1070, -110, 220, {}, [
          ...gaps(d.gap, [0, 156]),
          pic('钱', d.money, 0, 156, STACK, { hidden: true }),
          pic('盖', d.lid, 0, 160, 200),
        ]),
        node('暗格钱', { at: [40, -560], size: [300, 170] }, safe([-76, -20], [76, -20], [0, 10])),
        pic('暗格', d.board, 40, -560, 300, { look: 'bare' }, [
          pic('刀口', d.knifeGap, -120, 0, 180, { look: 'bare', flip: true }),
        ]),
        bed,
        states('拖鞋', d.slippers, -700, -520, 170),
        states('拖鞋1', d.slippers, -520, -550, 170),
        person('按摩老头', d.masseur, -130, -420, { size: 1.2, hidden: true }),
        // What can be carried
        pic('锤子', hammer, -1060, -400, 130, { turn: -50 }),
        pic('西瓜刀', d.knife, 720, -505, 260, { turn: 4 }),
        pic('上面西瓜', d.melonTop, 730, 300, 200, { hidden: true }),
        node('羊肉卷', { at: [730, -116], size: [200, 150], hidden: true }, [
          pic('满', d.mutton, 0, 0, 200),
          pic('空', d.emptyPack, 0, 0, 200, { hidden: true }, safe([0, 20])),
        ]),
        inHand,
      ],
    }),
  },
  lines: {
    ...remarks('auntie', chores),
    ...spoken('beauty', thanks),
    ...limitSeconds({ [MASSEUR]: 'grandpa' }, { [MASSEUR]: 3 }),
    关注: ['beauty', '哥哥，点点关注不迷路'],
  },
  sounds: ['羊笑', '升级', '暗格', '撬开', '砸地', '马桶抽水', '扣钱', '刀', '关门', '开门', '空调'],
  cover: d.cover,
  answer: d.answer,
});
