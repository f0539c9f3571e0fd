/** Built into the site that tests open, as their eyes and fingers. It looks and taps; the game keeps its own clock. */
import { game, Label, Node, Sprite } from '#engine';
import { GameUtil } from '#script/control/GameUtil.ts';
import { GlobalData } from '#script/data/GlobalData.ts';
import { settings } from '#script/data/settings.ts';
import { LevelGameBase } from '#script/view/base/LevelGameBase.ts';
import walk from '#script/view/levels/level242/walk.ts';
import { breathe } from '../../tools/workbench/breathe.ts';
import { find, isCovered, shownLevel } from '../../tools/workbench/eyes.ts';
import { Hand } from '../../tools/workbench/hand.ts';
import { FRAME, finger, run } from '../engine.ts';
import { goRound } from '../goRound.ts';
import '../switches.ts';

const shown = (): Node[] => [...game.world.root.subtree()].filter((node) => node.shown);

const hand = new Hand({
  game,
  level: shownLevel,
  closed: isCovered,
  async frame() {
    await breathe();
    game.step(FRAME);
  },
});

/** Everything that the game has written on the screen so far, also for a moment only. */
const said = new Set<string>();
const step = game.step.bind(game);
game.step = (seconds) => {
  step(seconds);
  for (const node of shown()) said.add(node.get(Label)?.text ?? '');
};

/** Plays faster than the page's clock. */
const hurry = (): void => run(1 / 3);

const probe = {
  game,
  /** Does a node of this name show, with no cover and no lock; or has the game said this? */
  sees(what: string): boolean {
    hurry();
    return said.has(what) || (Boolean(find(what)) && !isCovered());
  },
  /** Taps the middle of a node, whatever lies over it. */
  tap(name: string): void {
    finger(find(name) as Node);
    hurry();
  },
  /** The list shows this level alone. */
  only(id: number): void {
    GlobalData.gmConfig.closeLevel = '';
    for (const category of GlobalData.gameCfg.levelTypeData) category.levelList = [id];
  },
  /** The number of the level on the screen. */
  level: (): number | null => (shownLevel() ? GlobalData.curGameLevelId + 1 : null),
  /** Ends the level as won. */
  win: (): void => game.scenes.current?.all(LevelGameBase)[0]?.win(0),
  /** Wins level 242 by hand. */
  walk: (): Promise<void> => walk(hand),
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
