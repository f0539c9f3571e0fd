import { Component } from '#engine';
import { PopupMag } from '../PopupMag.ts';

/** What all popups have in common: they close themselves. */
export abstract class Popup extends Component {
  /** The prefab's path, by which the popup manager knows it. */
  abstract readonly path: string;
  /** Stays in memory when closed and is shown again next time. */
  protected readonly kept: boolean = false;

  protected close(closed?: () => void): void {
    PopupMag.instance.close(this.path, !this.kept, closed);
  }

  /** The close button. */
  onClose(closed?: () => void): void {
    this.close(closed);
  }
}
