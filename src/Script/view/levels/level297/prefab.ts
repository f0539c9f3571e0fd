/*
 * Lays out the visit as three scenes and gives the drawings the node names by which the script
 * finds them. What the player can reach at first is visible; the rest is in place but hidden until
 * the script turns it on. Names are the link between the parts: an answer is the prefix ANSWER and
 * a key of finds, and a find may also name the furniture that goes with it. Voices, sounds, cover
 * and the answer strip are put together here too, from the same data and drawings.
 */
import { type Art, C, photo, stool } from '#art/kit/index.ts';
import { bundle, type NodeOptions, node, overlay, pic, ref, spoken, states } from '#art/prefab/index.ts';
import { background, person, strip } from '#script/view/base/prefab.ts';
import { knockMark } from '#script/view/kinds/StoryScene/prefab.ts';
import { seenThrough, xray, xrayLevel } from '#script/view/kinds/Xray/prefab.ts';
import { ENOUGH, EXCUSE, finds, HELLO, PRAISE, WAITING } from './data.ts';
import {
  bathroom, bill, caller, chainsaw, client, closet, clown, drapes, dresser, dresses, flat, frontDoor, hall, head, lamp, lid,
  masseuse, nightstand, offal, openDoor, pills, prints, scrawl, secrets, sheeting, taunt, toolbox,
} from './drawings.ts'; // biome-ignore format: a list
import { Level_297 } from './script.ts';

const backdrop = { density: 0.6 } as const;
/**
 * For nodes that wait for a later moment. They are in the tree from the start, so the script can
 * look them up by name and only has to make them active.
 */
const later = { hidden: true };
/**
 * The names are typed as keys of secrets, so a misspelt item in the answer strip fails to compile.
 */
const seen = (...names: (keyof typeof secrets)[]) => names.map((name) => seenThrough(secrets[name]));
/**
 * Read from finds so that a changed line keeps its voice. The line of 皮鞭 maps to 'man'; a line of
 * 女人2 maps to 'woman', and so does a caption, whose speaker is null.
 */
const said = Object.values(finds).map(({ says }) => says);

/** Furniture to be seen through, before the lights fail and after. */
const furniture = (name: string, looks: Art, x: number, y: number, width: number, options: NodeOptions = {}) =>
  node(`切换${name}打开`, { at: [x, y], ...options }, [
    xray(`透视${name}1`, { looks }, 0, 0, width),
    xray(`透视${name}2`, { looks }, 0, 0, width, later),
  ]);

/**
 * Positions count from the middle of the place with y upwards. The order inside a scene is the
 * paint order, so answers listed after a piece of furniture lie over it. Nodes whose name begins
 * with 切换 hold two children, and state 1 is the second: the writing on the wall, the red lamp, or
 * the second copy of a piece of furniture. The script sets that state on them together when the
 * lights fail, so a new node with such a name needs a second child as well.
 */
export default bundle({
  prefabs: {
    'prefab/level': xrayLevel(Level_297, {
      width: 1700,
      counts: ['不对劲 ', 0],
      lens: { at: [120, -500], hidden: true },
      scene: [
        node('scene1', {}, [
          background('玄关', hall, undefined, backdrop),
          pic('开门', openDoor, 0, 50, 680, { look: 'bare', density: 0.6, hidden: true }),
          pic('点击门', frontDoor, 0, 50, 680, { look: 'bare', density: 0.6 }),
          pic('女人', caller, 70, -190, 560, later),
          knockMark(-150, 200),
        ]),
        node('scene2', later, [
          background('客厅', flat, undefined, backdrop),
          overlay('灯光A', '#3a0618', { opacity: 170 }),
          node('切换墙', {}, [node('净'), pic('字', scrawl, 480, 830, 440, { look: 'bare', turn: -8, hidden: true })]),
          states('切换灯', { 亮: lamp(C.yellow), 红: lamp(C.red) }, -95, 1215, 200, { density: 0.6 }),
          furniture('窗帘', drapes, -460, 600, 520),
          furniture('柜子', dresser, -50, 140, 520, later),
          furniture('衣柜', closet, 520, 330, 440, later),
          furniture('床头柜', nightstand, 570, -360, 300),
          xray('透视C血手印', { hides: prints }, -460, 590, 360, later),
          xray('透视C面具', secrets.面具, 130, 730, 240, later),
          xray('透视C雕像', secrets.雕像, -50, 425, 210),
          xray('透视C衣服', { hides: dresses }, -50, 140, 420, later),
          xray('透视C腰子', { hides: offal }, 520, 340, 340, later),
          xray('透视C安眠药', { hides: pills }, 570, -360, 260),
          xray('透视C皮鞭', secrets.皮鞭, -540, -220, 220),
          xray('透视C水费单', secrets.水费单, -520, -970, 240),
          xray('透视C头发', secrets.头发, 560, -900, 240, later),
          pic('凳子', stool(C.oak), -90, -750, 240, { look: 'paper' }),
          pic('点击女人', masseuse.as({ arms: ['reach', 'hip'], facing: 'left' }), 200, -430, 500),
          person('点击男人', client, -90, -820, { size: 1.7 }),
          person('点击女人2', masseuse, 130, -1230, {
            size: 1.7,
            hidden: true,
            moods: { 等着: { mood: 'thinking' }, 害怕: { mood: 'scared' } },
          }),
          node('说话', {}, [
            node('男人', { at: [-90, -460], size: [300, 660] }),
            node('女人2', { at: [130, -850], size: [300, 700] }),
          ]),
        ]),
        node('scene3', later, [
          background('卫生间', bathroom, undefined, backdrop),
          xray('透视塑料布', { looks: sheeting }, 320, 90, 700),
          xray('透视C人头', { hides: head }, 310, 130, 320),
          xray('透视C马桶', secrets.马桶, -520, -520, 340),
          xray('透视工具箱', { looks: toolbox }, 400, -900, 480),
          xray('透视C电锯', { hides: chainsaw }, 400, -950, 400),
          pic('小丑', clown, 0, -90, 1500, { density: 0.5, hidden: true }, [
            pic('挑衅', taunt, -370, -660, 620, { turn: -10 }),
          ]),
        ]),
      ],
      above: [
        node('eye', later, [
          pic('上', lid, 0, 1350, undefined, { look: 'bare', size: [2400, 1300] }),
          pic('下', lid, 0, -1350, undefined, { look: 'bare', size: [2400, 1300], angle: 180 }),
        ]),
      ],
      pages: { 水费单: pic('水费单', bill, 0, 0, 600, { look: 'paper', density: 1.2 }) },
      values: { eye: ref('eye') },
    }),
  },
  lines: {
    ...spoken('man', [PRAISE, EXCUSE]),
    ...spoken('woman', [HELLO, WAITING, ENOUGH]),
    ...Object.fromEntries(said.map(([who, line]) => [line, who === '男人' ? 'man' : 'woman'] as const)),
  },
  sounds: [['bgm2', '夜半'], ['bgm3', '音乐盒'], '敲门声', '开门', '成功', '电流声', '恐怖转场', '尖叫'],
  cover: photo('#5f7d78', [openDoor, 150, 150, 150], [caller, 164, 170, 130]),
  answer: strip(
    ['开门，用放大镜看并点：\n靠垫 雕像 信封 抽屉', ...seen('皮鞭', '雕像', '水费单'), pills],
    ['垃圾桶、矮柜；停电后\n衣柜、画像、窗帘', ...seen('头发'), dresses, offal, ...seen('面具'), prints],
    ['马桶、工具箱、塑料布\n最后点小丑', ...seen('马桶'), toolbox, sheeting, clown],
  ),
});
