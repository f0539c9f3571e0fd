/*
 * Assembles the level: it joins the chapters in data.ts to the pictures in drawings.ts and hands
 * both, with the level class, to `clueStory`. Names are the link between the files. Clue and role
 * names must match those in data.ts, and script.ts looks parts up by the names given here, so a
 * rename has to be made in all three.
 */
import { C, card, deadTree, emoji, lit, tag } from '#art/kit/index.ts';
import { bundle, pic, spoken, states, text } from '#art/prefab/index.ts';
import { chapter, clueStory, voices } from '#script/view/kinds/StoryScene/clues/prefab.ts';
import { story } from './data.ts';
import * as d from './drawings.ts';
import { Level_317 } from './script.ts';

/**
 * Shown for the clue of the same name. The clue counts when this page is closed, not when the
 * paper is touched.
 */
const newsPage = pic('报纸', card(), 0, 0, undefined, { size: [640, 820], color: '#f1ead8', look: 'paper' }, [
  text('名', '深夜快报', 0, 318, { size: 110 }),
  text('题', '第七名男子失踪', 0, 180, { size: 74, color: C.red }),
  pic('照片', d.portrait, -150, -50, 250, { density: 1, look: 'bare' }),
  text('文', '均为深夜独行\n均为男性\n现场留有\n红色长指甲', 138, -52, { size: 46, font: 'text' }),
  text('注', '晚归的男士，请结伴而行', 0, -290, { size: 40, font: 'text' }),
]);
/**
 * `下场` shows how the story ends for him if he relies on the certificate, which is the choice that
 * makes script.ts restart the level.
 */
const certificatePage = pic('单身证明', card(), 0, 0, undefined, { size: [640, 740], look: 'paper' }, [
  text('名', '单身证明', 0, 270, { size: 100, color: C.red }),
  text('文', '兹证明本人单身二十八年\n至今未见好转', 0, 140, { size: 40, font: 'text' }),
  pic('下场', d.doomed, 0, -120, 580, { density: 1.5, look: 'bare' }),
  pic('章', tag('驱魔无效', C.red), 150, 10, 240, { turn: -8 }),
]);
/**
 * Belongs to no clue: script.ts opens it at the end of the story, unless he took the certificate,
 * and closing it wins the level.
 */
const lastPage = pic('通关', card(), 0, 0, undefined, { size: [680, 800], look: 'paper' }, [
  pic('照片', d.saved, 0, 64, 628, { density: 1.5, look: 'bare' }),
  text('字', '读书，真的能保命', 0, -322, { size: 70, color: C.wine }),
]);

/**
 * A clue is placed in one of three ways: on a role's face, as one picture with position and size,
 * or as a list of pictures, as for `指甲`, whose two entries answer to its two `twins` in data.ts.
 * `驱魔秘籍` starts hidden, since opening the bin is what shows it. The states `关` and `开` are named
 * in script.ts as well.
 */
export default bundle({
  prefabs: {
    'prefab/level': clueStory(Level_317, {
      pages: { 报纸: newsPage, 单身证明: certificatePage, 通关: lastPage },
      chapters: [
        chapter(story[0], {
          place: d.street,
          people: {
            男人: { who: d.stalker, x: -330, ground: -760 },
            女人: { who: d.stalked, x: 350, ground: -800 },
          },
          clues: {
            害怕1: { face: '女人' },
            绳子: [emoji('knot'), -250, -500, 190],
            阴笑: { face: '男人' },
            报纸: [d.news, 20, -970, 280, { turn: -8 }],
          },
        }),
        chapter(story[1], {
          place: d.wilds,
          back: [pic('枯树', lit(deadTree(), 'moonlight'), 560, 30, 560, { look: 'bare' })],
          people: {
            女人: { who: d.haunter, x: -380, ground: -760 },
            男人: { who: d.haunted, x: 450, ground: -800 },
          },
          clues: {
            害怕2: { face: '男人' },
            指甲: [
              [d.claws, -600, -500, 180, { look: 'bare' }],
              [d.claws, -160, -500, 180, { look: 'bare' }],
            ],
            衣服: [d.clothes, -60, -940, 380],
            告示牌: [d.board, 30, -200, 400],
          },
        }),
        chapter(story[2], {
          place: d.street,
          back: [states('垃圾桶', { 关: d.bin(false), 开: d.bin(true) }, 45, -500, 350)],
          people: {
            男人: { who: d.hunter, x: -340, ground: -740 },
            女人: { who: d.hunted, x: 400, ground: -760 },
          },
          clues: {
            害怕3: { face: '女人' },
            旋风腿: [d.whirl, -340, -720, 420],
            驱魔秘籍: [d.book, 45, -180, 180, { hidden: true }],
            单身证明: [d.certificate, 120, -960, 190, { turn: 14 }],
            兴奋: { face: '男人' },
          },
        }),
      ],
    }),
  },
  lines: {
    ...voices(story, { 男人: 'man', 女人: 'woman' }),
    ...spoken(
      'narrator',
      story.map(({ opening }) => opening),
    ),
  },
  sounds: [['bgm', '偷偷摸摸'], '成功', '咀嚼声'],
  texts: { title: '女鬼' },
  cover: d.cover,
  answer: d.answer,
});
