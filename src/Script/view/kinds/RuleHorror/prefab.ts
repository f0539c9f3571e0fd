import { C, card, emoji, focus, key, light, line, mix, oval, rect, round, word } from '#art/kit/index.ts';
import { type NodeSpec, node, pic, text, use } from '#art/prefab/index.ts';
import { inRows } from '#engine';
import { Wobble } from '#script/control/widgets/motion/Wobble.ts';
import { SafeWidget } from '#script/control/widgets/parts/SafeWidget.ts';
import { type Story, storyLevel } from '../StoryScene/prefab.ts';
import type { RuleHorror } from './RuleHorror.ts';

/** Asks to be touched. */
export const beats = use(Wobble, { turn: 0, breath: 0.06, seconds: 1 });

/**
 * Something that the player may say, on the left or the right of the screen's foot: lower than the words that close the rules,
 * so that one tap too many on these says nothing.
 */
export const reply = (name: string, words: string, side: 'left' | 'right', color: string): NodeSpec =>
  pic(
    name,
    key(color),
    side === 'left' ? -180 : 180,
    -596,
    undefined,
    { size: [340, 102], hidden: true, components: [use(SafeWidget, { bottom: 20 })] },
    [text('字', inRows(words, 8), 0, 5, { size: 32, color: C.white, font: 'text', lineHeight: 40 })],
  );

/** Opens the rules again. */
export const ruleButton = pic('gzBtn', round(emoji('scroll'), C.amber), 312, 452, 92, {
  hidden: true,
  components: [use(SafeWidget, { top: 168 })],
});

/** The page with up to six rules, each of two rows of 17 characters at most. */
export const ruleSheet = (title: string, rules: readonly string[]): NodeSpec =>
  pic('守则', card(), 0, 20, undefined, { size: [660, 900], color: '#f7e09a', look: 'paper' }, [
    text('标题', title, 0, 370, { font: 'brush', size: 84, color: C.wine }),
    rules.map((rule, i) =>
      text(`${i + 1}`, `${i + 1}. ${rule}`, -290, 262 - i * 118, { size: 33, font: 'text', align: 'left' }),
    ),
  ]);

/** The same as it lies in the scene. */
export const ruleNote = mix(
  230,
  280,
  rect(0, 0, 230, 280, '#f0d890', 6),
  [word('守则', { font: 'brush', size: 74, color: C.wine }), 115, 72],
  line('M30 134H200M30 168H200M30 202H200M30 236H150', '#b98c35', 8),
  oval(115, 16, 12, 12, C.red),
);

/** Two states of lines that rush at the player, over a whole scene. */
export const speedLines = (name: string, y = 0): NodeSpec =>
  node(
    name,
    { at: [0, y], hidden: true },
    [1, -1].map((side) =>
      pic(`${side}`, focus(light(0.55)), 0, 0, 750, {
        look: 'bare',
        scale: [2.6 * side, 2.6],
        density: 0.5,
        hidden: true,
      }),
    ),
  );

/** The prefab of such a night: a story with the rules on the page "规则", and their button. */
export function ruleLevel<L extends RuleHorror>(
  type: new () => L,
  { title, rules, ...story }: Story<RuleHorror> & { title: string; rules: readonly string[] },
): NodeSpec {
  return storyLevel<RuleHorror>(type, {
    ...story,
    above: [...(story.above ?? []), ruleButton],
    pages: { 规则: ruleSheet(title, rules), ...story.pages },
  });
}
