import { call, hide, moveTo, type Node, scaleTo, together } from '#engine';

/** Seconds that a found prop takes to its button. */
const FLIGHT = 0.5;

/** The buttons that open the views. Each bears its prop's name; its first child is its locked look, the second its open one. */
export class PropBar {
  constructor(private readonly bar: Node) {}

  /** Is there a button for a thing of that name? */
  has(name: string): boolean {
    return this.bar.find(name) !== null;
  }
  /** The prop of that button has not arrived yet. */
  isLocked(index: number): boolean {
    return this.bar.children[index]?.children[0]?.active ?? true;
  }

  /** The prop itself flies to its button, as a child of `over`, and unlocks it. */
  take(prop: Node, over: Node): void {
    const { button, locked, open } = this.looks(prop);
    const { x, y } = over.toLocal(button.toWorld());
    const unlock = (): void => {
      locked.active = false;
      open.active = true;
    };
    over.addChildInPlace(prop);
    prop.run(together(moveTo(FLIGHT, x, y), scaleTo(FLIGHT, 0.2)), call(unlock), hide());
  }
  /** The prop vanishes, and the button's open look comes from where it was. */
  fetch(prop: Node): void {
    const { locked, open } = this.looks(prop);
    open.setWorldPosition(prop.toWorld()).active = true;
    open.run(
      moveTo(FLIGHT, 0, 0),
      call(() => void (locked.active = false)),
    );
    prop.setScale(0).active = false;
  }

  private looks({ name }: Node): { button: Node; locked: Node; open: Node } {
    const button = this.bar.child(name);
    const [locked, open] = button.children as [Node, Node];
    return { button, locked, open };
  }
}
