/** The safe and the locked phone, and what else a hammer meets on the way to them. */
import {
  type Art,
  art,
  C,
  dark,
  emoji,
  key,
  light,
  line,
  many,
  mix,
  oval,
  path,
  rect,
  repaint,
  word,
} from '#art/kit/index.ts';
import { type BundleOptions, type Child, type NodeSpec, node, overlay, pic, text, use } from '#art/prefab/index.ts';
import { TouchBlocker } from '#engine';
import { looks } from '../../FindPicture/prefab.ts';
import { BLOW_SOUNDS } from '../parts/prefab.ts';

type Sounds = NonNullable<BundleOptions['sounds']>;
/** What every `SafeDebt` plays. */
export const SAFE_SOUNDS: Sounds = [...BLOW_SOUNDS, '砸墙', ['砸玻璃', '破碎'], '点击按键', '扫描', '开门'];

// ---- In the picture

/** What a blow may knock out of him. */
export const goldTooth = repaint(emoji('tooth'), (color) => (color > '#e' ? C.yellow : C.amber));

/** A thing that is whole at first, by its middle. */
export const breakable = (
  name: string,
  [whole, broken]: readonly [Art, Art],
  x: number,
  y: number,
  width: number,
  children: readonly Child[] = [],
): NodeSpec => looks(name, { 好: whole, 碎: broken }, x, y, width, children);

const ingot = (x: number): string =>
  path(`M${x + 14} 4h84l14 56H${x}z`, C.amber) + rect(x + 22, 12, 68, 12, '#ffe9a8', 6);
/** Gold for that hole. */
export const goldBricks = (): NodeSpec =>
  pic('金砖', art(232, 64, ingot(0) + ingot(120)), 0, -54, 232, { look: 'bare' });

/** The door of a safe in a wall. */
export const safeDoor = art(
  240,
  240,
  rect(0, 0, 240, 240, '#6d7686', 16) +
    rect(18, 18, 204, 204, '#9aa4b6', 10) +
    oval(78, 120, 42, 42, C.silver) +
    line('M78 90V150M48 120H108', '#6d7686', 11) +
    rect(138, 58, 68, 30, C.leaf, 5) +
    many(9, (i) => rect(138 + (i % 3) * 24, 100 + Math.floor(i / 3) * 28, 20, 22, C.white, 4)),
);
const niche = art(240, 240, rect(0, 0, 240, 240, '#6d7686', 16) + rect(18, 18, 204, 204, C.night, 10));
/** The safe with what it holds, and the piece of wall before it if there is one. */
export const wallSafe = (x: number, y: number, holds: Child, wall?: Art): Child[] => [
  node('墙洞', {}, [pic('柜膛', niche, x, y, 236, { look: 'bare' })]),
  holds,
  pic('保险柜', safeDoor, x, y, 240, { look: 'bare', hidden: !!wall }),
  wall ? pic('墙壁', wall, x, y, 300, { look: 'bare' }) : null,
];

/** The note with a code. */
export const slip = (code: string): Art =>
  mix(
    200,
    150,
    path('M0 0H200V120L170 150H0z', '#fff27a'),
    path('M200 120L170 150V120z', dark(0.2)),
    [word('密码', { size: 40, font: 'text' }), 100, 34],
    [word(code, { size: 76, font: 'digits', color: C.wine }), 100, 96, 176],
  );
export const note = (code: string, x: number, y: number, name = '纸条'): NodeSpec =>
  pic(name, slip(code), x, y, 190, { look: 'paper', hidden: true, turn: -6 });

// ---- Over the screen

const covering = (name: string, backdrop: string, children: readonly Child[]): NodeSpec =>
  node(name, { size: [2400, 2400], hidden: true, components: [use(TouchBlocker)] }, [
    overlay(backdrop, C.night, { hidden: false, opacity: 190 }),
    text('收起', '点旁边收起', 0, -540, { size: 34, font: 'text', color: C.white }),
    ...children,
  ]);
/** A tap between two keys is none on the backdrop. */
const solid = { look: 'bare', density: 1.25, components: [use(TouchBlocker)] } as const;

