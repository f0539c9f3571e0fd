/** The last frame of a dodge field: as the game plays and draws it, and as bare PixiJS sprites moved by the same sums. */
import { Container, Sprite as PixiSprite, type Renderer } from 'pixi.js';
import { FRAMES_A_SECOND, Node, type Picture, Sprite, World } from '#engine';
import { textureOf } from '#engine/view/textures.ts';
import { PixiView } from '#engine/view/view.ts';
import { BulletNode_48, MoveType } from '#script/view/kinds/Dodge/BulletNode_48.ts';
import { Swarm } from '#script/view/kinds/Dodge/Swarm.ts';

const BULLETS = 1940;
const FRAME = 1 / FRAMES_A_SECOND;
const places = Array.from({ length: BULLETS }, (_, i) => [290 * Math.sin(i), 450 * Math.cos(i * 1.7)] as const);

/** What draws one frame of each. */
export function bulletFrames(renderer: Renderer, picture: Picture): [ours: () => void, bare: () => void] {
  const hit = (): void => {};
  const world = new World();
  const player = world.root.addChild(new Node()).setPosition(1000, 1000);
  const swarm = world.root.addChild(new Node()).add(Swarm);
  for (const [x, y] of places) {
    const node = new Node();
    node.add(Sprite, { picture });
    swarm.launch(node.add(BulletNode_48), x, y).setTarget(player, hit, MoveType.homing);
  }
  const view = new PixiView(world);
  const ours = (): void => {
    world.step(FRAME);
    if (view.sync()) renderer.render(view.stage);
  };

  const stage = new Container();
  const sprites = places.map(([x, y]) =>
    stage.addChild(new PixiSprite({ texture: textureOf(picture), anchor: 0.5, x, y })),
  );
  const bare = (): void => {
    const { x, y } = player;
    for (const sprite of sprites) {
      const dx = x - sprite.x;
      const dy = y - sprite.y;
      const share = (75 * FRAME) / Math.sqrt(dx * dx + dy * dy);
      sprite.position.set(sprite.x + dx * share, sprite.y + dy * share);
      if (Math.abs(y - sprite.y) <= 16 && Math.abs(x - sprite.x) <= 16) hit();
    }
    renderer.render(stage);
  };
  return [ours, bare];
}
