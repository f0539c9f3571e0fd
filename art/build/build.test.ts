/*
 * Follows a level from its tree of nodes to the built folder: collecting it into data, cutting and
 * arranging its pictures, and writing bundles with their fonts. Many tests go through two small
 * helpers, one that collects a single prefab and one that loads the result with the engine without
 * drawing it. Others build for real in one temporary folder, which they share and which is removed
 * after the last test, so what one build leaves there is seen by the next build of the same name.
 */
import { mkdtemp, readdir, readFile, rm, utimes, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import sharp from 'sharp';
import { afterAll, expect, test } from 'vitest';
import { type Art, art, oval, rect } from '#art/kit/index.ts';
import {
  actor,
  answer,
  asset,
  type BundleOptions,
  bundle,
  type Child,
  flat,
  type NodeOptions,
  node,
  type Puppet,
  pic,
  ref,
  text,
  use,
} from '#art/prefab/index.ts';
import { Assets, type BundleFile, Component, instantiate, Label, type Node, register, Sprite, World } from '#engine';
import { LevelGameBase } from '#script/view/base/LevelGameBase.ts';
import { FindPicture } from '#script/view/kinds/FindPicture/FindPicture.ts';
import { findLevel } from '#script/view/kinds/FindPicture/prefab.ts';
import { lastWords } from '#script/view/kinds/QuestWalk/ChoseQuestData.ts';
import { buildBundles } from '../../tools/build-bundles.ts';
import { nameIndexes } from '../../tools/write-page.ts';
import { answerPicture } from './answer-picture.ts';
import { buildBundle } from './build.ts';
import { type Contents, collect } from './collect.ts';
import { SHARED } from './contents.ts';
import { Cutter } from './cut.ts';
import { drawAll, openDrawn } from './drawn.ts';
import { undrawn } from './file.ts';
import { jobOf } from './job.ts';
import { arrange } from './sheets.ts';
import { smears } from './smears.ts';
import { putUp } from './stage.ts';
import { writtenFor } from './written.ts';

/**
 * Its fields start empty and are filled from the values that a test gives, so that they can be
 * compared with the real nodes.
 */
class Door extends Component {
  handle: Node | null = null;
  sign: Label | null = null;
  pictures: object[] = [];
}
/**
 * It is not registered with the engine: one test below relies on that to see the loading fail.
 */
class Quiz extends LevelGameBase {}

/**
 * The unequal sides matter: a turned or wrongly scaled picture shows in its width and height.
 */
const red = art(100, 50, rect(0, 0, 100, 50, '#ff0000'));
/**
 * Collecting throws at once, before any promise, so faulty trees can be tested with a plain
 * toThrow. A prefabs entry in more would replace the tree, as it is spread last.
 */
const level = (options: NodeOptions, children: readonly Child[] = [], more: BundleOptions = {}): Contents =>
  collect('level1', { spec: bundle({ prefabs: { 'prefab/level': node('level', options, children) }, ...more }) });
const open = async (contents: Contents): Promise<Node> => {
  // Hands out the same data whatever name is asked for.
  const assets = new Assets({ open: async () => undrawn(contents) });
  return instantiate((await assets.load('level1'))!.prefab('prefab/level')!);
};

test('references arrive as what they name', async () => {
  register({ Door });
  const knob = pic('把手', red, 0, 0);
  // Three ways to name a node: by a path from the root, by a path from the component's own node
  // with "./", and by the node object itself. Two nodes here are called 把手, so the bare name would
  // be ambiguous.
  const root = await open(
    level({ components: [use(Door, { handle: ref('左/把手'), sign: ref('牌', Label) })] }, [
      node('左', { components: [use(Door, { handle: ref('./把手') })] }, [pic('把手', red, 0, 0)]),
      node('右', { components: [use(Door, { handle: ref(knob), pictures: [red, asset.picture('img/a')] })] }, [knob]),
      text('牌', '推', 0, 0),
    ], { pictures: { 'img/a': red } }),
  );
  const [left, right] = [root.child('左'), root.child('右')];
  expect(root.need(Door).handle).toBe(left.child('把手'));
  expect(root.need(Door).sign).toBe(root.child('牌').need(Label));
  expect(left.need(Door).handle).toBe(left.child('把手'));
  expect(right.need(Door).handle).toBe(right.child('把手'));
  // Art given directly arrives as a picture of its full size, 100 by 50, while asset.picture
  // arrives as the picture listed under that path.
  expect(right.need(Door).pictures).toMatchObject([{ full: [100, 50] }, { path: 'img/a' }]);
}); // biome-ignore format: a tree

const puppet: Puppet = {
  skeleton: {
    name: 'p',
    armature: [
      {
        name: 'a',
        bone: [],
        slot: [],
        skin: [],
        animation: [{ name: '待机', duration: 1, bone: [{ name: '头', translateFrame: [{ x: 10 }] }] }],
      },
    ],
  },
  w: 100,
  h: 200,
  parts: { 头: red },
};

// Each row holds a title, the root's options, its children and a pattern for the message. The
// patterns include the place or the names at hand, so a message that loses these fails as well.
test.each<[string, NodeOptions, readonly Child[], RegExp]>([
  ['an unknown node', { components: [use(Door, { handle: ref('把守') })] }, [node('把手')], /^prefab\/level, level: Door.handle: no node "把守".*near it: 把手/],
  ['a name that two bear', { components: [use(Door, { handle: ref('门') })] }, [node('门'), node('屋', {}, [node('门')])], /2 nodes: level\/门, level\/屋\/门/],
  ['a component that is not there', { components: [use(Door, { sign: ref('门', Label) })] }, [pic('门', red, 0, 0)], /"level\/门" carries no Label, only Sprite/],
  ['a clip that the puppet lacks', {}, [actor('鬼', puppet, 0, 0, 100, { clips: ['待机', '说话'] })], /cannot play 说话, only 待机/],
  ['a picture that nobody gives', { components: [use(Sprite, { picture: asset.picture('img/b') })] }, [], /"level1" has no picture "img\/b"/],
  ['a text that shows how it is read', {}, [text('题', 'OK[ou1 kei4]?', 0, 0)], /"OK\[ou1 kei4\]\?" would show how it is read/],
  ['flat art on nothing', {}, [flat(red, 0, 0)], /level: flat art needs a picture/],
])('%s stops the build', (_, options, children, message) => {
  expect(() => level(options, children)).toThrow(message);
}); // biome-ignore format: a table

test('a level is told the number of its folder', () => {
  const { prefabs } = level({ components: [use(Quiz)] });
  // The node gives no values; the 1 comes from the bundle's name, level1.
  expect(prefabs['prefab/level']?.components).toEqual([{ type: 'Quiz', values: { levelNum: 1 } }]);
});

test('a component that no script makes known is missing here as in the game', async () => {
  // Collecting accepts the unknown component, as the test above shows; the error comes only when
  // the data is opened.
  await expect(open(level({ components: [use(Quiz)] }))).rejects.toThrow('no component "Quiz" is registered');
});

test.each([
  ['without its class', { levelTitle: '' }, {}, 'level1 needs a script.ts that exports Quiz'],
  ['without texts', undefined, { Quiz }, 'level1 needs a texts.ts'],
  ['with a success line of three parts', { levelTitle: '', succesTx: 'a,b,c' }, { Quiz }, 'two parts, not 3'],
])('a level %s stops the build', async (_, texts, script, message) => {
  // The same tree serves all rows. The first lacks the script, the second the texts, and the third
  // has both, so that its success line is what stops the build: "a,b,c" has three parts.
  const root = node('level', { components: [use(Quiz)] });
  const source = { spec: bundle({ prefabs: { 'prefab/level': root } }), texts, script };
  // buildBundle is async, so even a check that fails at once arrives as a rejection and has to be
  // awaited.
  await expect(buildBundle('level1', source, { out: await folder })).rejects.toThrow(message);
});

test('each face has the letters of all that is written in it: by labels, components and scripts, in bars and titles', () => {
  const components = [{ type: Door, values: { titles: ['买菜', '顶梁柱'] } }];
  const root = node('level', { components }, [text('牌', '推', 0, 0), answer('猫', red, 0, 0, 90)]);
  const spec = bundle({ prefabs: { 'prefab/level': root }, lines: { 谁啊: 'man' } });
  const written = { text: ['来了'] };
  const { texts } = collect('level1', { spec, texts: { levelTitle: '找字' }, written });
  // 买菜 and 顶梁柱 come from a list in a component's values, 猫 from the answer's name, 谁啊 from the
  // spoken lines and 来了 from what scripts write.
  expect([...texts.text]).toEqual(expect.arrayContaining(['买菜', '顶梁柱', '猫', '谁啊', '来了']));
  // This list is exact and in order: prefabs are written first, then the level's title is added.
  expect([...texts.title]).toEqual(['推', '找字']);
});

test('nodes are as large as their pictures', async () => {
  const framed: Art = { ...red, borders: [10, 10, 10, 10] };
  const root = await open(
    level({}, [
      pic('宽', red, 0, 0, 200),
      pic('转', red, 0, 0, 100, { turn: 90 }),
      pic('框', framed, 0, 0, 50, { size: [300, 80] }),
    ]),
  );
  // At width 200 the 100 by 50 art becomes 200 by 100; turned by 90 degrees at width 100 it takes
  // 50 by 100; the framed one takes the size that it is given.
  expect(root.children.map(({ width, height }) => [width, height])).toEqual([[200, 100], [50, 100], [300, 80]]); // biome-ignore format: sizes
  expect(root.child('框').need(Sprite)).toMatchObject({ mode: 'sliced', picture: { borders: [5, 5, 5, 5] } });
});

test('a doll twice as high has parts twice as large, and moves twice as far', () => {
  const { armatures, jobs } = level({}, [actor('小', puppet, 0, 0, 200), actor('大', puppet, 0, 0, 400)]);
  // The puppet is 200 high, so the dolls have factors 1 and 2: the part's width of 100 gives 100
  // and 200, and the move of 10 gives 10 and 20.
  const [small, large] = ['小', '大'].map((name) => [
    jobs.get(`${name}/头`)!.full,
    armatures[name]!.armature[0]!.animation[0]!.bone![0]!.translateFrame,
  ]);
  expect([small, large]).toEqual([[[100, 50], [{ x: 10 }]], [[200, 100], [{ x: 20 }]]]); // biome-ignore format: in a row
});

test('what levels share is not copied unless it is mirrored, and answers bring their icons or have their own', () => {
  const shared = collect('Gamebase', { spec: bundle({ pictures: { 门: red } }) });
  const prefab = node('level', {}, [
    pic('门口', red, 0, 0),
    ...[100, 50].map((width) => pic('反门', red, 0, 0, width, { flip: true })),
    ...['猫', '狗'].map((name) => answer(name, art(10, 10, oval(5, 5, 5, 5, '#000')), 0, 0, 90)),
  ]);
  const spec = bundle({ prefabs: { 'prefab/level': prefab }, pictures: { 'img/w狗': red } });
  const { jobs, borrowed } = collect('level1', { spec, shared });
  // 门口 is missing here because its art is in the shared bundle. The two mirrored doors differ in
  // width and are two pictures, the second under a free name. Each answer has its own picture and
  // an icon under img/w.
  expect([...jobs.keys()].sort()).toEqual(['img/w狗', 'img/w猫', '反门', '反门 2', '狗', '猫']);
  // The bundle's own pictures are collected before the prefabs, and the icon made for an answer
  // does not replace one given there.
  expect(jobs.get('img/w狗')!.art).toBe(red);
  expect(borrowed.has('门')).toBe(true);
});

test('pictures are cut to what is drawn, with an even white rim', async () => {
  const { cut } = new Cutter();
  // The art is painted beyond its 100 by 50 canvas and leaves its upper 10 rows empty; the cut
  // follows the paint, hence left -20, top 10 and 140 by 30.
  const wide = await cut(jobOf(art(100, 50, rect(-20, 10, 140, 30, '#ff0000')), { look: 'bare' }, 1));
  expect(wide).toMatchObject({ left: -20, top: 10, width: 140, height: 30 });
  const sticker = await cut(jobOf(red, {}, 2));
  // Reads the four bytes of one pixel. Places count from the canvas corner, so the cut's left and
  // top, negative where a rim sticks out, are taken off first.
  const at = (x: number, y: number) => [
    ...sticker.data.subarray(((y - sticker.top) * sticker.width + x - sticker.left) * 4).subarray(0, 4),
  ];
  expect(at(100, 50)).toEqual([255, 0, 0, 255]);
  // At density 2 the art covers 200 by 100 pixels, so these places lie 8 pixels outside its left,
  // right and upper edges. At 14 pixels out the rim has nearly or wholly ended.
  for (const [x, y] of [[-8, 50], [208, 50], [100, -8]] as const) expect(at(x, y)).toEqual([255, 253, 247, 255]); // biome-ignore format: places
  expect(at(-14, 10)[3]).toBeLessThan(60);
});

test('an extended place shows what is painted around it, and is smeared where a thing touches its edge', async () => {
  const look = async (...things: string[]) => {
    const place = art(750, 1624, rect(-125, 0, 1000, 1624, '#88cc88') + things.join(''));
    const contents = level({}, [
      pic('地', place, 0, 0, undefined, { components: [use(Sprite, { mode: 'extended' })] }),
    ]);
    const cutter = new Cutter();
    const { bundle, rasterOf } = await openDrawn(contents, await drawAll(contents.jobs, cutter), cutter);
    const world = new World(750, 1334);
    const { left, width } = bundle.picture('地')!;
    return [left, width, ...smears(putUp(bundle.prefab('prefab/level')!, world), world, rasterOf)];
  };
  // This bar runs from x -60 to 840, inside the painted -125 to 875, and touches no edge. The
  // width is in pixels: 1000 units at density 2 give 2000.
  expect(await look(rect(-60, 800, 900, 60, '#ff0000'))).toEqual([-125, 2000]);
  // The thing spans 300 to 360 on a place 750 wide; counted from its middle, 375, that is -75 to
  // -15. It ends at 1624, the lower edge.
  const fault = 'the lower edge of "地" is smeared at x -75 to -15';
  expect(await look(rect(300, 1600, 60, 24, '#ff0000'))).toEqual([-125, 2000, { fault, screen: 'a long phone' }]);
});

test('a tile brings the edges of its neighbours along, as its own are mixed with what lies there', async () => {
  const halves = art(20, 10, rect(0, 0, 10, 10, '#ff0000') + rect(10, 0, 10, 10, '#0000ff'));
  const look = { look: 'bare', density: 1, size: [90, 90], components: [use(Sprite, { mode: 'tiled' })] } as const;
  const { jobs } = level({}, [pic('墙', halves, 0, 0, undefined, look)]);
  const { left, top, width, data } = await new Cutter().cut(jobs.get('墙')!);
  // Looks at the first row only, and tells red from blue by whether the red byte is above zero.
  const colors = Array.from({ length: width }, (_, x) => (data[x * 4] ? 'r' : 'b')).join('');
  // The cut is 28 wide: 4 pixels of the left neighbour's blue end, the tile's own 10 red and 10
  // blue, then 4 of the right neighbour's red start.
  expect([left, top, colors]).toEqual([-4, -4, 'bbbbrrrrrrrrrrbbbbbbbbbbrrrr']);
});

test('an answer shows all that is to be found and its rings, though both are hidden at first', async () => {
  const ring = pic('Circle', art(100, 50, rect(0, 0, 100, 50, '#00ff00')), 0, 0, 100, { look: 'bare', hidden: true });
  const thing = (name: string, x: number) => pic(name, red, x, 0, 100, { hidden: true }, [ring]);
  // The things reach from -90 to 10 and from -10 to 90, so together they cover the scene's -80 to
  // 80.
  const contents = level({ size: [160, 40] }, [thing('钥匙', -40), thing('锁', 40)]);
  const cutter = new Cutter();
  const { cut } = (await answerPicture(contents, await drawAll(contents.jobs, cutter), cutter))!;
  // The first and the last pixel of the last row. Badges sit towards the upper left of their
  // rings, so the lower corners are where the green of the rings can be seen.
  const lowerCorners = [-4 * cut.width, -4].map((at) => [...cut.data.subarray(at).subarray(0, 4)]);
  expect(lowerCorners).toEqual(Array(2).fill([0, 255, 0, 255]));
});

test('a preview for a long phone shows a picture from its upper edge on', async () => {
  const level = findLevel(FindPicture, { place: art(1500, 1800, ''), picture: [] });
  const contents = collect('level1', { spec: bundle({ prefabs: { 'prefab/level': level } }) });
  const loaded = await new Assets({ open: async () => undrawn(contents) }).load('level1');
  const root = putUp(loaded!.prefab('prefab/level')!, new World(750, 1624));
  const [window, picture] = ['照片/showMask', '照片/showMask/showImg'].map((path) => root.child(path).worldBox());
  // Heights grow upwards in the world, so y plus height is the upper edge.
  expect(picture!.y + picture!.height).toBeCloseTo(window!.y + window!.height);
});

test('a cover that is no photo would hide its card in the level list', () => {
  // The spec itself is refused, before anything is collected.
  expect(() => bundle({ cover: art(1500, 1800, '') })).toThrow('photo(');
});

test('sheets hold every picture once, apart from the others', () => {
  // Uneven but the same in every run: widths from 30 to 429 and heights from 30 to 329.
  const sizes = Array.from({ length: 60 }, (_, i) => [30 + ((i * 67) % 400), 30 + ((i * 41) % 300)] as const);
  const pieces = sizes.map(([width, height], i) => ({
    key: `${i}`,
    density: 1,
    cut: { width, height, left: 0, top: 0, data: new Uint8Array(width * height * 4), soft: false },
  }));
  const sheets = arrange(pieces);
  // Sorted on both sides, as arranging may change the order; a piece lost or placed twice makes
  // the lists differ.
  expect(sheets.flatMap((sheet) => sheet.pieces.map(({ piece }) => piece.key)).sort()).toEqual(
    pieces.map(({ key }) => key).sort(),
  );
  for (const { width, height, pieces: placed } of sheets) {
    const boxes = placed.map(({ piece: { cut }, x, y }) => ({ x, y, right: x + cut.width, lower: y + cut.height }));
    for (const a of boxes) {
      expect(a.right <= width && a.lower <= height && Math.max(width, height) <= 2048).toBe(true);
      // Shrunk to a quarter, one would show at the other's edge.
      const near = boxes.filter(
        (b) => a.x < b.right + 4 && b.x < a.right + 4 && a.y < b.lower + 4 && b.y < a.lower + 4,
      );
      // A box is always near itself, so exactly one is expected. A gap of 3 pixels would bring in
      // a second box; a gap of 4 is enough.
      expect(near).toEqual([a]);
    }
  }
});

/**
 * A promise, made once when the tests are loaded; each user awaits the same folder.
 */
const folder = mkdtemp(join(tmpdir(), 'bundle-'));
afterAll(async () => rm(await folder, { recursive: true }));

test('a bundle is built once, and again when something has changed', async () => {
  const out = await folder;
  const glass = art(100, 50, rect(0, 0, 100, 50, 'rgba(255, 0, 0, 0.6)'));
  // Each parameter changes one thing that the stamp depends on: the sign's letters, the deferred
  // letters, the json and the letters that scripts write.
  const build = (words: string, later = '', price = 1, said = '') =>
    buildBundle(
      'level1',
      {
        spec: bundle({
          prefabs: {
            'prefab/level': pic('门', glass, 0, 0, 100, { look: 'bare' }, [
              flat(art(100, 10, rect(0, 0, 100, 10, '#0000ff')), 0, 20, 100, { look: 'bare' }),
              text('牌', words, 0, 0),
            ]),
          },
          pictures: { 柱: { art: art(50, 100, rect(0, 20, 50, 80, '#00ff00')), look: 'bare' } },
          json: { 价: price },
        }),
        written: { text: [said], later: [later] },
      },
      { out },
    );
  expect((await build('推')).built).toBe(true);
  // The same input again: stamp and bundle.json match, so nothing is drawn. Each later call
  // changes a single argument and must build anew.
  expect((await build('推')).built).toBe(false);
  expect((await build('拉')).built).toBe(true);
  expect((await build('拉', '门')).built).toBe(true);
  expect((await build('拉', '门', 2)).built).toBe(true);
  expect((await build('拉', '门', 2, '窗')).built).toBe(true);
  const file: BundleFile = JSON.parse(await readFile(`${out}/level1/bundle.json`, 'utf8'));
  const { x, y, width, height, sheet } = file.pictures.门!;
  const pixels = await sharp(await readFile(`${out}/level1/${file.sheets[sheet]!.file}`))
    .extract({ left: x, top: y, width, height })
    .raw()
    .toBuffer();
  expect([width, height]).toEqual([200, 100]);
  // The blue strip is 10 high around y 20 and so covers the upper fifth of the picture, which
  // reaches from 25 down to -25. It is painted into the glass, so the first pixel is solid blue;
  // the last is bare glass with alpha 0.6 × 255 = 153.
  expect([[...pixels.subarray(0, 4)], [...pixels.subarray(-4)]]).toEqual([[0, 0, 255, 255], [255, 0, 0, 153]]); // biome-ignore format: the first and the last
  expect(file.pictures.柱).toMatchObject({ top: 20 });
  const fonts = Object.values(file.fonts).map(({ range, deferred = false }) => [range, deferred]);
  // The ranges are 拉 from the sign, 窗 from the scripts and 门 from the deferred letters. 推 from the
  // first build is gone.
  expect(fonts).toEqual([['U+62C9', false], ['U+7A97', false], ['U+95E8', true]]); // biome-ignore format: in a row
});

test('a build leaves what older versions need in the same folder', async () => {
  const out = join(await folder, 'site');
  const build = async (words: string): Promise<string> => {
    const sign = text('牌', words, 0, 0);
    await buildBundle('level1', { spec: bundle({ prefabs: { 'prefab/level': sign } }) }, { out });
    return `level1/${(await nameIndexes(out)).level1}`;
  };
  const first = await build('推');
  // Makes the first index far older than the ten minutes after which tidying removes leftovers. It
  // must stay all the same, as names ending in .json are passed over; the first build's other
  // files are too young to go.
  await utimes(`${out}/${first}`, 0, 0);
  const old = await readdir(out, { recursive: true });
  const second = await build('拉');
  expect(await readdir(out, { recursive: true })).toEqual(expect.arrayContaining([...old, second]));
  expect(second).not.toBe(first);
});

test('levels with too heavy pictures and with lines that nobody speaks fail the build, and long data does not', async () => {
  const out = await folder;
  // 900 squares of uneven colours, repeated as a pattern, are hard to compress and so make the
  // picture heavy.
  const spots = Array.from({ length: 900 }, (_, i) =>
    rect(i % 30, Math.floor(i / 30), 1, 1, `hsl(${(i * i * 7) % 360}, 90%, ${(i * 37) % 100}%)`),
  );
  const confetti = `<pattern id="p" width="30" height="30" patternUnits="userSpaceOnUse">${spots.join('')}</pattern>`;
  const levels: Record<string, BundleOptions> = {
    level2: { pictures: { 纸屑: art(400, 400, confetti + rect(0, 0, 400, 400, 'url(#p)')) } },
    level3: { json: { 价: Array(100_000).fill(100) } }, // it comes compressed
    level4: { lines: { 没人说过这句话: 'man' } },
  };
  const files = Object.keys(levels).map((name) => `${out}/${name}.ts`);
  // The specs are plain data, so they can be written as JSON into modules that export them.
  for (const [i, level] of Object.values(levels).entries())
    await writeFile(files[i]!, `export default ${JSON.stringify({ kind: 'bundle', ...level })}`);
  // The pattern is anchored at both ends and its dots match no line break, so there are exactly
  // two lines of complaint, and level3 has none.
  await expect(buildBundles(out, files)).rejects.toMatchObject({
    stderr: expect.stringMatching(/^level2: TOO HEAVY, .*纸屑 .*\nlevel4: .*没人说过这句话.*\n$/),
  });
});

test('the letters that kinds of levels write come later than those of the home screen', () => {
  const { text, later = [] } = writtenFor(SHARED);
  // The words must be in the deferred list and not in the first one, which the home screen would
  // have to wait for.
  expect([text, later].map((texts) => texts.includes(lastWords.pleased))).toEqual([false, true]);
});
