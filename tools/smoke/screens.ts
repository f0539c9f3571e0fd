/**
 * Opens levels on six screens without a browser, and says where a place is smeared and what cannot be read for the title, the
 * clock, the buttons or another text: npm run screens -- 60 79. Without numbers, all levels.
 */
import { collect } from '#art/build/collect.ts';
import { Cutter } from '#art/build/cut.ts';
import { drawAll, openDrawn } from '#art/build/drawn.ts';
import { LARGE_SCREENS, smears } from '#art/build/smears.ts';
import { loadSource } from '#art/build/sources.ts';
import { putUp } from '#art/build/stage.ts';
import { FRAMES_A_SECOND, game, World } from '#engine';
import { inCrew, runAll, serve } from '../crew.ts';
import { startHeadless } from '../workbench/headless.ts';
import { overlaps } from '../workbench/lettering.ts';
import type { Run } from '../workbench/run.ts';
import { levels } from './levels.ts';
import { hiddenSigns } from './signs.ts';

const SCREENS = {
  'a short phone': [750, 1334],
  'a phone in a browser': [750, 1429],
  'a long phone in a browser': [750, 1500],
  'a phone': [750, 1624],
  ...LARGE_SCREENS,
} as const;

let run: Run | undefined;
async function look(id: string): Promise<string[]> {
  const contents = collect(`level${id}`, await loadSource(`level${id}`));
  const places = new Map([...contents.jobs].filter(([, { around }]) => around));
  const cutter = new Cutter();
  const { bundle, rasterOf } = await openDrawn(contents, await drawAll(places, cutter), cutter);
  const world = new World(750, 1334);
  const found = smears(putUp(bundle.prefab('prefab/level')!, world), world, rasterOf);

  run ??= await startHeadless();
  for (const [screen, [width, height]] of Object.entries(SCREENS)) {
    game.world.resize(width, height);
    await run.toLevel(Number(id));
    for (let i = 0; i < FRAMES_A_SECOND; i++) await run.frame();
    const { root } = game.world;
    const signs = [...new Set([...overlaps(root), ...hiddenSigns(root, run.level()!, contents)])];
    found.push(...signs.map((fault) => ({ fault, screen })));
  }
  const screensOf = (fault: string) => found.filter((one) => one.fault === fault).map(({ screen }) => screen);
  return [...new Set(found.map(({ fault }) => fault))].map((fault) => `${fault}, on ${screensOf(fault).join(', ')}`);
}

const say = console.log;
console.log = () => {}; // the game talks a lot
if (inCrew) await serve(look);
else {
  let bad = 0;
  for await (const { name, result = [], error } of runAll(levels.map(String), look)) {
    const faults = error ? [error] : result;
    if (!faults.length) continue;
    bad++;
    say([`level ${name}`, ...faults].join('\n    '));
  }
  say(bad ? `${bad} of ${levels.length} levels do not suit every screen` : `all ${levels.length} suit every screen`);
  if (bad) process.exitCode = 1;
}
console.log = say;