const punchCase = mix(
  660,
  760,
  rect(0, 0, 660, 760, '#3d4658', 40),
  rect(14, 14, 632, 722, '#8a94a6', 30),
  rect(50, 50, 560, 140, '#3d4658', 18),
  rect(62, 62, 536, 116, '#c9f0b4', 10),
);
const fingerPad = art(
  130,
  240,
  rect(0, 0, 130, 240, '#3d4658', 22) +
    rect(12, 12, 106, 216, '#123d3a', 14) +
    many(4, (i) =>
      oval(65, 120, 10 + i * 12, 20 + i * 18, 'none', {
        stroke: '#4dffb0',
        'stroke-width': 5,
        'stroke-dasharray': '70 12',
      }),
    ),
);
const CAPS: Record<string, readonly [words: string, color: string]> = {
  esc: ['清除', C.pink],
  ok: ['确定', C.leaf],
};
/** Looks like no key, and is none: it only takes the touch. */
const grille = art(
  126,
  116,
  line(
    many(5, (i) => `M16 ${18 + i * 20}H110`),
    '#5d677a',
    9,
  ),
);
function punchKey(name: string, i: number): NodeSpec {
  const [words, color] = CAPS[name] ?? [name, C.white];
  const [x, y] = [-215 + (i % 3) * 140, 110 - Math.floor(i / 3) * 128];
  const look = name in CAPS ? ({ size: 42 } as const) : ({ size: 68, font: 'digits' } as const);
  return pic(name, key(color, 126, 116), x, y, 126, { look: 'bare', density: 1.25 }, [
    text('字', words, 0, 6, { ...look, color: C.ink }),
  ]);
}
/** The overlay of a `KeypadSafe`. */
export const punchClock = (): NodeSpec =>
  covering('打卡机', 'eventNode', [
    pic('打卡机按键', punchCase, 0, 0, 660, solid, [
      ...[...'123456789', 'esc', '0', 'ok'].map(punchKey),
      pic('shang', grille, 215, 110, 126, { look: 'bare' }),
      text('文本', '', 0, 262, { size: 88, font: 'text', color: '#1f4d2b' }),
      pic('指纹', fingerPad, 215, -86, 130, { look: 'bare', density: 1.25 }),
      text('铭牌', '输入\n四位密码', 215, -274, { size: 30, font: 'text', color: C.white }),
    ]),
  ]);

/** A phone, with a screen of that colour. */
export const handset = (screen: string, ...shows: Parameters<typeof mix>[2][]): Art =>
  mix(
    520,
    940,
    rect(0, 0, 520, 940, C.ink, 56),
    rect(18, 18, 484, 904, screen, 42),
    rect(190, 34, 140, 26, C.ink, 13),
    ...shows,
  );
function phoneKey(name: string, i: number): NodeSpec {
  const at = [-150 + (i % 3) * 150, 80 - Math.floor(i / 3) * 138] as const;
  if (name.length > 1)
    return node(name, { at, size: [140, 120] }, [text('字', name, 0, 0, { size: 32, font: 'text', color: C.white })]);
  return pic(name, art(122, 122, oval(61, 61, 60, 60, light(0.22))), ...at, 122, { look: 'bare' }, [
    text('字', name, 0, 2, { size: 64, font: 'digits', color: C.white }),
  ]);
}
/** The overlay of a `PhoneLock`, and what the phone shows once it is open. */
export const lockedPhone = (open: Art): NodeSpec =>
  covering('聊天界面', '蒙版', [
    pic('手机锁着', handset(C.navy, rect(110, 190, 300, 100, light(0.14), 20)), 0, 0, 520, solid, [
      node('按键', {}, [...'123456789', '紧急情况', '0', '取消'].map(phoneKey)),
      node(
        '提示',
        { at: [0, 340] },
        ['请输入密码', '密码错误，请重试', '正在输入……'].map((words, i) =>
          text(`${i}态`, words, 0, 0, { size: 40, font: 'text', color: i === 1 ? C.pink : C.white }, { hidden: i > 0 }),
        ),
      ),
      node('界面', { at: [0, 232] }, [text('输入文本', '', 0, 0, { size: 76, font: 'digits', color: C.white })]),
    ]),
    pic('手机开', open, 0, 0, 520, { ...solid, hidden: true }),
  ]);
