/** The bundle "demo": a prefab for each page, of cards that are named after what they show. */
import { art, C, doll, emoji, oval, card as paper, puppet, rect } from '#art/kit/index.ts';
import {
  type Art,
  actor,
  asset,
  bundle,
  type Child,
  click,
  drawn,
  type NodeSpec,
  node,
  pic,
  ref,
  text,
  type Use,
  use,
  type Values,
} from '#art/prefab/index.ts';
import { Collider, Mask, Skeleton } from '#engine';
import { UIScrollSelectX } from '#script/common/component/UIScrollSelectX.ts';
import { UIScrollSelectY } from '#script/common/component/UIScrollSelectY.ts';
import { DragonAnimation } from '#script/outside/animation/DragonAnimation.ts';
import { DragonDestroySelf } from '#script/outside/animation/DragonDestroySelf.ts';
import { UIFrameAnimate } from '#script/outside/animation/UIFrameAnimate.ts';
import { ClothMeshRender } from '#script/outside/cloth/render/ClothMeshRender.ts';
import { ClothEnhancePBDSimulator } from '#script/outside/cloth/simulator/ClothEnhancePBDSimulator.ts';
import { ClothNormalPBDSimulator } from '#script/outside/cloth/simulator/ClothNormalPBDSimulator.ts';
import { ClothNormalSimulator } from '#script/outside/cloth/simulator/ClothNormalSimulator.ts';
import { ClothSimpleSimulator } from '#script/outside/cloth/simulator/ClothSimpleSimulator.ts';
import { SphereColliderProxy } from '#script/outside/cloth/simulator/enhancePBDSimulator/Colliders/SphereColliderProxy.ts';
import { bgMove } from '#script/outside/effects/bgMove.ts';
import { HSL } from '#script/outside/effects/HSL.ts';
import { MoveUV } from '#script/outside/effects/MoveUV.ts';
import { ScaleNode } from '#script/outside/effects/ScaleNode.ts';
import { ShanGuan } from '#script/outside/effects/ShanGuan.ts';
import { Shui } from '#script/outside/effects/Shui.ts';
import { DarwImage } from '#script/outside/erase/DarwImage.ts';
import { TouchCha } from '#script/outside/erase/TouchCha.ts';
import { TouchChachu } from '#script/outside/erase/TouchChachu.ts';
import { TouchTuMo } from '#script/outside/erase/TouchTuMo.ts';
import { TouchClick } from '#script/outside/touch/TouchClick.ts';
import { TouchControl } from '#script/outside/touch/TouchControl.ts';
import { TouchScale } from '#script/outside/touch/TouchScale.ts';
import { TouchScaleAni } from '#script/outside/touch/TouchScaleAni.ts';
import { TouchShape } from '#script/outside/touch/TouchShape.ts';
import { ScratchCover } from '#script/view/base/erase/ScratchCover.ts';
import { TouchDirectionControl } from '#script/view/base/touch/TouchDirectionControl.ts';
import * as own from './drawings.ts';
import { Sheet } from './Sheet.ts';

/**
 * Measured from the middle of the page to the middle of the card, with y upwards. The small card
 * 3, for instance, lies at 180, 430 - 430 = 0. Columns are 360 apart and cards 344 wide, which
 * leaves a gap of 16.
 */
type Place = readonly [x: number, y: number, width: number, height: number];
/** Six small cards fill a page, row by row; or two wide ones. */
const small = (i: number): Place => [i % 2 ? 180 : -180, 430 - Math.floor(i / 2) * 430, 344, 414];
/**
 * Reaches from y 637 down to -57, and the lower card from -73 to -637, so the gap is again 16.
 */
const UPPER: Place = [0, 290, 704, 694];
const LOWER: Place = [0, -355, 704, 564];

/**
 * The root carries the Sheet that show looks for on the new node, and its name is what the
 * handlers' references point to.
 */
const page = (...cards: NodeSpec[]): NodeSpec => node('page', { components: [use(Sheet)] }, cards);
/**
 * The card's name is also its address: pages look up nodes by paths such as "TouchShape/told", so
 * renaming a card or one of its two texts breaks them. Both texts keep 34 from the edge, which is
 * y 173 and -173 on a card 414 high. The hint stands until the first call of say replaces it.
 */
