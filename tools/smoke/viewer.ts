/**
 * What `npm run smoke` does inside the page. The site is the one that is released, with nothing built into it: each of these
 * is sent there as text, and can use nothing from around it.
 */
import type { Node, game as theGame } from '#engine';
import type { VexoSubGame } from '#script/VexoGame_Zento.ts';

declare global {
  interface Window {
    VexoSubGame: typeof VexoSubGame;
    /** What waits for the display's next refresh. */
    heldFrames: FrameRequestCallback[];
  }
}

/** Finds `game` among what the site's first files export, whatever the build has called it. */
export const FIND_GAME = `Promise.all([...document.querySelectorAll('link[rel=modulepreload]')].map(({ href }) => import(href)))
  .then((files) => files.flatMap(Object.values).find((value) => value?.scenes && value.world))`;

/** The display refreshes only when a picture is wanted: drawing is what takes the time. */
export function holdFrames(): void {
  window.heldFrames = [];
  window.requestAnimationFrame = (refresh) => window.heldFrames.push(refresh);
}

/** Takes over the game's clock. `patience`: milliseconds for what may have to wait for files. */
export function makeViewer(found: unknown, patience: number) {
  /** A level draws when it decides this share of the screen's pixels, with so many colours among them. */
  const [SHARE, COLOURS] = [0.2, 30];
  /** Seconds of game time that a level may take to come out of the dark, a picture each. */
  const OPENING = 30;
  const RATE = 58;

  const game = found as typeof theGame;
  const { GlobalData, GameResourcesPath, PopupMag } = window.VexoSubGame.VexoGame_Zento;
  const canvas = document.querySelector('#game canvas') as HTMLCanvasElement;
  const step = game.step.bind(game);
  game.step = () => {};
  let now = 0;

  const find = (name: string): Node | undefined =>
    [...game.world.root.subtree()].reverse().find((node) => node.shown && node.name === name);
  const isOpen = (): boolean => !find('heibg') && !find('locknode');

  async function pass(seconds: number): Promise<void> {
    for (let i = 0; i < seconds * RATE; i++) step(1 / RATE);
    await new Promise((done) => setTimeout(done, 10));
  }
  async function until(holds: () => unknown, complaint: string): Promise<void> {
    for (const end = Date.now() + patience; !holds(); await pass(0.5)) if (Date.now() > end) throw new Error(complaint);
  }

  /** The screen's pixels. */
  function picture(): Uint32Array {
    now += 1000;
    for (const refresh of window.heldFrames.splice(0)) refresh(now);
    const { width, height } = canvas;
    const paper = Object.assign(document.createElement('canvas'), { width, height });
    const copy = paper.getContext('2d', { willReadFrequently: true });
    copy?.drawImage(canvas, 0, 0);
    return new Uint32Array(copy?.getImageData(0, 0, width, height).data.buffer ?? []);
  }
  /** They have four bits a colour here: one that is hardly seen counts for nothing. */
  const coarse = (pixel: number): number => pixel & 0xf0f0f0;
  /** The last row of a place lets a trace of the page through when it is shown this small. */
  const differ = (a = 0, b = 0): boolean =>
    [0, 8, 16].some((bits) => Math.abs(((a >> bits) & 255) - ((b >> bits) & 255)) > 15);
  /** Compares the screen with and without it: a level that is blank or covered makes no difference. */
  function draws(layout: Node): boolean {
    layout.opacity = 0;
    const without = picture().map(coarse);
    layout.opacity = 255;
    const whole = picture().map(coarse); // last, as somebody may be watching
    const own = whole.filter((pixel, i) => pixel !== without[i]);
    return own.length >= SHARE * whole.length && new Set(own).size >= COLOURS;
  }

  /** Says yes to the warning before a frightening level. */
  function dare(): void {
    const at = PopupMag.instance.nowpops.includes(GameResourcesPath.choiceView) && find('是')?.toWorld();
    if (!at) return;
    game.world.touches.down(at.x, at.y);
    game.world.touches.up(at.x, at.y);
  }

  /** Along which share of each edge of the screen the page behind the level is seen. The window may just have got another size. */
  async function bareEdges(): Promise<Record<'left' | 'right' | 'top' | 'bottom', number>> {
    const isLaid = (): boolean =>
      Math.abs(canvas.clientWidth - innerWidth) < 2 && Math.abs(canvas.clientHeight - innerHeight) < 2;
    await until(isLaid, 'the screen does not take its new size');
    const page = find('gamelayout')?.parent?.child('bg') as Node;
    const { active } = page;
    const tint = (color: number): void => {
      for (const part of page.children) part.color = color;
    };
    page.active = true;
    tint(0);
    const black = picture();
    tint(0xffffff);
    page.active = active;
    const whole = picture(); // after a change too: otherwise nothing is drawn, and the canvas is empty
    const { width, height } = canvas;
    const along = (length: number, at: (i: number) => number): number =>
      Array.from({ length }, (_, i) => at(i)).filter((i) => differ(whole[i], black[i])).length / length;
    return {
      left: along(height, (y) => y * width),
      right: along(height, (y) => (y + 1) * width - 1),
      top: along(width, (x) => x),
      bottom: along(width, (x) => (height - 1) * width + x),
    };
  }

  return {
    bareEdges,
    toHome: () => until(() => GlobalData.home_load && isOpen(), 'the home screen does not come'),

    /** Opens a level, and throws unless it draws. */
    async show(id: number): Promise<void> {
      GlobalData.curGameLevelId = id - 1;
      await game.scenes.load(GameResourcesPath.GAME_Scene);
      await until(() => find('gamelayout')?.children.length || find('retry'), 'it does not appear');
      const layout = find('gamelayout');
      if (!layout?.children.length) throw new Error('it does not load');
      for (let seconds = 0; seconds < OPENING; seconds++) {
        await pass(1);
        dare();
        if (!PopupMag.instance.nowpops.length && !find('heibg') && draws(layout)) return;
      }
      throw new Error('the screen stays blank or covered');
    },
  };
}
