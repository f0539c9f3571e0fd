import { Component, call, expoIn, fadeTo, game, type Label, moveBy, type Node, to, together, wait } from '#engine';
import { GameResourcesPath } from '#script/data/GameResourcesPath.ts';
import { NodePoolMag } from '../NodePoolMag.ts';

const POOL = 'tip';

/** A toast: a short text that pops up and flies away. */
export class Tip extends Component {
  tip!: Label;
  /** The strip of paper below the text. */
  bg!: Node;

  init(text: string): void {
    const { node } = this;
    const { width, height } = game.world.root;
    node.setPosition(width / 2, height - node.height - 330);
    this.tip.text = text;
    node.scale = 0;
    node.run(
      to(0.2, { scale: 1, opacity: 255 }, expoIn),
      wait(0.5),
      together(moveBy(0.5, 0, 800, expoIn), fadeTo(0.5, 0, expoIn)),
      call(() => NodePoolMag.instance.recycleNode(POOL, node)),
    );
  }
}

/** Tells the player something in a toast, in front of everything. Toasts do not queue. */
export function showTip(text: string): void {
  const pools = NodePoolMag.instance;
  const prefab = game.assets.get(GameResourcesPath.gamebase)?.prefab(GameResourcesPath.tip);
  if (prefab) pools.createNodeCount(POOL, 0, prefab);
  const node = pools.getNode(POOL);
  if (!node) {
    console.log(text);
    return;
  }
  node.zIndex = 1;
  game.world.root.addChild(node).need(Tip).init(text);
}
