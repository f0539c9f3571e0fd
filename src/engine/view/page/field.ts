import type { EditBox } from '../../components/edit-box.ts';
import type { FontName } from '../../components/text-measure.ts';
import type { Field } from '../platform.ts';
import { overlay } from './overlay.ts';

/** The CSS family of a font. What it lacks, "text" draws. */
export const familyOf = (font: FontName): string => `${font}, text, sans-serif`;

/**
 * A real input field over the canvas: only that opens a phone's keyboard. As nothing can be drawn over it, it is seen only
 * while the player types, and is gone while the box is covered. Its colours hold where a browser or others darken the page.
 */
export class InputField implements Field {
  private readonly input = document.createElement('input');

  constructor(private readonly box: EditBox) {
    const { input } = this;
    input.style.cssText =
      'position:absolute;left:0;top:0;transform-origin:0 0;box-sizing:border-box;padding:0 .3em;border:0;outline:0;' +
      'border-radius:.45em;background:#f3eef8!important;text-align:center;pointer-events:auto;user-select:text';
    // The browser's own limit counts a rare character as two. Like that one, this cuts what is typed, not what stands behind
    // it. While a word is composed, its letters are not the text yet.
    const typed = (e: Event): void => {
      const caret = input.selectionEnd as number;
      const behind = box.fitting(input.value.slice(caret));
      const before = box.fitting(input.value.slice(0, caret), behind);
      if (before + behind !== input.value && !(e as InputEvent).isComposing) {
        input.value = before + behind;
        input.setSelectionRange(before.length, before.length);
      }
      box.text = input.value;
    };
    input.addEventListener('input', typed);
    input.addEventListener('compositionend', typed);
    input.addEventListener('change', () => box.node.emit('edit', box.text));
    input.addEventListener('keydown', (e) => {
      // Not the Enter that ends an input method's word: in Safari that is over by then, and only the code tells.
      if (e.key === 'Enter' && !e.isComposing && e.keyCode !== 229) input.blur();
    });
    overlay().append(input);
  }

  update(): void {
    const { input } = this;
    const { text, placeholder, fontSize, font, node } = this.box;
    if (input.value !== text) input.value = text;
    input.placeholder = placeholder;
    input.style.font = `${fontSize}px ${familyOf(font)}`;
    input.style.setProperty('color', `#${node.color.toString(16).padStart(6, '0')}`, 'important');
    input.style.width = `${node.width}px`;
    input.style.height = `${node.height}px`;
  }

  /** It follows its node, whichever node above has moved or been hidden. */
  follow(): boolean {
    const { node, isWithinReach } = this.box;
    const { style } = this.input;
    if (!isWithinReach) this.input.blur();
    const isTyping = document.activeElement === this.input;
    style.display = isWithinReach ? '' : 'none';
    style.opacity = isTyping ? '1' : '0';
    const [x, y] = [-node.anchorX * node.width, (1 - node.anchorY) * node.height];
    const corner = node.toWorld({ x, y });
    const right = node.toWorld({ x: x + 1, y });
    const below = node.toWorld({ x, y: y - 1 });
    const height = node.world?.root.height ?? 0;
    style.transform = `matrix(${[
      right.x - corner.x, corner.y - right.y, below.x - corner.x, corner.y - below.y, corner.x, height - corner.y,
    ].join()})`; // biome-ignore format: a matrix
    return isTyping;
  }

  destroy(): void {
    this.input.remove();
  }
}
