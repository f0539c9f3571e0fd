import { Component, DESIGN, type Node } from '#engine';
import { CommonNodeCtrl } from '#script/view/game/CommonNodeCtrl.ts';
import { edges } from '#script/view/parts/SafeWidget.ts';

/** The title, the hint button, the way home, and the page behind the level. */
export type FramePart = 'gametitle' | 'vvs' | 'backhome' | 'bg';

/**
 * What the game scene shows around a level, which gets it back when the level ends: `frameOf(this).hide('gametitle')`.
 * A restart puts the title and the buttons back after the new level has loaded, so hide and move them in `start` or later.
 */
export class SceneFrame extends Component {
  private readonly undo: (() => void)[] = [];

  override onDestroy(): void {
    for (const undo of this.undo.reverse()) undo();
  }

  /** Takes parts off the screen. */
  hide(...parts: FramePart[]): void {
    for (const part of parts) this.change(part, 'active', false);
  }
  /** Brings them back before the level ends. */
  show(...parts: FramePart[]): void {
    for (const part of parts) this.change(part, 'active', true);
  }
  /** Gives the title's letters another colour. */
  tintTitle(color: number): void {
    this.change('gametitle/showLabel', 'color', color);
  }
  /** Puts a part at a place of the design's screen; on another screen it keeps to the upper corner on its side. */
  move(part: Exclude<FramePart, 'bg'>, x: number, y: number): void {
    const { root } = this.world;
    const places = this.scene?.get(CommonNodeCtrl);
    const [wider, higher] = [root.width - DESIGN.width, root.height - DESIGN.height];
    this.scene?.find(part)?.setPosition(x + (Math.sign(x) * wider) / 2, y + higher / 2 - edges(root).top);
    this.undo.push(() => places?.isValid && places.ResetThis()); // it knows where they belong on the screen as it is then
  }

  private get scene(): Node | null {
    return this.node.parent?.parent ?? null;
  }
  private change<K extends 'active' | 'color'>(path: string, key: K, value: Node[K]): void {
    const node = this.scene?.find(path);
    if (!node) return;
    const before = node[key];
    node[key] = value;
    this.undo.push(() => {
      if (node.isValid) node[key] = before;
    });
  }
}

/** The frame around the level on whose root this component stands. */
export const frameOf = ({ node }: Component): SceneFrame => node.get(SceneFrame) ?? node.add(SceneFrame);
