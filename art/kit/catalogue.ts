/**
 * Draws everything that the kit has, with its names, into .cache/catalogue/:
 * npm run catalogue, or only some: npm run catalogue -- people places
 * npm run catalogue -- levels lists what all levels tell instead: number, kind, title and answers.
 */
import { mkdir, writeFile } from 'node:fs/promises';
import { createRequire } from 'node:module';
import { Resvg } from '@resvg/resvg-js';
import { Node, type Picture, Skeleton } from '#engine';
import { mustWrite } from '../../tools/must-write.js';
import * as effects from './effects.ts';
import * as kit from './index.ts';
import * as screens from './screens.ts';
import * as furniture from './things/furniture.ts';
import * as olden from './things/olden.ts';
import * as outdoors from './things/outdoors.ts';
import * as props from './things/props.ts';
import * as workplace from './things/workplace.ts';

const { C, doll, emoji, lying, put, rect, word } = kit;
type Item = [name: string, piece: kit.Art];

interface Sheet {
  items: Item[];
  /** Width and height of a cell, and how many stand in a row. */
  cell?: [width: number, height: number];
  columns?: number;
  back?: string;
  bare?: boolean;
}

/** Whatever a module draws when it is asked for nothing special. `more` shows calls that need or reward a word. */
const drawings = (module: object, more: Record<string, kit.Art> = {}): Item[] => [
  ...Object.entries(module).flatMap(([name, draw]): Item[] => {
    if (typeof draw !== 'function' || NEED_WORDS.has(name)) return [];
    const piece = draw();
    return piece?.svg === undefined ? [] : [[name, piece]];
  }),
  ...Object.entries(more),
];
const NEED_WORDS = new Set(['couplet', 'plaque', 'neon', 'sfx', 'clothesline', 'photo', 'badge', 'stamp', 'scrap', 'round', 'toggle', 'checkbox', 'stretch', 'fit', 'sign', 'tag', 'banner', 'pennant']); // biome-ignore format: short

const boy = doll('boy', { mood: 'scared' });
const asleep = lying(kit.granny.as({ mood: 'asleep', arms: ['down', 'down'] }));

