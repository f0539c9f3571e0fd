/*
 * Lays out the room of level 235 and ties it to Level_235: names, pictures, positions and sizes go
 * in here, while the script decides what happens to them. The script finds its parts by path, such
 * as '柜子/关/手印', so a name or nesting changed here has to change there as well. Things with two
 * looks are a node holding two pictures, one of them hidden, and the script swaps which one shows.
 * The spoken lines and the sound names that the script plays are listed after the things.
 */
import { bin, C, plaque, torch } from '#art/kit/index.ts';
import { bundle, flat, limitSeconds, node, pic, ref, states, use } from '#art/prefab/index.ts';
import { Mask } from '#engine';
import { person } from '#script/view/base/prefab.ts';
import { carcass, doors, hammer, mist, stink } from '#script/view/kinds/TidyUp/drawings.ts';
import { remarks, tidyUpLevel } from '#script/view/kinds/TidyUp/prefab.ts';
import { chores, TASTY } from './data.ts';
import * as d from './drawings.ts';
import { Level_235 } from './script.ts';

/**
 * Yields a closed and an open picture, used below as 关 and 开. The 280 by 400 given here is also
 * the size of the 柜子 node, and the colour is that of the carcass at the same spot, which is 10
 * wider so that it frames the doors.
 */
const cabinet = doors('#3f9c84', 280, 400);
/**
 * A hidden cloud named 雾, set 120 to the left of its parent and 60 above it. As a child of the
 * bottle or the can it travels along, and the script flashes it by path: '香水/雾' or '空气清新剂/雾'.
 */
const spray = (color: string) => pic('雾', mist(color), -120, 60, 190, { hidden: true, look: 'bare' });

/**
 * The hidden flags set the opening state, and the script reads it back from the scene. The drawer
 * starts open with the stockings free, so the first tap shuts it; the cabinet starts closed, so
 * the towel is refused at first. The handprint is a child of the closed door and disappears with
 * it. `values` fills the script's xihuiNode with the node 吸灰点. The can lies at -90 degrees, the
 * angle the script gives it again after a failed drop.
 */
export default bundle({
  prefabs: {
    'prefab/level': tidyUpLevel(Level_235, {
      place: d.cave,
      walker: d.wife.as({ facing: 'left' }),
      judge: person('铁扇公主', d.wife, 0, -1000, { size: 2, density: 1.2, moods: {}, acts: d.finds }),
      wide: { top: 400, bottom: 200 },
      look: 90,
      values: { xihuiNode: ref('吸灰点') },
      things: [
        // Furniture
        flat(plaque('芭蕉洞'), -600, 430, 320),
        [-1000, -200, 650].map((x) => flat(torch(), x, 400, 100)),
        flat(d.bed, -600, -50, 720),
        flat(d.plantain, 690, 30, 300),
        flat(d.stoneTable, 370, -190, 420),
        flat(d.tub, 730, -330, 320),
        flat(carcass('#3f9c84', 290, 410, 220), 990, 190, 290),
        flat(d.chest, 990, -98, 290),
        // What stays in its place
        node('窗户', { at: [300, 310], size: [400, 400] }, [
          pic('关', d.blind, 0, 0, 400, { look: 'bare' }),
          pic('开', d.night, 0, 0, 400, { hidden: true, look: 'bare' }),
          node('狐狸精', { size: [330, 330], components: [use(Mask)] }, [
            node('狐狸精阴影', { at: [0, -30] }, [
              pic('没尾巴', d.fox(false), 0, 0, 320, { look: 'bare' }),
              pic('有尾巴', d.fox(true), 0, 0, 320, { hidden: true, look: 'bare' }),
            ]),
          ]),
          pic('框', d.rim, 0, 0, 400, { look: 'paper' }),
        ]),
        node('床点', { at: [-600, 50], size: [720, 520] }), // with the smell over it
        pic('味道', stink('#b6e04a'), -560, 190, 260, { look: 'bare' }),
        states('床脚', { 断: d.foot(false), 好: { art: d.foot(true), look: 'paper' } }, -320, -295, 200),
        node('抽屉', { at: [990, -90], size: [270, 140] }, [
          pic('关', d.drawerLooks.关, 0, 0, 270, { hidden: true }),
          pic('开', d.drawerLooks.开, 0, 0, 270),
        ]),
        node('黑丝', { at: [990, -130], size: [115, 193] }, [
          pic('关', d.caught, 0, 24, 115, { hidden: true }),
          pic('开', d.stockings, 0, 0, 115),
        ]),
        node('柜子', { at: [990, 190], size: [280, 400] }, [
          pic('关', cabinet.关, 0, 0, 280, {}, [
            node('手印', { at: [-60, 80], size: [200, 220] }, [
              pic('图', d.print, 0, 0, 120, { look: 'bare', turn: -12 }),
            ]),
          ]),
          pic('开', cabinet.开, 0, 0, undefined, { hidden: true }),
        ]),
        pic('干净浴巾', d.foldedTowel, 990, 216, 170, { hidden: true }),
        node('垃圾桶', { at: [1060, -400], size: [220, 240] }, [pic('桶', bin(d.ROCK), 0, 0, 150, { look: 'paper' })]),
        node('毛1', { at: [-720, -560], size: [300, 220] }, [pic('图', d.tuft, 0, 0, 220)]),
        node('毛2', { at: [300, -590], size: [300, 220] }, [pic('图', d.tuft, 0, 0, 220, { flip: true })]),
        person('阿牛', d.bull, -20, -400, { size: 1.5, acts: { 吃: { does: 'eat', mood: 'chew1' } }, slots: d.wears }, [
          node('牛嘴', { at: [0, 50], size: [240, 200] }),
        ]),
        // What lies about
        pic('袜子', d.dropped, 985, -255, 200, { hidden: true }),
        node('肛塞', { at: [215, 282], size: [120, 280] }, [pic('图', d.tail, 0, 0, 130, { turn: -20 })]),
        pic('浴巾', d.towel, 760, -340, 170),
        pic('牛仔裤', d.jeans, -430, -520, 170, { turn: -70 }),
        pic('黄瓜', d.cucumber, -130, -580, 160),
        pic('锤子', hammer, 590, -590, 125, { turn: 60 }),
        pic('香水', d.scent, 405, 242, 112, {}, [spray(C.orange)]),
        states('脱毛膏', { 盖: d.cream(false), 挤: d.cream(true) }, 370, -36, 110),
        node('空气清新剂', { at: [900, -600], size: [200, 170] }, [
          pic('图', d.can, 0, 0, 90, { angle: -90 }),
          spray(C.mint),
        ]),
        pic('吸尘器', d.vacuum, -1050, -230, 200, {}, [
          pic('吸灰点', d.suction, -30, -190, 180, { hidden: true, look: 'bare' }),
        ]),
      ],
    }),
  },
  lines: {
    ...remarks('wife', chores),
    ...limitSeconds({ [TASTY]: 'boss' }, { [TASTY]: 2 }),
  },
  sounds: [
    '吸尘器',
    ['擦厕所', '擦洗'],
    '吃黄瓜',
    '扔垃圾',
    '关柜门',
    '开柜门',
    '喷香水',
    ['挤压', '挤压声'],
    ['木板', '敲木板'],
    ['空气清新剂', '喷雾声'],
  ],
  cover: d.cover,
  answer: d.answer,
});
