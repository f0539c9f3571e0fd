import { expect, test } from 'vitest';
import { collect } from '#art/build/collect.ts';
import { undrawn } from '#art/build/file.ts';
import { plaque } from '#art/kit/index.ts';
import { bundle, node, pic } from '#art/prefab/index.ts';
import { Assets, Bundle, game, instantiate, Sprite } from '#engine';
import { SafeWidget } from '#script/control/widgets/parts/SafeWidget.ts';
import { box } from '#test/engine.ts';
import { hiddenSigns } from './signs.ts';

test.each<[string, number, string[]]>([
  ['free', 800, []],
  ['half under the title', 1060, ['the sign "妙手回春" is half under the title, the clock or a button']],
  ['wholly under it', 1100, []],
  ['half below the screen', 0, ['the sign "妙手回春" is cut off by the edge']],
])('a drawn sign that is %s', (_, y, faults) => {
  game.reset();
  const title = box('title', 375, 1100, 700, 120);
  title.add(SafeWidget, { top: 174 });
  title.add(Sprite);
  const level = node('level', {}, [pic('招牌', plaque('妙手回春'), 375, y, 300)]);
  const contents = collect('level1', { spec: bundle({ prefabs: { 'prefab/level': level } }) });
  const assets = new Assets({ open: () => Promise.reject(new Error('nothing to load')) });
  const built = new Bundle('level1', undrawn(contents), assets);
  assets.add(built);
  const scene = instantiate(built.prefab('prefab/level')!);
  game.world.root.addChild(scene);
  expect(hiddenSigns(game.world.root, scene, contents)).toEqual(faults);
});
