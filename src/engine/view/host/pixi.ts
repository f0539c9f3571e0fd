/** Fits PixiJS to a place that has no DOM. */
import { BrowserAdapter, CanvasSource, DOMAdapter } from 'pixi.js';
import { host } from './host.ts';

/** The canvas that the player sees: made before any other, which is how the host knows it. */
export const screenCanvas = host.createCanvas() as HTMLCanvasElement;
screenCanvas.addEventListener ??= () => {};

/** A canvas out of sight. */
export const createCanvas = (width = 1, height = 1): HTMLCanvasElement =>
  Object.assign(host.createCanvas() as HTMLCanvasElement, { width, height });

// A host's objects are of no class that has a name here: they are known by what they can do.
const WebGL1 = { [Symbol.hasInstance]: (gl: Partial<WebGL2RenderingContext>) => !gl.texStorage2D };
CanvasSource.test = (resource): resource is HTMLCanvasElement => typeof resource?.getContext === 'function';

DOMAdapter.set({
  ...BrowserAdapter, // the rest serves PixiJS's own loaders and texts, which the view does not use
  createCanvas,
  getWebGLRenderingContext: () => WebGL1 as unknown as typeof WebGLRenderingContext,
});
