/*
 * Lays out a desert scene as a tree of named nodes and bundles it with its voice lines, sounds,
 * cover and answer picture. The node names are the paths by which Level_223 finds its parts, so a
 * name changed here has to change in the script and its tests too. The pieces spread with `later`
 * are those that the script brings on in the course of play. `mound` and `buried` make the digging
 * places: the script finds a mound by adding 沙包 to the name of the thing beneath it.
 */
import { C, emoji as e, puppet } from '#art/kit/index.ts';
import { actor, bundle, limitSeconds, type NodeSpec, node, pic, ref, text, use } from '#art/prefab/index.ts';
import { Label } from '#engine';
import { Wobble } from '#script/control/widgets/motion/Wobble.ts';
import { HitArea } from '#script/view/base/HitArea.ts';
import { firePlace, flames, ropeCoil } from '#script/view/kinds/PropDrag/drawings.ts';
import { area, bare, flickers, later } from '#script/view/kinds/PropDrag/prefab.ts';
import { bottle, stick, water } from '#script/view/kinds/Survival/drawings.ts';
import { castaway, explosion, slingshot, survivalLevel } from '#script/view/kinds/Survival/prefab.ts';
import { lines } from './data.ts';
import * as d from './drawings.ts';
import { Level_223 } from './script.ts';

/** The sand over something that is still to be dug out. */
const mound = (name: string, x: number, y: number): NodeSpec => pic(`${name}沙包`, d.mound, x, y, 200, bare);
/** Something under a mound, and its hole when it has been dug out. */
const buried = (name: string, x: number, y: number, ...things: NodeSpec[]): NodeSpec[] => [
  mound(name, x, y - 90),
  node(name, { ...later, at: [x, y], size: [220, 300] }, [pic('沙坑', d.pit, 0, -96, 240, bare), ...things]),
];
/**
 * The keys are the clip names that the script plays. `xi` starts when the marmot has given up its
 * melon. After the cure `bian` is played once, and 1.5 seconds later `daiji2` takes over with the
 * same swollen picture, so the marmot does not shrink back between the two. The small marmot at
 * her mouth is a puppet of its own with its own `xi`.
 */
const marmot = puppet(d.marmot, {
  daiji1: 'idle',
  xi: { does: 'pulse', seconds: 0.4, art: d.thirstyMarmot },
  bian: { does: 'shake', art: d.swollenMarmot },
  daiji2: { does: 'swing', art: d.swollenMarmot },
});

/**
 * The label starts at 120 because the script counts from the same number; change both together. A
 * buried thing lies 90 above its mound: the marmot at -690 has its mound at -780. The dirty water
 * and the rag have no pit and set their own distances, 55 and 30. One explosion hangs inside the
 * bomb and flies off with it, while the larger one in the scene serves a bomb that goes off on her
 * and the oil barrel. The seconds in `limitSeconds` are no longer than the script shows those
 * lines, for example 2 against 2.5 for the roast scorpion.
 */