const card = (name: string, hint: string, [x, y, w, h]: Place, ...things: Child[]): NodeSpec =>
  node(name, { art: paper(), look: 'paper', at: [x, y], size: [w, h] }, [
    text('name', name, 0, h / 2 - 34, { size: 26, font: 'text', bold: true }),
    text('told', hint, 0, 34 - h / 2, { size: 28, font: 'text', color: '#9a6b4f' }),
    things,
  ]);
/**
 * The name travels along as the handler's extra argument, and Sheet.heard then emits it as an
 * event on the page, where a listener can tell the cards apart.
 */
const heard = (name: string) => click(ref('page'), Sheet, 'heard', name);
const plain = (name: string, picture: Art, components: Use[] = [], children: Child[] = []): NodeSpec =>
  node(name, { art: picture, look: 'bare', components }, children);
/**
 * The node must stay named "mask", since the components above it refer to "./mask". Inverted, the
 * cover shows until it is rubbed away; otherwise it shows only where something has been drawn.
 */
const drawnOn = (picture: Art, inverted: boolean): NodeSpec =>
  node('mask', { components: [use(Mask, { shape: 'drawn', inverted })] }, [plain('cover', picture)]);
/**
 * One figure for two pages: the boss who is hit and the dancer whose colours turn.
 */
const boss = doll('uncle', { wear: 'suit', colors: [C.plum, C.yellow], on: ['moustache'] });

/**
 * The window clips, and the component moves the content inside it. Both have the same size, and
 * the items are left at the middle for the component to lay out.
 */
const wheel = (x: number, y: number, size: readonly [number, number], component: Use, items: NodeSpec[]): NodeSpec =>
  node('wheel', { at: [x, y], size, components: [use(Mask), component] }, [node('content', { size }, items)]);
/**
 * The reference is relative to the node that holds the component, so this one object can serve all
 * four wheels, each finding its own content.
 */
const TURNS = { content: ref('./content'), centerScale: 1.15, minScale: 0.7, scrollSpeed: 500 };
/**
 * One list for each wheel, from left to right: who, how and what, which together make a sentence.
 * The wheels stand at x -215, 0 and 215.
 */
const WORDS = [
  ['老板', '小猫', '奶奶', '外星人', '唐僧', '我'],
  ['偷偷', '天天', '从不', '哭着', '边跑边', '闭着眼'],
  ['吃火锅', '写作业', '跳广场舞', '加班', '睡懒觉', '抢红包'],
];
/**
 * The key names the item's node and the value names its emoji.
 */
const FOOD = {
  饺子: 'dumpling',
  月饼: 'moon-cake',
  面条: 'steaming-bowl',
  西瓜: 'watermelon',
  奶茶: 'bubble-tea',
  鸡腿: 'poultry-leg',
} as const;

/**
 * The plaque in the centre of each card comes before the wheels, so it is drawn behind them. All
 * three word wheels report under the same card name.
 */
const wheels = page(
  card(
    'UIScrollSelectY',
    '上下拨，或点一个词',
    UPPER,
    plain('centre', art(660, 104, rect(0, 0, 660, 104, '#ffe9a8', 26))),
    WORDS.map((words, i) =>
      wheel(
        (i - 1) * 215,
        0,
        [215, 500],
        use(UIScrollSelectY, { ...TURNS, selectEvents: [heard('UIScrollSelectY')] }),
        words.map((word) => text(word, word, 0, 0, { size: 44 })),
      ),
    ),
  ),
  card(
    'UIScrollSelectX',
    '左右拨',
    LOWER,
    plain('centre', art(200, 200, oval(100, 100, 100, 100, '#d5edff'))),
    wheel(
      0,
      0,
      [690, 300],
      use(UIScrollSelectX, { ...TURNS, deltaX: 190, selectEvents: [heard('UIScrollSelectX')] }),
      Object.entries(FOOD).map(([name, food]) => pic(name, emoji(food), 0, 0, 130)),
    ),
  ),
);

/**
 * The order is that of the lunar month, so the last frame leads smoothly into the first. The const
 * assertion keeps the literal names, from which the emoji names are built.
 */
const MOONS = (
  [
    'new',
    'waxing-crescent',
    'first-quarter',
    'waxing-gibbous',
    'full',
    'waning-gibbous',
    'last-quarter',
    'waning-crescent',
  ] as const
).map((phase) => drawn(emoji(`${phase}-moon`), 190));
/**
 * The key is what motion.ts asks for, and the animation name is what the puppet calls the same
 * movement; a change on either side has to be made on both.
 */
