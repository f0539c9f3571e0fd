import { Container } from 'pixi.js';
import type { EditBox } from '../../components/edit-box.ts';
import { fontOf } from '../letters.ts';
import { overlay } from '../overlay.ts';
import type { Painter } from './painter.ts';
import { Writing } from './text.ts';

/** How much of its colour the placeholder has. */
const FAINT = 0.45;

/**
 * A real input field over the canvas: only that opens a phone's keyboard. As nothing can be drawn over it, it is seen only
 * while the player types, and is gone while the box is covered; at other times the text is painted like any other.
 */
export class EditBoxPainter implements Painter {
  readonly view = new Container();
  private readonly input = document.createElement('input');
  private readonly writing = new Writing();

  constructor(private readonly box: EditBox) {
    const { input } = this;
    input.style.cssText =
      'position:absolute;left:0;top:0;transform-origin:0 0;box-sizing:border-box;padding:0 .3em;border:0;outline:0;' +
      'background:none;text-align:center;pointer-events:auto;user-select:text';
    input.addEventListener('input', () => {
      box.text = input.value;
    });
    input.addEventListener('change', () => box.node.emit('edit', box.text));
    input.addEventListener('keydown', (e) => {
      if (e.key === 'Enter') input.blur();
    });
    overlay().append(input);
    this.view.addChild(this.writing.view);
  }

  update(): void {
    const { input } = this;
    const { text, placeholder, maxLength, fontSize, font, node } = this.box;
    if (input.value !== text) input.value = text;
    input.placeholder = placeholder;
    input.maxLength = maxLength;
    input.style.font = fontOf(font, fontSize);
    input.style.color = `#${node.color.toString(16).padStart(6, '0')}`;
    input.style.width = `${node.width}px`;
    input.style.height = `${node.height}px`;
    this.writing.write([{ text: text || placeholder, x: 0, y: 0, size: fontSize, color: node.color }], {
      font,
      align: 'center',
    });
    this.view.alpha = text ? 1 : FAINT;
    this.view.position.set((0.5 - node.anchorX) * node.width, (node.anchorY - 0.5) * node.height);
  }

  /** It follows its node, whichever node above has moved or been hidden. */
  look(): boolean {
    const { node, isWithinReach } = this.box;
    const { style } = this.input;
    if (!isWithinReach) this.input.blur();
    const isTyping = document.activeElement === this.input;
    style.display = isWithinReach ? '' : 'none';
    style.opacity = isTyping ? '1' : '0';
    const hasChanged = this.writing.view.visible === isTyping;
    this.writing.view.visible = !isTyping;
    const [x, y] = [-node.anchorX * node.width, (1 - node.anchorY) * node.height];
    const corner = node.toWorld({ x, y });
    const right = node.toWorld({ x: x + 1, y });
    const below = node.toWorld({ x, y: y - 1 });
    const height = node.world?.root.height ?? 0;
    style.transform = `matrix(${[
      right.x - corner.x, corner.y - right.y, below.x - corner.x, corner.y - below.y, corner.x, height - corner.y,
    ].join()})`; // biome-ignore format: a matrix
    return hasChanged;
  }

  destroy(): void {
    this.input.remove();
    this.writing.free();
    this.view.destroy({ children: true });
  }
}
