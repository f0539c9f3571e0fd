import { C, emoji as e, lanterns, puppet, rays, redDoor, smoke, splash } from '#art/kit/index.ts';
import { actor, bundle, limitSeconds, node, overlay, pic, ref, spoken, use } from '#art/prefab/index.ts';
import { Mask } from '#engine';
import { avoidOverlap } from '#script/view/base/prefab.ts';
import { pail } from '#script/view/kinds/PropDrag/drawings.ts';
import { area, bare, flickers, later, propDragLevel } from '#script/view/kinds/PropDrag/prefab.ts';
import * as d from './drawings.ts';
import { Level_200 } from './script.ts';

const tied = puppet(
  d.diaochan,
  {
    daiji21: 'sleep',
    daiji11: { does: 'idle', mood: 'surprised' },
    dong21: { does: 'shake', mood: 'wronged' },
    dong31: { does: 'idle', mood: 'drunk' },
    bao: { does: 'rage', seconds: 3 },
  },
  { 脚: { on: 'all', shows: { 脚: d.feetOfTied }, first: '脚' } },
);
const strong = puppet(
  d.mighty,
  {
    daiji12: 'idle',
    daiji32: { does: 'swing', mood: 'drunk' },
    daiji22: { does: 'shake', mood: 'cry' },
    daiji11: { does: 'idle', mood: 'happy' },
  },
  { 力气: { on: 'all', shows: { 力气: d.strength }, first: '力气' } },
);
const climber = puppet(d.mighty.as({ facing: 'back', arms: ['high', 'raise'] }), { pa: 'walk' });
/** The broken edge stays in front of whoever looks in. */
const hole = { kind: 'polygon', points: d.GAP.map(([x, y]) => ({ x: 0.92 * x, y: 0.92 * y })) } as const;
const masks = { components: [use(Mask)] };

