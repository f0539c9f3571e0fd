import { Mask, moveTo, type Node } from '#engine';
import { soundVerdict } from '#script/view/base/verdict.ts';
import { Level_194 } from '#script/view/kinds/FindPicture/variants.ts';

/** A show of clever machines, with people in them. Only a scanner shows that two of the people are machines. */
export class Level_249 extends Level_194 {
  /** Puts the scanner away. */
  closeViewBtn!: Node;

  protected override setUp(): void {
    this.openSesame();
    this.pickUp(this.part('扫描仪'));
  }

  /** The door obeys nobody but the loudspeaker. */
  private openSesame(): void {
    let said = false;
    this.button(
      '智能音箱',
      (speaker) => {
        said = true;
        this.PlaySound('芝麻开门');
        this.OnAnswer(speaker);
      },
      true,
    );
    this.button('人工智能门', (door) => {
      if (!said) soundVerdict(false);
      else if (this.OnAnswer(door)) door.child('门').run(moveTo(0.5, 140, 0));
    });
  }

  /** In the hand it has a large screen, which shows what is inside people. */
  private pickUp(scanner: Node): void {
    const { x, y, width: atRest } = scanner;
    const [small, pane, glass] = ['待机', '屏幕', '扫描点'].map((name) => scanner.child(name)) as [Node, Node, Node];
    const { width, height } = glass;
    const screen = this.part('扫描仪大');
    const devices = ['智能眼', '充电口'].map((name) => this.part(name));
    for (const { name } of devices) this.button(name, (device) => void this.OnAnswer(device), true);
    this.ignoreTaps(screen);
    this.addButton(pane, (finger) => {
      if (this.hitAt(finger)) this.eventNode.emit('tap', finger); // one taps what shows through it, and misses nothing
    });

    const scan = (): void => {
      screen.setPosition(scanner.x, scanner.y + 120);
      for (const device of devices) {
        device.active = screen.active && this.CheckInRect(device.toWorld(), glass);
        const middle = device.toLocal(glass.toWorld());
        device.need(Mask).shapes = [{ kind: 'rect', x: middle.x - width / 2, y: middle.y - height / 2, width, height }];
      }
    };
    const hold = (held: boolean): void => {
      small.active = !held;
      scanner.width = held ? 80 : atRest; // below its screen it is only a handle
      pane.active = screen.active = this.closeViewBtn.active = held;
      scan();
    };
    this.prop(scanner, { drag: true, pressed: () => hold(true), moved: scan });
    this.closeViewBtn.on('touchend', () => {
      scanner.setPosition(x, y);
      hold(false);
    });
  }
}
