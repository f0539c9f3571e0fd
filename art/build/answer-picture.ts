import { C, mix, oval, word } from '#art/kit/index.ts';
import { Assets, Bundle, instantiate, type Node, type PictureData } from '#engine';
import { type Contents, SHARED } from './contents.ts';
import type { Cut } from './cut.ts';
import { emptyFile } from './file.ts';
import { digest } from './job.ts';
import { Painter, type Raster } from './painter.ts';

/** The room that the hint popup has for it, in design units, and its pixels a unit. */
const ROOM = { width: 556, height: 470 };
export const ANSWER_DENSITY = 1.25;

/** What a picture is and where its pixels are. */
export interface Shown {
  data: PictureData;
  cut: Cut;
  density: number;
}

/** Has the level something to be found? Then the answer picture has this key. */
export const answerKey = ({ prefabs, jobs, borrowed }: Contents): string | null => {
  const level = JSON.stringify(prefabs['prefab/level'] ?? null);
  const keys = [...jobs.values(), ...borrowed.values()].map((job) => job.key);
  return level.includes('"Circle"') ? `answer-${digest(JSON.stringify([level, keys]))}` : null;
};

/** The level's scene with everything that is to be found, ringed and numbered in red pen. */
export function paintAnswers(
  { name, prefabs, armatures }: Contents,
  own: ReadonlyMap<string, Shown>,
  borrowed: ReadonlyMap<string, Shown>,
): Cut {
  const assets = new Assets({ open: () => Promise.reject(new Error('nothing to load')) });
  const rasters = new Map<string, Raster>();
  for (const [bundle, pictures] of [[name, own], [SHARED, borrowed]] as const) {
    assets.add(new Bundle(bundle, { ...emptyFile(), armatures, pictures: Object.fromEntries([...pictures].map(([path, { data }]) => [path, data])) }, assets));
    for (const [path, { cut, density }] of pictures) rasters.set(`${bundle}/${path}`, { ...cut, x: 0, y: 0, density });
  } // biome-ignore format: two bundles
  const level = instantiate({ bundle: name, path: 'prefab/level', data: prefabs['prefab/level']!, assets });
  const first = [...level.walk()].find(isAnswer)!;
  let scene = first.parent ?? first;
  while (scene.parent && !(scene.width && scene.height)) scene = scene.parent;
  return draw(scene, [...scene.walk()].filter(isAnswer), rasters);
}

const isAnswer = (node: Node): boolean => node.find('Circle') !== null;

function draw(scene: Node, answers: readonly Node[], rasters: ReadonlyMap<string, Raster>): Cut {
  const scale = Math.min(ROOM.width / scene.width, ROOM.height / scene.height) * ANSWER_DENSITY;
  const [width, height] = [Math.round(scene.width * scale), Math.round(scene.height * scale)];
  const painter = new Painter(width, height, (picture) => rasters.get(`${picture.bundle}/${picture.path}`) ?? null);
  for (const answer of answers) answer.active = answer.child('Circle').active = true;
  scene.setPosition(0, 0).setScale(1).angle = 0;
  const page = [scale, 0, 0, -scale, scene.anchorX * width, (1 - scene.anchorY) * height] as const;
  painter.paint(scene, page);
  const size = 34 * (ANSWER_DENSITY / scale);
  const inside = (at: number, length: number) => Math.max((size - length) / 2, Math.min((length - size) / 2, at));
  answers.forEach((answer, i) => {
    const ring = answer.child('Circle');
    const { x, y } = scene.toLocal(ring.toWorld({ x: -ring.width * 0.36, y: ring.height * 0.36 }));
    const label = word(`${i + 1}`, { size: 34, color: C.white, font: 'digits' });
    const badge = mix(60, 60, oval(30, 30, 29, 29, C.white), oval(30, 30, 24, 24, C.red), [label, 30, 30]);
    painter.stamp(badge, inside(x, scene.width), inside(y, scene.height), page, 1, undefined, undefined, size);
  });
  return { left: 0, top: 0, ...painter.page, soft: true };
}
