import type { Node } from '#engine';
import { hudOf } from '#script/view/base/Hud.ts';
import type { FindPicture } from './FindPicture.ts';

/** One scene of a level. Without `layer` and `lens` it has only what the picture always shows. */
export interface SceneLayer {
  /** The child of the picture that holds its things. */
  layer?: string;
  /** The `lensView` that the glass shows here. Where other scenes have one and this has none, the glass is put away. */
  lens?: string;
  /** It has a bar of its own, that at its place in `answerFatherArray`, and is complete with so many finds. */
  answerCount?: number;
  /** What the game's title says meanwhile. */
  titleStr?: string;
}

/** How the scenes of a level may differ from the usual. */
export interface LayersOptions {
  /** What a layer's things do when it is shown: all 'show' again, or only the 'unfound' ones; or they 'stay' as they were. */
  things?: 'show' | 'unfound' | 'stay';
  /** A bar that tells how far the player has come, and its width in each scene. */
  progress?: { bar: Node; widths: readonly number[] };
}

/** How wide the bar of `sceneProgress` is in each of its three scenes. */
export const STAGES = [63, 260, 457];

/** Scenes that share one picture, of which one shows at a time. Only what shows can be found. Made in `setUp`. */
export class SceneLayers {
  /** The scene that shows. */
  current = 0;

  constructor(
    private readonly level: FindPicture,
    private readonly scenes: readonly SceneLayer[],
    private readonly options: LayersOptions = {},
  ) {
    for (const { layer, lens } of scenes) {
      if (layer) level.search(level.part(layer));
      if (!lens) continue;
      level.ignoreTaps(lens);
      for (const hidden of level.part(lens).children) level.search(hidden);
    }
  }

  /** Enters a scene. What must stay hidden in it is for the level to hide afterwards. */
  show(index: number): void {
    const { level, scenes } = this;
    const { layer, lens, answerCount, titleStr } = scenes[index] as SceneLayer;
    this.current = index;
    for (const name of scenes.flatMap((scene) => [scene.layer, scene.lens]))
      if (name) level.part(name).active = name === layer || name === lens;
    if (layer) this.restore(level.part(layer));
    if (level.lens && scenes.some((scene) => scene.lens)) level.lens.turnTo(lens ? level.part(lens) : null);
    if (answerCount) level.useBar(index, answerCount);
    if (titleStr) hudOf(level).retitle(titleStr);
    const { progress } = this.options;
    if (progress) progress.bar.width = progress.widths[index] ?? progress.bar.width;
  }

  private restore(layer: Node): void {
    const { things = 'unfound' } = this.options;
    if (things === 'stay') return;
    for (const thing of layer.children) thing.active = things === 'show' || !thing.find('Circle')?.active;
  }
}
