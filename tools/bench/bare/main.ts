/** The least that a page can do to show a picture with PixiJS. */
import { Container, Sprite, Texture, WebGLRenderer } from 'pixi.js';

const renderer = new WebGLRenderer<HTMLCanvasElement>();
await renderer.init({ width: 750, height: 1334, skipExtensionImports: true });
document.body.append(renderer.canvas);
const stage = new Container();
stage.addChild(new Sprite({ texture: Texture.WHITE, width: 100, height: 100 }));
renderer.render(stage);
