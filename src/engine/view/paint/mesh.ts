import type { Mesh } from '../../components/mesh.ts';
import { textureOf } from '../textures.ts';
import { Triangles } from './triangles.ts';

export class MeshPainter extends Triangles {
  constructor(private readonly mesh: Mesh) {
    super();
    this.view.scale.y = -1;
  }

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
}