const animations = [
  { aniKey: 'rest', animationName: 'idle', loop: true },
  { aniKey: 'ouch', animationName: 'hit', speed: 0.8 },
];
/**
 * Anchored at its left edge, like the road that holds it, so x 0 is the left end of the window. A
 * panel is 300 wide against a window of 296, so one alone can fill it.
 */
const panel = (name: string): NodeSpec => node(name, { art: own.hills, look: 'bare', anchor: [0, 0.5] });

/**
 * The node names inside the cards, such as moon, boss and medal, are the paths that motion.ts
 * looks up. The medal's round mask also cuts the gleam, which is longer than the coin is wide.
 */
const motion = page(
  card(
    'UIFrameAnimate',
    '点一下：暂停',
    small(0),
    node('moon', { components: [use(UIFrameAnimate, { Frames: MOONS, autoPlay: true, delayTime: 0.15 })] }),
  ),
  card(
    'DragonAnimation',
    '点一下：挨打',
    small(1),
    actor('boss', puppet(boss, { idle: 'idle', hit: 'hit' }), 0, 0, 280, {
      components: [use(DragonAnimation, { animations })],
    }),
  ),
  card('DragonDestroySelf', '点一下：爆炸', small(2), pic('bomb', emoji('bomb'), 0, 0, 150)),
  card(
    'ScaleNode',
    '一直在跳',
    small(3),
    pic('heart', emoji('red-heart'), 0, 0, 190, { components: [use(ScaleNode)] }),
  ),
  card(
    'ShanGuan',
    '点一下：闪光',
    small(4),
    node('medal', { size: [132, 132], scale: 1.5, components: [use(Mask, { shape: 'ellipse' }), use(ShanGuan)] }, [
      pic('coin', emoji('coin'), 0, 0, 150, { look: 'bare', density: 3 }),
      pic('fanguang', own.gleam, 0, 0, undefined, { look: 'bare', angle: 45 }),
    ]),
  ),
  card(
    'bgMove',
    '开不到头的路',
    small(5),
    node(
      'road',
      {
        at: [-148, 0],
        size: [296, 280],
        anchor: [0, 0.5],
        components: [use(Mask), use(bgMove, { bg1: ref('bg1'), bg2: ref('bg2'), speed: 2 })],
      },
      [panel('bg1'), panel('bg2')],
    ),
    pic('car', emoji('taxi'), 0, -64, 130, { flip: true }),
  ),
);
/**
 * A prefab of its own and not part of a page, because motion.ts makes a new one at each tap. The
 * reference to "." finds the Skeleton on the same node.
 */
const blast = actor('blast', puppet(own.bang, { blast: ['grow', 0.5] }), 0, 0, 200, {
  components: [use(DragonDestroySelf, { dragon: ref('.', Skeleton) })],
});

/**
 * Each row has 0 in the middle, so the third parrot shows the unchanged colours to compare with.
 */
const SHIFTS = { dH: [-120, -60, 0, 60, 120], dS: [-1, -0.5, 0, 0.5, 1], dL: [-0.8, -0.4, 0, 0.4, 0.8] };
const shifted = (name: string, values: Values<HSL>, x: number, y: number): Child => [
  pic(name, emoji('parrot'), x, y, 116, { look: 'bare', components: [use(HSL, values)] }),
  text(`${name} label`, name, x, y - 76, { size: 22, font: 'text' }),
];

/**
 * Keys become rows and shifts become columns: the shift 60 of dH is column 3 of row 0, at x (3 -
 * 2) * 132 = 132 and y 290. Rows are 178 apart, which leaves room for a label 76 below each parrot
 * and for the dancer under the last row.
 */
const shaders = page(
  card('MoveUV', '画面在框里走', small(0), plain('belt', own.belt, [use(MoveUV, { addTime: 0.004, speedY: 0.5 })])),
  card('Shui', '点一下：停住', small(1), plain('pond', own.pond, [use(Shui)])),
  card(
    'HSL',
    '色相、饱和度、明度',
    [0, -215, 704, 844],
    actor('dancer', puppet(boss, { dance: 'dance' }), 0, -262, 170, { components: [use(HSL)] }),
    Object.entries(SHIFTS).map(([key, shifts], row) =>
      shifts.map((shift, i) => shifted(`${key} ${shift}`, { [key]: shift }, (i - 2) * 132, 290 - row * 178)),
    ),
  ),
);

