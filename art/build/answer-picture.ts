/*
 * Paints a level's scene as one still picture in which nodes with a Circle are shown with their
 * rings and numbers. A search for "Circle" in the level's data decides whether there is anything
 * to paint; if so, the cutter is asked for the result by key and gets the painting as a function.
 * The painter works in pixels, and the finished size is turned back into popup units.
 */
import { hashOf } from '#art/kept.ts';
import { C, mix, oval, word } from '#art/kit/index.ts';
import { ANSWER_ROOM } from '#art/prefab/index.ts';
import type { Node } from '#engine';
import type { Matrix } from '#engine/core/matrix.ts';
import type { Contents } from './contents.ts';
import type { Cut, Cutter } from './cut.ts';
import { type Drawn, drawnOf, openDrawn, type Shown } from './drawn.ts';
import { Painter } from './painter.ts';
import { makeStill } from './stage.ts';
import { ANSWER_VERSION } from './version.ts';

/** Its pixels a unit of the hint popup. */
const DENSITY = 1.25;

/** A level's scene with everything that is to be found in it, ringed and numbered in red pen; none without such things. */
export async function answerPicture(
  contents: Contents,
  own: ReadonlyMap<string, Drawn>,
  cutter: Cutter,
): Promise<Drawn | null> {
  const { prefabs, jobs, borrowed } = contents;
  const level = JSON.stringify(prefabs['prefab/level'] ?? null);
  if (!level.includes('"Circle"')) return null;
  // Keys of borrowed pictures count too: the scene may show them, so a change in one has to give a
  // new key.
  const pictures = [...jobs.values(), ...borrowed.values()].map((job) => job.key);
  const key = `answer-${hashOf(ANSWER_VERSION, level, pictures)}`;
  const cut = await cutter.keep(key, async () => paintAnswers(await openDrawn(contents, own, cutter)));
  const [width, height] = [cut.width / DENSITY, cut.height / DENSITY];
  return drawnOf(key, { sheet: 0, x: 0, y: 0, width, height, full: [width, height] }, DENSITY, cut);
}

function paintAnswers({ bundle, rasterOf }: Shown): Cut {
  const level = makeStill(bundle.prefab('prefab/level')!);
  const first = level.subtree().find(isAnswer)!;
  let scene = first.parent ?? first;
  // Climbs to the nearest node that has a size, as the scale below divides by its width and
  // height.
  while (scene.parent && !(scene.width && scene.height)) scene = scene.parent;
  const answers = scene.subtree().filter(isAnswer);
  const scale = Math.min(ANSWER_ROOM[0] / scene.width, ANSWER_ROOM[1] / scene.height) * DENSITY;
  const [width, height] = [Math.round(scene.width * scale), Math.round(scene.height * scale)];
  const painter = new Painter(width, height, rasterOf);
  for (const answer of answers) answer.active = answer.child('Circle').active = true;
  for (const node of scene.children) if (node.name === '步骤') node.active = true;
  scene.setPosition(0, 0).setScale(1).angle = 0;
  // Scene coordinates grow upwards and pixels downwards, hence the negative scale; an anchor in
  // the middle puts the origin at half the width and height.
  const page: Matrix = [scale, 0, 0, -scale, scene.anchorX * width, (1 - scene.anchorY) * height];
  painter.paint(scene, page);
  // In scene units: times scale it is 34 × 1.25 = 42.5 pixels, whatever the level's size.
  const size = 34 * (DENSITY / scale);
  // Keeps a badge whole at the edge: with length 100 and size 20, -48 becomes -40.
  const inside = (at: number, length: number) => Math.max((size - length) / 2, Math.min((length - size) / 2, at));
  const names = [...new Set(answers.map(({ name }) => name))]; // twins share a number
  answers.forEach((answer) => {
    const ring = answer.child('Circle');
    const { x, y } = scene.toLocal(ring.toWorld({ x: -ring.width * 0.36, y: ring.height * 0.36 }));
    const label = word(`${names.indexOf(answer.name) + 1}`, { size: 34, color: C.white, font: 'digits' });
    const badge = mix(60, 60, oval(30, 30, 29, 29, C.white), oval(30, 30, 24, 24, C.red), [label, 30, 30]);
    painter.stamp(badge, inside(x, scene.width), inside(y, scene.height), page, 1, undefined, undefined, size);
  });
  return { left: 0, top: 0, ...painter.page, soft: true };
}

const isAnswer = (node: Node): boolean => node.find('Circle') !== null;
