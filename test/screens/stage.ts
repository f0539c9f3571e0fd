import { collect } from '#art/build/collect.ts';
import { undrawn } from '#art/build/file.ts';
import { nodeSource } from '#art/build/node-source.ts';
import { tick } from '#art/kit/index.ts';
import { bundle, drawn, node, use } from '#art/prefab/index.ts';
import { Assets, type BundleFile, Component, emptyFile, game, Label, register } from '#engine';
import { GameEventName } from '#script/control/GameEventName.ts';
import { PopupMag } from '#script/control/PopupMag.ts';
import { ResourcesMag } from '#script/control/ResourcesMag.ts';
import { Tip } from '#script/control/view/Tip.ts';
import { GameResourcesPath } from '#script/data/GameResourcesPath.ts';
import { GlobalData } from '#script/data/GlobalData.ts';
import { GmData } from '#script/data/GmData.ts';
import { find } from '../../tools/workbench/eyes.ts';
import { Hand } from '../../tools/workbench/hand.ts';
import { Run } from '../../tools/workbench/run.ts';
import { goRound } from '../goRound.ts';

/** A level with two places to tap: one wins it, at the other its time is up. */
class TinyLevel extends Component {
  override start(): void {
    const { gamesucess, gameconfirm } = GameResourcesPath;
    const restart = () => game.events.emit(GameEventName.GAME_RESET_DEL);
    this.node.child('赢').on('touchend', () => PopupMag.instance.open(gamesucess), this);
    this.node.child('超时').on('touchend', () => PopupMag.instance.open(gameconfirm, { cancelFunc: restart }), this);
  }
}
const tinyLevel = bundle({
  prefabs: {
    'prefab/level': node('level', { size: [750, 1334], components: [use(TinyLevel)] }, [
      node('赢', { size: [200, 200] }),
      node('超时', { at: [0, -300], size: [200, 200] }),
    ]),
  },
  answer: tick(),
  sounds: ['烟花'],
  pictures: { 'tis/level154Tis_1': drawn(tick(), 100) }, // that level has several answer pictures
});

/** Of all these levels only this one ends sadly. */
export const SAD = 299;

/** Names of bundles that the net refuses. */
export const missing = new Set<string>();

const shell = nodeSource();
/** The real ones would be gathered from all levels. */
const photos: BundleFile['pictures'] = { photo: { sheet: 0, x: 0, y: 0, width: 1, height: 1, full: [1, 1] } };
async function open(name: string): Promise<BundleFile> {
  if (missing.has(name)) throw new Error('offline');
  if (name === 'HomeImage') return { ...emptyFile(), pictures: photos };
  const texts = { levelTitle: '', quiet: name === `level${SAD}` };
  return name.startsWith('level') ? undrawn(collect(name, { spec: tinyLevel, texts })) : shell.open(name);
}

const run = new Run({ breathe: () => new Promise((done) => setImmediate(done)) });
const hand = new Hand(run);

/** The game without a screen, never played before; only these levels exist, each a tiny one. */
export function stage(...levels: number[]): void {
  missing.clear();
  game.reset({ assets: new Assets(run.watch({ open })) });
  register({ TinyLevel });
  const { gmData, gmConfig } = GlobalData;
  goRound(...levels);
  gmConfig.closeLevel = gmData.level.flatMap(({ id }) => (levels.includes(id) ? [] : id)).join();
  Object.assign(GlobalData, { openLevel: false, back_state: 0, HomeImageLoad: false });
  Object.assign(GmData.instance, { level: {}, leveltip: {} });
  for (const name of ResourcesMag.instance.curCacheBunlds)
    delete ResourcesMag.instance.imageData[`${name}prefab/level`];
  ResourcesMag.instance.curCacheBunlds = [];
  PopupMag.instance.view.clear();
  PopupMag.instance.cleanPop();
}

/** What the player does, or waits for. */
export const pass = (seconds: number): Promise<void> => hand.wait(seconds);
export const until = (what: () => unknown): Promise<void> => hand.waitFor(() => Boolean(what()));
export const tap = (name: string): Promise<void> => hand.tap(name);

/** From the loading bar to the home screen of a game with these levels. */
export function home(...levels: number[]): Promise<void> {
  stage(...levels);
  return run.toHome();
}
export const toLevel = (id: number): Promise<void> => run.toLevel(id);

export const text = (name: string): string | undefined => find(name)?.get(Label)?.text;
/** What the player reads in toasts. */
export const toasts = (): string[] => game.world.root.all(Tip).map((t) => t.tip.text);