/**
 * Given to the nodes that have no picture to take a size from; it equals the size of the lawn and
 * the sand.
 */
const FIELD = [300, 280] as const;
/**
 * The noodles hang from their top edge, which stays at the chopsticks while they are pulled
 * longer. In the last card a fixed window clips the sand, so that it can grow without covering its
 * neighbours. The fish and the ant are drawn at a higher density because they get enlarged.
 */
const touch = page(
  card(
    'TouchClick',
    '点，或者拖',
    small(0),
    pic('cat', emoji('cat-face'), 0, 0, 170, {
      components: [use(TouchClick, { handler: heard('TouchClick'), isScale: true })],
    }),
  ),
  card(
    'TouchControl',
    '拖，或者长按',
    small(1),
    pic('bear', emoji('teddy-bear'), 0, 0, 170, {
      components: [use(TouchControl, { isbtLen: true, ismoveScale: true })],
    }),
  ),
  card(
    'TouchDirectionControl',
    '朝一个方向滑',
    small(2),
    plain(
      'lawn',
      own.lawn,
      [use(TouchDirectionControl, { moveDis: 60, handler: heard('TouchDirectionControl'), isSound: true })],
      [pic('ball', emoji('soccer-ball'), 0, 0, 70)],
    ),
  ),
  card(
    'TouchShape',
    '往下拉',
    small(3),
    node(
      'pull',
      {
        size: FIELD,
        components: [
          use(TouchShape, {
            shape: ref('noodles'),
            shapeTagValue: 220,
            soundBoundName: 'Gamebase',
            soundUrl: 'sound/撞墙',
          }),
        ],
      },
      [
        node('noodles', { art: own.noodles, look: 'bare', at: [0, 110], size: [90, 90], anchor: [0.5, 1] }),
        pic('sticks', own.chopsticks, 20, 112),
      ],
    ),
  ),
  card(
    'TouchScaleAni',
    '两指张开',
    small(4),
    node('spread', { size: FIELD, components: [use(TouchScaleAni, { handler: heard('TouchScaleAni') })] }, [
      pic('fish', emoji('blowfish'), 0, 0, 130, { density: 4 }),
    ]),
  ),
  card(
    'TouchScale',
    '两指放大到 3 倍',
    small(5),
    node('window', { size: FIELD, components: [use(Mask)] }, [
      node(
        'zoom',
        {
          art: own.sand,
          look: 'bare',
          components: [use(TouchScale, { scaleTag: ref('ant'), handler: heard('TouchScale') })],
        },
        [pic('ant', emoji('ant'), 0, 0, 84, { density: 6, look: 'bare' })],
      ),
    ]),
  ),
);

/**
 * The glass is found by its name on the page, while "./brush" is the tool's own child. The brush
 * has a size but no picture, so the area wiped can differ from the emoji: 110 by 80 for the
 * sponge, 70 by 70 for the soap.
 */
const eraser = (name: 'sponge' | 'soap', x: number, type: 1 | 2, size: readonly [number, number]): NodeSpec =>
  pic(
    name,
    emoji(name),
    x,
    -190,
    130,
    { components: [use(TouchCha, { cha: ref('glass'), guachu: ref('./brush'), type })] },
    [node('brush', { size })],
  );

/**
 * In both cards the dirty or silvery layer is the cover of an inverted mask over the clean
 * picture, so wiping opens holes onto what lies beneath. The glass hands itself over as "." beside
 * its mask.
 */
const erase = page(
  card(
    'TouchCha',
    '拖海绵或肥皂擦玻璃',
    UPPER,
    node(
      'glass',
      {
        art: own.view,
        look: 'paper',
        at: [0, 90],
        components: [use(TouchChachu, { mask: ref('./mask', Mask), chachutag: ref('.') })],
      },
      [drawnOn(own.grime, true)],
    ),
    eraser('sponge', -120, 2, [110, 80]),
    eraser('soap', 120, 1, [70, 70]),
  ),
  card(
    'ScratchCover',
    '用手指刮',
    LOWER,
    plain(
      'ticket',
      own.prize,
      [use(ScratchCover, { mask: ref('./mask', Mask), cellSize: 40, brush: { x: 40, y: 28 } })],
      [drawnOn(own.foil, true)],
    ),
  ),
);

