/*
 * Builds the level's tree of nodes and bundles it with its sounds, lines, cover and answer. The
 * names given here are what the script works with: it looks up parts by name under `bgNode`, tiles
 * under `textConent`, and marks by stage number or gesture. Renaming a node therefore means
 * changing the script and the stage table too. Most parts start hidden and are switched on as the
 * poem grows. Each pale mark and the strokes that replace it come from the same square, which
 * keeps them on top of each other.
 */
import { emoji as e, puppet } from '#art/kit/index.ts';
import { actor, bundle, limitSeconds, type NodeSpec, node, pic, ref, use } from '#art/prefab/index.ts';
import { HitArea } from '#script/view/base/HitArea.ts';
import { background } from '#script/view/base/prefab.ts';
import { brushed, strokes } from '#script/view/kinds/CharacterScene/drawings.ts';
import {
  captioned,
  cues,
  inked,
  type Square,
  sceneLevel,
  stroked,
  subtitles,
  tap,
  towards,
} from '#script/view/kinds/CharacterScene/prefab.ts';
import {
  BLOSSOMS,
  bird,
  branch,
  cover,
  dropping,
  garden,
  hair,
  poet,
  restlessCoffin,
  solution,
  sun,
  tile,
} from './drawings.ts';
import { level5 } from './script.ts';

/**
 * A square is the character, the x and y of its middle, and its size. The middles are those of the
 * ruled squares on the wall, except for 腋, which stands 30 to the left of its own.
 */
const 春: Square = ['春', -250, 220, 160];
const 眠: Square = ['眠', -84, 220, 146];
/**
 * The first of two squares for 处. The second lies 100 further right, which is how far the script
 * moves the copy.
 */
const 处: Square = ['处', -280, 60, 108];
const 闻: Square = ['闻', -50, 60, 130];
const 鸟: Square = ['鸟', 240, 60, 124];
const 腋: Square = ['腋', -75, -110, 190];
const hidden = true;

/** The strokes that are wanted next. */
const pale = (square: Square, only?: number[]): NodeSpec => stroked('影', square, only, { ink: '#f08f84' });
/** Strokes of 春 on a node that has the middle of the whole character, so that they fit where that lies. */
function ofSpring(name: string, x: number, y: number, only: number[]): NodeSpec {
  // A piece knows how far its middle is from that of the whole character. Shifting the drawing by
  // `dx` and `dy` inside the node leaves the node itself on the middle of 春, so the script can lay
  // 春1 right on 春 without an offset.
  const piece = brushed('春', 160, undefined, only);
  return node(name, { at: [x, y], size: [150, 140], hidden }, [inked('字', piece, piece.dx, piece.dy)]);
}
/** One half of 腋, which turns at its upper end as an arm does. */
function limb(name: string, only: number[]): NodeSpec {
  const [character, x, y, size] = 腋;
  const piece = brushed(character, size, undefined, only);
  // The node sits at the top of the strokes: the middle of the piece plus half its height. With
  // the anchor at the upper edge, a turn then swings the lower end.
  const at = [x + piece.dx, y + piece.dy + piece.h / 2] as const;
  // The node is at least 96 wide, even where the strokes are narrower. The drawing hangs half its
  // height below the pivot, which brings it back to its true place.
  return node(name, { at, size: [Math.max(96, piece.w), piece.h], anchor: [0.5, 1], hidden }, [
    inked('字', piece, 0, -piece.h / 2),
  ]);
}
/**
 * Six tiles in the upper row, with x from -300 to 300, and five in the lower, from -240 to 240.
 * The name of a tile is its character, which the stage table uses as its key.
 */
const tray = [...'耳夕三鸟民腋日门卜人目'].map((character, i) =>
  pic(character, tile(character), i < 6 ? (i - 2.5) * 120 : (i - 8) * 120, i < 6 ? -486 : -602, undefined, {
    look: 'paper',
  }),
);

/**
 * The keys are what the script passes to `say`. The seconds in the second table go with its waits:
 * 念诗四句 has 10, and the coffin's line follows 10 s after it; 花落知多少 has 2.4, just under the 2.5
 * before the whole poem is recited.
 */
