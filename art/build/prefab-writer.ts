/*
 * Turns a tree of node specs into plain prefab data in two passes. The first walks down from the
 * root, draws each node's picture together with its flat children, and queues the components'
 * values. The second fills those values in once every node has its place, so a reference may point
 * to a node further on. Pictures, texts, files and asset requests go into the shared bundle
 * contents on the way. Icons for answers must be added after writing, because they reuse the
 * pictures that the walk has stored.
 */
import {
  type Asset,
  answersIn,
  childrenOf,
  colorNumber,
  type Doll,
  type Flat,
  isFlat,
  type JsonFile,
  type NodeOptions,
  type NodeSpec,
  type Use,
} from '#art/prefab/index.ts';
import { type ComponentData, type FontName, Label, type PrefabData, RichText, Sprite } from '#engine';
import { LevelGameBase } from '#script/view/base/LevelGameBase.ts';
import { addDoll } from './armature.ts';
import { type Contents, drawnJob, isArt, isDrawn } from './contents.ts';
import { extended, type Job, jobOf, round, tile } from './job.ts';
import { findNode, type Place, pathOf } from './references.ts';

/** Scenes this wide show half as large at first, and are there to be zoomed into: so many pixels do for both. */
const WIDE = { from: 1000, density: 1.25 };

/** Writes a prefab as data, and into the bundle what it shows. Stops with the place of whatever cannot be. */
export class PrefabWriter {
  /**
   * Filled during the walk and searched when a reference is resolved. Neither this list nor the
   * queue below is ever emptied, so one writer serves one prefab.
   */
  private readonly places: Place[] = [];
  /** The picture of each node. */
  private readonly shown = new Map<NodeSpec, Job>();
  /**
   * `data` is the same object that already sits in the tree, so filling it later completes the
   * prefab that is returned.
   */
  private readonly open: { use: Use; data: ComponentData; place: Place; density: number }[] = [];

  constructor(
    private readonly into: Contents,
    /** Names the prefab in messages. */
    private readonly where: string,
  ) {}

  write(root: NodeSpec): PrefabData {
    const data = this.node(root, [], [], 2, 1);
    for (const { use, data, place, density } of this.open) {
      for (const [field, value] of Object.entries(use.values)) {
        if (value === undefined) continue;
        this.tell(`${pathOf(place)}: ${use.type.name}.${field}`, () => {
          // Spreading the earlier values keeps a `levelNum` set during the walk, unless the use
          // gives that field itself.
          data.values = { ...data.values, [field]: this.value(value, place, density) };
        });
      }
    }
    return data;
  }

  private tell<T>(what: string, make: () => T): T {
    try {
      return make();
    } catch (error) {
      throw new Error(`${this.where}, ${what}: ${error instanceof Error ? error.message : error}`);
    }
  }

  private node(
    spec: NodeSpec,
    above: readonly string[],
    way: readonly number[],
    outer: number,
    around: number,
  ): PrefabData {
    // Multiplies the scales down the tree, taking only the first number of a pair; a scale of 0
    // counts as 1. Scale [2, 3] inside a parent of 0.5 gives 1.
    const scale = around * ([spec.scale ?? 1].flat()[0] || 1);
    const names = [...above, spec.name];
    const children = childrenOf(spec);
    const width = spec.art ? (spec.width ?? (isArt(spec.art) ? spec.art.w : 0)) : (spec.size?.[0] ?? 0);
    // A node's own density wins. Otherwise a width of 1334 lowers an outer 2 to 1.25, and the
    // children inherit that; a width of exactly 1000 keeps 2.
    const density = spec.density ?? (width > WIDE.from ? Math.min(WIDE.density, outer) : outer);
    const picture = this.tell(names.join('/'), () => this.picture(spec, children.filter(isFlat), density, scale));
    const uses = withSprite(spec, picture);
    const place = { spec, names, way, types: uses.map((use) => use.type) };
    this.places.push(place);
    const components = uses.map((use) => {
      const data: ComponentData = { type: use.type.name };
      // In the bundle "level65" such a component starts with levelNum 65.
      if (use.type.prototype instanceof LevelGameBase)
        data.values = { levelNum: Number(this.into.name.replace('level', '')) };
      this.open.push({ use, data, place, density });
      this.note(use);
      return data;
    });
    // Flat children are painted into the picture and get no node, so they must not count in `way`:
    // its indexes have to match the children that are written out.
    const below = children.filter((child) => !isFlat(child)) as NodeSpec[];
    return {
      name: spec.name,
      ...look(spec, picture?.full),
      ...(components.length && { components }),
      ...(below.length && { children: below.map((child, i) => this.node(child, names, [...way, i], density, scale)) }),
    };
  }