export default bundle({
  prefabs: {
    'prefab/level': survivalLevel(Level_223, {
      place: d.desert,
      winter: d.winter,
      lost: [e('face-with-head-bandage'), '她没能撑下去'],
      values: { ZhaDanTimeLabel: ref('倒计时', Label) },
      scene: [
        pic('秃鹫', d.vulture, 600, 880, 290),
        pic('庇护所', d.shelter, 0, 40, 900, { ...later, density: 0.5 }),
        node('仙人掌', { at: [-520, 0], size: [320, 720] }, [
          pic('仙人掌', d.cutCactus, 0, 0, 340),
          pic('仙人掌倒水特效', d.stump, 0, 0, 340, later),
        ]),
        pic('兽骨', d.carcass, 490, 210, 450, { flip: true }),
        pic('小兽骨', d.shoulder, 390, 190, 170, { ...later, flip: true, turn: 24, size: [360, 350] }),
        pic('铲子', d.spade, 400, 200, 170, { ...later, turn: 24 }),
        castaway(d.wife, 0, 0, d.looks, [
          pic('羽毛披肩', d.cape, 0, -140, 340, later),
          pic('脚气特效', d.reek, 0, -300, 330, { ...later, ...bare, ...flickers }),
          pic('伤口', d.swelling, 66, -362, 140, { ...later, ...flickers }),
          actor('嘴巴动作', puppet(d.thirstyMarmot, { xi: ['pulse', 0.4] }), 136, -350, 240, later),
          node(
            '炸弹',
            { at: [0, -150], size: [430, 260], angle: -12, components: [use(Wobble, { turn: 5, seconds: 1.6 })] },
            [
              pic('红线', d.wire(C.red), -146, 10, 110, { turn: 80 }),
              pic('蓝线', d.wire(C.blue), -36, -92, 110),
              pic('皮带', d.belt, 152, -16, 180),
              pic('炸弹', d.bomb, 0, 0, 250),
              text('倒计时', '120', 0, 0, { size: 56, font: 'digits', color: C.leaf }),
              explosion(0, 0, 600),
            ],
          ),
        ]),
        area('袜子2', 30, -340, 340, 240),
        pic('袜子', d.worn, 0, -345, 190, { size: [200, 150] }),
        pic('菜刀', d.knife, 268, 122, 120, { flip: true, turn: 8 }),
        pic('老虎钳', d.pliers, -590, -430, 130, { turn: -24 }),
        pic('矿泉水瓶', bottle, -420, -250, 110, bare, [
          pic('清水', water('#4fc3f0'), 0, 0, 110, { ...later, ...bare }),
          pic('脏水', water('#6f7a3a'), 0, 0, 110, { ...later, ...bare }),
        ]),
        pic('木棍', stick, 574, -135, 310, { turn: -80 }, [pic('双袜', d.stretched, 6, 5, 230, later)]),
        pic('绳子', ropeCoil, -590, -660, 220),
        pic('灰', d.ashes, 0, -740, 340, bare),
        node('火堆', { ...later, at: [0, -690], size: [340, 300] }, [
          pic('柴', firePlace, 0, -30, 320),
          node('火堆特效', later, [pic('火', flames, 0, 50, 200, { ...bare, ...flickers })]),
        ]),
        ...buried(
          '土拨鼠',
          570,
          -690,
          actor('土拨鼠动作', marmot, 0, 30, 260),
          pic('梦', d.dream, -20, 286, 170, { ...later, components: [use(HitArea)] }),
        ),
        ...buried('石油桶', -270, -1000, pic('桶', d.oil, 0, 0, 160)),
        ...buried('防风打火机', 20, -1100, pic('机', d.lighter, 0, -16, 130)),
        mound('污水', -570, -1170),
        pic('污水', d.slop, -570, -1115, 260, { ...later, ...bare }),
        mound('破布', 370, -1190),
        pic('破布', d.rag, 370, -1160, 300, later, [
          pic('印', d.imprint, 112, -10, 210, { ...later, ...bare, turn: -78 }),
        ]),
        // What comes of it all
        node('蝎子', { ...later, at: [820, -440], size: [190, 190] }, [
          actor('蝎子动作', puppet(d.scorpion, { pa: 'shake', zhe: ['jump', 0.5] }), 0, 0, 170),
          pic('蝎子', d.scorpion, 0, 0, 170, { ...later, angle: 180 }),
        ]),
        // A slingshot may be drawn far.
        node('袜子UI', { ...later, at: [580, -130], size: [380, 840] }),
        pic('秃鹫羽毛', d.feathers, -530, -900, 250, later),
        pic('羽毛披肩', d.cape, -530, -900, 300, later),
        pic('秃鹫肉', d.poultry(C.blush), 570, -1000, 230, later),
        pic('烤秃鹫', d.poultry('#c9772f'), 290, -920, 230, later),
        pic('考蝎子', d.roastScorpion, 310, -700, 230, later),
        pic('烤土拨鼠', d.roastMarmot, -310, -720, 230, later),
        ...slingshot(580, -90, d.SOCKS),
        explosion(0, -330, 1000),
      ],
    }),
  },
  lines: limitSeconds(
    { ...lines, '嘶啊（被蛰）': ['woman', '嘶，啊！'] },
    { 我好害怕快救救我: 2.5, '啊。。。': 1, '喂！你到底是在救我还是害我！': 2, '我什么档次，你就给我吃这个': 2 },
  ),
  sounds: [
    '砍',
    '铲子铲土',
    '发射',
    '打雷',
    '爆炸',
    '爆炸计时',
    '打火机',
    '燃烧',
    ['蝎子死亡', '蛇'],
    ['嘴唇解毒', '嗦面'],
  ],
  cover: d.cover,
  answer: d.answer,
});
