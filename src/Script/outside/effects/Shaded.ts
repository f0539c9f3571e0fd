import { Component, Material, Skeleton, Sprite } from '#engine';

/** Feeds values to the material of its node's sprite, or else of its armature. */
export abstract class Shaded extends Component {
  /** The shader that it brings where the node has none. */
  protected abstract readonly shader: string;
  private own: Material | null = null;

  /** The node's material, made its own: a copy of a node shares that of the original. */
  protected get material(): Material {
    if (this.own) return this.own;
    const target = this.node.get(Sprite) ?? this.node.need(Skeleton);
    this.own = new Material(target.material?.shader ?? this.shader, { ...target.material?.values });
    target.material = this.own;
    return this.own;
  }
}