  /** The node's own picture with everything painted onto it. */
  private picture(
    spec: NodeSpec,
    flats: readonly Flat[],
    density: number,
    scale: number,
  ): { asset: Asset; full?: Job['full'] } | null {
    const { art } = spec;
    if (!art || '$asset' in art) {
      if (flats.length) throw new Error('flat art needs a picture to lie on');
      return art ? { asset: art as Asset } : null;
    }
    const [piece, drawing] = 'art' in art ? [art.art, { ...spec, ...art }] : [art, spec];
    // Drawn first without layers, because the layers need its full size to find their places.
    const plain = jobOf(piece, drawing, density);
    const [ax, ay] = spec.anchor ?? [0.5, 0.5];
    // `at` counts from the node's anchor with y upwards, a layer from the picture's centre with y
    // downwards. With anchor [0, 0] and a full size of 200 x 100, at [50, 20] becomes x = 50 - 100
    // = -50 and y = -(20 - 50) = 30.
    const layers = flats.map(({ flat, at, ...more }) => ({
      job: jobOf(flat, { look: 'paper', ...more }, density),
      x: at[0] + (ax - 0.5) * plain.full[0],
      y: -(at[1] + (ay - 0.5) * plain.full[1]),
    }));
    const whole = layers.length ? jobOf(piece, drawing, density, layers) : plain;
    const mode = spec.components?.find(({ type }) => type === Sprite)?.values.mode;
    // A mirrored node has a negative scale, but only its size matters here.
    const job = mode === 'extended' ? extended(whole, Math.abs(scale)) : mode === 'tiled' ? tile(whole) : whole;
    this.shown.set(spec, job);
    return { asset: this.into.show(job, spec.name), full: job.full };
  }

  /** Every answer has an icon "img/w" + name: its own picture, unless the bundle gives another. The bar writes its name. */
  addIcons(root: NodeSpec): void {
    for (const answer of answersIn(root)) {
      this.into.texts.text.add(answer.name);
      const path = `img/w${answer.name}`;
      // An answer without a picture of its own borrows that of its first visible direct child that
      // has one; deeper nodes are not searched.
      const job =
        this.shown.get(answer) ??
        childrenOf(answer).flatMap((child) => (!isFlat(child) && !child.hidden && this.shown.get(child)) || [])[0];
      // A path that is already taken stays, so of two answers with the same name the first gives
      // the icon.
      if (job && !this.into.jobs.has(path)) this.into.jobs.set(path, job);
    }
  }

