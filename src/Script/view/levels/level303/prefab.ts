import {
  arrow,
  C,
  card,
  cropped,
  type Doll,
  door,
  emoji,
  finger,
  sfx,
  stamp,
  stool,
  tag,
  wardrobe,
} from '#art/kit/index.ts';
import { bundle, type Child, limitSeconds, node, overlay, pic, ref, states, text, use } from '#art/prefab/index.ts';
import { HitArea } from '#script/view/base/HitArea.ts';
import { background, type PersonOptions, person } from '#script/view/base/prefab.ts';
import { beats, reply, ruleButton, ruleSheet } from '#script/view/kinds/RuleHorror/prefab.ts';
import { storyLevel } from '#script/view/kinds/StoryScene/prefab.ts';
import { lines, replies, rules } from './data.ts';
import * as d from './drawings.ts';
import { Level_303 } from './script.ts';

const hidden = { hidden: true };
/** What stays where it stands; only what can be carried has a white edge. */
const PUT = { look: 'paper' } as const;

/** Where somebody can stand: x, the ground below his feet, and how large he looks there. */
const PLACES = {
  门口: [-150, -180, 0.52],
  走近: [-70, -330, 0.73],
  柜台: [0, -800, 1],
  凳上: [200, -60, 0.66],
} as const;

/** A customer: the figure "人", the poses that it is put into, which bear the customer's name and a number, and the other face. */
const guest = (name: string, who: Doll, way: readonly (keyof typeof PLACES)[], looks: PersonOptions = {}) =>
  node(name, {}, [
    way.map((place, i) => {
      const [x, ground, scale] = PLACES[place];
      const below: Child = place === '凳上' && pic('凳', stool(), 0, -110, 300, { z: -1 });
      return node(`${name}${i + 1}`, { at: [x, ground], scale, hidden: true }, [below]);
    }),
    person('人', who, 0, 0, { size: 2.2, hidden: true, ...looks }),
    pic('特写', d.ghastly(who), 0, 60, 750, { hidden: true, look: 'bare', scale: 2 }),
  ]);

const failCard = node('alertSB', { size: [750, 1334], hidden: true }, [
  overlay('暗', '#120c1c', { hidden: false, opacity: 235 }),
  pic('工牌', card(), 0, 40, undefined, { size: [560, 680], look: 'paper' }, [
    text('标题', '夜班工牌', 0, 270, { size: 60, color: C.navy }),
    pic('照片', emoji('skull'), 0, 110, 210),
    pic('章', stamp('已离职'), 130, 40, 230, { turn: -10, look: 'bare' }),
    text('字', '离职原因', 0, -100, { size: 40, font: 'text' }),
    text('原因', '', 0, -200, { size: 72, font: 'text', color: C.red, fit: [500, 100] }),
  ]),
]);

