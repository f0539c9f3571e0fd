import { Container } from 'pixi.js';
import { platform } from '#platform';
import type { EditBox } from '../../components/edit-box.ts';
import type { Field } from '../platform.ts';
import type { Painter } from './painter.ts';
import { Writing } from './text.ts';

/** How much of its colour the placeholder has. */
const FAINT = 0.45;

/** The text is painted like any other, unless the platform's field shows it while the player types. */
export class EditBoxPainter implements Painter {
  readonly view = new Container();
  private readonly field: Field;
  private readonly writing = new Writing();

  constructor(private readonly box: EditBox) {
    this.field = platform.field(box);
    this.view.addChild(this.writing.view);
  }

  update(): void {
    const { text, placeholder, fontSize, font, node } = this.box;
    this.field.update?.();
    this.writing.write([{ text: text || placeholder, x: 0, y: 0, size: fontSize, color: node.color }], {
      font,
      align: 'center',
    });
    this.view.alpha = text ? 1 : FAINT;
    this.view.position.set((0.5 - node.anchorX) * node.width, (node.anchorY - 0.5) * node.height);
  }

  look(): boolean {
    const isPainted = !this.field.follow();
    const hasChanged = this.writing.view.visible !== isPainted;
    this.writing.view.visible = isPainted;
    return hasChanged;
  }

  destroy(): void {
    this.field.destroy();
    this.writing.free();
    this.view.destroy({ children: true });
  }
}