  /** What the engine shall put into a component's field. */
  private value(value: unknown, place: Place, density: number): unknown {
    // Null has the type 'object' too and must leave here, since the `in` checks below would throw
    // on it.
    if (value === null || typeof value !== 'object') return value;
    if (Array.isArray(value)) return value.map((v) => this.value(v, place, density));
    if ('$asset' in value) {
      this.into.ask(value as Asset, `${this.where}, ${pathOf(place)}`);
      return value;
    }
    if ('$json' in value) return this.into.file(value as JsonFile);
    if ('$ref' in value) {
      const { $ref, component } = value as { $ref: string | NodeSpec; component?: Use['type'] };
      const { way, types } = findNode($ref, component, place, this.places);
      // A reference may ask for a base class, while the data names the class that the node really
      // carries. findNode() has already thrown if there is none, so the find succeeds.
      return component
        ? { $node: way, component: types.find((t) => t === component || t.prototype instanceof component)!.name }
        : { $node: way };
    }
    if ('puppet' in value)
      return { $asset: 'armature', path: addDoll(this.into, place.spec.name, value as Doll, density) };
    if (isArt(value) || isDrawn(value)) return this.into.show(drawnJob(value, density), place.spec.name);
    // Must stay last: the marked objects above would otherwise be copied key by key instead of
    // being resolved.
    return Object.fromEntries(Object.entries(value).map(([key, v]) => [key, this.value(v, place, density)]));
  }

  /** Remembers the characters that a label writes, and those that another component is given to write. */
  private note({ type, values }: Use): void {
    const { texts } = this.into;
    // A label without a font counts towards 'text'. For other components, strings are found
    // directly in a field or in a list there, not inside nested objects.
    if (type === Label || type === RichText)
      texts[(values.font as FontName | undefined) ?? 'text'].add(String(values.text ?? ''));
    else for (const value of Object.values(values).flat()) if (typeof value === 'string') texts.text.add(value);
  }
}

/** The components of a node, with the sprite that shows its picture. */
function withSprite(spec: NodeSpec, picture: { asset: Asset } | null): readonly Use[] {
  const components = spec.components ?? [];
  if (!picture) return components;
  const borders = spec.art && ('art' in spec.art ? spec.art.art.borders : isArt(spec.art) && spec.art.borders);
  // Without a size in the spec the sprite gets neither mode; with one, it is sliced only if the
  // art has borders.
  const values = {
    ...(spec.size && { sizeMode: 'custom', ...(borders && { mode: 'sliced' }) }),
    picture: picture.asset,
  };
  const own = components.find((use) => use.type === Sprite);
  if (!own) return [{ type: Sprite, values }, ...components];
  // The spec's own sprite keeps its position among the components, and its values win over the
  // derived ones.
  return components.map((use) => (use === own ? { type: Sprite, values: { ...values, ...own.values } } : use));
}

/** The node's own values that differ from the engine's defaults. */
function look(spec: NodeOptions, full: readonly [number, number] | undefined): PrefabData {
  // The spec's size goes before the picture's full size; `width` alone counts only if both are
  // absent, and then the height is 0.
  const [width = spec.width ?? 0, height = 0] = spec.size ?? full ?? [];
  const [scaleX, scaleY] = typeof spec.scale === 'number' ? [spec.scale, spec.scale] : (spec.scale ?? [1, 1]);
  const values: PrefabData = {
    x: round(spec.at?.[0] ?? 0),
    y: round(spec.at?.[1] ?? 0),
    width: round(width),
    height: round(height),
    angle: spec.angle ?? 0,
    scaleX,
    scaleY,
    anchorX: spec.anchor?.[0] ?? 0.5,
    anchorY: spec.anchor?.[1] ?? 0.5,
    opacity: spec.opacity ?? 255,
    color: colorNumber(spec.color ?? 0xffffff),
    active: !spec.hidden,
    zIndex: spec.z ?? 0,
    touchThrough: spec.touchThrough ?? false,
  };
  return Object.fromEntries(
    Object.entries(values).filter(([key, value]) => value !== DEFAULTS[key as keyof PrefabData]),
  );
}
/**
 * look() leaves out whatever equals an entry here, so these must agree with what the engine
 * assumes for a missing field. Opacity 255 is dropped, 0 is written.
 */
const DEFAULTS: PrefabData = {
  x: 0, y: 0, width: 0, height: 0, angle: 0, scaleX: 1, scaleY: 1, anchorX: 0.5, anchorY: 0.5,
  opacity: 255, color: 0xffffff, active: true, zIndex: 0, touchThrough: false,
}; // biome-ignore format: one table
