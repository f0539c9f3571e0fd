/*
 * Builds the node tree of the level and hands it to bagLevel along with the script class, the
 * pictures for the bag and some named anchor points. Day and night stand in one tree, partly at
 * the same places, and the script switches them by looking for 白天 or 晚上 in the node names, so
 * these names are part of the logic. Small helpers make the figures that come twice, larger
 * constants hold the groups with many layers, and the scene list puts them in order from the house
 * to what stands in front.
 */
import { type Art, arrow, type Clip, type Doll, puppet } from '#art/kit/index.ts';
import { actor, bundle, type Child, limitSeconds, node, overlay, pic, states, use } from '#art/prefab/index.ts';
import { Mask } from '#engine';
import { Wobble } from '#script/control/widgets/motion/Wobble.ts';
import { background } from '#script/view/base/prefab.ts';
import { asks, bagLevel, fumes, glint, hint, within } from '#script/view/kinds/Adventure/prefab.ts';
import { masked, padLens } from '#script/view/kinds/Xray/prefab.ts';
import { lines, MIRROR } from './data.ts';
import * as d from './drawings.ts';
import { Level_282 } from './script.ts';

/**
 * Night nodes start with this because the script dresses the scene only a tenth of a second after
 * the start: without it, funeral and wedding would show together for that moment. Parts that come
 * in later use it too.
 */
const hidden = { hidden: true };
/**
 * The const assertion keeps the literal type; widened to a plain string, the value might no longer
 * fit the option of pic when it is spread there.
 */
const bare = { look: 'bare' } as const;
const paper = { look: 'paper' } as const;
/**
 * Gives a fresh options object to spread into a node. It fills the components key, and a later
 * components key replaces that list instead of adding to it, so a node needs one source for its
 * motion. The bell lingdangA takes sways(25, 0.3); the two that hang take sways(6) and so the
 * default of two seconds.
 */
const sways = (turn: number, seconds = 2) => ({ components: [use(Wobble, { turn, seconds })] });
/**
 * Brings the bare look along with the motion, so the miasma and the ghost fire need no second
 * spread for it.
 */
const floats = { ...bare, components: [use(Wobble, { turn: 4, rise: 14 })] };

/** The hammer over whatever it hits at that height. */
const blow = (y: number) => pic('锤子', d.hammer, -150, y + 50, 190, { anchor: [0, 0.5], hidden: true });
/**
 * The figure sits at the origin of its parent, so the node around it decides the place. Its height
 * is the drawing's own height times size: 0.95 makes a servant a twentieth shorter than drawn. The
 * keys of clips are the names by which the script plays them, such as shuohua and daiji in
 * callHer, and must change together with those calls.
 */
const moving = (name: string, who: Doll | Art, clips: Record<string, Clip>, size = 1, children: Child[] = []) =>
  actor(name, puppet(who, clips), 0, 0, who.h * size, {}, children);

/**
 * The two servants get x -110 and 490, 300 to either side of the sedan at 190. The names inside
 * carry neither 白天 nor 晚上, so the change of day switches just the outer node and leaves the state
 * of its parts alone. blow(200) sets the hidden hammer at y 250.
 */
const servant = (name: string, x: number) =>
  node(name, { at: [x, -230], size: [190, 420] }, [
    moving(
      '透视家丁',
      d.servant,
      { daiji: 'idle', shuohua: 'talk', daiji_naolu: { does: 'shake', mood: 'angry' } },
      0.95,
    ),
    masked('mask', [pic('纸人', d.paperMan, 0, 0, 220, bare)]),
    blow(200),
  ]);
/**
 * Extra children go first in the list, which puts the banner of the first soldier behind his
 * figure. The soldiers take the same x as the servants, -110 and 490, and the anchors gb1 and gb2
 * repeat these numbers, so moving a soldier means changing both.
 */
const soldier = (name: string, x: number, ...more: Child[]) =>
  node(name, { at: [x, -210], size: [240, 460], ...hidden }, [
    more,
    moving('透视鬼兵', d.soldier, { daiji: 'float', piao: ['shake', 0.5], daiji_piao: 'swing', shenshou: 'grab' }),
    masked('mask', [pic('骷髅', d.skull, 0, 70, 200, bare)]),
    fumes(0, -60),
  ]);
/**
 * 样子 gathers three looks of him, of which just the puppet shows at first. The hammer lies outside
 * it, so hiding the looks does not hide the blow. Both drinking clips hold the bottle at the same
 * 56, -70, which keeps it from jumping when one follows the other. Bottle, stream and screen are
 * children of the turned-away picture and come and go with it.
 */
