import { Component, clamp, instantiate, type Node, type Prefab } from '#engine';
import { safeAreaInsets } from '#script/control/widgets/parts/SafeWidget.ts';
import type { LevelRow } from '#script/data/GlobalData.ts';
import { LevelItem } from './LevelItem.ts';

/** What the list's head and foot take, and the distance from one row to the next on the design's screen. */
const HEAD = 196;
const FOOT = 84;
const ROW = 354;
/** The photos are stuck in by hand. */
const ASKEW = [2, -1.5, -1, 1.5, 1, -2];

/** One page of the level list. Its tiles come one after another, so that no frame has to make them all. */
export class PageItem extends Component {
  /** Holds the tiles. */
  content!: Node;
  levelitem!: Prefab;

  private pagerIndex = 0;
  private itemshuliang = 6;
  private rows: readonly LevelRow[] = [];
  /** The tiles made so far, by their place in the list. */
  private readonly tiles = new Map<number, Node>();
  private pending: (() => void)[] = [];

  setData(page: number, perPage: number, rows: readonly LevelRow[]): void {
    this.pagerIndex = page;
    this.itemshuliang = perPage;
    this.rows = rows;
  }

  override onEnable(): void {
    this.world.root.on('resize', this.arrange, this);
    this.arrange();
  }
  override onDisable(): void {
    this.world.root.offOwner(this);
  }
  override start(): void {
    this.addItem();
  }

  /** Makes the tiles that are missing: at once, or staggered over the whole list. */
  addItem(staggered = true): void {
    for (const make of this.pending) this.unschedule(make);
    this.pending = [];
    const first = this.pagerIndex * this.itemshuliang;
    const end = Math.min(first + this.itemshuliang, this.rows.length);
    for (let i = first; i < end; i++) {
      if (this.tiles.has(i)) continue;
      const make = () => this.makeTile(i);
      if (!staggered) {
        make();
        continue;
      }
      this.pending.push(make);
      this.scheduleOnce(make, 0.05 * i > 0.5 ? 0.5 + 0.02 * (i - first + 1) : 0.05 * i);
    }
  }

  private makeTile(i: number): void {
    const tile = instantiate(this.levelitem);
    tile.need(LevelItem).setData(this.rows[i] as LevelRow);
    this.tiles.set(i, tile);
    this.place(tile, i);
    this.content.addChild(tile);
  }

  /** Fits the page to the screen. */
  private arrange(): void {
    const { width, height } = this.world.root;
    this.node.setSize(width, height);
    for (const [i, tile] of this.tiles) this.place(tile, i);
  }

  /** Two photos to a row; longer screens have larger ones. */
  private place(tile: Node, i: number): void {
    const { width, height } = this.node;
    const k = i % this.itemshuliang;
    const insets = safeAreaInsets(this.world.root);
    const [head, foot] = [HEAD + insets.top, FOOT + insets.bottom];
    const row = clamp((height - head - foot) / 3, ROW, ROW * 1.2);
    tile.scale = clamp(row / ROW, 1, 1.08);
    tile.angle = ASKEW[k] ?? 0;
    tile.setPosition(
      (k % 2 ? 1 : -1) * Math.min(width * 0.229, 200),
      (foot - head) / 2 + row * (1 - Math.floor(k / 2)),
    );
  }
}