const lines = limitSeconds(
  {
    这是个嘛呢: ['scholar', '三道杠？这是个嘛呢？'],
    三字经是吧: ['scholar', '人之初，性本善……\n你当三字经呢？还缺个太阳！'],
    '三人日；啊对对': ['scholar', '三、人、日？啊对对对。'],
    '春？春天？': ['scholar', '春？春天？\n春天到了，我怎么有点困了……'],
    '噢，好家伙': ['scholar', '噢，好家伙，春眠不觉晓，\n一觉睡到花都开了！'],
    '处处蚊子咬？': ['scholar', '处处蚊子咬？还少一个处呢！'],
    '处对象？': ['scholar', '两个处挨这么近，处对象呢？'],
    '闻？': ['scholar', '闻？让我闻什么？'],
    闻啼鸟: ['scholar', '处处闻啼鸟。'],
    这味儿有点大啊: ['scholar', '嚯，这味儿有点大啊！'],
    夜来风雨声: ['scholar', '夜来风雨声，月亮都给刮跑了。'],
    花落知多少: ['scholar', '花落知多少。'],
    念诗四句: ['scholar', '春眠不觉晓，处处闻啼鸟。\n夜来风雨声，花落知多少。'],
    棺材板: ['narrator', '快来人，\n孟浩然的棺材板压不住啦！'],
  },
  {
    这是个嘛呢: 3,
    三字经是吧: 7,
    '三人日；啊对对': 3,
    '噢，好家伙': 6,
    '处处蚊子咬？': 4,
    这味儿有点大啊: 3,
    花落知多少: 2.4,
    念诗四句: 10,
    棺材板: 5,
  },
);
/**
 * The keys are the names of the clips that the script plays. 疑 must stay, as it is the one for any
 * line without a mood of its own.
 */
const moods = {
  睡: { does: 'idle', mood: 'asleep' },
  疑: { does: 'idle', mood: 'suspicious' },
  吐: 'sick',
  惊: { does: 'idle', mood: 'terrified' },
  乐: { does: 'talk', mood: 'proud' },
} as const;

/**
 * Marks 1 to 8 belong to the stages, the others to gestures. The script hides 放春1, 放春2, 掰月 and 掰夜
 * one by one, so these are nodes of their own inside their mark. 哎呦 joins the lines only after
 * `captioned` has had the table.
 */
export default bundle({
  prefabs: {
    'prefab/level': sceneLevel(level5, { textConent: ref('textConent'), bgNode: ref('bgNode') }, lines, [
      background('园', garden, undefined, { density: 1.5 }),
      cues({
        1: [pale(春, strokes(1, 3))],
        2: [pale(春, strokes(4, 5))],
        3: [pale(春, strokes(4, 9))],
        拼春: [
          pale(春, strokes(4, 9)),
          node('放春2', {}, [towards(-270, 340, -90)]),
          node('放春1', {}, [towards(-160, 340, -135)]),
        ],
        4: [pale(眠)],
        5: [pale(处)],
        滑处: [towards(-190, 60), towards(-110, 60)],
        6: [pale(闻)],
        7: [pale(鸟)],
        点鸟: [tap(330, 10, 60)],
        8: [pale(腋)],
        掰腋: [node('掰月', {}, [towards(-225, -110, 180)]), node('掰夜', {}, [towards(69, -170)])],
        拔毛: [towards(-105, -224, -90)],
        摇树: [tap(200, 320, 70)],
      }),
      node('bgNode', {}, [
        // It swings at its far end, beyond the screen. The hand below it counts, too.
        node('树枝', { at: [610, 430], size: [690, 330], anchor: [1, 0.5] }, [
          inked('枝', branch, -330, 0),
          node(
            '花',
            { at: [-460, 0], hidden },
            BLOSSOMS.map(([x, y], i) => pic(`花${i}`, e('cherry-blossom'), x, y, 62, { look: 'bare' })),
          ),
        ]),
        actor('诗人', puppet(poet, moods), 296, -262, 290, { clips: Object.keys(moods) }),
        ofSpring('春', -250, 220, strokes(1, 3)),
        stroked('眠1', 眠, strokes(1, 5), { hidden }),
        stroked('眠', 眠, strokes(6, 10), { hidden }),
        stroked('处', 处, strokes(1, 3), { hidden }),
        stroked('处1', 处, strokes(4, 5), { hidden }),
        stroked('处Touch', 处, undefined, { hidden }),
        stroked('闻', 闻, strokes(1, 3), { hidden }),
        stroked('闻1', 闻, strokes(4, 9), { hidden }),
        inked('鸟屎', dropping, 284, 10, { hidden }),
        pic('鸟', bird, 240, 60, undefined, { look: 'bare', hidden }, [
          node('手下', { at: [90, -50], size: [80, 100], components: [use(HitArea)] }),
        ]),
        stroked('腋', 腋, undefined, { hidden }),
        limb('夜', strokes(5, 12)),
        limb('月', strokes(1, 4)),
        node('毛', { at: [-105, -130], size: [100, 120], hidden }, [
          inked('aniNode', hair, 0, 0, { anchor: [0.5, 1] }),
        ]),
        stroked('花字', ['花', -270, -262, 82], undefined, { hidden, ink: '#e0527e' }),
        ofSpring('春1', -140, 410, strokes(4, 5)),
        inked('春2', sun, -290, 430, { hidden }),
        pic('棺材', restlessCoffin, 0, -550, 330, { hidden }),
      ]),
      subtitles(-370, { x: -76, width: 570, tail: true }),
      node('textConent', {}, tray),
    ]),
  },
  sounds: ['放置正确', '呕吐声'],
  ...captioned(lines),
  lines: { ...lines, 哎呦: ['scholar', '哎哟！'] },
  cover,
  answer: solution,
});
