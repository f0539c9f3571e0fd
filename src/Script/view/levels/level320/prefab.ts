/*
 * Builds the level page from five clue scenes, pairing each table of story with the scene at the
 * same index, so the two lists must keep the same order. The third and fifth scenes share four
 * standing spots, the desk and the pen, and changing one of those constants alters both. Two
 * pictures start hidden because Level_320 brings them up itself: 多年以后 between the fourth and fifth
 * chapters, 报应 after the last.
 */
import { bundle, pic } from '#art/prefab/index.ts';
import {
  type ChapterScene,
  chapter,
  clueStory,
  pointOn,
  solution,
  voices,
} from '#script/view/kinds/StoryScene/clues/prefab.ts';
import { story } from './data.ts';
import * as d from './drawings.ts';
import { Level_320 } from './script.ts';

/** Where they stand in the office, then and years later. */
const atDesk = { x: -470, ground: -400, size: 1.8 };
const inMiddle = { x: 0, ground: -510, size: 1.75 };
const atDoor = { x: 515, ground: -660, size: 1.85 };
/**
 * The pen has its own position, not one relative to this spot, so moving the figure means moving
 * the pen and the two clues at 170, -830 as well.
 */
const passedOver = { x: -40, ground: -1340, size: 2 };
const pen = [d.snappedPen, 170, -830, 330] as const;
const desk = [d.desk('#8a5a44', 560, 300), -460, -400, 560] as const;
/**
 * The fourth scene uses this twice: as a figure and, through pointOn, to put the watch at 66, 256
 * on him. The 手表 clue repeats 66, 256 in its box, so the numbers must change together.
 */
const husband = { who: d.husband, x: 470, ground: -980, size: 2.1 };

/**
 * In a clue, look names a person of the same scene, on with box marks a place on such a person,
 * there marks a place in the scene, and a tuple brings its own drawing. The look: 'bare' inside a
 * tuple is a picture option, not a person. A clue may have two places, as 手表 does.
 */
const scenes = [
  {
    place: d.interviewRoom,
    people: {
      女人: { who: d.interviewer, x: 350, ground: -760, size: 2.2 },
      男人: { who: d.applicant, x: -470, ground: -1080, size: 2.3 },
    },
    props: { 桌子: [d.interviewDesk, 340, -700, 760], 上半身: [d.leaning, 350, -265, 660] },
    clues: { 女的眼神: { look: '女人' }, 男的眼神: { look: '男人' }, 求职信: [d.letter, -130, -700, 280, { turn: 8 }] },
  },
  {
    place: d.ballroom,
    people: {
      女领导: { who: d.jealous, x: -490, ground: -960, size: 2.2 },
      男职员: { who: d.kisser, x: -50, ground: -960, size: 2.2 },
      女老板: { who: d.kissed, x: 390, ground: -960, size: 2.2 },
    },
    clues: {
      牵着的手: { on: '男职员', box: [50, 298, 100] },
      亲吻的手: { on: '女老板', box: [-8, 216, 110] },
      女老板的眼神: { look: '女老板' },
      上司吃醋的表情: { look: '女领导' },
    },
  },
  {
    place: d.openOffice,
    people: {
      男职员: { who: d.manager, ...atDesk },
      女老板: { who: d.mother, ...inMiddle },
      女儿: { who: d.newcomer, ...atDoor },
      女领导: { who: d.dropped, ...passedOver },
    },
    props: { 桌子: desk, 女上司手: pen },
    clues: {
      捏碎的笔: { there: [170, -830, 290] },
      男人看女儿的眼神: { look: '男职员' },
      男人桌上的职务牌: [d.nameplate('总经理'), -470, -260, 340, { look: 'bare' }],
      女儿的表情: { look: '女儿' },
    },
  },
  {
    place: d.villa,
    people: { 女儿: { who: d.wife, x: -10, ground: -1020, size: 2.1 }, 男职员: husband },
    props: {
      相框: [d.portrait, -440, 230, 460],
      襁褓: [d.baby, -10, -730, 330],
      男人手: [d.watch, ...pointOn(husband, 66, 256), 110],
    },
    clues: {
      手表: [{ on: '男职员', box: [66, 256, 86] }, { there: [-310, 120, 180] }],
      遗照: { there: [-450, 250, 400, 440] },
      孩子: { there: [-10, -730, 330, 220] },
      老鼠药: [d.poison, -320, -190, 170, { look: 'bare' }],
    },
  },
  {
    place: d.laterOffice,
    people: {
      女员工: { who: d.successor, ...atDesk },
      男职员: { who: d.boss, ...inMiddle },
      儿子: { who: d.son, ...atDoor },
      男主管: { who: d.foreman, ...passedOver },
    },
    props: { 桌子: desk, 职务牌: [d.nameplate('总经理'), -470, -280, 300], 主管手: pen },
    clues: {
      女职员的手表: [
        { on: '女员工', box: [66, 256, 96] },
        { on: '男职员', box: [244, 302, 96] },
      ],
      老板看女员工的眼神: { look: '男职员' },
      女员工看儿子的眼神: { look: '女员工' },
      男主管捏碎的笔: { there: [170, -830, 290] },
      儿子看女员工的眼神: { look: '儿子' },
    },
    front: [pic('报应', d.plan, -170, 460, 640, { look: 'bare', hidden: true })],
  },
] as const satisfies readonly ChapterScene[];

export default bundle({
  severalScenes: true,
  prefabs: {
    'prefab/level': clueStory(Level_320, {
      counts: 'text',
      narrated: true,
      density: 0.78,
      chapters: story.map((table, i) =>
        chapter(table, { ...scenes[i], nameplates: true, density: 0.55 } as ChapterScene),
      ),
      over: [pic('多年以后', d.yearsLater, 0, 40, 520, { look: 'bare', hidden: true, density: 1 })],
    }),
  },
  lines: voices(story, { 女人: 'woman', 男职员: 'scholar', 女儿: 'beauty', 儿子: 'lad' }),
  sounds: [['bgm', '侦探'], '成功'],
  cover: d.cover,
  answer: solution(story, scenes),
});
