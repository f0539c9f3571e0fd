import { expect, test } from 'vitest';
import { game, Node } from '#engine';
import { LevelGameBase } from '#script/view/base/LevelGameBase.ts';
import { frameOf } from '#script/view/base/SceneFrame.ts';
import { CommonNodeCtrl } from '#script/view/game/CommonNodeCtrl.ts';
import { put, run } from '#test/playing.ts';

test('the scene gets back what a level has hidden, moved and tinted', () => {
  game.reset();
  game.world.resize(750, 1624);
  const scene = put(game.world.root, 'Canvas');
  const [titleNode, backBtn, answer] = [put(scene, 'gametitle'), put(scene, 'backhome', -312, 623), put(scene, 'vvs')];
  const label = put(titleNode, 'showLabel');
  scene.add(CommonNodeCtrl, { titleNode, backBtn, answer });
  const level = put(scene, 'gamelayout').addChild(new Node('level')).add(LevelGameBase);
  const state = () => [titleNode.active, answer.active, backBtn.x, backBtn.y, label.color];
  run(0.1);
  const before = state();

  frameOf(level).hide('gametitle', 'vvs', 'bg');
  frameOf(level).hide('gametitle');
  frameOf(level).move('backhome', -295, 575);
  frameOf(level).tintTitle(0xff0000);
  expect(state()).toEqual([false, false, -295, 632, 0xff0000]);
  level.node.destroy();
  expect(state()).toEqual(before);
});