export default bundle({
  prefabs: {
    'prefab/level': propDragLevel(Level_200, {
      place: d.chamber,
      lost: [d.dongzhuo, '被董卓发现了'],
      values: { LiHunXieYi: ref('LiHunXieYi') },
      props: [
        { 铁桶: pail(true) },
        { 酒: d.spirits },
        { 木板: d.plank },
        { 菠菜罐头: d.spinach },
        { 铁丝: d.wire },
        { 扫把: e('broom') },
        { 晾衣杆: d.pole },
        { 被子: d.quilt },
      ],
      missing: ['被子'],
      above: [
        node('LiHunXieYi', later, [
          overlay('bg', C.night, { hidden: false, opacity: 170 }),
          pic('协议', d.agreement, 0, 40, 560, { turn: -3, density: 1.3 }),
        ]),
      ],
      scene: [
        avoidOverlap(pic('灯笼', lanterns(2), -470, 610, 340), 130),
        avoidOverlap(pic('茶桌', d.tea, -490, -1000, 460)),
        node('窗户', { at: [-480, 230], size: [420, 400] }, [
          node('窗外', { size: [380, 360], ...masks }, [
            pic('景', d.outside, 0, 0, 380, bare),
            pic('吕布人物', d.rider, 380, 40, 310),
          ]),
          ...[1, 0.66, 0.33, 0].map((shut, i) =>
            pic(`${i + 1}`, d.casement(shut), 0, 0, 420, { ...bare, hidden: i > 0 }),
          ),
          pic('风特效', d.wind, 90, 0, 360, { ...later, ...bare, ...flickers }),
        ]),
        pic('晾衣杆', d.flagPole, -590, 190, 280, later),
        node('洞口', { at: [30, 480], size: [300, 250], components: [use(Mask, { shape: 'drawn', shapes: [hole] })] }, [
          pic('DongZhuoNode', d.dongzhuo, 0, -400, 330, { density: 0.8 }),
        ]),
        area('梯子破洞', 30, 220, 360, 800),
        pic('梯子', d.ladder, 120, 30, 220, { ...later, angle: 9 }),
        pic('绳子', d.knotted, 40, 60, 180, later),
        pic('开门', redDoor(true), 490, 40, 470, bare, [
          pic('董卓', d.dongzhuo, 30, -10, 440, { ...later, density: 0.8 }),
        ]),
        pic('关门', redDoor(), 490, 40, 470, bare, [pic('脚', d.toes, 0, -290, 280, bare)]),
        pic('门锁', e('locked'), 490, -30, 170),
        pic('盖被子', d.asleep, -290, -380, 720, { ...later, density: 0.7 }),
        node('被子发光', { ...later, at: [-250, -300] }, [
          pic('被子发光', rays(), 0, 0, 1100, { ...bare, density: 0.3 }),
        ]),
        actor('PlayAni1', tied, -250, -340, 700),
        node('被绑貂蝉', { at: [-250, -340], size: [420, 640] }, [
          pic('被', d.wrap, 0, -180, 350),
          pic('晕倒表情', e('dizzy'), 150, 240, 130, flickers),
          pic('醒的表情', e('sweat-droplets'), 170, 200, 110, { ...later, ...flickers }),
        ]),
        actor('PlayAni2', strong, -250, -305, 770, later),
        pic('伤口', d.wound, -170, -705, 170, bare),
        node('金刚貂蝉', { ...later, at: [-250, -305], size: [480, 760] }, [
          pic('醉酒表情', e('bubbles'), 190, 220, 130, { ...later, ...flickers }),
        ]),
        area('金刚貂蝉头', -250, -170, 380, 380),
        pic('水渍', splash(), -250, -230, 260, { ...later, ...bare }),
        actor('爬梯子', climber, 130, -170, 520, { ...later, density: 0.7 }),
        actor('爬绳子', climber, 40, -170, 520, { ...later, density: 0.7 }),
        pic('地面上的绷带', d.shreds, 420, -640, 460, later, [
          pic('eff', smoke(), 0, 60, 300, { ...later, ...bare, ...flickers }),
        ]),
        pic('簸箕', d.dustpan, 450, -620, 380, later, [
          pic('棉花', d.cotton, 0, -50, 280),
          pic('律师函', d.letter, 0, 30, 250, { turn: -8 }),
        ]),
        pic('离婚协议书', d.agreement, 110, -760, 260, { ...later, turn: 12 }),
        pic('被子', d.quilt, -250, -440, 560, { ...later, density: 0.6 }),
      ],
    }),
  },
  lines: {
    ...spoken('beauty', ['救救我', '谁', '讨厌', '再喝就醉了', '哎呀', '脚受伤了']),
    ...limitSeconds({ 嘿哈: ['beauty', '嘿！哈！'] }, { 嘿哈: 1 }),
    '老娘终于解脱了，胜利音效': ['beauty', '老娘终于解脱了！'],
    你怎么了婵婵: 'boss',
    董卓门口探头: ['boss', '婵婵，你要去哪儿呀？'],
    董卓洞口探头: ['boss', '婵婵，好巧啊！'],
    睡着董卓探头: ['boss', '婵婵，老夫来啦！'],
  },
  sounds: [
    ['bgm', '偷偷摸摸'],
    '被子摩擦',
    '开门',
    '开窗',
    '物品掉落',
    ['泼水在脸上', '水花'],
    ['倒酒', '倒水'],
    ['吃菠菜', '咀嚼声'],
    ['撕开被子', '撕开'],
    ['扫地', '拖地声'],
    ['电动车', '加速声'],
    ['特工登场', '吹口哨'],
    ['被单绳结', '挤压声'],
    ['放梯子', '敲木板'],
    ['爬梯子', '脚步声'],
    ['风吹', '风声'],
    ['关窗', '关柜门'],
    ['失败', 'gamefail'],
  ],
  cover: d.cover,
  answer: d.answer,
});
