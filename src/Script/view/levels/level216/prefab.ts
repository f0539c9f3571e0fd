/*
 * Builds the node tree of the level and exports it as one bundle with its spoken lines, sounds,
 * cover and answer. survivalLevel is given the Level_216 class and a table of pictures, and the
 * class then looks its parts up by the Chinese names and slash paths written here, so a node
 * renamed or moved to another parent must be changed in script.ts too. Parts that the script
 * brings in during play carry `later`. Their position here is still in use, because several moves
 * read x and y from the node as the place to land on.
 */
import { C, deadTree, emoji as e, puppet, smoke } from '#art/kit/index.ts';
import { actor, bundle, limitSeconds, node, pic, ref, spoken, states, text, use } from '#art/prefab/index.ts';
import { Label } from '#engine';
import { Wobble } from '#script/control/widgets/motion/Wobble.ts';
import { SafeWidget } from '#script/control/widgets/parts/SafeWidget.ts';
import { flames, ropeCoil, stone } from '#script/view/kinds/PropDrag/drawings.ts';
import { area, bare, flickers, later } from '#script/view/kinds/PropDrag/prefab.ts';
import { bottle, sock, socks, stick, water } from '#script/view/kinds/Survival/drawings.ts';
import { castaway, explosion, slingshot, survivalLevel } from '#script/view/kinds/Survival/prefab.ts';
import { lines } from './data.ts';
import * as d from './drawings.ts';
import { Level_216 } from './script.ts';

/**
 * Spread into the options of the surf picture. With turn at 0 the wobble is a pure rise and fall,
 * unlike that of the landed fish, which also turns by 20.
 */
const laps = { components: [use(Wobble, { turn: 0, rise: 16, seconds: 3 })] };
/**
 * A function, so that each of the two bottles gets a child of its own under the same name. The
 * rules in script.ts ask for that child as bottle/清水 to tell a full bottle from an empty one.
 */
const seaWater = () => pic('清水', water('#4fc3f0'), 0, 0, 100, { ...later, ...bare });
/**
 * The script shows, removes and scales the outer node, while the flicker belongs to the picture
 * inside it. Kept apart like this, the doubling in flare() and the flicker do not work on the same
 * node.
 */
const fire = (name: string, y: number, width: number) =>
  node(name, { ...later, at: [0, y] }, [pic('火', flames, 0, 0, width, { ...bare, ...flickers })]);

/**
 * Things that are made lie where their makings lay: the rod at the rope's (590, -730), the filter
 * bottle at the bottle's (350, -750), the jacket at the dead gull's (465, 345). Positions are also
 * part of the play, since a tap uses a thing on what it lies on. The two lines added to those of
 * data.ts are the ones the script plays with PlaySound instead of she, and the limits 3 and 3.5
 * equal the seconds it gives those two complaints. Where a sound is a pair, the script uses the
 * first name.
 */
