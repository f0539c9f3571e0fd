import { type Mesh, type MeshGeometry, type Shader, Texture } from 'pixi.js';
import type { Material } from '../../components/material.ts';
import { feedShader, makeShader } from '../shaders.ts';

/** The shader of a mesh, and the material whose values it follows. */
export class Shading {
  private name = '';
  private shader: Shader | null = null;
  private material: Material | null = null;
  private version = 0;
  /** What a mesh shows on its back. */
  back = Texture.EMPTY;

  constructor(private readonly mesh: Mesh<MeshGeometry, Shader>) {}

  /** Takes the material's shader, or without one the shader of that name; '' draws the picture as it is. */
  use(material: Material | null, name = ''): void {
    this.material = material;
    const wanted = material?.shader ?? name;
    if (wanted !== this.name) {
      this.name = wanted;
      this.shader?.destroy();
      this.shader = makeShader(wanted);
      this.mesh.shader = this.shader;
    }
    this.feed();
  }

  /** Takes over values that have changed; false when none has. */
  look(): boolean {
    if (!this.material || this.material.version === this.version) return false;
    this.feed();
    return true;
  }

  destroy(): void {
    this.shader?.destroy();
  }

  private feed(): void {
    this.version = this.material?.version ?? 0;
    if (this.shader) feedShader(this.shader, this.mesh.texture, this.back, this.material?.values ?? {});
  }
}