export default bundle({
  prefabs: {
    'prefab/level': storyLevel(Level_303, {
      scene: [
        node('scene1', {}, [
          // The shop
          background('店', cropped(d.shop), undefined, { density: 0.6 }),
          states('仓库门', { 关: door(C.oak), 开: door(C.oak, { open: true }) }, -570, 210, 330, {}, [
            pic('牌', tag('仓库', C.navy), 0, 250, 150),
          ]),
          states(
            '玻璃门',
            { 关: d.glassDoor(false), 开: d.glassDoor(true), 天亮: d.glassDoor(true, true) },
            -150,
            264,
            420,
          ),
          pic('影子', d.shade, -150, 150, 330, { look: 'bare', hidden: true, opacity: 200 }),
          pic('咚咚', sfx('咚咚'), -150, 430, 280, hidden),
          node('下班', { at: [-150, 340], size: [420, 940], hidden: true }, [
            pic('牌', tag('下班打卡', C.jade), 0, 400, 330, { components: [beats] }),
          ]),
          pic('柜门', wardrobe(C.wood, { open: true }), 575, 130, 340, hidden),
          node('shijian', { at: [230, 850], size: [260, 260] }, [
            pic('钟面', d.dial, 0, 0, 260),
            pic('时针', d.hourHand, 0, 0, 26, { angle: 30, look: 'bare' }),
            pic('螺丝刀', emoji('screwdriver'), 60, -60, 150, hidden),
          ]),
          pic('玩具车', emoji('automobile'), 385, 440, 190, PUT),
          pic('凳子', stool(), 590, -390, 260, PUT),
          // Its customers
          guest('酒吧女', d.barGirl, ['门口', '走近', '柜台', '走近'], d.barGirlLooks),
          guest('小孩', d.kid, ['门口', '走近', '柜台', '走近', '凳上', '凳上'], d.kidLooks),
          guest('JK少女', d.classmate, ['门口', '走近', '柜台']),
          guest('连衣裙', d.redDress, ['门口', '走近', '柜台', '走近']),
          pic('搬凳子', stool(), -70, -190, 200, hidden),
          // The counter
          background('柜台面', d.counter, undefined, { at: [0, -1130], density: 0.5 }),
          pic('二维码', d.codeStand, -580, -610, 240, PUT),
          pic('酒吧女商品', d.wine, -560, -960, 100, hidden),
          pic('扫码枪', d.scanner, -270, -760, 220, PUT),
          pic('黄皮纸', d.note, 60, -800, 250, { turn: 8, components: [beats] }),
          node('电话', { at: [580, -680], size: [240, 240] }, [
            states('电话', { 挂着: d.onHook, 接听: d.offHook }, 0, 0, 230),
            states('震动', { 小: d.ringing(0), 大: d.ringing(1) }, 0, 50, 340, {
              ...hidden,
              components: [use(HitArea)],
            }),
          ]),
          pic('螺丝刀', emoji('screwdriver'), 440, -1010, 190, hidden),
          pic('移动商品', d.crates, 440, -990, 460),
          pic('箭头', arrow(), 60, -960, 440, { hidden: true, scale: 0.5, flip: true }),
          // What is offered over it
          node('点击商品', { at: [-410, -260], size: [600, 400], hidden: true }, [
            node('提示', { at: [-110, 60], hidden: true }, [
              pic('字', tag('把酒收回来', C.orange), 0, 60, 400, { components: [beats] }),
              pic('手', finger(), 80, -90, 130, { turn: 110, components: [beats] }),
            ]),
          ]),
          node('点击钱', { at: [300, -330], size: [320, 300], hidden: true }),
          pic('JK少女商品', d.snack, 10, -680, 300, hidden),
          node('点击扫码', { at: [-110, -720], size: [600, 330], hidden: true }, [
            pic('框', d.sights, 120, 40, 360, { look: 'bare' }),
          ]),
          pic('点击二维码', d.payCode, 220, -560, 180, { hidden: true, turn: 10 }),
          overlay('黑背景', '#12081c'),
        ]),
        node('scene2', hidden, [
          background('店', cropped(d.shop), undefined, { density: 0.6, color: '#7a8be0' }),
          node('男人', {}, [
            pic('人', d.stranger, 500, 40, 800, { look: 'bare', hidden: true }),
            node('眼睛', { at: [0, 130], hidden: true }, [
              pic('左', d.eye, -210, 0, 360, { look: 'bare' }),
              pic('右', d.eye, 210, 0, 360, { look: 'bare' }),
            ]),
          ]),
          background('百叶', d.slats, d.slats.w / 2, { scale: 2, density: 0.5 }),
          pic('离开', tag('推门出去', C.jade), 0, -840, 420, { hidden: true, components: [beats] }),
        ]),
      ],
      above: [
        ruleButton,
        reply('选择1', replies.选择1, 'left', C.blue),
        reply('选择2', replies.选择2, 'right', C.violet),
      ],
      pages: { 黄皮纸: ruleSheet('夜班守则', rules) },
      over: [failCard],
      values: { alertSB: ref('alertSB') },
    }),
  },
  lines: limitSeconds(lines, {
    '这不是隔壁的班花么？': 1.5,
    '这么晚还不回宿舍？': 1.5,
    '你不是6班的小博嘛？怎么在这上班？': 3,
    '你怎么这么晚还在这买东西？': 2,
    '不说话，装什么高冷，哼！': 2,
    '哥哥，能帮我拿一下这个玩具嘛？': 2.5,
    '谢谢哥哥。': 1,
    '多少钱？': 1,
    '下班了吧，等你开黑呢，快点来。': 2,
  }),
  sounds: [['bgm', '夜半'], '开门', '敲门', '尖叫', '恐怖转场', '女鬼笑', '扫码', '电话'],
  cover: d.cover,
  answer: d.answer,
});
