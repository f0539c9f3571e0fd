/** Locks of four digits. The right code opens one only after the player has found where it is written. */
import { Label, type Node } from '#engine';
import { showOnly } from '#script/view/base/moves.ts';
import { soundVerdict } from '#script/view/base/verdict.ts';
import type { DebtLevel } from '../DebtLevel.ts';

const DIGITS = 4;
/** The last children of the punch clock's panel are no keys. */
const NO_KEYS = 3;

interface Combination {
  code: string;
  /** Has the note with the code come to light? */
  known(): boolean;
  opened(): void;
}

abstract class CodeLock {
  /** What has been typed so far. It stays when the overlay is closed. */
  protected dakajiLabel!: Label;

  constructor(
    protected readonly level: DebtLevel,
    protected readonly overlay: Node,
    protected readonly combination: Combination,
  ) {
    this.StartSetDaKaJi();
  }

  /** Lays the keys over the screen. */
  show(): void {
    this.overlay.active = true;
  }
  /** The key of that name has been pressed. */
  abstract ClickAnNiu(key: string): void;
  protected abstract StartSetDaKaJi(): void;

  protected wire(keys: readonly Node[], display: Node, backdrop: Node): void {
    this.dakajiLabel = display.need(Label);
    for (const key of keys) key.on('touchend', () => this.ClickAnNiu(key.name));
    backdrop.on('touchend', () => void (this.overlay.active = false));
  }
  protected append(digit: string): void {
    if (!this.full) this.dakajiLabel.text += digit;
  }
  protected get full(): boolean {
    return this.dakajiLabel.text.length >= DIGITS;
  }
  protected get right(): boolean {
    return this.combination.known() && this.dakajiLabel.text === this.combination.code;
  }
  protected refuse(): void {
    this.dakajiLabel.text = '';
    soundVerdict(false);
  }
}

/** A safe with the keys of a punch clock: "ok" tries the code, and no finger is ever the right one. */
export class KeypadSafe extends CodeLock {
  protected StartSetDaKaJi(): void {
    const panel = this.overlay.child('打卡机按键');
    this.wire(panel.children.slice(0, -NO_KEYS), panel.child('文本'), this.overlay.child('eventNode'));
    panel.child('指纹').on('touchstart', () => this.scan());
  }
  ClickAnNiu(key: string): void {
    if (key === 'shang') return;
    if (key === 'ok' && this.right) this.open();
    else if (key === 'ok' || key === '指纹') this.refuse();
    else {
      if (key === 'esc') this.dakajiLabel.text = '';
      else this.append(key);
      this.level.PlaySound('点击按键');
    }
  }

  private scan(): void {
    this.level.PlaySound('扫描');
    this.dakajiLabel.text = '验证失败';
    this.level.scheduleOnce(() => this.refuse(), 0.5);
  }
  private open(): void {
    this.overlay.active = false;
    this.combination.opened();
    this.level.PlaySound('开门');
  }
}

/** The children of a locked phone's prompt. */
const PROMPT = { first: 0, wrong: 1, typing: 2 };

/** A locked phone, which tries the code at its fourth digit. */
export class PhoneLock extends CodeLock {
  protected StartSetDaKaJi(): void {
    const locked = this.overlay.child('手机锁着');
    this.wire(locked.child('按键').children, locked.child('界面/输入文本'), this.overlay.child('蒙版'));
    this.prompt(PROMPT.first);
  }
  ClickAnNiu(key: string): void {
    if (key === '取消') {
      this.dakajiLabel.text = '';
      this.prompt(PROMPT.first);
    } else if (key !== '紧急情况') this.enter(key);
    this.level.PlaySound('点击按键');
  }

  private enter(digit: string): void {
    this.append(digit);
    if (!this.full) this.prompt(PROMPT.typing);
    else if (this.right) this.unlock();
    else {
      this.refuse();
      this.prompt(PROMPT.wrong);
    }
  }
  private unlock(): void {
    this.overlay.child('手机锁着').active = false;
    this.overlay.child('手机开').active = true;
    this.level.PlaySound('短信');
    this.combination.opened();
  }
  private prompt(state: number): void {
    showOnly(this.overlay.child('手机锁着/提示'), state);
  }
}
