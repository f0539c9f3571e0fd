import { expect, test } from 'vitest';
import { game, Label, Node } from '#engine';
import { hudOf } from '#script/view/base/Hud.ts';
import { LevelGameBase } from '#script/view/base/LevelGameBase.ts';
import { CommonNodeCtrl } from '#script/view/game/CommonNodeCtrl.ts';
import { put, run } from '#test/playing.ts';

test('the scene gets back what a level has hidden, moved, tinted and faded', () => {
  game.reset();
  game.world.resize(750, 1624);
  const scene = put(game.world.root, 'Canvas');
  const [titleNode, backBtn, answer] = [put(scene, 'gametitle'), put(scene, 'backhome', -312, 623), put(scene, 'vvs')];
  const label = put(titleNode, 'showLabel');
  label.add(Label, { text: '任务' });
  scene.add(CommonNodeCtrl, { titleNode, backBtn, answer });
  const level = put(scene, 'gamelayout').addChild(new Node('level')).add(LevelGameBase);
  const state = () => [
    titleNode.active,
    answer.active,
    answer.scale,
    backBtn.x,
    backBtn.y,
    label.color,
    backBtn.opacity,
  ];
  run(0.1);
  const before = state();

  hudOf(level).hide('gametitle', 'vvs', 'bg');
  const deep = put(level.node, '页').add(LevelGameBase);
  hudOf(deep).hide('gametitle');
  hudOf(level).move('backhome', -295, 575);
  hudOf(level).tintTitle(0xff0000);
  hudOf(level).shrink('vvs');
  hudOf(level).retitle('新任务');
  expect(state()).toEqual([false, false, 0.8, -295, 632, 0xff0000, 255]);
  expect(label.need(Label).text).toBe('新任务');
  hudOf(level).fade('backhome');
  run(0.5);
  expect(backBtn.opacity).toBeLessThan(255);
  level.node.destroy();
  run(1);
  expect(state()).toEqual(before);
});
