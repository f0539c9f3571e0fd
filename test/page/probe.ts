/** Built into the site that tests open, as their eyes and fingers. It looks and taps; the game keeps its own clock. */
import { game, Label, Node, FRAMES_A_SECOND as RATE, Sprite } from '#engine';
import { GameUtil } from '#script/control/GameUtil.ts';
import { GlobalData } from '#script/data/GlobalData.ts';
import { settings } from '#script/data/settings.ts';
import { LevelGameBase } from '#script/view/base/LevelGameBase.ts';
import walk from '#script/view/levels/level242/walk.ts';
import { breathe } from '../../tools/workbench/breathe.ts';
import { find, isCovered } from '../../tools/workbench/eyes.ts';
import { Hand, type Stage } from '../../tools/workbench/hand.ts';
import { goRound } from '../goRound.ts';

const shown = (): Node[] => [...game.world.root.walk()].filter((node) => node.shown);

const stage: Stage = {
  game,
  level: () => find('gamelayout')?.children[0] ?? null,
  closed: isCovered,
  shot: async () => {},
  async frame() {
    await breathe();
    game.step(1 / RATE);
  },
};

/** Everything that the game has written on the screen so far, also for a moment only. */
const said = new Set<string>();
const step = game.step.bind(game);
game.step = (seconds) => {
  step(seconds);
  for (const node of shown()) said.add(node.get(Label)?.text ?? '');
};

/** Plays faster than the page's clock: a third of a second. */
function hurry(): void {
  for (let i = 0; i < RATE / 3; i++) game.step(1 / RATE);
}

const probe = {
  game,
  /** Does a node of this name show, with no cover and no lock; or has the game said this? */
  sees(what: string): boolean {
    hurry();
    return said.has(what) || (Boolean(find(what)) && !isCovered());
  },
  /** Taps the middle of a node, whatever lies over it. */
  tap(name: string): void {
    const { x, y } = (find(name) as Node).toWorld();
    game.world.touches.down(x, y);
    game.world.touches.up(x, y);
    hurry();
  },
  /** The number of the level on the screen. */
  level: (): number | null => (stage.level() ? GlobalData.curGameLevelId + 1 : null),
  /** Ends the level as won. */
  win: (): void => game.scenes.current?.all(LevelGameBase)[0]?.win(0),
  /** Wins level 242 by hand. */
  walk: (): Promise<void> => walk(new Hand(stage)),
  /** Shows an image from the net, and gives its width. */
  async show(url: string): Promise<number | undefined> {
    const sprite = game.world.root.addChild(new Node()).add(Sprite);
    await GameUtil.careteSeverImgae(sprite, url);
    return sprite.picture?.width;
  },
  /** Level 242 comes from there. */
  useCdn(cdnUrl: string): void {
    settings.cdnUrl = cdnUrl;
    GlobalData.gmConfig.remoteLevel = '242';
  },
};

// The site holds two levels: the list shows one, and the other comes after it.
goRound(242, 314);
GlobalData.gmConfig.closeLevel = GlobalData.gmData.level.flatMap(({ id }) => (id === 314 ? [] : id)).join();

declare global {
  interface Window {
    probe: typeof probe;
  }
}
window.probe = probe;
