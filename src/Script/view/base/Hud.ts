import { Component, DESIGN, fadeTo, Label, type Node } from '#engine';
import { safeAreaInsets } from '#script/control/widgets/parts/SafeWidget.ts';
import { CommonNodeCtrl } from '#script/view/game/CommonNodeCtrl.ts';

/** The title, the hint button, the way home, and the page behind the level. */
export type HudPart = 'gametitle' | 'vvs' | 'backhome' | 'bg';
/** Those above the level. */
type Top = Exclude<HudPart, 'bg'>;

/**
 * What the game scene shows around a level, which gets it back when the level ends: `hudOf(this).hide('gametitle')`.
 * A restart puts the title and the buttons back after the new level has loaded, so hide and move them in `start` or later.
 */
export class Hud extends Component {
  private readonly undo: (() => void)[] = [];

  override onDestroy(): void {
    for (const undo of this.undo.reverse()) undo();
  }

  /** Takes parts off the screen. */
  hide(...parts: HudPart[]): void {
    for (const part of parts) this.change(part, 'active', false);
  }
  /** Lets parts fade in a second, with a level that goes dark. */
  fade(...parts: Top[]): void {
    for (const part of parts) {
      const node = this.scene?.find(part);
      if (!node) continue;
      const fading = node.run(fadeTo(1, 0));
      this.undo.push(() => {
        fading.stop();
        node.opacity = 255;
      });
    }
  }
  /** Gives the title's letters another colour. */
  tintTitle(color: number): void {
    this.change('gametitle/showLabel', 'color', color);
  }
  /** Writes another title. The next level has its own. */
  retitle(text: string): void {
    const label = this.scene?.find('gametitle/showLabel')?.get(Label);
    if (label) label.text = text;
  }
  /** Puts a part at a place of the design's screen; on another screen it keeps to the upper corner on its side. */
  move(part: Top, x: number, y: number): void {
    const { root } = this.world;
    const [wider, higher] = [root.width - DESIGN.width, root.height - DESIGN.height];
    this.place(part, (node) =>
      node.setPosition(x + (Math.sign(x) * wider) / 2, y + higher / 2 - safeAreaInsets(root).top),
    );
  }
  /** Makes parts smaller, so that the level has more room. The buttons go down a little, too. */
  shrink(...parts: Top[]): void {
    for (const part of parts)
      this.place(part, (node) => node.setScale(0.8).setPosition(node.x, node.y - (part === 'gametitle' ? 0 : 30)));
  }

  private place(part: Top, put: (node: Node) => void): void {
    const node = this.scene?.find(part);
    if (!node) return;
    put(node);
    const places = placesOf(this.node);
    this.undo.push(() => places?.isValid && places.ResetThis()); // it knows where they belong on the screen as it is then
  }

  private get scene(): Node | null {
    return placesOf(this.node)?.node ?? null;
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

/** What knows the places of the title and the buttons, if this is the root of a level in the game scene. */
const placesOf = (level: Node): CommonNodeCtrl | null => level.parent?.parent?.get(CommonNodeCtrl) ?? null;

/** What the game scene shows around this component's level. Outside that scene there is none, and nothing happens. */
export function hudOf({ node }: Component): Hud {
  let level: Node | null = node;
  while (level && !placesOf(level)) level = level.parent;
  return (level ?? node).get(Hud) ?? (level ?? node).add(Hud);
}
