/** The game in a browser page: a canvas that fits the window, the clock, and the fingers. */
import { WebGLRenderer } from 'pixi.js';
import type { Game } from '../game.ts';
import { FrameClock } from './clock.ts';
import { listenToFingers } from './fingers.ts';
import { sharpness } from './letters.ts';
import { overlay, placeOverlay } from './overlay.ts';
import { fitScreen, type ScreenFit } from './screen.ts';
import { PixiView } from './view.ts';

/** Milliseconds that the graphics card may take to come back. */
const BLINK = 4000;

export class Page {
  readonly canvas: HTMLCanvasElement;
  private fit: ScreenFit = { width: 0, height: 0, scale: 1, resolution: 1 };
  private view: PixiView;
  private readonly clock = new FrameClock((seconds) => this.game.step(seconds));

  private constructor(
    private readonly game: Game,
    private readonly parent: HTMLElement,
    private readonly renderer: WebGLRenderer<HTMLCanvasElement>,
  ) {
    this.canvas = renderer.canvas;
    parent.append(this.canvas, overlay());
    this.view = new PixiView(game.world);
    this.resize();
    new ResizeObserver(() => this.resize()).observe(parent);
    listenToFingers(this.canvas, game.world.touches, (e) => this.toWorld(e));
    document.addEventListener('visibilitychange', () => this.clock.pause());
    // A phone may have thrown the picture away while the page was hidden.
    document.addEventListener('visibilitychange', () => this.redraw());
    this.canvas.addEventListener('webglcontextrestored', () => this.redraw());
  }

  /** Shows the game in an element. It stands still until `run`. */
  static async open(game: Game, parent: HTMLElement, backgroundColor = 0xffffff): Promise<Page> {
    const renderer = new WebGLRenderer<HTMLCanvasElement>();
    // In its final size at once: another one would make all of its memory anew.
    const { width, height, resolution } = fitTo(parent);
    const size = { width, height, resolution };
    await renderer.init({ ...size, skipExtensionImports: true, antialias: true, backgroundColor });
    return new Page(game, parent, renderer);
  }

  /** Tells when the graphics card has gone and does not come back, and when it does after all. */
  watchCard(gone: () => void, back: () => void): void {
    let timer: ReturnType<typeof setTimeout> | undefined;
    const lost = (): void => void (timer = setTimeout(gone, BLINK));
    if (this.renderer.gl.isContextLost()) lost();
    this.canvas.addEventListener('webglcontextlost', lost);
    this.canvas.addEventListener('webglcontextrestored', () => {
      clearTimeout(timer);
      back();
    });
  }

  /** Lets the game go on with the display. */
  run(): void {
    const refresh = (now: number): void => {
      requestAnimationFrame(refresh); // first: an error in one frame must not be the last of them
      let frames = 1;
      try {
        frames = this.clock.tick(now);
      } finally {
        if (frames > 0) this.draw();
      }
    };
    requestAnimationFrame(refresh);
  }

  /** Draws the world as it stands, if anything has changed. */
  draw(): void {
    if (this.view.sync()) this.renderer.render(this.view.stage);
  }

  /** The world as it stands, as a PNG in a data URL. */
  photo(): string {
    this.redraw();
    return this.canvas.toDataURL();
  }

  /** Where a point of the page lies in the world. */
  private toWorld(e: MouseEvent): [number, number] {
    const box = this.canvas.getBoundingClientRect();
    return [(e.clientX - box.left) / this.fit.scale, (box.bottom - e.clientY) / this.fit.scale];
  }

  private resize(): void {
    if (this.parent.clientWidth === 0) return; // hidden for a while, or gone
    const { game, canvas, renderer } = this;
    const fit = fitTo(this.parent);
    this.fit = fit;
    renderer.resize(fit.width, fit.height, fit.resolution);
    canvas.style.width = `${fit.width * fit.scale}px`;
    canvas.style.height = `${fit.height * fit.scale}px`;
    placeOverlay(canvas, fit);
    game.world.resize(fit.width, fit.height);
    this.sharpen(Math.ceil(fit.resolution * 2) / 2);
    this.redraw();
  }

  private redraw(): void {
    this.view.sync();
    this.renderer.render(this.view.stage);
  }

  /** Text is painted for the screen's resolution: another one wants all of it anew. */
  private sharpen(resolution: number): void {
    if (resolution === sharpness.value) return;
    sharpness.value = resolution;
    this.view.destroy();
    this.view = new PixiView(this.game.world);
  }
}

/** An element that is hidden has no size for a while. */
const fitTo = ({ clientWidth, clientHeight }: HTMLElement): ScreenFit =>
  fitScreen(Math.max(1, clientWidth), Math.max(1, clientHeight), devicePixelRatio);
