/** The find levels come in several kinds, which differ only in what is said here. */
import type { Node } from '#engine';
import type { ClockOptions } from '#script/view/base/LevelTimer.ts';
import type { VoiceOptions } from '#script/view/base/LevelVoice.ts';
import type { IconFlight } from './AnswerBar.ts';
import { FindPicture } from './FindPicture.ts';
import type { LayoutOptions } from './layout.ts';

/** Tap and find, nothing else. */
export class Level_12 extends FindPicture {
  override levelNum = 12;
  override clock: ClockOptions = { unit: '' };
  override speech: VoiceOptions = { cooldown: 0.5 };
  override view: FindPicture['view'] = { fit: 'whole', lastFingerPans: true };
  override upperFirst = false;
  override icons: IconFlight = 'flies';
  override layout: LayoutOptions = { side: 40, spacing: 40 };
}

/** With things to drag and push, against the clock. */
export class Level_52 extends FindPicture {
  override levelNum = 12;
  override clock: ClockOptions = { unit: '', seconds: 120 };
  override view: FindPicture['view'] = { fit: 'whole' };
  override upperFirst = false;
  override icons: IconFlight = 'flies';
  override layout: LayoutOptions = { side: 40, spacing: 40 };
}

/** The same with plenty of time, and with something that one tap opens. */
export class Level_215 extends Level_52 {
  override clock: ClockOptions = { unit: '' };
  /** Opened by a tap: its first child shows, and so does the other node. */
  tempNode1: Node | null = null;
  tempNode2: Node | null = null;

  override start(): void {
    super.start();
    this.tempNode1?.once('touchend', this.onClickTemp, this);
  }
  /** Opens it. The picture judges the same tap afterwards. */
  onClickTemp(): void {
    if (!this.tempNode1 || !this.tempNode2) return;
    this.tempNode1.width = 0; // its own picture goes, and no tap meets it any more
    for (const node of [this.tempNode1.children[0], this.tempNode2]) if (node) node.active = true;
  }
}

/** Without the layout pass, and with plenty of time that runs out unheard. */
export class QuietFind extends Level_52 {
  override clock: ClockOptions = { unit: '', loud: false, pulse: 'swells' };
  override laysOut = false;
}

/** With things to drag and tap, against the clock; the icons are in their slots at once. */
export class Level_194 extends FindPicture {
  override levelNum = 12;
  override clock: ClockOptions = { unit: '', seconds: 120 };
  override upperFirst = false;
  override icons: IconFlight = 'stays';
  override layout: LayoutOptions = { spacing: 40 };

  /** Its win waits for nobody. */
  protected override complete(): void {
    super.complete(0);
  }
}

/** With plenty of time, and the whole width of the screen. */
export class Level_232 extends FindPicture {
  override upperFirst = false;
  override icons: IconFlight = 'flies';
  override layout: LayoutOptions = { spacing: 40 };
}

/** Every ring is as large as what it rings, and hidden, however the prefab has it. It is drawn larger, to go round it. */
export class RingedFind extends FindPicture {
  override start(): void {
    super.start();
    for (const part of this.showImg.children) {
      const ring = part.find('Circle');
      if (!ring) continue;
      ring.setSize(part.width, part.height).setScale(1.25);
      ring.active = false;
    }
  }
}
