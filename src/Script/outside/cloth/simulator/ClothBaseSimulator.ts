import { type Collider, Component, Drawing, game, Node, type TouchEvent, type Vec2 } from '#engine';
import { type GridSize, NO_GRID, type Points, put, type RestMesh, trianglesOf, type Vec3 } from '../grid.ts';
import { TouchData } from './TouchData.ts';

/** Pins a point of the cloth to a node. */
export interface AttachmentsJoint {
  /** row * width + column */
  targetIndex: number;
  targetNode: Node | null;
  /** It counts unless this is false. */
  enable?: boolean;
}

/** A cloth's node emits it with the `GridSize` whenever its points are laid out anew. */
export const GRID_SET = 'cloth-grid';

const GUST = { seconds: 0.5, strength: 4 };
const DOT = { radius: 5, look: { fill: 0xffffff } };

/**
 * Makes its node's rectangle a grid of points, with pins, gusts of wind and a finger; a simulator adds the physics. The places
 * of colliders and joints are taken as they are: make their nodes children of the cloth's.
 */
export class ClothBaseSimulator extends Component {
  /** Passes or steps in a frame. */
  iterationCount = 3;
  /** The seconds of a frame, however long it really took. */
  timeStep = 1 / 60;
  gravity: Vec3 = { x: 0, y: -9.8, z: 0 };
  /** Its x belongs to the gusts. */
  wind: Vec3 = { x: 0, y: 0, z: 0 };
  /** Shows a dot at every point. */
  debugDrawNet = false;
  /** Round obstacles. */
  colliderList: Collider[] = [];
  /** The owner's switch: off, the cloth stands still. */
  enableSimulate = true;

  /** The size of a cell. */
  gridSpacing = { width: 20, height: 20 };
  /** Where pinned points are held, by their number. A joint's pin is its node itself, and so moves with it. */
  readonly attachmentsMap = new Map<number, Vec2 | null>();
  readonly touchData = new TouchData();

  /** Where the points are now. */
  protected points: Points = new Float64Array();
  private size: GridSize = { width: 20, height: 20 };
  private topFixed = false;
  private joints: AttachmentsJoint[] = [];
  private net: Drawing | null = null;

  /** Points in a row, and rows. Setting it starts the cloth anew. */
  get gridSize(): GridSize {
    return this.size;
  }
  set gridSize(size: GridSize) {
    this.size = size;
    this.initCloth();
  }

  /** Pins the top row where it lies at rest. */
  get fixTop(): boolean {
    return this.topFixed;
  }
  set fixTop(fixed: boolean) {
    this.topFixed = fixed;
    this.updateAttachmentsMap();
  }

  /** Of two joints on one point the later counts, and any joint goes before the top row's pin. */
  get attachmentsJointList(): AttachmentsJoint[] {
    return this.joints;
  }
  set attachmentsJointList(joints: AttachmentsJoint[]) {
    this.joints = joints;
    this.updateAttachmentsMap();
  }

  /** The grid that there really is: none under 2 x 2, or on a node without an area. */
  get grid(): GridSize {
    const { size, node } = this;
    return size.width >= 2 && size.height >= 2 && node.width > 0 && node.height > 0 ? size : NO_GRID;
  }

  override onLoad(): void {
    this.wind = { ...this.wind }; // a copy of the node shares the one that it was given
    this.initCloth();
    this.updateAttachmentsMap();
    this.gust();
    this.schedule(() => this.gust(), GUST.seconds);
  }

  override onDestroy(): void {
    this.net?.clear();
  }

  /** The top row's pins stay where they were. */
  override onResize(): void {
    this.initCloth();
  }

  override update(): void {
    if (this.getSimulateOpen()) this.simulate?.();
  }

  override lateUpdate(): void {
    this.drawDebugNet();
  }

  /** A simulator's own state, from the cloth at rest. */
  protected begin?(mesh: RestMesh): void;
  /** A simulator's physics: moves the points on by one frame. */
  protected simulate?(): void;

