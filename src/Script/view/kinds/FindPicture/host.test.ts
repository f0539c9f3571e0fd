import { expect, test } from 'vitest';
import { doll, room } from '#art/kit/index.ts';
import { speech } from '#art/prefab/index.ts';
import { Commentator } from '#script/view/base/Commentator.ts';
import { commentator, person } from '#script/view/base/prefab.ts';
import { FindPicture } from '#script/view/kinds/FindPicture/FindPicture.ts';
import { findLevel } from '#script/view/kinds/FindPicture/prefab.ts';
import { playPrefab, run } from '#test/playing.ts';

test("a host's bubble goes with him when the picture is moved", async () => {
  const host = commentator(person('店主', doll('man'), 0, -300), { 开场: '欢迎光临！' });
  const prefab = findLevel(FindPicture, { place: room({ h: 2400 }), picture: [host], front: [speech(0, 0)] });
  const { level, log } = await playPrefab<FindPicture>(prefab);
  run(0.3);
  level.part('店主').need(Commentator).remark('开场');
  const over = (): number => level.node.children.at(-1)!.toWorld().y - level.part('店主').toWorld().y;
  const before = over();
  level.viewport.pan(0, 60);
  expect(over()).toBeCloseTo(before);
  expect(log).toEqual(['欢迎光临！']);
});
