/*
 * Assembles the two scenes of the level: the poem, where characters are dragged, pulled and
 * tapped, and the reckoning, which stays hidden until the poem is over. Nodes are looked up by
 * name, and states that come later are already present as hidden children, so names and the order
 * of children are part of the contract. One table of lines supplies both the level and its
 * captions, and the shared places keep the drop targets and the cues together.
 */
import { C, emoji as e, filling, groove, puppet, round } from '#art/kit/index.ts';
import {
  actor,
  bundle,
  button,
  type Child,
  limitSeconds,
  type NodeSpec,
  node,
  pic,
  ref,
  text,
  use,
} from '#art/prefab/index.ts';
import { ProgressBar, Sprite } from '#engine';
import { HitArea } from '#script/view/base/HitArea.ts';
import { LevelGameBase } from '#script/view/base/LevelGameBase.ts';
import { avoidOverlap, background, cutPaper } from '#script/view/base/prefab.ts';
import { brushed, strokes } from '#script/view/kinds/CharacterScene/drawings.ts';
import {
  captioned,
  cues,
  here,
  inked,
  sceneLevel,
  subtitles,
  tap,
  towards,
} from '#script/view/kinds/CharacterScene/prefab.ts';
import { HEIGHT, SIGNS } from './data.ts';
import {
  archer,
  archerAfter,
  blank,
  cape,
  cover,
  dot,
  dusk,
  flyingArrow,
  frontier,
  fuming,
  gaze,
  goldPlate,
  head,
  hero,
  kneeling,
  pennant,
  poemTitle,
  rainbow,
  rainfall,
  sandstorm,
  shoe,
  signboard,
  solution,
  sunDisc,
  temple,
  traitorHat,
  veil,
  white,
} from './drawings.ts';
import { HitView, Level_165 } from './script.ts';

/**
 * Lets a node that must not show at first be written with a bare { hidden }.
 */
const hidden = true;
/**
 * This and the three places below each serve a target node and the cue that points to it. WALL
 * lies at 375 - 244 = 131, 850 - 156 = 694 in the frontier picture, just above the edge of the
 * rampart at 752, so the hero seems to stand on it.
 */
const WALL = [-244, 156] as const;
const SKY = [170, 380] as const;
const ROAD = [20, -150] as const;
const FIELD = [200, 0] as const;
/** The colour of characters that have not been used yet. */
const CINNABAR = '#b8342c';

/**
 * The first table gives the voice and the words, the second the seconds for lines that have a set
 * length. The part of a key before the slash goes with one voice: 旁白 with the narrator, 诗 with the
 * man, 岳飞 with the guard. The test waits 2.6 seconds to get past the 2.5 of '岳飞/点头', so a longer
 * limit would upset it.
 */
const lines = limitSeconds(
  {
    '旁白/第一句是': ['narrator', '第一句是怒发冲冠，头发呢？竖起来！'],
    '诗/怒发冲冠': ['man', '怒发冲冠，凭栏处——'],
    '旁白/这雨也太大了': ['narrator', '这雨也太大了，出个太阳吧！'],
    '诗/潇潇雨歇': ['man', '潇潇雨歇。'],
    '岳飞/点头': ['guard', '是抬头，不是点头！'],
    '诗/抬望眼': ['man', '抬望眼——'],
    '旁白/抬望眼然后呢': ['narrator', '抬望眼，然后呢？望见谁了？'],
    '旁白/秦桧来了': ['narrator', '秦桧来了，还带着十二道金牌！'],
    '岳飞/从未见过如此厚颜无耻之人': ['guard', '我从未见过如此厚颜无耻之人！'],
    '诗/仰天长啸，壮怀激烈': ['man', '仰天长啸，壮怀激烈！'],
    '旁白/射点什么': ['narrator', '气成这样，不射点什么？'],
    '岳飞/看我百步穿杨': ['guard', '看我百步穿杨！'],
    '旁白/中箭': ['narrator', '中[zhong4]！'],
    '诗/三十功名': ['man', '三十功名——'],
    '旁白/风沙': ['narrator', '呸，好大的风沙！'],
    '诗/尘与土': ['man', '尘与土。'],
    '旁白/两千里': ['narrator', '两千里。'],
    '旁白/五千里': ['narrator', '五千里。'],
    '旁白/八千里': ['narrator', '八千里，天都该黑了！'],
    '诗/八千里路云和月': ['man', '八千里路云和月。'],
    '岳飞/哎': ['guard', '哎！'],
    '诗/白了少年头': ['man', '莫等闲，白了少年头，空悲切！'],
  },
  {
    '岳飞/点头': 2.5,
    '诗/抬望眼': 2,
    '旁白/抬望眼然后呢': 4,
    '岳飞/从未见过如此厚颜无耻之人': 3.8,
    '岳飞/看我百步穿杨': 2,
    '诗/白了少年头': 4.5,
  },
);

