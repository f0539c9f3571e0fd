import { Component, call, hide, type Node, show, wait } from '#engine';
import { UICheckImg } from '#script/view/base/UICheckImg.ts';
import { BLANK, CODE } from './data.ts';

/** The keypad of the iron door. Its node tells "sound" with a name, "success", and "closemms" whenever it closes. */
export class Level_9_Mimasuo extends Component {
  bg!: Node;
  /** The fingerprint pad, which knows nobody. */
  zhiwen!: Node;
  /** The keys from 0 to 9, and the six cells. */
  btns!: Node;
  nums!: Node;
  /** Says that it was wrong. */
  fall!: Node;
  okbtn!: Node;

  private numArr: number[] = [];
  /** It takes input. */
  private canC = true;

  override onLoad(): void {
    this.bg.on('touchend', this.onClose, this);
    this.zhiwen.on('touchend', this.onZhiwen, this);
    this.okbtn.on('touchend', this.onClickOk, this);
    this.btns.children.forEach((key, digit) => void key.on('touchend', () => this.onClickBtn(digit), this));
  }

  private onClickBtn(digit: number): void {
    if (!this.canC || this.numArr.length >= CODE.length) return;
    this.enter([...this.numArr, digit]);
    this.node.emit('sound', '数字');
  }
  private onClickOk(): void {
    if (!this.canC) return;
    this.canC = false;
    this.scheduleOnce(this.check, 0.5);
  }
  private onZhiwen(): void {
    if (this.canC) this.onFall();
  }
  private check(): void {
    if (this.numArr.join('') !== CODE) {
      this.onFall();
      return;
    }
    this.node.emit('success');
    this.onClose();
  }
  private onFall(): void {
    this.node.emit('sound', '验证失败');
    this.canC = false;
    this.enter([]);
    const blink = [wait(0.2), hide(), wait(0.2), show()];
    this.fall.active = true;
    this.fall.run(...blink, ...blink, wait(0.7), call(() => (this.canC = true)), hide()); // biome-ignore format: in a row
  }
  private onClose(): void {
    this.unschedule(this.check);
    this.canC = true;
    this.enter([]);
    this.fall.stop();
    this.fall.active = false;
    this.node.active = false;
    this.node.emit('closemms');
  }
  private enter(digits: number[]): void {
    this.numArr = digits;
    this.nums.children.forEach((cell, i) => void (cell.need(UICheckImg).check = digits[i] ?? BLANK));
  }
}
