import type { Node } from '#engine';

/** What a story hands to a popup of its own in which a task is done. */
export interface PopupCallbacks {
  /** Closes the popup. */
  clcb(): void;
  /** The task is done. */
  okcb(): void;
  /** It was done already when the popup opened. */
  isJzz: boolean;
  /** Lets somebody in the popup speak. */
  onSpeakSound?(who: Node, line: string, seconds: number): void;
}
