/**
 * Script time of a frame with 2,000 moving sprites, and of one full of bullets: in the game, and as bare PixiJS sprites. Also of
 * one in which a finger draws on, after many lines and after a few.
 */
import { Container, ImageSource, Sprite as PixiSprite, WebGLRenderer } from 'pixi.js';
import { Drawing, Node, type Picture, Sprite, World } from '#engine';
import { addSheets, textureOf } from '#engine/view/textures.ts';
import { PixiView } from '#engine/view/view.ts';
import { bulletFrames } from './bullets.ts';

declare global {
  interface Window {
    /** Milliseconds of each frame. */
    times: Record<'sprites' | 'bullets' | 'lines', { ours: number[]; bare: number[] }>;
  }
}

const SPRITES = 2000;
const FRAMES = 600;

const canvas = new OffscreenCanvas(32, 32);
canvas.getContext('2d')?.fillRect(0, 0, 32, 32);
addSheets('bench', [new ImageSource({ resource: await createImageBitmap(canvas) })]);
const picture: Picture = { bundle: 'bench', path: '', sheet: 0, x: 0, y: 0, width: 32, height: 32, full: [32, 32] };

// Hardly any pixels: it is the script that is measured, not the drawing.
const renderer = new WebGLRenderer();
await renderer.init({ width: 8, height: 8, skipExtensionImports: true });
const xOf = (i: number, frame: number): number => 375 + 300 * Math.sin(i + frame / 50);
const yOf = (i: number, frame: number): number => 667 + 600 * Math.cos(i * 1.7 + frame / 70);

const stage = new Container();
const sprites = Array.from({ length: SPRITES }, () =>
  stage.addChild(new PixiSprite({ texture: textureOf(picture), anchor: 0.5 })),
);
const drawBare = (frame: number): void => {
  sprites.forEach((sprite, i) => {
    sprite.position.set(xOf(i, frame), yOf(i, frame));
    sprite.angle = (i + frame) % 360;
  });
  renderer.render(stage);
};

const world = new World();
const nodes = Array.from({ length: SPRITES }, () => {
  const node = world.root.addChild(new Node()).setSize(32, 32);
  node.add(Sprite, { sizeMode: 'custom', picture });
  return node;
});
const view = new PixiView(world);
const drawOurs = (frame: number): void => {
  nodes.forEach((node, i) => {
    node.setPosition(xOf(i, frame), yOf(i, frame));
    node.angle = (i + frame) % 360;
  });
  if (view.sync()) renderer.render(view.stage);
};

/** Adds a line a frame to so many; after some frames it begins anew. */
function drawsOn(lines: number): () => void {
  const world = new World();
  const drawing = world.root.addChild(new Node()).add(Drawing);
  const view = new PixiView(world);
  const add = (): unknown => drawing.line(0, 0, drawing.shapes.length, 50, { width: 15 });
  return () => {
    if (drawing.shapes.length > lines + 20) drawing.clear();
    do add();
    while (drawing.shapes.length < lines);
    if (view.sync()) renderer.render(view.stage);
  };
}

/** Frame by frame in turn, so that whatever else the machine does meets both. */
function byTurns(ours: (frame: number) => void, bare: (frame: number) => void) {
  const times = { ours: [] as number[], bare: [] as number[] };
  const time = (all: number[], draw: (frame: number) => void, frame: number): void => {
    const start = performance.now();
    draw(frame);
    all.push(performance.now() - start);
    renderer.gl.finish(); // the drawing catches up
  };
  for (let frame = 0; frame < FRAMES; frame++) {
    time(times.ours, ours, frame);
    time(times.bare, bare, frame);
  }
  return times;
}

window.times = {
  sprites: byTurns(drawOurs, drawBare),
  bullets: byTurns(...bulletFrames(renderer, picture)),
  lines: byTurns(drawsOn(400), drawsOn(20)),
};
