import { Component, Mesh, type Picture } from '#engine';
import { ClothBaseSimulator, GRID_SET } from '#script/outside/cloth/simulator/ClothBaseSimulator.ts';
import type { GridSize, Points } from '../grid.ts';
import { ClothAssembler } from './ClothAssembler.ts';

/** Draws the cloth that a simulator on the same node moves. Each time it comes on, the cloth starts from its rest pose. */
export class ClothMeshRender extends Component {
  frontTexture: Picture | null = null;
  backTexture: Picture | null = null;
  /** Where the cloth is folded over, its back shows. */
  useBackTexture = false;

  private size: GridSize = { width: 2, height: 2 };
  private mesh!: Mesh;
  private assembler!: ClothAssembler;

  /** Of what it draws. */
  get gridSize(): GridSize {
    return this.size;
  }

  override onLoad(): void {
    this.mesh = this.node.get(Mesh) ?? this.node.add(Mesh);
    this.assembler = new ClothAssembler(this.mesh);
  }

  override onEnable(): void {
    this.mesh.enabled = true;
    this.node.on(GRID_SET, this.updateGridSize, this);
    this.updateMaterial();
    this.updateClothSimulator();
  }

  override onDisable(): void {
    this.mesh.enabled = false;
    this.node.offOwner(this);
  }

  override lateUpdate(): void {
    this.updateMaterial();
    this.fill();
  }

  /** Takes another front. With `resize` the node takes its size too, and the cloth starts anew. */
  cutRenderTexture(picture: Picture, resize = true): void {
    this.frontTexture = picture;
    if (!resize) return;
    this.node.setSize(...picture.full);
    this.updateClothSimulator();
  }

  /** Shows the back in the folds, or the front everywhere. */
  useRenderBack(twoSided: boolean): void {
    this.useBackTexture = twoSided;
  }

  /** The simulator has laid out a grid. */
  updateGridSize(size: GridSize): void {
    this.size = size;
    this.updateAssembler();
  }

  /** New buffers for the grid, filled at once: a cloth that has just come on is drawn before it is updated. */
  updateAssembler(): void {
    this.assembler.updateComData(this.size);
    this.fill();
  }

  /** Where the cloth's points are now. */
  getPointList(): Points {
    return this.node.get(ClothBaseSimulator)?.getClothPoints() ?? new Float64Array();
  }

  /** Starts the cloth from its rest pose. */
  updateClothSimulator(): void {
    this.node.get(ClothBaseSimulator)?.initCloth();
  }

  private fill(): void {
    const cloth = this.node.get(ClothBaseSimulator);
    if (cloth) this.assembler.updateRenderData(cloth, this.useBackTexture);
  }

  /** A back alone shows nothing. */
  updateMaterial(): void {
    if (!this.frontTexture) return;
    this.mesh.picture = this.frontTexture;
    this.mesh.back = this.backTexture;
  }
}