export default bundle({
  prefabs: {
    'prefab/level': survivalLevel(Level_216, {
      place: d.island,
      winter: d.winter,
      rains: true,
      lost: [e('face-with-thermometer'), '她没能撑下去'],
      values: { Time: ref('Time', Label) },
      above: [
        pic('冰面', d.frost, 0, 0, 1000, { ...later, ...bare, density: 0.4 }),
        text(
          'Time',
          '寒流来袭还剩90秒',
          130,
          480,
          { size: 38, color: C.white, outline: [6, C.navy] },
          { ...later, components: [use(SafeWidget, { top: 156 })] },
        ),
      ],
      scene: [
        area('大海', 0, -1290, 2000, 720),
        pic('海浪', d.surf, 0, -1010, 2000, { ...bare, ...laps, density: 0.4 }),
        node('椰树', { at: [-340, 660], size: [480, 860] }, [
          pic('椰树', d.palm, 0, 0, 640, { density: 0.8 }, [pic('椰子', d.coconut, 40, 196, 120)]),
        ]),
        pic('海鸥', d.gull, 600, 860, 230),
        pic('破船', d.wreck, -270, 150, 540),
        pic('礁石', stone, -430, 122, 180),
        pic('木棍堆', d.sticks, -230, 235, 360, later, [pic('木棍', stick, 0, 0, 260, later)]),
        pic('枯树', deadTree('#8a6a58'), 590, -20, 300),
        pic('青椰子', d.coconut, -300, -20, 150, later),
        pic('枯草堆', d.hay, -580, -110, 250),
        pic('石圈', d.ring, -270, -430, 330, { look: 'paper' }),
        node('枯草堆1', { ...later, at: [-270, -360], size: [300, 460] }, [
          pic('草堆', d.tinder, 0, 0, 300),
          pic('木棍', stick, 0, 80, 260, { ...later, turn: -74 }),
          pic('黑烟特效', smoke('#8d8698'), -40, 150, 190, { ...later, ...bare, ...flickers }),
          fire('小火特效', 20, 170),
          fire('大火特效', 80, 300),
          pic('火堆烤鱼串', d.skewer(false), 0, 40, 270, later),
          pic('火堆烤鱼串烤熟', d.skewer(true), 0, 40, 270, later),
        ]),
        castaway(d.girl, 180, 0, d.looks, [pic('黑人', d.singed, 0, 0, 540, { ...later, density: 0.6 })]),
        pic('披肩', d.shawl, 180, -126, 290),
        pic('袜子', socks(d.STRIPED), 180, -340, 190, { size: [200, 150] }),
        pic('披肩UI', d.shawl, -560, -450, 290, later),
        pic('铁丝网', d.mesh, -590, -400, 210, { turn: -8 }),
        pic('绳子', ropeCoil, 590, -730, 220),
        pic('鱼钩', e('hook'), 670, -820, 90),
        pic('矿泉水瓶', bottle, 350, -750, 100, { ...bare, size: [110, 220] }, [seaWater()]),
        // What comes of it all
        pic('袜子UI1', sock(d.STRIPED), -155, 235, 130, later),
        pic('袜子UI2', sock(d.STRIPED), 570, -490, 140, later),
        pic('过滤水瓶', d.filterBottle, 350, -750, 110, { ...later, ...bare }, [seaWater()]),
        node('渔网', { ...later, at: [-560, -930], size: [250, 230] }, [
          pic('渔网', d.net, 0, 0, 250, {}, [pic('鱼动作', d.fish, 0, -10, 170, { ...later, ...flickers })]),
        ]),
        node('鱼竿', { ...later, at: [590, -730], size: [260, 240] }, [
          pic('鱼竿', d.rod, 0, 0, 260),
          actor('鱼竿动作', puppet(d.rod, { shuai: ['swing', 2], ti: ['shake', 1.5] }), 0, 0, 240, later),
        ]),
        pic('汽油桶', d.petrol, -620, -690, 160, later),
        pic('蜡烛', d.candle, -465, -690, 110, later, [pic('蜡烛火焰', flames, 0, 100, 60, { ...later, ...bare })]),
        // It lies clear of the sticks, but its box reaches over them: a tap on them spears it.
        node('鱼', { ...later, at: [-230, 145], size: [360, 390] }, [
          pic('鱼', d.fish, 50, -91, 170),
          pic('鱼动作', d.fish, 50, -91, 170, {
            ...later,
            components: [use(Wobble, { turn: 20, rise: 24, seconds: 0.3 })],
          }),
        ]),
        pic('烤鱼串', d.skewer(false), 60, -560, 270, later),
        pic('烤鱼串烤熟', d.skewer(true), 60, -560, 270, later),
        states('箱子', d.chests, 480, -280, 220, later),
        pic('海鸥死亡', d.deadGull, 465, 345, 220, later),
        pic('羽绒服', d.jacket, 465, 345, 210, later),
        ...slingshot(-150, 260, d.STRIPED),
        explosion(-120, -200, 1100),
      ],
    }),
  },
  lines: limitSeconds(spoken('beauty', [...lines, '好奇怪的感觉', '哎呀']), {
    '啊！好热！快帮我凉快凉快': 3,
    '啊！好冷！快帮我暖和起来': 3.5,
    好奇怪的味道: 1.8,
  }),
  sounds: [
    '海水',
    ['打木头', '敲木板'],
    ['生成木材', '物品掉落'],
    ['点击摩擦', '雕刻声'],
    '喝',
    '发射',
    '海鸥',
    '打雷',
    '爆炸',
  ],
  cover: d.cover,
  answer: d.answer,
});