/**
 * The tip is invisible and only marks where the brush paints, down and to the left of the emoji's
 * middle. The wall has a mask, so paint placed inside it ends at its edges. The slate works the
 * other way round from the foil: its rainbow is hidden until a finger draws.
 */
const paint = page(
  card(
    'TouchTuMo',
    '拖刷子刷墙',
    UPPER,
    node('wall', { art: own.bricks, look: 'bare', at: [0, 90], components: [use(Mask)] }),
    pic(
      'brush',
      emoji('paintbrush'),
      0,
      -180,
      150,
      {
        components: [
          use(TouchTuMo, { tumo: asset.prefab('dab'), tumoTag: ref('wall'), tumopos: ref('tip'), isRotion: true }),
        ],
      },
      [pic('tip', emoji('sparkles'), -55, -55, 60, { opacity: 0, look: 'bare' })],
    ),
  ),
  card(
    'DarwImage',
    '用手指画',
    LOWER,
    plain('slate', own.slate, [use(DarwImage, { mask: ref('./mask', Mask) })], [drawnOn(own.rainbow, false)]),
  ),
);

/**
 * The ball is looked up from the cloth's own node, so the four cloths can share these settings and
 * still each meet their own ball.
 */
const HUNG = { gridSize: { width: 13, height: 16 }, fixTop: true, colliderList: [ref('./ball', Collider)] };
/**
 * Adds to the shared settings, so a change to the grid reaches all four cloths.
 */
const HEAVY = { ...HUNG, gravity: { x: 0, y: -300, z: 0 }, iterationCount: 12 };
const SIDES = {
  frontTexture: drawn(own.banner, 240, { look: 'bare' }),
  backTexture: drawn(own.lining, 240, { look: 'bare' }),
  useBackTexture: true,
};
/**
 * The card takes its name from the class, so ClothSimpleSimulator gives "ClothSimple"; cloth.ts
 * walks over the cards and doesn't depend on these names. It does look up "cloth", "ball" and
 * "name". Cards 0 and 1 form the upper row, 2 and 3 the lower.
 */
const hung = (i: number, hint: string, simulator: Use): NodeSpec =>
  card(
    simulator.type.name.replace('Simulator', ''),
    hint,
    [i % 2 ? 180 : -180, i < 2 ? 320 : -320, 344, 624],
    node('cloth', { at: [0, 90], size: [240, 300], components: [simulator, use(ClothMeshRender, SIDES)] }, [
      pic('ball', emoji('basketball'), 40, -230, 110, {
        components: [use(Collider, { shape: { kind: 'circle', x: 0, y: 0, radius: 50 } }), use(SphereColliderProxy)],
      }),
    ]),
  );

/**
 * The first number sets the place on the page. The last two cloths share the heavier settings, and
 * only the first is given a tear distance.
 */
const cloth = page(
  hung(0, '用力撕，点名字复原', use(ClothSimpleSimulator, { ...HUNG, tear_distance: 70, iterationCount: 6 })),
  hung(1, '掀起一角', use(ClothNormalSimulator, HUNG)),
  hung(2, '拖球顶一顶', use(ClothNormalPBDSimulator, HEAVY)),
  hung(3, '在布旁边划一下', use(ClothEnhancePBDSimulator, HEAVY)),
);

/**
 * The source text of the scripts in this folder, this one included, read eagerly so that it is
 * there when the bundle is put together.
 */
const scripts = import.meta.glob<string>('./*.ts', { eager: true, query: '?raw', import: 'default' });

/**
 * The keys are the names that Sheet.show and the other lookups ask for, so they must match. The
 * texts gather the characters the pages write at run time: from a template such as the one for the
 * direction, the pattern picks the Chinese part and skips the placeholder. A source without such
 * characters gives null, hence the empty list.
 */
export default bundle({
  prefabs: { wheels, motion, shaders, touch, erase, paint, cloth, blast, dab: plain('dab', own.dab) },
  texts: {
    text: [
      ...WORDS.flat(),
      ...Object.keys(FOOD),
      ...Object.values(scripts).flatMap((source) => source.match(/[\u2e80-\uffef]+/g) ?? []),
    ],
  },
});