const scholar = node('宁采臣', { at: [-170, -680], size: [220, 400] }, [
  node('样子', {}, [
    moving('宁采臣', d.scholar, {
      daiji: 'idle',
      shuohua: 'talk',
      daiji_weiqu: { does: 'shake', mood: 'hurt' },
      hejiu: { does: 'drink', seconds: 0.6, holds: { right: [d.water, 56, -70] } },
      daiji_hejiu: { does: 'drink', holds: { right: [d.water, 56, -70] } },
      jingkong: { does: 'frightened', seconds: 0.5 },
      daiji_jingkong: 'frightened',
    }, 1.1),
    pic('憋尿', d.bursting, 0, 0, 330, { ...hidden, ...sways(3, 0.3) }),
    pic('撒尿', d.turnedAway, 0, 0, 330, hidden, [pic('瓶', d.empty, 225, -190, 60), states('尿', d.stream('#f6d23c'), 196, -100, 60), pic('屏风', d.screen, 0, -105, 360, paper)]),
  ]),
  blow(240),
]); // biome-ignore format: a tree

const inside = node('晚上屋里', hidden, [
  node('门洞', { at: [-325, 228], size: [420, 495], components: [use(Mask)] }, [
    node('鬼手', { at: [-140, 30], size: [380, 250] }, [
      pic('手', d.hand, -50, 0, 300, bare),
      pic('玩偶', d.toy, 110, -30, 130),
      pic('箭头', arrow(), 130, 90, 150, {
        ...hidden,
        components: [use(Wobble, { turn: 0, breath: 0.12, seconds: 1 })],
      }),
    ]),
  ]),
  node('女鬼', { at: [-380, 200], size: [190, 400] }, [moving('女鬼', d.hostess, { daiji: 'float' }, 0.9)]),
]);
/**
 * The order of the layers matters: cabin, first bride and curtain, then a masked pair, then the
 * body of the sedan. The masked pair brings its own cabin wall, since otherwise the curtain would
 * show around the second bride. These layers share the centre 0, -25, so what the mask uncovers
 * lines up with what it covers.
 */
const sedan = node('白天轿子', { at: [190, -160], size: [340, 520] }, [
  pic('背景色', d.cabin, 0, -25, 260, bare),
  node('透视新娘x', {}, [pic('新娘', d.bride, 0, -25, 250, bare)]),
  pic('帘子', d.curtain, 0, -25, 250, bare),
  masked('透视新娘', [pic('底', d.cabin, 0, -25, 250, bare), pic('新娘', d.trueBride, 0, -25, 250, bare)]),
  pic('轿身', d.sedan, 0, 0, 700, paper),
  node('新娘cz', { at: [0, -25], size: [250, 270] }, [blow(60)]),
]);
/**
 * Shares x 190 with the sedan, whose place it takes at night. 聂小倩 comes first in the list and so
 * stands behind the body and the lid. Her glare is hidden separately from her, so showing her does
 * not yet show it.
 */
const coffin = node('晚上棺材', { at: [190, -190], size: [460, 280], ...hidden }, [
  actor('聂小倩', puppet(d.xiaoqian, { daiji_fei: { does: 'float', mood: 'evil' }, shuohua_fei: 'talk' }), 0, 130, 480, { ...hidden, density: 2.4 }, [
    pic('眼睛', d.glare, 0, 48, 180, { ...bare, ...hidden }),
  ]),
  pic('棺身', d.coffin, 0, -20, 700, paper),
  pic('棺材盖', d.lid, 0, 90, 500, paper),
  pic('黑气', d.miasma, 0, 170, 440, floats),
  masked('mask', [pic('小倩', d.captive, 0, -10, 440, bare)]),
  fumes(0, 80, 200),
]); // biome-ignore format: a tree

