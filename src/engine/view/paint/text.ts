import { Container, ImageSource, Sprite as PixiSprite, Texture } from 'pixi.js';
import type { Label } from '../../components/label.ts';
import type { RichText } from '../../components/rich-text.ts';
import { type Look, paintLetters, type Run, sharpness } from '../letters.ts';
import { textureOf } from '../textures.ts';
import { placeCorner } from './corner.ts';
import type { Painter } from './painter.ts';

/** Painted text. It is painted anew only when it looks different. */
export class Writing {
  readonly view = new PixiSprite();
  private written = '';

  write(runs: readonly Run[], look: Look): void {
    const wanted = JSON.stringify([runs, look, sharpness.value]);
    if (wanted === this.written) return;
    const painted = paintLetters(runs, look);
    this.written = wanted;
    this.free();
    this.view.visible = painted !== null; // or it keeps its place among what is drawn together, and there the freed texture
    if (!painted) return;
    const { canvas, left, top } = painted;
    this.view.texture = new Texture({
      source: new ImageSource({ resource: canvas as never, resolution: sharpness.value }),
    });
    this.view.position.set(left, top);
  }

  free(): void {
    const { texture } = this.view;
    this.view.texture = Texture.EMPTY;
    if (texture !== Texture.EMPTY) texture.destroy(true);
  }
}

export class LabelPainter implements Painter {
  readonly view = new Container();
  private readonly writing = new Writing();

  constructor(private readonly label: Label) {
    this.view.addChild(this.writing.view);
  }

  update(): void {
    const { node, lines, lineStep, drawnSize: size, font, bold, align, outline, outlineColor } = this.label;
    const first = ((1 - lines.length) * lineStep) / 2;
    const runs = lines.map((text, i) => ({ text, x: 0, y: first + i * lineStep, size, color: node.color }));
    this.writing.write(runs, { font, bold, align, outline, outlineColor });
    const side = { left: 0, center: 0.5, right: 1 }[align];
    this.view.position.set((side - node.anchorX) * node.width, (node.anchorY - 0.5) * node.height);
  }

  destroy(): void {
    this.writing.free();
    this.view.destroy({ children: true });
  }
}

export class RichTextPainter implements Painter {
  readonly view = new Container();
  private readonly writing = new Writing();

  constructor(private readonly rich: RichText) {
    this.view.addChild(this.writing.view);
  }

  update(): void {
    const { node, parts, font } = this.rich;
    const runs = parts
      .filter((p) => p.text)
      .map(({ text, x, y, size, color = node.color }) => ({ text, x, y, size, color }));
    this.writing.write(runs, { font });
    for (const old of this.view.children.slice(1)) old.destroy();
    for (const { x, y, width, size, picture } of parts) {
      if (!picture) continue;
      const sprite = this.view.addChild(new PixiSprite(textureOf(picture)));
      sprite.setSize(width, size);
      sprite.position.set(x, y - size / 2);
    }
    placeCorner(this.view, node);
  }

  destroy(): void {
    this.writing.free();
    this.view.destroy({ children: true });
  }
}