/**
 * Six seats, 120 apart and centred: seat 0 is at -300 and seat 5 at 300. The height of -570 is
 * 1420 in the frontier picture, the middle of the tray that runs from 1344 to 1496.
 */
const seat = (i: number): [number, number] => [(i - 2.5) * 120, -570];
/**
 * The box of 112 leaves 8 between neighbours, so their touch areas do not overlap. The glyph is
 * drawn white and tinted here, and extra children are added after it.
 */
const loose = (name: string, i: number, ...more: Child[]): NodeSpec =>
  node(name, { at: seat(i), size: [112, 112], density: 3 }, [
    inked('字', blank(name), 0, 0, { color: CINNABAR }),
    ...more,
  ]);

/**
 * The keys are the names of the clips, and the actor below must list the same ones. The first
 * lowers the head and the second raises it, both starting from the hero at rest.
 */
const heads = puppet(hero(), { di: { does: 'bow', art: hero(18, 6) }, tai: { does: 'pose', art: hero(-20, -5) } });
/**
 * The three clips draw, hold and release; the last changes to the archer without an arrow, while
 * '飞箭' is a separate node.
 */
const bows = puppet(archer, { she1: ['pose', 0.75], she2: 'pulse', she3: { does: 'hit', art: archerAfter } });
/**
 * The upper half is anchored at its foot, so stretching it makes the hair grow upwards and leaves
 * the lower half alone. At rest it reaches from -5 to -5 + 45 = 40, which is half of the full
 * height of 80; the two numbers in HEIGHT therefore belong together. The cape has z -1 to stay
 * behind him.
 */
const yue = node('岳', { at: seat(2), size: [90, HEIGHT.岳], scale: 1.25, density: 3 }, [
  node('zi', {}, [
    inked('丘', blank('岳', strokes(1, 5), 96), 0, -5, { size: [80, HEIGHT.丘], anchor: [0.5, 0], color: CINNABAR }),
    inked('山', blank('岳', strokes(6, 8), 96), 0, -22, { color: CINNABAR }),
    inked('眼', gaze, 0, 0, { hidden }),
  ]),
  actor('头', cutPaper(heads), 0, 0, 120, { hidden, clips: ['di', 'tai'] }),
  actor('急', cutPaper(puppet(fuming, { ji: 'shake' })), 0, 0, 120, { hidden, clips: ['ji'] }),
  actor('弓', cutPaper(bows), 0, 0, 120, { hidden, clips: ['she1', 'she2', 'she3'] }),
  inked('飞箭', flyingArrow, 40, -4, { hidden, angle: -20 }),
  text('expLabel', '功名+10', 190, -130, { size: 22, color: C.red, font: 'text', outline: [3, C.white] }, { hidden }),
  node('手下', { at: [67, -43], size: [64, 70], components: [use(HitArea)] }), // the hand that asks for taps
  inked('披风', cape, -24, -12, { hidden, z: -1, scale: 0.8, components: [use(HitArea)] }),
]);
/**
 * This node keeps the name '金' through its later shapes, the armoured rider and then 尘 and 土. Taps
 * on the dust therefore still go to '金', as the test does.
 */
