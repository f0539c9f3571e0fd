import type { EditBox } from '../../components/edit-box.ts';
import type { Field } from '../platform.ts';
import { host } from './host.ts';

/** The box that the keyboard is open for. */
let typing: EditBox | null = null;

host.onKeyboardInput(({ value }) => {
  if (typing) typing.text = value;
});
host.onKeyboardComplete(({ value }) => {
  const box = typing;
  typing = null;
  if (!box) return;
  box.text = value;
  box.node.emit('edit', value);
});

/** A tap on the box opens the host's keyboard, which has a line of its own to type in. */
export class KeyboardField implements Field {
  constructor(private readonly box: EditBox) {
    box.node.on('touchend', this.open, this);
  }

  follow(): boolean {
    if (typing === this.box && !this.box.isWithinReach) this.close();
    return false;
  }

  destroy(): void {
    this.box.node.offOwner(this);
    if (typing === this.box) this.close();
  }

  private open(): void {
    if (!this.box.running) return;
    typing = this.box;
    const { text: defaultValue, maxLength } = this.box;
    host.showKeyboard({ defaultValue, maxLength, multiple: false, confirmHold: false, confirmType: 'done' });
  }

  private close(): void {
    typing = null;
    host.hideKeyboard({});
  }
}
