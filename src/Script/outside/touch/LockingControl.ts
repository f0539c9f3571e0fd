import { GlobalData } from '#script/data/GlobalData.ts';
import { FingerControl } from '#script/view/base/touch/FingerControl.ts';

/** A control of which only one is dragged at a time: `GlobalData.touch_danyi` names its node. */
export abstract class LockingControl extends FingerControl {
  override onDisable(): void {
    this.freeLock();
  }

  protected get holdsLock(): boolean {
    return GlobalData.touch_danyi === this.node.uuid;
  }
  /** False while another node has it. */
  protected takeLock(): boolean {
    GlobalData.touch_danyi ||= this.node.uuid;
    return this.holdsLock;
  }
  /** Whoever has it. */
  protected freeLock(): void {
    GlobalData.touch_danyi = '';
  }
}