const foe = loose(
  '金',
  0,
  inked('旗', pennant, 62, 24, { hidden }),
  pic('马', e('horse'), -8, -36, 110, { hidden, look: 'bare' }),
  actor('金甲', puppet(goldPlate, { daiji: 'still', chen: 'shrink' }), 6, 22, 84, { hidden, clips: ['chen'] }),
  inked('尘', brushed('尘', 76), -26, 4, { hidden }),
  inked('土', brushed('土', 60), 38, -8, { hidden }),
  inked('尘3', brushed('尘', 90, C.ink, [3]), 0, 21, { hidden }),
);

/**
 * The first row of SIGNS splits into the words '千里' and the place 26, 188 with scale 0.3, so the
 * sign starts out as the table says.
 */
const [words, ...signPlace] = SIGNS[0];
/**
 * There are two nodes called '路牌': the one in bgNode is the picture with its words, and the one in
 * ziFather is the box that the finger pulls. The two veils are 1320 high and sit at 190, because
 * 850 - 660 = 190 brings their top to the top of the scene. The keys of the cues are the names of
 * the stages, and the stage with the arrow and the gold holds two cues since either may come
 * first.
 */
const poem = node('view1', {}, [
  node('bgNode', {}, [
    background('边关', frontier, undefined, { density: 1.5 }),
    avoidOverlap(inked('词牌', poemTitle, 0, -730)),
    node('墙', { at: WALL }),
    node('天空', { at: SKY }),
    node('空白处', { at: ROAD }),
    node('金处', { at: FIELD }),
    inked('太阳', sunDisc, ...SKY, { hidden }),
    background('月亮', dusk, undefined, { hidden }),
    inked('月', brushed('月', 120, '#c98f2a'), ...SKY, { hidden }),
    pic('路牌', signboard, signPlace[0], signPlace[1], undefined, { scale: signPlace[2] }, [
      text('里程', words, 0, 46, { size: 78, font: 'text', fit: [152, 92] }),
    ]),
  ]),
  node('effectFather', { hidden, density: 0.7 }, [
    inked('虹', rainbow, 60, 330, { hidden, opacity: 170 }),
    node('雨', {}, [
      background('阴', veil('rgba(50,60,100,0.3)'), undefined, { at: [0, 190], density: 0.25 }),
      inked('丝', rainfall, 0, 340),
    ]),
    node('沙', { hidden }, [
      background('黄', veil('rgba(205,150,60,0.45)'), undefined, { at: [0, 190], density: 0.25 }),
      inked('丝', sandstorm, -100, 170),
    ]),
  ]),
  cues({
    拖岳到城墙: [here(...WALL)],
    拉丘字: [towards(WALL[0] + 110, WALL[1] + 60, 90)],
    拖怒字: [here(WALL[0], WALL[1] + 200, 110)],
    拖日字: [here(...SKY)],
    双击岳字: [tap(WALL[0] + 84, WALL[1] - 60, 64)],
    拖动秦字: [here(...ROAD)],
    拖动箭字或者金字: [node('金', {}, [here(...FIELD)]), node('箭', {}, [here(...WALL, 170)])],
    尘与土: [tap(FIELD[0] + 10, FIELD[1] - 50, 64)],
    点击路牌: [towards(0, -40, -90)],
    滑动月亮: [towards(SKY[0] + 145, SKY[1], 90)],
    合成白字: [here(SKY[0], SKY[1] - 300)],
    拖动白字: [here(...WALL, 170)],
  }),
  subtitles(-430),
  node('ziFather', {}, [
    node('路牌', { size: [110, 110], hidden }),
    yue,
    foe,
    loose('日', 1),
    loose('箭', 3),
    loose('秦', 4, inked('帽', traitorHat, 0, 58, { hidden })),
    loose('怒', 5),
    inked('点', dot, 220, 130, { hidden }),
    inked('白', white, 0, 0, { hidden }),
  ]),
]);

