/*
 * Places the hall's furniture, its hidden treasures and the covers over them, and bundles them
 * with the sounds, the spoken line and the answer sheet. Order in `picture` matters, as later
 * entries lie over earlier ones: the golden house comes before the left cabinet and the rabbit
 * before the painting. Hidden entries wait until the level class switches them on by name.
 */
import { answer, bundle, circle, drawn, node, pic } from '#art/prefab/index.ts';
import { answerSheet, ringed } from '#script/view/kinds/FindPicture/parts/answer/prefab.ts';
import { findLevel, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import { CABINET, PADLOCK } from './data.ts';
import * as d from './drawings.ts';
import { Level_186 } from './script.ts';

const bare = { look: 'bare' } as const;
const cutOut = { look: 'paper' } as const;
const hidden = { look: 'bare', hidden: true } as const;
/** Where the host sits, how large he is, and so where his mouth is. */
const HOST = { x: 220, y: -380, size: 1.6 };
/**
 * The host is 300 units wide and shown at 300 * 1.6, so a distance measured in his drawing has to
 * be multiplied by 1.6 before it is added to his middle.
 */
const MOUTH = HOST.y + d.MOUTH * HOST.size;

/**
 * Drawn and shown at the same width, so it is not scaled. In the right cabinet the row from 316 to
 * 552 has its middle at 434, 14 below the box middle of 420, hence -14.
 */
const door = (name: string, y: number, w: number, h: number) => pic(name, d.opened(w, h), 0, y, w, hidden);

/**
 * The names 地契, 钥匙 and 锁 each occur twice, as an open door and as a loose thing. The level class
 * reaches the doors through their parent and the things through `part`, so keep the doors nested.
 */
const picture = [
  usual(d.inspector, -540, -960, 350),
  usual(d.runner, 620, -780, 270),
  pic('牌匾', d.plaque, -35, 770, 480, cutOut),
  pic('对联', d.couplets, -35, 420, 560, bare),
  answer('黄金屋', d.goldenHouse, CABINET.x, 80, 310, hidden),
  pic('墙壁机关', d.dialArrow, -235, 70, 190, bare, [pic('转盘', d.dial, 0, -10, 170, cutOut)]),
  answer('兔首', d.rabbit, -40, 400, 190, hidden),
  node('绝世名作', { at: [-40, 440], size: [300, 440] }, [
    pic('画', d.canvas, 0, 220, 300, { ...bare, anchor: [0.5, 1] }, [pic('卷轴', d.roller, 0, -424, 300, hidden)]),
    pic('卷起', d.roller, 0, 206, 300, hidden),
    pic('卷角', d.curl, 0, -170, 300, bare, [pic('上滑', d.upwards, 55, 240, 90, hidden)]),
    circle(280, 400),
  ]),

  pic('左柜子', d.leftCabinet, CABINET.x, CABINET.y, 340, cutOut, [
    door('左柜子打开', 218, 308, 216),
    door('地契', -6, 308, 208),
    door('钥匙', -226, 308, 208),
  ]),
  pic('右柜子', d.rightCabinet, 520, 200, 400, cutOut),
  node('右柜子列表', { at: [520, 200] }, [door('锁', -14, 368, 236), door('右柜子打开', -275, 368, 250)]),
  answer('地契', d.deed, CABINET.x, 120, 220, hidden),
  answer('账本', d.ledger, 520, 186, 190, hidden),
  answer('尚方宝剑', d.sword, 530, -70, 320, hidden),
  answer('颜如玉', d.beauty, 590, 450, 200, hidden),
  pic('锁', d.padlock, ...PADLOCK, 180, cutOut),

  answer('金砖垫桌', d.goldBrick, -350, -500, 170, cutOut),
  pic('桌子', d.table, -190, -385, 420, cutOut),
  answer('夜明珠', d.pearl, -210, -190, 180, bare),
  pic('椅子背', d.chairBack, HOST.x, HOST.y - 100, 380, cutOut),
  node('老爷', {}, [pic('人', d.host, HOST.x, HOST.y, 300 * HOST.size, cutOut)]),
  node('龇牙', { at: [HOST.x, MOUTH], size: [260, 240] }, [
    pic('嘴', d.teeth, 0, 0, 104, bare, [pic('抿嘴', d.lips, 0, 0, 140, bare)]),
  ]),
  answer('大金牙', d.tooth, HOST.x, MOUTH, 180, hidden),
  answer('小金库', d.hoard, 130, -840, 260, hidden, [pic('金光', d.gleam, 60, 70, 110, hidden)]),
  pic('地道盖子', d.lid, 130, -840, 320, bare),

  pic('书架上的书', d.book, 590, 450, 190, cutOut),
  pic('钥匙', d.key, CABINET.x, -96, 180, hidden),
  node('烟袋', { at: [CABINET.x, 340], size: [250, 180], hidden: true }, [
    pic('烟杆', d.pipe, -125, 0, 250, { ...bare, anchor: [0, 0.5] }),
    circle(250, 150),
  ]),
];

/**
 * Where a sound is a pair, the level class plays it by the first name. The spoken line is played
 * by its name in the same way.
 */
export default bundle({
  prefabs: { 'prefab/level': findLevel(Level_186, { place: d.hall, picture }) },
  pictures: { 'img/w大金牙': drawn(d.grin, 110) },
  lines: { 奸笑: ['guard', '嘿嘿嘿嘿！'] },
  sounds: ['点击锁', '敲击', '开锁', '撬开', ['扭动机关', '齿轮'], ['柜子移动', '拖动讲台']],
  answer: answerSheet(
    [ringed(d.hall, picture)],
    [
      '点桌上的灯、桌脚的砖',
      '点左柜三格：烟袋、',
      '　地契和钥匙',
      '点右柜下层：宝剑',
      '钥匙拖到锁上：账本',
      '拖走《论语》：颜如玉',
      '点画，再上滑：兔首',
      '点老爷的嘴：金牙',
      '烟袋拖到地砖上：金库',
      '机关右滑两次：黄金屋',
      '露出来的都要再点一下',
    ],
  ),
  cover: d.cover,
});
