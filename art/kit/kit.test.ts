/*
 * Checks the kit through its public index by reading the SVG text and skeleton data it produces,
 * without rendering anything. The tests cover ids that clash once pieces are mixed, unknown names
 * that must throw, puppet clips that must fit their slots and pictures, and numbers that went
 * wrong. The last one takes its names from the kit's own lists, so additions to those are drawn
 * too. The tests share no state and can run in any order.
 */
import { expect, test } from 'vitest';
import * as kit from '#art/kit/index.ts';

const { C, doll, emoji, mix, puppet } = kit;

test('two pieces in one picture never share a name inside SVG unless they share what it stands for', () => {
  const green = emoji('shamrock');
  const red = emoji('shamrock', { '#44911b': C.red });
  // The two clip shapes differ only in height, 9 against 5, so they need separate ids although the
  // rest is built alike. The glows below do the same for gradients that differ only in colour.
  const clipped = [C.red, C.blue].map((color) =>
    kit.art(9, 9, kit.clip(kit.rect(0, 0, 9, color === C.red ? 9 : 5, '#000'), color)),
  );
  const glows = kit.glow(1, 1, 5, C.red) + kit.glow(1, 1, 5, C.blue);
  const { svg } = mix(40, 40, [green, 0, 0], [red, 0, 0], [clipped[0]!, 0, 0], [clipped[1]!, 0, 0], glows);
  const meanings = new Map<string, Set<string>>();
  // Collects the different texts found under each id. The match ends at the first closing tag or
  // self-closing element, so for a glow it takes in the first stop, where the colour stands.
  for (const [whole, id] of svg.matchAll(/<\w+ id="([^"]+)".*?(?:\/>|<\/\w+>)/g)) {
    meanings.set(id!, (meanings.get(id!) ?? new Set()).add(whole));
  }
  // Guards the next check, which would pass on an empty map if the pattern found nothing.
  expect(meanings.size).toBeGreaterThan(4);
  expect([...meanings].filter(([, all]) => all.size > 1)).toEqual([]);
});

// The casts let wrong names past the type checker, so that the check at run time is what gets
// tested. Each case is a function because toThrow has to make the call itself.
test.each([
  ['an emoji', () => emoji('red-lantern' as never), /no emoji "red-lantern".*red-paper-lantern/],
  ['a motion', () => puppet(kit.granny, { daiji: 'fly' as never }), /no motion "fly"/],
  ['a mood', () => doll('man', { mood: 'sing' as never }), /no mood "sing"; there are .*happy/],
  ['a colour', () => mix(9, 9, kit.rect(0, 0, 9, 9, (C as Record<string, string>).grey!)), /fill="undefined/],
  ['a character without a font', () => kit.word('\u{1FAE9}'), /no font draws/],
])('%s that does not exist stops the build and says so', (_, draw, message) => {
  expect(draw).toThrow(message);
});

test('a puppet has the clips asked for, each as long as asked, and a picture for whatever they show', () => {
  const plain = doll('man', { hair: 'topknot' });
  const hat = (name: kit.HatName) => plain.as({ hat: name }).part('over');
  const { skeleton, parts } = puppet(
    plain,
    { daiji: 'idle', beida: ['hit', 1.2], ku: { does: 'cry', seconds: 2, wear: 'robe', holds: { left: 'pan' } } },
    { 帽子: { on: 'head', shows: { 头巾: hat('headband'), 官帽: hat('official') }, first: '官帽' } },
  );
  const [armature] = skeleton.armature;
  const { animation, slot, skin, defaultActions } = armature!;
  // Durations are in frames, so dividing by the frame rate gives seconds. The clip made with 'hit'
  // has a play count of 1, the other two 0.
  expect(animation.map((a) => [a.name, a.duration / skeleton.frameRate!, a.playTimes])).toEqual([
    ['daiji', 3, 0],
    ['beida', 1.2, 1],
    ['ku', 2, 0],
  ]);
  expect(defaultActions).toEqual([{ gotoAndPlay: 'daiji' }]);
  // The index follows the order of the keys in shows: 官帽 is the second, hence 1.
  expect(slot.find((s) => s.name === '帽子')).toMatchObject({ parent: 'head', displayIndex: 1 });

  const displays = new Map(skin[0]!.slot!.map((s) => [s.name, s.display]));
  expect([...displays.values()].flat().filter((d) => !parts[d.name])).toEqual([]);
  for (const clip of animation) {
    for (const { name, displayFrame } of clip.slot!) {
      // The frames of a slot must fill the clip exactly, with no rest and no overrun.
      expect(displayFrame!.reduce((sum, frame) => sum + frame.duration!, 0)).toBe(clip.duration);
      // A frame's value is an index into the slot's displays. A slot that is not in the skin
      // counts as having none, so even index 0 fails there, while a negative value passes.
      for (const { value } of displayFrame!) expect(value).toBeLessThan(displays.get(name)?.length ?? 0);
    }
  }
});

test('nothing in the kit is drawn with a number that is none', () => {
  const everything: Record<string, kit.Art> = {};
  for (const name of kit.placeNames) everything[name] = kit.place(name, { light: 'night' });
  for (const wear of kit.outfitNames) everything[wear] = doll('aunt', { wear, posture: 'sit' });
  for (const hair of kit.hairNames) everything[hair] = doll('boy', { hair, facing: 'back' });
  for (const hat of kit.hatNames) everything[hat] = doll('man', { hat });
  for (const on of kit.wornNames) everything[on] = doll('man', { on: [on], facing: 'left' });
  for (const mood of kit.moods) everything[mood] = doll('woman', { mood });
  for (const pose of kit.poses) everything[pose] = doll('man', { wear: 'robe', arms: [pose, pose] });
  for (const right of kit.toolNames) everything[right] = doll('man', { holds: { right } });
  for (const name of kit.iconNames) everything[name] = kit.icon(name);
  // Besides NaN and its like, this finds a doubled minus, which appears when a template writes a
  // minus before a number that is already negative. Lamp markers such as <!--lamp--> do not match,
  // as no digit follows their dashes.
  const broken = Object.entries(everything).filter(([, { svg }]) => /NaN|undefined|Infinity|[\d ]--\d/.test(svg));
  expect(broken.map(([name]) => name)).toEqual([]);
});
