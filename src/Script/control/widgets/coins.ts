import { call, game, moveBy, moveTo, quadOut, quartIn, Sprite, type Vec2, wait } from '#engine';
import { BaseData } from '#script/data/BaseData.ts';
import { GameResourcesPath } from '#script/data/GameResourcesPath.ts';
import { NodePoolMag } from '../NodePoolMag.ts';

const POOL = 'coin';

export interface Coins {
  /** From where to where they fly, in the scene. */
  inP?: Vec2;
  toP?: Vec2;
  count?: number;
  /** What the player gets when the first one arrives. */
  goldCoin?: number;
  /** 'power' are stamina points. */
  name?: string;
}

/** Coins from the pool "coin" scatter and fly to where they are counted. */
export function playGold({ inP, toP = { x: -320, y: 600 }, count = 10, goldCoin = 0, name = 'gold' }: Coins): void {
  const scene = game.scenes.current ?? game.world.root;
  const from = inP ?? scene.toLocal({ x: game.world.root.width / 2, y: game.world.root.height / 2 });
  const scatter = (): number => Math.floor(game.random() * 240) - 120;
  const arrive = (i: number) => {
    if (i === 0 && name === 'power') BaseData.instance.addPowerCount(goldCoin);
  };
  for (let i = 0; i < count; i++) {
    const coin = NodePoolMag.instance.getNode(POOL);
    if (!coin) return;
    if (name === 'power') {
      coin.child('img').need(Sprite).picture = game.assets.get(GameResourcesPath.gamebase)?.picture('img/tili') ?? null;
    }
    coin.zIndex = 1000;
    scene.addChild(coin).setPosition(from.x, from.y);
    coin.run(
      wait(game.random() * 0.2),
      moveBy(0.6, scatter(), scatter(), quadOut),
      moveTo(1, toP.x, toP.y, quartIn),
      call(() => {
        NodePoolMag.instance.recycleNode(POOL, coin);
        arrive(i);
      }),
    );
  }
}