const SHEETS: Record<string, () => Sheet> = {
  'people-kinds': () => ({
    cell: [170, 250],
    columns: 10,
    items: [
      ...kit.kinds.map((name): Item => [name, doll(name)]),
      ...Object.entries(kit).flatMap(([name, who]): Item[] =>
        who instanceof kit.Doll ? [[`${name} (cast)`, who]] : [],
      ),
      ...kit.builds.map((build): Item => [`build: '${build}'`, doll('man', { build })]),
      ...(['sit', 'kneel'] as const).map((posture): Item => [`posture: '${posture}'`, doll('man', { posture })]),
      ...(['left', 'right', 'back'] as const).map((facing): Item => [`facing: '${facing}'`, doll('woman', { facing })]),
      ['lying(granny)', lying(kit.granny)],
      ['seated(granny)', kit.seated(kit.granny)],
      ['bust(granny)', kit.bust(kit.granny)],
      ['portrait(granny)', kit.portrait(kit.granny)],
    ],
  }),
  'people-hair': () => ({ cell: [150, 190], columns: 10, items: kit.hairNames.map((hair) => [hair, head({ hair })]) }),
  'people-moods': () => ({ cell: [150, 150], columns: 10, items: kit.moods.map((mood) => [mood, head({ mood })]) }),
  'people-hats': () => ({ cell: [150, 170], columns: 10, items: kit.hatNames.map((hat) => [hat, head({ hat })]) }),
  'people-worn': () => ({
    cell: [150, 150],
    columns: 10,
    items: kit.wornNames.map((name) => [name, head({ on: [name] })]),
  }),
  'people-outfits': () => ({
    cell: [150, 220],
    columns: 10,
    items: kit.outfitNames.map((wear) => [wear, doll('man', { wear })]),
  }),
  'people-poses': () => ({
    cell: [170, 220],
    columns: 10,
    items: kit.poses.map((pose) => [pose, doll('man', { arms: [pose, pose] })]),
  }),
  'people-holds': () => ({
    cell: [170, 220],
    columns: 10,
    items: kit.toolNames.map((name) => [name, doll('man', { arms: ['down', 'show'], holds: { right: name } })]),
  }),
  'people-motions': () => ({
    cell: [120, 170],
    columns: 15,
    bare: true,
    items: kit.motionNames.flatMap((name, i) =>
      frames(name, [kit.granny, kit.scholar, kit.boss, kit.girl, kit.nerd][i % 5]!),
    ),
  }),
  places: () => ({
    cell: [300, 380],
    columns: 8,
    bare: true,
    items: kit.placeNames.map((name) => [name, kit.place(name)]),
  }),
  lights: () => ({
    cell: [300, 380],
    columns: 5,
    bare: true,
    items: kit.lights.flatMap((light): Item[] => [
      [`livingRoom, ${light}`, kit.place('livingRoom', { light })],
      [`street, ${light}`, kit.place('street', { light })],
    ]),
  }),
  'things-furniture': () => ({
    items: drawings(furniture, {
      'bed(color, { who: lying(granny) })': furniture.bed(C.blue, { who: asleep }),
      'wardrobe(color, { open: true, inside })': furniture.wardrobe(C.oak, { open: true, inside: boy }),
      'fridge(color, { open: true })': furniture.fridge(undefined, { open: true }),
      'door(color, { open: true })': furniture.door(C.jade, { open: true }),
      'drawers(color, { open: 1 })': furniture.drawers(C.mint, { open: 1 }),
      'drawer(true)': furniture.drawer(true),
      'bathtub({ who })': furniture.bathtub({ who: doll('uncle', { wear: 'trunks', arms: ['cheer', 'cheer'] }) }),
      'television(emoji)': furniture.television(emoji('chicken')),
      'pane({ outside, sky })': furniture.pane({
        sky: '#2a1f4d',
        outside: kit.mix(100, 100, [emoji('ghost'), 50, 50, 100]),
      }),
      'clothesline(...)': furniture.clothesline(emoji('t-shirt'), emoji('jeans'), emoji('socks')),
    }),
  }),
  'things-workplace': () => ({
    items: drawings(workplace, {
      "blackboard('1+1=3')": workplace.blackboard('1+1=3'),
      'safe(true)': workplace.safe(true),
      'hospitalBed(color, who)': workplace.hospitalBed(C.sky, asleep),
      "reception('挂号处')": workplace.reception('挂号处'),
      "stall(color, { text: '鱼' })": workplace.stall(C.blue, { text: '鱼' }),
      'monitor(true)': workplace.monitor(true),
    }),
  }),
  'things-outdoors': () => ({
    items: drawings(outdoors, {
      "house(color, { shop: '包子铺' })": outdoors.house('#ffb9b5', { shop: '包子铺', floors: 2 }),
      "house(color, { roof: 'tiles' })": outdoors.house('#e8dcc8', { roof: 'tiles', floors: 1, shop: '茶' }),
      "house(color, { roof: 'gable' })": outdoors.house('#ffe08a', { roof: 'gable', floors: 2 }),
      "car(color, { sign: '出租', driver })": outdoors.car(C.yellow, { sign: '出租', driver: kit.boss }),
      "manor('兰若寺', { open: true })": outdoors.manor('兰若寺', { open: true }),
      "neon('夜市')": outdoors.neon('夜市'),
    }),
  }),
  'things-olden': () => ({
    items: drawings(olden, {
      "couplet('生意兴隆')": olden.couplet('生意兴隆'),
      "plaque('明镜高悬')": olden.plaque('明镜高悬'),
      'coffin({ open: true, who })': olden.coffin({ open: true, who: kit.ghostBride }),
      'redDoor(true)': olden.redDoor(true),
      'sedan(color, who)': olden.sedan(C.red, kit.ghostBride),
      'treasureChest(true)': olden.treasureChest(true),
      'cage(who)': olden.cage(kit.scholar),
      'paperWindow(color, silhouette(who))': olden.paperWindow(undefined, kit.silhouette(kit.ghostBride)),
    }),
  }),
  'things-props': () => ({
    cell: [170, 170],
    columns: 10,
    items: drawings(props, {
      "sign('禁止入内')": props.sign('禁止入内'),
      "tag('有人')": props.tag('有人'),
      "banner('开业大吉')": props.banner('开业大吉'),
      "pennant('妙手\\n回春')": props.pennant('妙手\n回春'),
      "dish({}, [emoji('dumpling'), ...])": props.dish({}, [emoji('dumpling'), 130, 110, 150]),
      "paper('欠条')": props.paper('欠条'),
    }),
  }),
  effects: () => ({
    cell: [170, 170],
    columns: 10,
    back: '#8b7fb8',
    bare: true,
    items: drawings(effects, { "sfx('啪！')": effects.sfx('啪！') }),
  }),
  screens: () => ({
    cell: [190, 180],
    columns: 9,
    items: drawings(screens, {
      "bubble('right')": screens.bubble('right'),
      "bubble('think')": screens.bubble('think'),
      "bubble('shout')": screens.bubble('shout'),
      "round(emoji('house'))": screens.round(emoji('house')),
      "badge('新')": screens.badge('新'),
      "stamp('已通关')": screens.stamp('已通关'),
      'photo(color, parts)': screens.photo('#a8dcc6', [emoji('dog'), 150, 150, 160]),
      'scrap(0)': screens.scrap(0),
    }),
  }),
  papers: () => ({
    cell: [300, 330],
    columns: 3,
    items: [
      [
        "notice('告示', ['今日停电', '', '敬请谅解'], '物业')",
        kit.notice('告示', ['今日停电', '', '敬请谅解'], '物业'),
      ],
      [
        "chat('奶奶', ['昨天', [granny, '吃了吗？'], [null, '吃了']])",
        kit.chat('奶奶', ['昨天', [kit.granny, '吃了吗？'], [null, '吃了']]),
      ],
      ["priceTag('三元')", kit.priceTag('三元')],
    ],
  }),
  icons: () => ({
    cell: [130, 130],
    columns: 12,
    items: kit.iconNames.map((name) => [name, screens.round(kit.icon(name))]),
  }),
  colours: () => ({
    cell: [130, 110],
    columns: 10,
    items: Object.entries(C).map(([name, color]) => [`C.${name}`, kit.art(100, 80, rect(0, 0, 100, 80, color, 14))]),
  }),
  ...emojiSheets(),
};

