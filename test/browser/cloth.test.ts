import { expect, test } from 'vitest';
import { game } from '#engine';
import { ClothMeshRender } from '#script/outside/cloth/render/ClothMeshRender.ts';
import { ClothSimpleSimulator } from '#script/outside/cloth/simulator/ClothSimpleSimulator.ts';
import { frames, hang } from '../hang.ts';
import { drawn, show } from './screen.ts';

const plain = (colour: string) =>
  drawn(colour, [16, 16], (c) => {
    c.fillStyle = `#${colour}`;
    c.fillRect(0, 0, 16, 16);
  });

test('the back of a folded cloth shows the second picture', async () => {
  game.reset();
  const cloth = hang(ClothSimpleSimulator, 400, 9, { enableSimulate: false });
  const [frontTexture, backTexture] = await Promise.all([plain('ff0000'), plain('00ff00')]);
  cloth.node.setPosition(375, 600).add(ClothMeshRender, { frontTexture, backTexture, useBackTexture: true });
  const screen = await show();
  const look = (): string[] => {
    frames(1);
    screen.draw();
    return [750, 630, 450].map((y) => screen.at(375, y));
  };
  expect(look()).toEqual(['ff0000', 'ff0000', 'ff0000']);
  const points = cloth.getClothPoints();
  for (let y = 1; y < points.length; y += 3) points[y] = Math.abs(points[y]! + 50) - 50;
  expect(look()).toEqual(['ff0000', '00ff00', 'ffffff']);
});
