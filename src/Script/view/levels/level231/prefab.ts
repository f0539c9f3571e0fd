/*
 * Furnishes the room of a tidying level and ties it to Level_231. tidyUpLevel takes the class
 * together with the place, the two people and a list of things, laid out as furniture, fixed
 * targets, the bed, then objects lying about. The names given here are the paths by which the
 * script finds its parts, such as '床点/湿' or '吹风机/风', so renaming or re-nesting a node means
 * changing the script too. Pictures marked hidden start out of sight. Remarks, sounds, cover and
 * answer complete the bundle.
 */
import { boom, C, dresser, foldingScreen, paperWindow, plaque, toilet } from '#art/kit/index.ts';
import { bundle, flat, node, pic, states, use } from '#art/prefab/index.ts';
import { Mask } from '#engine';
import { person } from '#script/view/base/prefab.ts';
import {
  binOf,
  brazier,
  carcass,
  doors,
  halfFolded,
  mist,
  stink,
  sunlight,
} from '#script/view/kinds/TidyUp/drawings.ts';
import { remarks, tidyUpLevel } from '#script/view/kinds/TidyUp/prefab.ts';
import { chores } from './data.ts';
import * as d from './drawings.ts';
import { Level_231 } from './script.ts';

/**
 * The quilt's pictures must stay in the order crumpled, halved, stacked, because the script hands
 * the number of folds to showOnly: one fold picks 对折, two pick 叠好. The rags hang under 场景点, hence
 * their path '场景点/破衣服'. They start at y -410, 120 below the toilet target's centre at -290 and
 * within its height of 520, so a finger that picks them up is already on the toilet. The Mask on
 * the 336 by 310 node cuts the brother's shadow off at the window. In a paired sound the first
 * name is the one the script plays.
 */
export default bundle({
  prefabs: {
    'prefab/level': tidyUpLevel(Level_231, {
      place: d.home,
      walker: d.husband.as({ facing: 'left', arms: ['swing', 'down'] }),
      judge: person('备备', d.husband, 0, -1000, { size: 2, density: 1.3, moods: {}, acts: d.finds }),
      look: 130,
      things: [
        // Furniture
        flat(sunlight(), -330, -360, 800, { look: 'bare' }),
        flat(plaque('兄弟同心'), -150, 580, 320),
        flat(foldingScreen(), -990, 20, 400),
        flat(toilet(), -1030, -200, 220, { look: 'sticker' }),
        flat(d.sandals, -1000, 440, 190),
        flat(dresser(d.LACQUER), -570, 50, 460),
        flat(d.bed, 540, 80, 760),
        flat(carcass(d.LACQUER, 250, 560), 1060, 60, 250),
        // What stays in its place
        node('窗户', { at: [-150, 330], size: [380, 355] }, [
          node('关羽', { size: [336, 310], z: 1, components: [use(Mask)] }, [
            pic('关羽阴影', d.brother, 20, -40, 270, { look: 'bare', opacity: 190 }),
          ]),
          pic('关', paperWindow(d.LACQUER, null, 300, 280), 0, 0, 380, { look: 'paper' }),
          pic('开', d.orchard, 0, 0, 380, { hidden: true, look: 'paper' }),
        ]),
        // Whoever takes the rags from its foot wipes it.
        node('马桶', { at: [-1015, -290], size: [320, 520] }, [pic('脏', d.grime, -15, 140, 230, { look: 'bare' })]),
        node('垃圾桶', { at: [-810, -300], size: [220, 240] }, [pic('桶', binOf('备备', C.navy), 0, 0, 140)]),
        pic('点火点', brazier, -170, -270, 260, {}, [
          flat(d.burnt, -58, 4, 116),
          flat(d.charred, 62, 8, 84, { turn: 20 }),
        ]),
        states('柜子', doors(d.LACQUER, 240, 550), 1060, 60, 240, {}, [
          pic('裙角', d.hem, 0, -170, 80, { look: 'paper' }),
        ]),
        // The bed
        node('床点', { at: [540, -90], size: [720, 480] }, [pic('湿', d.damp, 50, -50, 250, { look: 'bare' })]),
        pic('味道', stink('#8fb83a'), 650, 130, 240, { look: 'bare' }),
        node('被子', { at: [650, -140], size: [420, 250] }, [
          pic('乱', d.crumpled, 20, -10, 380, { look: 'paper' }),
          pic('对折', halfFolded(C.jade), 0, 0, 230, { hidden: true, look: 'paper' }),
          pic('叠好', d.folded(3), 0, 40, 170, { hidden: true, look: 'paper' }),
        ]),
        person('阿香', d.wife, 350, -330, { size: 1.15, moods: d.outfits }, [
          pic('草莓', d.mark, 20, -34, 42, { hidden: true }),
        ]),
        // What lies about
        pic('干净衣服', d.dress, 1060, 170, 210, { hidden: true }),
        pic('偃月刀', d.blade, 95, 30, 150),
        pic('纸团1', d.wad, -880, -590, 130),
        pic('纸团2', d.wad, -70, -375, 130),
        pic('纸团3', d.wad, 560, -480, 130),
        pic('纸团4', d.wad, 1030, -400, 130),
        node('吹风机', { at: [-720, 75], size: [150, 140] }, [
          pic('图', d.dryer, 0, 0, 140),
          pic('风', d.wind, -160, -30, 190, { hidden: true, look: 'bare' }),
        ]),
        pic('粉扑', d.puff, -572, 62, 120),
        pic('香水', d.scent, -430, 78, 120, {}, [
          pic('雾', mist(C.pink), -110, 40, 190, { hidden: true, look: 'bare' }),
        ]),
        node('场景点', { z: 1 }, [pic('破衣服', d.rags, -1010, -410, 290)]),
        pic('爆炸', boom(), -170, -150, 600, { hidden: true, look: 'bare', scale: 1.3, density: 0.8, z: 2 }),
      ],
    }),
  },
  lines: remarks('scholar', chores),
  sounds: [
    ['擦厕所', '擦洗'],
    '关柜门',
    '开柜门',
    ['烧毁', '燃烧'],
    '物品掉落',
    '扔垃圾',
    '吹风机',
    ['粉扑', '被子摩擦'],
    '喷香水',
    '爆炸',
  ],
  cover: d.cover,
  answer: d.answer,
});
