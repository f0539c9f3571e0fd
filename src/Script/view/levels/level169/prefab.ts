/*
 * Builds the chat screen: a scrolling list between a top bar and a keyboard, followed by hidden
 * templates. Level_169 receives the nodes through refs, copies one key per glyph into touchNode
 * and one bubble per message into content, and fills the bubbles from faces and fonts by name.
 * Every character of an answer must therefore be in chat.Font, or it can't be typed. The keyboard
 * is sized for 21 glyphs: seven keys of 98 with gaps of 6 take 722 across, and three rows with
 * gaps of 8 take 310.
 */
import { type Art, C, card, emoji, flip, key, button as pill, slot } from '#art/kit/index.ts';
import { bundle, button, jsonFile, node, pic, ref, text, use } from '#art/prefab/index.ts';
import { Layout, Mask, ScrollView, TouchBlocker, Widget } from '#engine';
import { tiled } from '#script/control/widgets/parts/prefab.ts';
import { SafeWidget } from '#script/control/widgets/parts/SafeWidget.ts';
import { TesselButton } from '#script/control/widgets/TesselButton.ts';
import { countdown, countdownRefs, levelRoot } from '#script/view/base/prefab.ts';
import { chat, faces } from './data.ts';
import * as d from './drawings.ts';
import { Level_169 } from './script.ts';

const bare = { look: 'bare' } as const;
/**
 * Spread into the options of the two wide buttons and of fontBtn; the script copies fontBtn for
 * each glyph, so the keys of the keyboard come from a template that has this component.
 */
const clicking = { components: [use(TesselButton)] };
/**
 * In a bubble the pictures are 108 wide with gaps of 6 and the boxes 90 with gaps of 24. Both rows
 * thus step by 114, and each box stands under its picture as long as a quest and its answer are
 * equally long.
 */
const row = (name: string, x: number, y: number, gapX: number) =>
  node(name, { at: [x, y], components: [use(Layout, { gapX, fit: true })] });
/** `side` is -1 for the left one. */
const bubble = (name: string, side: number, who: Art, balloon: Art) =>
  node(name, { size: [750, 270], hidden: true }, [
    pic('头像', who, side * 304, 80, 110),
    pic('泡', balloon, side * -22, 0, 520, { look: 'paper', density: 1 }),
    row('box', side * -32, 54, 6),
    row('group', side * -32, -80, 24),
  ]);
/**
 * Each face is named by its sound, which is how a message's quest finds it. Its badge must keep
 * the name Circle, since the hint searches the chat for nodes of that name and shows them.
 */
const library = Object.entries(faces).map(([sound, name]) =>
  pic(sound, emoji(name), 0, 0, 108, bare, [pic('Circle', d.reading(sound), 36, 44, 50, { ...bare, hidden: true })]),
);
/**
 * The content starts with no height and grows with its bubbles: two of 270 with a gap of 22, plus
 * 110 above and 64 below, make 736.
 */
const list = use(Layout, { kind: 'column', fit: true, top: 110, bottom: 64, gapY: 22 });
/**
 * The keys are the script's fields and the refs name nodes of the prefab below, so a renamed node
 * needs its ref changed as well. The messages arrive as a JSON file; the script imports just their
 * type.
 */
const level = use(Level_169, {
  ...countdownRefs,
  ziJson: jsonFile('json/levelData', chat),
  touchNode: ref('touchNode'), deleteBtn: ref('deleteBtn'), submitBtn: ref('submitBtn'), scrollView: ref('scrollView'),
  content: ref('content'), faces: ref('faces'), fonts: ref('fonts'), menuItem1: ref('menuItem1'), menuItem2: ref('menuItem2'),
  fontBtn: ref('fontBtn'), fontBox: ref('fontBox'),
}); // biome-ignore format: a table

export default bundle({
  prefabs: {
    'prefab/level': levelRoot(
      [level],
      [
        tiled('壁纸', d.wallpaper),
        pic('空地', d.clearing, 0, -108, 340, bare),
        pic('存钱罐', d.piggyBank, 0, -108, 200, { ...bare, opacity: 110 }),
        node(
          'scrollView',
          {
            size: [750, 600],
            anchor: [0.5, 1],
            components: [
              use(Widget, { top: 290, bottom: 430 }),
              use(Mask),
              use(ScrollView, { content: ref('content') }),
            ],
          },
          [node('content', { size: [750, 0], anchor: [0.5, 1], components: [list] })],
        ),
        node('顶栏', { size: [750, 300], components: [use(SafeWidget, { top: 0 }), use(TouchBlocker)] }, [
          pic('底', card(60, 60, '#5f58a0'), 0, 100, undefined, { ...bare, size: [2400, 500] }),
          text('备注', '三年没联系的老同学（爱发谐音梗）', 0, -114, { size: 32, font: 'text', color: C.white }),
        ]),
        node('键盘', { size: [750, 440], components: [use(SafeWidget, { bottom: 0 }), use(TouchBlocker)] }, [
          pic('底', card(60, 60, '#b7bfd6'), 0, -80, undefined, { ...bare, size: [2400, 600] }),
          node('touchNode', {
            at: [0, 52],
            size: [722, 310],
            components: [use(Layout, { kind: 'grid', gapX: 6, gapY: 8 })],
          }),
          button('deleteBtn', pill(C.orange, 260, 90), -220, -162, 260, { label: '删除', ...clicking }),
          button('submitBtn', pill(C.jade, 420, 90), 140, -162, 420, { label: '提交', ...clicking }),
        ]),
        countdown(-80, '+90秒'),
        node('faces', { hidden: true }, library),
        node(
          'fonts',
          { hidden: true },
          chat.Font.map((glyph) => text(glyph, glyph, 0, 4, { size: 56, font: 'text' })),
        ),
        bubble('menuItem1', -1, d.borrower, d.balloon(C.white)),
        bubble('menuItem2', 1, d.lender, flip(d.balloon('#ffe9a8'))),
        button('fontBtn', key(), 0, 0, undefined, { ...bare, size: [98, 98], hidden: true, ...clicking }),
        pic('fontBox', slot(90, 90, C.mist), 0, 0, 90, { ...bare, hidden: true }),
      ],
    ),
  },
  lines: Object.fromEntries(chat.Data.map(({ type, answer }) => [answer.join(''), type === 'A' ? 'lad' : 'man'])),
  cover: d.cover,
  answer: d.solution,
});