export default bundle({
  severalScenes: true,
  prefabs: {
    'prefab/level': bagLevel(Level_282, {
      things: { 八卦镜: d.mirror, 锤子: d.hammer, 铃铛: d.bell, 糯米: d.rice, 水瓶: d.water, 空瓶: d.empty, 童子尿: d.urine, 玩偶: d.toy, 桃木剑: d.sword, 黑狗血: d.blood },
      anchors: { ncc1: [-420, -700], ng3: [-520, -440], ng4: [-500, -190], ng5: [-420, -120], gb1: [-110, -140], gb2: [490, -140], nxq: [90, -200] },
      scene: [
        // The house
        background('白天院子', d.courtyard, undefined, { density: 0.6 }),
        background('晚上院子', d.courtyard, undefined, { density: 0.6, color: '#5d62b0', ...hidden }),
        pic('白天红毯', d.carpet, -125, -706, 900, { ...bare, density: 0.5 }),
        pic('晚上纸钱', d.paperMoney, 0, -640, 1250, { ...bare, density: 0.5, ...hidden }),
        pic('晚上雾', d.mist, 0, -560, 1500, { ...bare, density: 0.3, ...hidden }),
        pic('晚上月亮', d.moon, 440, 300, 250, { ...bare, ...hidden }),
        pic('留言', d.advice, 50, 340, 440, paper),
        pic('铃铛1', d.hangingBell, 335, 492, 110, sways(6)),
        pic('铃铛2', d.hangingBell, 545, 492, 110, sways(6)),
        states('黑猫', d.cats, 440, 270, 230, { components: [use(Wobble, { turn: 0, breath: 0.04, seconds: 1.4 })] }),
        inside,
        pic('白天门', d.dayDoor, -380, 228, 330, bare),
        pic('晚上门', d.nightDoor, -380, 228, 330, { ...bare, ...hidden }, [pic('符', d.seal, 0, 10, 220, bare)]),
        pic('八卦镜', d.mirror, -380, 530, 130),
        // The procession
        sedan,
        servant('白天家丁1', -110),
        servant('白天家丁2', 490),
        coffin,
        soldier('晚上鬼兵1', -110, pic('旗', d.banner, -115, 70, 120, paper)),
        soldier('晚上鬼兵2', 490),
        node('晚上骨灰', { at: [-360, -370], ...hidden }, [
          pic('坛', d.urn, 0, 0, 170),
          { ...glint(60, 80), ...hidden },
          within(pic('糯米', d.rice, 0, 0, 130, hidden)),
        ]),
        // In front
        pic('晚上鬼火', d.ghostFire, -500, -720, 130, { ...floats, ...hidden }),
        node('白天瓦罐', { at: [-420, -760], size: [240, 280] }, [
          pic('水瓶', d.water, 0, 0, 80, hidden),
          pic('瓦罐', d.crock, 0, 0, 240),
          pic('瓦罐碎', d.shards, 0, 0, 240, hidden),
          blow(120),
        ]),
        scholar,
        asks(d.water, 50, -540),
        node('晚上狗', { at: [140, -790], size: [240, 220], ...hidden }, [
          pic('狗', d.dog, 0, 0, 250),
          glint(70, 90),
          within(pic('黑狗血', d.blood, 0, 0, 80)),
        ]),
        node('白天小孩', { at: [420, -740], size: [220, 380] }, [moving('人', d.boy, { daiji_xiaohai: 'idle', shuohua_xiaohai: 'talk' })]),
        node('晚上小孩', { at: [420, -740], size: [260, 380], ...hidden }, [
          moving('人', d.imp, { daiji_xiaogui_najian: 'float', shuohua_xiaogui_najian: 'talk', daiji_xiaogui: { does: 'happy', holds: { right: [d.toy, 110] } } }),
          asks(d.toy, 70, 240),
        ]),
        pic('白天酒席', d.tables, 0, -1120, 1500, { ...bare, density: 0.7 }),
        pic('晚上坟头', d.graves, 0, -1090, 1500, { ...bare, density: 0.7, color: '#8f94d6', ...hidden }),
        // What the skits show
        pic('空瓶', d.empty, -40, -640, 80, hidden),
        pic('童子尿', d.urine, 55, -870, 80, hidden),
        node('tongziniaoA', { at: [-500, 400], ...hidden }, [
          pic('水瓶', d.urine, 0, 0, 80, { opacity: 1 }),
          pic('倒水瓶', d.urine, 0, 0, 80, { angle: -109, ...hidden }),
          states('倒水', d.stream('#f6d23c'), 110, -100, 100, hidden),
        ]),
        pic('递玩偶', d.toy, 0, 0, 130, hidden),
        pic('taomujianA', d.sword, 490, -680, 240, hidden),
        node('nuomiA', { at: [-40, 100], ...hidden }, [
          moving('碗', d.rice, { dao: 'chop', daiji_dao: 'shake' }),
          pic('糯米2', d.grains, -60, -200, 300, { ...bare, ...hidden, components: [use(Wobble, { turn: 5, rise: 30, seconds: 0.3 })] }),
        ]),
        pic('lingdangA', d.bell, 0, 0, 200, { ...hidden, ...sways(25, 0.3) }),
        node('heigouxueA', hidden, [
          pic('黑狗血', d.blood, -110, 240, 80, { opacity: 1 }),
          states('血倒', d.stream('#c4162a'), 0, 130, 100, hidden),
        ]),
        node('taomujianB', hidden, [pic('剑', d.sword, 70, 40, 300, { anchor: [0.2, 0.2], ...sways(12, 0.5) })]),
        padLens(MIRROR, { frame: d.bagua('rgba(120,220,255,0.14)'), width: 380 }),
      ],
      above: [
        hint('tips1', '棺材上黑气太重，撬不开！\n先泼黑狗血', d.blood),
        hint('tips2', '鬼兵正凶，别急着摇铃！\n先撒糯米', d.rice),
        overlay('alertB', '#120c1c'),
      ],
    }), // biome-ignore format: one thing a line
  },
  lines: limitSeconds(lines, { 既然这么喜欢我那就和我融为一体吧: 3 }),
  sounds: [
    '结婚bgm', ['夜晚bgm', '夜半'], '猫叫', '狗叫', '敲门声', '开门声', '瓦罐被打碎', '喝水', ['尿尿声', '倒水'], '女鬼笑',
    ['女鬼笑2', '诡异笑声'], '鬼兵声音', ['鬼兵惨叫', '惨叫'], ['撒糯米', '草垛挪开'], '摇铃声', ['惊恐', '尖叫'], '棺材抖动',
    ['棺材掉地上', '棺材板关上'], ['撬棺材', '撬开'], ['棺材被打开', '棺材打开'],
  ], // biome-ignore format: a list
  cover: d.cover,
  answer: d.answer,
});
