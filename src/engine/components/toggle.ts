import type { Node } from '../core/node.ts';
import { settings } from '../core/settings.ts';
import { Button } from './button.ts';

/** A button that is on or off. A click changes it, then the node emits 'toggle' with it. */
export class Toggle extends Button {
  declare checked: boolean;
  /** Shown while it is on. */
  declare mark: Node | null;

  override onChange(): void {
    if (this.mark) this.mark.active = this.checked;
  }

  protected override click(): void {
    this.checked = !this.checked;
    this.node.emit('toggle', this);
    super.click();
  }
}
settings(Toggle, { checked: false, mark: null });
