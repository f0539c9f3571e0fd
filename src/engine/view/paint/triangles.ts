import { Mesh, MeshGeometry, type Shader } from 'pixi.js';
import type { Painter } from './painter.ts';
import { Shading } from './shading.ts';

/** Paints triangles, with a shader where there is a material. */
export abstract class Triangles implements Painter {
  readonly view = new Mesh<MeshGeometry, Shader>({ geometry: new MeshGeometry({}) });
  protected readonly shading = new Shading(this.view);

  abstract update(): void;
  look(): boolean {
    return this.shading.look();
  }
  destroy(): void {
    this.view.geometry.destroy(true);
    this.view.destroy();
    this.shading.destroy();
  }
}
