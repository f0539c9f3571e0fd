/*
 * Assembles the level from the story's texts, the drawings and the script: each chapter of data.ts
 * is paired by index with a scene that says where its people, clues and front pieces go. The
 * Chinese node names are the contract with script.ts, which finds the door, the close-ups, the
 * leak and the buttons by them. Clue names must equal the keys in data.ts. Spoken lines are listed
 * under the very text that the script shows as a caption, so a reworded caption needs its line
 * reworded too.
 */
import { C, key } from '#art/kit/index.ts';
import { type Art, bundle, button, limitSeconds, node, overlay, pic, ref, spoken, use } from '#art/prefab/index.ts';
import { Widget } from '#engine';
import { Wobble } from '#script/control/widgets/motion/Wobble.ts';
import { type ChapterScene, chapter, clueStory, solution, voices } from '#script/view/kinds/StoryScene/clues/prefab.ts';
import { story } from './data.ts';
import * as d from './drawings.ts';
import { Level_319 } from './script.ts';

const bare = { look: 'bare' } as const;
/**
 * The knocker comes second and so lies on top of the landing. All three scenes use these two
 * names, which lets one `knock` in the script serve every door.
 */
const shut = (landing: Art) => [
  pic('前景', landing, 0, 0, undefined, { ...bare, density: 0.46 }),
  pic('敲门', d.knocker, 0, 20, 380, { ...bare, components: [use(Wobble, { turn: 4, seconds: 0.9 })] }),
];
/**
 * Hidden until the script's `scare` pops it up by name.
 */
const near = (name: string, face: Art) => pic(name, face, 0, 0, 1600, { ...bare, hidden: true, density: 0.4 });
/**
 * With x at -175 and 175 and a width of 300, the two buttons leave 50 between them and fit a row
 * 700 wide.
 */
const choice = (name: string, label: string, color: string, x: number) =>
  button(name, key(color), x, 0, undefined, { size: [300, 116], label, labelLook: { size: 54 } });

/**
 * In the first scene the order of `front` matters: its own `hei` lies above the flat but below the
 * close-up, so the granny's face shows against the dark. The names under `moods` are those the
 * script passes to `playClip`, and an empty entry keeps the doll as drawn. 碗筷 has two places
 * because data.ts declares it as twins.
 */
const scenes = [
  {
    place: d.grannysFlat,
    people: {
      老人: {
        who: d.granny,
        x: 350,
        ground: -1040,
        size: 2.2,
        moods: { 站着: {}, daiji_fengnv: { mood: 'furious', arms: ['hip', 'fist'] } },
      },
    },
    clues: {
      刀: [d.knife, -560, -510, 240, bare],
      锯子: [d.saw, -480, 220, 420, { ...bare, turn: 20 }],
      绳子: [d.rope, 590, 330, 190, bare],
      灯泡: [d.bulb, -130, 450, 260, bare],
      绞肉机: [d.grinder, -210, -480, 330, bare],
    },
    front: [shut(d.doors[0]), overlay('hei', undefined, { components: [] }), near('老人特写', d.grannyNear)],
  },
  {
    place: d.kitchen,
    people: {
      美女: {
        who: d.beauty,
        x: 380,
        ground: -1040,
        size: 2.1,
        moods: { 站着: {}, daiji_shengqi: { mood: 'sulky', arms: ['cross', 'cross'] }, 高兴: { mood: 'happy' } },
      },
    },
    props: { 漏水: [d.leak, -100, -540, 420] },
    clues: {
      安眠药: [d.pills, 570, 425, 170, bare],
      水费单: [d.bill, -560, 190, 200, { ...bare, turn: -5 }],
      污渍: [d.smear, -100, -930, 440, bare],
      扳手: [d.wrench, -560, -690, 260, bare],
      手印: [d.prints, -550, -170, 260, bare],
    },
    front: shut(d.doors[1]),
  },
  {
    place: d.parlour,
    people: { 淑女: { who: d.lady, x: 380, ground: -1040, size: 2.1 } },
    clues: {
      筋膜枪: [d.massager, -480, -84, 284, bare],
      蜡烛: [d.candles, -310, 295, 200, bare],
      骨灰盒: [d.urn, -560, 285, 260, bare],
      皮鞋: [d.shoes, -330, -990, 520, bare],
      碗筷: [
        [d.place, -520, -500, 190, bare],
        [d.place, -160, -500, 190, bare],
      ],
    },
    front: [shut(d.doors[2]), near('淑女特写', d.ladyNear)],
  },
] as const satisfies readonly ChapterScene[];

/**
 * The row of buttons starts hidden, and the script shows it when a chapter is complete. `hei` is
 * bound here to the overlay of the whole level, not to the one inside the first scene. 老人笑 is a
 * laugh played by name, so its key differs from its words.
 */
export default bundle({
  severalScenes: true,
  prefabs: {
    'prefab/level': clueStory(Level_319, {
      chapters: story.map((table, i) => chapter(table, { ...scenes[i], density: 0.53 } as ChapterScene)),
      density: 0.78,
      values: { hei: ref('level/hei') },
      pages: {
        手机: pic('手机', d.orders, 0, -14, 500, { ...bare, density: 1.25 }),
        水费单: pic('水费单', d.billPage, 0, 0, 620, { ...bare, density: 1.25 }),
        报纸: pic('报纸', d.news, 0, -40, 640, { ...bare, density: 1.25 }),
      },
      above: [
        node('btns', { size: [700, 116], at: [0, -370], hidden: true, components: [use(Widget, { bottom: 240 })] }, [
          choice('选择A', '帮助', C.jade, -175),
          choice('选择B', '不帮助', C.orange, 175),
        ]),
      ],
    }),
  },
  lines: limitSeconds(
    {
      ...voices(story, { 老人: 'granny', 美女: 'woman', 淑女: 'beauty' }),
      ...spoken('lad', ['再送三单就下班啦！', ...story.map(({ opening }) => opening), '老婆，那天多亏了有你。']),
      ...spoken('woman', ['谢谢帅哥！', '哼！小气鬼！', '住手！你要干嘛？']),
      '待会就给你差评！': 'granny',
      老人笑: ['granny', '呵呵呵呵！'],
      '你给我进来！': 'beauty',
    },
    2,
  ),
  sounds: [['bgm', '夜半'], '成功', '敲门声', '开门声', '跑步声', '恐怖转场', '惨叫声', '打斗声'],
  cover: d.cover,
  answer: solution(story, scenes, ['敲门，找齐后选“不帮助”', '敲门，找齐后选“帮助”', '敲门，找齐后选“不帮助”']),
});
