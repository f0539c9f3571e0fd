/** The game on a screen: a canvas that fits its room, the clock, and the fingers. */
import 'pixi.js/unsafe-eval'; // without `eval`, which mini-game hosts and many servers forbid
import { Rectangle, type RenderOptions, WebGLRenderer } from 'pixi.js';
import { platform } from '#platform';
import { CONTENT } from '../core/node.ts';
import type { Game } from '../game.ts';
import { FrameClock } from './clock.ts';
import { sharpness } from './letters.ts';
import type { Room, Surface } from './platform.ts';
import { fitScreen, type ScreenFit } from './screen.ts';
import { PixiView } from './view.ts';

/** Milliseconds that the graphics card may take to come back, once somebody looks. */
const BLINK = 4000;

export class Display {
  readonly canvas: HTMLCanvasElement;
  /** The part of the canvas that shows the world. */
  private readonly frame = new Rectangle();
  private readonly view: PixiView;
  private readonly clock = new FrameClock((seconds) => {
    if (!this.renderer.gl.isContextLost()) this.game.step(seconds); // else nobody sees what happens
  });

  private constructor(
    private readonly game: Game,
    private readonly surface: Surface,
    private readonly renderer: WebGLRenderer<HTMLCanvasElement>,
  ) {
    this.canvas = surface.canvas;
    this.view = new PixiView(game.world);
    this.resize();
    surface.listen(
      game.world.touches,
      () => this.resize(),
      () => {
        this.clock.pause();
        this.redraw(); // a phone may have thrown the picture away while the game was hidden
      },
    );
    this.canvas.addEventListener('webglcontextrestored', () => {
      this.renderer.resetState(); // PixiJS itself forgets the textures of 16 places, and some cards have more
      this.redraw();
    });
  }

  /** Shows the game. It stands still until `run`. */
  static async open(game: Game, backgroundColor = 0xffffff): Promise<Display> {
    const surface = platform.surface();
    const renderer = new WebGLRenderer<HTMLCanvasElement>();
    // In its final size at once: another one would make all of its memory anew.
    const fit = fitTo(surface.room());
    const { width, height } = surface.lay(fit);
    const look = { canvas: surface.canvas, width, height, resolution: fit.resolution, backgroundColor };
    await renderer.init({ ...look, skipExtensionImports: true, antialias: true });
    return new Display(game, surface, renderer);
  }

  /** Tells when the graphics card has gone and does not come back, and when it does after all. */
  watchContextLoss(gone: () => void, back: () => void): void {
    let timer: ReturnType<typeof setTimeout> | undefined;
    const lost = (): void =>
      this.surface.nextFrame(() => {
        clearTimeout(timer);
        if (this.renderer.gl.isContextLost()) timer = setTimeout(gone, BLINK);
      });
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
      this.surface.nextFrame(refresh); // first: an error in one frame must not be the last of them
      let frames = 1;
      try {
        frames = this.clock.tick(now);
      } finally {
        if (frames > 0) this.draw();
      }
    };
    this.surface.nextFrame(refresh);
  }

  /** Draws the world as it stands, if anything has changed. */
  draw(): void {
    if (this.view.sync()) this.render();
  }

  /** The world as it stands, as a PNG in a data URL. */
  photo(): string {
    this.redraw();
    return this.canvas.toDataURL();
  }

  private resize(): void {
    const room = this.surface.room();
    if (room.width === 0) return; // hidden for a while, or gone
    const fit = fitTo(room);
    const { x, y, width, height } = this.surface.lay(fit);
    this.renderer.resize(width, height, fit.resolution);
    this.frame.set(x, y, fit.width, fit.height);
    this.game.world.resize(fit.width, fit.height);
    this.sharpen(Math.ceil(fit.resolution * 2) / 2);
    this.redraw();
  }

  private redraw(): void {
    this.view.sync();
    this.render();
  }

  private render(): void {
    this.renderer.render({ container: this.view.stage, frame: this.frame } as RenderOptions);
  }

  /** Text is painted for the screen's resolution: another one wants all of it anew. */
  private sharpen(resolution: number): void {
    if (resolution === sharpness.value) return;
    sharpness.value = resolution;
    for (const node of this.game.world.root.subtree()) node.markDirty(CONTENT);
  }
}

/** A room that is hidden has no size for a while. */
const fitTo = ({ width, height, pixelRatio }: Room): ScreenFit =>
  fitScreen(Math.max(1, width), Math.max(1, height), pixelRatio);
