import { Component } from '../core/component.ts';
import type { Node } from '../core/node.ts';
import { defineProperties } from '../core/properties.ts';

/** Belongs on the node that holds a scene: moves it each frame so that `target`, somewhere in the scene, is in the middle of the screen. */
export class CameraFollow extends Component {
  declare target: Node | null;

  override lateUpdate(): void {
    const { node, target } = this;
    if (!target?.isValid || !node.parent) return;
    const { width, height } = this.world.root;
    const [is, wanted] = [node.parent.toLocal(target.toWorld()), node.parent.toLocal({ x: width / 2, y: height / 2 })];
    node.setPosition(node.x + wanted.x - is.x, node.y + wanted.y - is.y);
  }
}
defineProperties(CameraFollow, { target: null });
