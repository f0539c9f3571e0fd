import { bundle, pic } from '#art/prefab/index.ts';
import { type ChapterScene, chapter, clueStory, solution, voices } from '#script/view/kinds/StoryScene/clues/prefab.ts';
import { story } from './data.ts';
import * as d from './drawings.ts';
import { Level_324 } from './script.ts';

const bare = { look: 'bare' } as const;
/** In a face: the eyes are found first, and whatever else of the head after them. */
const EYES = [150, 178, 130, 62] as const;
const HEAD = [150, 150, 170, 180] as const;

const scenes = [
  {
    place: d.hall,
    people: {
      女佣: { who: d.beaten, x: -370, ground: -1000, size: 2.3 },
      女主: { who: d.scolding, x: 370, ground: -1000, size: 2.3 },
    },
    clues: {
      伤痕: [
        { on: '女佣', box: [116, 196, 80] },
        { on: '女佣', box: [62, 262, 80] },
        { on: '女佣', box: [238, 262, 80] },
      ],
      怀孕: [
        { on: '女佣', box: [150, 336, 110] },
        { on: '女主', box: [150, 336, 110] },
      ],
    },
  },
  {
    place: d.ward,
    people: {
      女佣: { who: d.plotting, x: -400, ground: -560, size: 1.7 },
      女主: { who: d.dying, x: 400, ground: -560, size: 1.7 },
      婴儿: { who: d.babies, x: 0, ground: -1140, size: 2.1 },
    },
    props: {
      左床: [d.quilt('#a9c4dc'), -400, -480, 520],
      右床: [d.quilt('#f0d5dc', d.stained), 400, -480, 520],
      摇篮: [d.cots, 0, -1025, 840],
    },
    clues: {
      头发: [
        { on: '婴儿', box: [90, 100, 120] },
        { on: '婴儿', box: [290, 100, 120] },
      ],
      若有所思: { look: '女佣' },
      难产: { there: [400, -240, 340, 560] },
      日期: [
        [d.dateTag('女佣之子'), -220, -1020, 270, bare],
        [d.dateTag('夫人之女'), 220, -1020, 270, bare],
      ],
    },
  },
  {
    place: d.garden,
    people: {
      女主: { who: d.lateMistress, x: -470, ground: 40, size: 1.35, look: 'bare' },
      女佣: { who: d.proudMother, x: -550, ground: -860, size: 1.6 },
      男主: { who: d.smitten, x: -90, ground: -1130, size: 2.3 },
      小女佣: { who: d.bashful, x: 400, ground: -1130, size: 2.3 },
    },
    clues: {
      男眼神: { look: '男主', box: EYES },
      男头发: { on: '男主', box: [150, 120, 170, 120] },
      女眼神: { look: '小女佣', box: EYES },
      女脸: { on: '小女佣', box: HEAD },
      女伤: { on: '小女佣', box: [234, 300, 84] },
      女主: { there: [-470, 260, 400, 460] },
    },
  },
  {
    place: d.wake,
    people: {
      女佣: { who: d.sniggering, x: -490, ground: -1020, size: 1.9 },
      小女佣: { who: d.lilysSpirit, x: 500, ground: -780, size: 1.8 },
      男主: { who: d.mourner, x: 20, ground: -1130, size: 2.1 },
    },
    clues: { 遗照: [d.lilysPortrait, 0, 300, 400, bare], 伤心: { look: '男主' }, 偷笑: { look: '女佣' } },
  },
  {
    place: d.shrine,
    people: {
      女佣: { who: d.maidsSpirit, x: -500, ground: -1100, size: 1.8 },
      小女佣: { who: d.lilyAtRest, x: 500, ground: -860, size: 1.7 },
      男主: { who: d.avenger, x: -10, ground: -1130, size: 2.1 },
    },
    clues: {
      珍藏: [d.keepsake, -10, -830, 230, { ...bare, turn: -6 }],
      照片: [d.maidsPortrait, -420, 90, 280, bare],
      牌匾: [d.motto, -120, 410, 600, { ...bare, turn: -7 }],
    },
    front: [
      pic('珍藏A', d.keepsakeNear, 450, -880, 480, { look: 'paper', turn: 6, hidden: true }),
      pic('照片A', d.confession, -420, -210, 560, { look: 'paper', turn: -4, hidden: true }),
    ],
  },
] as const satisfies readonly ChapterScene[];

export default bundle({
  severalScenes: true,
  prefabs: {
    'prefab/level': clueStory(Level_324, {
      counts: 'text',
      narrated: true,
      density: 0.78,
      tags: d.tags,
      chapters: story.map((table, i) => chapter(table, { ...scenes[i], density: 0.55 } as ChapterScene)),
    }),
  },
  lines: voices(story, { 女主: 'wife', 女佣: 'woman', 男主: 'scholar' }),
  sounds: [['bgm', '伤心'], '成功'],
  cover: d.cover,
  answer: solution(story, scenes),
});
