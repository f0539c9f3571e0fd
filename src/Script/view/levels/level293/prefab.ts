/*
 * Builds the node tree of the level, and from the same data tables the card pictures and the
 * spoken lines. A thing to take is a picture under its own key plus a tap area named 答案 and that
 * key, and the script finds both by these names. Things under a cover start hidden or have a
 * hidden tap area, so the cover must be opened first. Later entries of the scene lie over earlier
 * ones, which puts the quilt over the deed and the swipe area over both.
 */
import { C, type Doll, jar, puppet } from '#art/kit/index.ts';
import { actor, bundle, drawn, type NodeSpec, node, pic, ref, states, text, use } from '#art/prefab/index.ts';
import { Widget } from '#engine';
import { avoidOverlap } from '#script/view/base/prefab.ts';
import { UIJumpText } from '#script/view/base/UIJumpText.ts';
import { carded, clueBox } from '#script/view/kinds/StoryScene/clues/prefab.ts';
import { storyLevel } from '#script/view/kinds/StoryScene/prefab.ts';
import { answerMsg, DEBT } from './data.ts';
import * as d from './drawings.ts';
import { Level_293 } from './script.ts';

/**
 * Goes into the level twice, as below and in the height, 2 * (1334 - 322) = 2024, so a change here
 * moves both together.
 */
const BELOW = 322;
/**
 * Keys are the actor names in the scene. Each message in answerMsg starts with such a name, and
 * the lines table looks up the voice for it here.
 */
const VOICES = { rolewdl: 'man', rolepjl: 'beauty', rolexmq: 'scholar' } as const;
/**
 * Given to loot, it hides both the picture and the tap area, so the script has to show both again.
 * Given to answerArea alone, it leaves the picture in view, as with the deed and the oyster.
 */
const hidden = { hidden: true };

/** Where a thing is tapped to be taken. */
const answerArea = (key: string, x: number, y: number, w: number, h: number, options = {}) =>
  node(`答案${key}`, { at: [x, y], size: [w, h], ...options });
/** A thing and its answer area. */
const loot = (key: keyof typeof d.loot, x: number, y: number, width: number, options = {}) => [
  pic(key, d.loot[key], x, y, width, { look: 'paper', ...options }),
  answerArea(key, x, y, width, Math.max(180, (width * d.loot[key].h) / d.loot[key].w), options),
];
/**
 * Gives each figure the two clips that remark() in the script plays, daiji and daiji_shuohua.
 * Since acts is spread last, an entry in it adds a clip or replaces one of these two.
 */
const role = (name: string, who: Doll, x: number, y: number, height: number, acts = {}, worn = {}) =>
  actor(name, puppet(who, { daiji: 'idle', daiji_shuohua: 'talk', ...acts }, worn), x, y, height);

/**
 * The casts hold only while clueBox returns box and item in this order and the item has picture
 * and name as its first two children. Swapped children would still compile and land in each
 * other's place.
 */
const [box, item] = clueBox(10, 80, { columns: 5, width: 104 }) as [NodeSpec, NodeSpec];
const [picture, name] = item.children as [NodeSpec, NodeSpec];
/** A card has its price on a line of its own, between picture and name. */
const cards: NodeSpec[] = [
  { ...box, at: [84, box.at?.[1] ?? 0] },
  {
    ...item,
    children: [
      { ...picture, at: [0, 24] },
      text('num', '0123456789', 0, -24, { size: 22, color: C.red }, hidden),
      { ...name, at: [0, -48] },
    ],
  },
];

/**
 * Several names here are shared with the script: 欠款 fills its font field, imgw/ is its
 * cardPictures prefix, and 盒子碎 is the sound it plays, paired here with the recording 地板碎裂.
 */
export default bundle({
  prefabs: {
    'prefab/level': storyLevel(Level_293, {
      place: d.chamber,
      below: BELOW,
      height: 2 * (1334 - BELOW),
      scene: [
        // Along the wall
        ['参', '茸', '酒'].map((word, i) =>
          avoidOverlap(pic('坛', jar(word), -620 + i * 200, 770, 116, { look: 'bare' })),
        ),
        pic('衣柜1', d.wardrobes[0].shut, -585, 400, 300, { look: 'paper' }, [
          pic('开', d.wardrobes[0].open, 0, 0, 300, { look: 'bare', hidden: true }),
        ]),
        loot('绿帽子', -585, 390, 220, hidden),
        pic('衣柜2', d.wardrobes[1].shut, -268, 400, 300, { look: 'paper' }, [
          pic('开', d.lockedWardrobe, 0, 0, 300, { look: 'bare', hidden: true }),
          pic('开锁', d.openCasket, 0, 0, 300, { look: 'bare', hidden: true }),
        ]),
        loot('十全大补丸', -268, 420, 180, hidden),
        loot('画', 14, 580, 220),
        loot('青花瓷', 14, 304, 180),
        pic('地契', d.loot.地契, 490, 300, 210, { look: 'paper' }),
        answerArea('地契', 490, 300, 240, 190, hidden),
        states(
          '被子',
          { 盖着: drawn(d.quilt, 480, { look: 'paper' }), 掀开: drawn(d.quiltBack, 480, { look: 'paper' }) },
          430,
          310,
          480,
        ),
        node('被子x', { at: [430, 310], size: [500, 260] }),
        loot('高跟鞋', 590, 136, 210),
        // The three
        loot('药罐', 625, -220, 220),
        role('rolewdl', d.creditor, -530, -250, 560),
        role('rolepjl', d.wife, -50, -170, 640, { daiji_aizou: { does: 'beaten', mood: 'cry' } }, d.hairpin),
        role('rolexmq', d.lover, 300, -160, 660),
        pic('锤子', d.hammer, -180, -450, 200),
        // On the table
        loot('韭菜', -570, -730, 250),
        states(
          '生蚝',
          { 合: drawn(d.oysterShut, 250, { look: 'paper' }), 开: drawn(d.loot.生蚝, 250, { look: 'paper' }) },
          -285,
          -730,
          250,
        ),
        answerArea('生蚝', -285, -730, 250, 220, hidden),
        loot('枸杞', 0, -730, 240),
        loot('金碗筷', 280, -730, 240),
        states(
          '金砖',
          { 箱: drawn(d.strongbox, 260, { look: 'paper' }), 碎: drawn(d.brokenBox, 260, { look: 'paper' }) },
          565,
          -720,
          260,
        ),
        answerArea('金砖', 565, -720, 260, 220, hidden),
        pic('钥匙', d.key, 120, -520, 180, hidden),
        node('chuiziX', hidden, [actor('锤', puppet(d.blow, { newAnimation: 'chop' }), 130, 60, 300)]),
      ],
      above: [
        cards,
        pic('欠条', d.bill, -284, -504, 164, { look: 'paper', components: [use(Widget, { bottom: 22 })] }, [
          text('欠款', `${DEBT}`, 0, -30, { size: 36, color: C.red }, { components: [use(UIJumpText)] }),
        ]),
      ],
      values: { ...carded, font: ref('欠款') },
    }),
  },
  pictures: Object.fromEntries(
    Object.entries(d.loot).map(([key, art]) => [`imgw/${key}`, drawn(art, 80, { look: 'bare' })]),
  ),
  lines: Object.fromEntries(
    Object.values(answerMsg).map(([who, line, seconds]) => [line, [VOICES[who], line, seconds]]),
  ),
  sounds: ['成功', ['盒子碎', '地板碎裂']],
  cover: d.cover,
  answer: d.answer,
});