  /** Is the cloth in motion? */
  getSimulateOpen(): boolean {
    return this.enableSimulate;
  }

  /** Starts again from the rest pose. */
  initCloth(): RestMesh {
    const { grid, node } = this;
    if (grid !== NO_GRID)
      this.gridSpacing = { width: node.width / (grid.width - 1), height: node.height / (grid.height - 1) };
    const mesh = this.initVerts();
    this.begin?.(mesh);
    this.updateRender();
    return mesh;
  }

  /** The cloth at rest, around the node's origin. */
  initVerts(): RestMesh {
    const { width, height } = this.grid;
    const vertices = new Float64Array(3 * width * height);
    const uvs = new Float64Array(vertices.length);
    for (let i = 0; i < width * height; i++) {
      const [column, row] = [i % width, Math.floor(i / width)];
      const { x, y } = this.restPlace(column, row);
      put(vertices, i, x, y, 0);
      put(uvs, i, column / (width - 1), row / (height - 1), 0);
    }
    return { vertices, uvs, indices: trianglesOf(this.grid), normals: new Float64Array(vertices.length) };
  }

  /** Where the points are now. The base alone has none. */
  getClothPoints(): Points {
    return this.points;
  }

  /** Has the cloth come apart between these two corners of a triangle? Only one that can tear has this. */
  isTorn?(a: number, b: number): boolean;

  /** Takes the pins anew from `fixTop` and the joints. */
  updateAttachmentsMap(): void {
    const pins = this.attachmentsMap;
    pins.clear();
    if (this.fixTop)
      for (let column = 0; column < this.grid.width; column++) pins.set(column, this.restPlace(column, 0));
    for (const { targetIndex, targetNode, enable = true } of this.joints) if (enable) pins.set(targetIndex, targetNode);
  }

  /** Tells the renderer of the grid. */
  updateRender(): void {
    this.node.emit(GRID_SET, this.grid);
  }

  /** The cloth listens to no touch: its owner hands on those that shall pull it. */
  onTouchStart(event: TouchEvent): void {
    this.onTouchMove(event);
    this.touchData.lastPos = this.touchData.touchPos;
    this.touchData.touchFlag = true;
  }
  onTouchMove({ touch }: TouchEvent): void {
    this.touchData.moveTo(this.node.toLocal(touch), touch.dx, touch.dy);
  }
  onTouchEnd(): void {
    this.touchData.touchFlag = false;
  }

  /** What the dots are drawn on, above everything else in the node. */
  getCtx(): Drawing {
    this.net ??= this.node.find('netCtx')?.need(Drawing) ?? this.addNet();
    return this.net;
  }

  /** A dot at every point while `debugDrawNet` is on. */
  drawDebugNet(): void {
    const net = this.getCtx();
    if (net.shapes.length) net.clear();
    if (!this.debugDrawNet) return;
    const points = this.getClothPoints();
    for (let at = 0; at < points.length; at += 3) net.circle(points[at]!, points[at + 1]!, DOT.radius, DOT.look);
  }

  /** Puts a point on its pin. False when it has none. */
  protected snapToPin(i: number): boolean {
    const pin = this.attachmentsMap.get(i);
    if (!pin) return false;
    put(this.points, i, pin.x, pin.y, 0);
    return true;
  }

  private restPlace(column: number, row: number): Vec2 {
    const { node, gridSpacing } = this;
    return { x: -node.width / 2 + column * gridSpacing.width, y: node.height / 2 - row * gridSpacing.height };
  }

  /** More often small than large. */
  private gust(): void {
    this.wind.x = GUST.strength * (game.random() > 0.5 ? 1 : -1) * game.random() * game.random();
  }

  private addNet(): Drawing {
    const child = this.node.addChild(new Node('netCtx'));
    child.zIndex = 10000;
    return child.add(Drawing);
  }
}