/** A head alone. */
function head(look: Parameters<typeof doll>[1]): kit.Art {
  const who = doll('man', { hair: 'short', ...look });
  return kit.art(260, 300, kit.clip(rect(0, 0, 260, 300, '#000'), kit.move(who.svg, -20, -12)));
}

/** Four moments of a clip. */
function frames(name: kit.MotionName, who: kit.Doll): Item[] {
  const puppet = kit.puppet(who, { clip: name });
  const skeleton = new Node('doll').add(Skeleton, {
    armature: { bundle: '', path: '', data: puppet.skeleton, picture: (path) => ({ path }) as Picture },
  });
  skeleton.play('clip');
  const seconds = puppet.skeleton.armature[0]!.animation[0]!.duration / puppet.skeleton.frameRate!;
  return [0.05, 0.25, 0.25, 0.25, 0.19].map((step, i) => {
    skeleton.update(step * seconds);
    const parts = skeleton.pose().flatMap(({ picture, matrix }) => {
      if (!picture) return [];
      const part = puppet.parts[picture.path]!;
      const edged = 'art' in part;
      const piece = edged ? part.art : part;
      const drawn = `<g transform="matrix(${matrix.map(kit.short).join(' ')}) translate(${-piece.w / 2} ${-piece.h / 2})">${piece.svg}</g>`;
      return edged ? `<g filter="url(#sticker)">${drawn}</g>` : drawn;
    });
    return [i ? ' ' : name, kit.art(who.w, who.h, kit.move(parts.join(''), who.w / 2, who.h / 2))];
  });
}

/** The emoji set by its own subjects, without the other skins. */
function emojiSheets(): Record<string, () => Sheet> {
  const { categories } = createRequire(import.meta.url)('@iconify-json/fluent-emoji-flat/metadata.json') as { categories: Record<string, string[]> }; // biome-ignore format: short
  return Object.fromEntries(
    Object.entries(categories).map(([subject, names]) => [
      `emoji-${subject.toLowerCase().replace(/\W+/g, '-')}`,
      () => ({
        cell: [100, 92] as [number, number],
        columns: 18,
        bare: true,
        items: names
          .filter((name) => !/-(medium|dark|medium-light|medium-dark)$/.test(name))
          .map((name): Item => [name, emoji(name as kit.EmojiName)]),
      }),
    ]),
  );
}

/** A die-cut edge, near enough for a catalogue: the build cuts finer ones. */
const STICKER = `<filter id="sticker" x="-20%" y="-20%" width="140%" height="140%" color-interpolation-filters="sRGB">
<feMorphology in="SourceAlpha" operator="dilate" radius="3"/><feGaussianBlur stdDeviation="2"/><feComponentTransfer result="cut"><feFuncA type="linear" slope="9" intercept="-2.2"/></feComponentTransfer>
<feFlood flood-color="#fffdf7"/><feComposite in2="cut" operator="in" result="white"/><feMerge><feMergeNode in="white"/><feMergeNode in="SourceGraphic"/></feMerge></filter>`;

function draw({ items, cell: [width, height] = [190, 190], columns = 9, back = C.mint, bare = false }: Sheet): Buffer {
  const rows = Math.ceil(items.length / columns);
  const labels: string[] = []; // over what is higher than its box
  const cells = items.map(([name, piece], i) => {
    const [x, y] = [((i % columns) + 0.5) * width, Math.floor(i / columns) * (height + 26)];
    const size = piece.w * Math.min((width - 20) / piece.w, (height - 20) / piece.h);
    const label = word(name, { size: 16, font: 'text' });
    const drawn = put(piece, x, y + height / 2, size);
    labels.push(put(label, x, y + height + 8, Math.min(label.w, width - 6)));
    return bare ? drawn : `<g filter="url(#sticker)">${drawn}</g>`;
  });
  const [w, h] = [columns * width, rows * (height + 26) + 8];
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${w}" height="${h}">${STICKER}${rect(0, 0, w, h, back)}${cells.join('')}${labels.join('')}</svg>`;
  return new Resvg(svg, { font: { loadSystemFonts: false } }).render().asPng();
}

const OUT = '.cache/catalogue';
const asked = process.argv.slice(2);
mustWrite(OUT);
await mkdir(OUT, { recursive: true });
for (const [name, sheet] of Object.entries(SHEETS)) {
  if (asked.length && !asked.some((part) => name.startsWith(part))) continue;
  await writeFile(`${OUT}/${name}.png`, draw(sheet()));
  console.log(`${OUT}/${name}.png`);
}
if (asked.includes('levels')) {
  const { jokes } = await import('#art/build/jokes.ts');
  for await (const line of jokes()) console.log(line);
}
