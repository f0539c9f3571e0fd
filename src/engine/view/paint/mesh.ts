import { MeshGeometry, Mesh as PixiMesh, type Shader } from 'pixi.js';
import type { Mesh } from '../../components/mesh.ts';
import { textureOf } from '../textures.ts';
import type { Painter } from './painter.ts';
import { Shading } from './shading.ts';

export class MeshPainter implements Painter {
  readonly view = new PixiMesh<MeshGeometry, Shader>({ geometry: new MeshGeometry({}), scale: { x: 1, y: -1 } });
  private readonly shading = new Shading(this.view);

  constructor(private readonly mesh: Mesh) {}

  update(): void {
    const { view, mesh } = this;
    const { vertices, uvs, indices, facing } = mesh;
    const { geometry } = view;
    geometry.positions = vertices;
    geometry.uvs = uvs;
    geometry.indices = indices;
    const known = geometry.attributes.aFacing;
    if (known && facing) known.buffer.data = facing;
    else if (facing) geometry.addAttribute('aFacing', { buffer: facing, format: 'float32' });
    view.texture = textureOf(mesh.picture);
    view.tint = mesh.node.color;
    this.shading.back = textureOf(mesh.back ?? mesh.picture);
    this.shading.use(facing ? null : mesh.material, facing ? 'sides' : '');
  }

  look(): boolean {
    return this.shading.look();
  }

  destroy(): void {
    this.view.geometry.destroy(true);
    this.view.destroy();
    this.shading.destroy();
  }
}
