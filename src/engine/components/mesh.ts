import type { Picture } from '../assets/assets.ts';
import { Component } from '../core/component.ts';
import { defineProperties } from '../core/properties.ts';
import type { Material } from './material.ts';

/** Triangles with a picture on them. After changing the arrays in place, call `changed()`. */
export class Mesh extends Component {
  /** x and y of each corner, in the node's own coordinates. */
  declare vertices: Float32Array;
  /** Where each corner lies in the picture, 0 to 1 from its upper left corner. */
  declare uvs: Float32Array;
  /** Three corners a triangle. */
  declare indices: Uint32Array;
  declare picture: Picture | null;
  /** Shown in place of the picture where the mesh turns its back to the player. */
  declare back: Picture | null;
  /** For each corner: 1 shows the picture, 0 the back. Without it the back is never seen. */
  declare facing: Float32Array | null;
  declare material: Material | null;
}
defineProperties(Mesh, {
  vertices: new Float32Array(),
  uvs: new Float32Array(),
  indices: new Uint32Array(),
  picture: null,
  back: null,
  facing: null,
  material: null,
});