/**
 * The order is that of FACE in HitView: calm, battered, then the three that flinch. A slap shows
 * number 2 + 1 = 3, the terrified one, and a throw picks one of 2 to 4 at random.
 */
const FACES = [
  head('smug'),
  head('beaten', ['moustache', 'mole', 'plaster']),
  head('hurt'),
  head('terrified'),
  head('dizzy'),
];
/**
 * The keys are the fields of the component and the refs are names of nodes in this prefab, so
 * renaming either side cuts the wire.
 */
const hitView = use(HitView, {
  level: ref('level', LevelGameBase),
  btnFather: ref('btnFather'),
  headNode: ref('headNode'),
  handNode: ref('handNode'),
  shoreNode: ref('shoreNode'),
  matongsaiNode: ref('matongsaiNode'),
  hpBar: ref('hpBar', ProgressBar),
});
/**
 * The buttons stand in the order of the weapons, 0 for the hand, 1 for the shoe and 2 for the
 * plunger, because HitView goes by their index. The hand needs its raised picture first and the
 * landed one second, as the blow shows child 1. What is thrown must be the first child: it flies
 * to 250 inside a node at -100, so it lands at 150, on the face. The filling of 464 leaves 8 at
 * either end of the groove.
 */
const reckoning = node('view2', { hidden, components: [hitView] }, [
  background('岳庙', temple, undefined, { density: 1.25 }),
  pic('身', kneeling, 0, 100, 480, { look: 'bare', density: 1.5 }),
  node(
    'headNode',
    { at: [0, 100], density: 1.5 },
    FACES.map((face, i) => pic(`脸${i}`, face, 0, 0, 480, { hidden: i > 0, look: 'bare', angle: [0, 0, 5, -6, 3][i] })),
  ),
  pic(
    'hpBar',
    groove(),
    0,
    460,
    undefined,
    { size: [480, 48], components: [use(ProgressBar, { progress: 1, length: 464, bar: ref('./血', Sprite) })] },
    [
      inked('血', filling(C.red), 0, 0, { size: [464, 34] }),
      text('脸皮', '脸皮厚度', 0, 1, { size: 28, font: 'text', color: C.white, outline: [6, C.night] }),
    ],
  ),
  node('btnFather', { at: [0, -520] }, [
    button('巴掌', round(e('raised-hand'), C.orange), -220, 0, 170),
    button('拖鞋', round(shoe, C.yellow), 0, 0, 170),
    button('马桶塞', round(e('plunger'), C.jade), 220, 0, 170),
  ]),
  node('handNode', { hidden }, [
    pic('扬', e('raised-hand'), 280, 150, 220, { angle: -25 }),
    pic('落', e('raised-hand'), 120, 120, 220, { angle: 35, hidden }),
  ]),
  node('shoreNode', { at: [0, -100], hidden }, [pic('鞋', shoe, 0, -400, 170)]),
  node('matongsaiNode', { at: [0, -100], hidden }, [pic('塞', e('plunger'), 220, -400, 180)]),
]);

/**
 * The keys are fields of the level, through which the script and the test reach both scenes.
 */
const parts = {
  bgNode: ref('bgNode'),
  ziFather: ref('ziFather'),
  effectFather: ref('effectFather'),
  view1: ref('view1'),
  view2: ref('view2'),
};
/**
 * The sound has to be listed under the very name that HitView plays at each blow.
 */
export default bundle({
  prefabs: { 'prefab/level': sceneLevel(Level_165, parts, lines, [poem, reckoning]) },
  sounds: ['甩耳光'],
  ...captioned(lines),
  cover,
  answer: solution,
  severalScenes: true,
});
