/** The engine and the shared components to try, a page a subject: npm start, then tools/demo/?wheels. */
import { Assets, game, Node, Widget } from '#engine';
import { FetchedBundles } from '#engine/view/bundles.ts';
import { Display } from '#engine/view/display.ts';
import { platform } from '#platform';

/** Each fills the stage, which is as large as the screen. */
const PAGES: Record<string, () => Promise<{ default: (stage: Node) => Promise<void> | void }>> = {
  engine: () => import('./engine.ts'),
  wheels: () => import('./wheels.ts'),
  motion: () => import('./motion.ts'),
  shaders: () => import('./shaders.ts'),
  touch: () => import('./touch.ts'),
  erase: () => import('./erase.ts'),
  paint: () => import('./paint.ts'),
  cloth: () => import('./cloth.ts'),
};

/**
 * The query without its question mark: "?wheels" gives "wheels". With no query, or an unknown
 * name, the engine page is shown.
 */
const asked = location.search.slice(1);
const shown = asked in PAGES ? asked : 'engine';
for (const name of Object.keys(PAGES)) {
  const link = { href: `?${name}`, textContent: name, ariaCurrent: name === shown ? 'page' : null };
  document.querySelector('nav')?.append(Object.assign(document.createElement('a'), link));
}

const audio = platform.audio();
// The bundles and the game get the same audio object, and the reset comes before the display opens
// on the game.
game.reset({ assets: new Assets(new FetchedBundles(audio)), audio });
const display = await Display.open(game, 0xfff3cf);
display.run();

const stage = game.world.root.addChild(new Node('stage'));
stage.add(Widget, { left: 0, right: 0, top: 0, bottom: 0 });
// Loaded before the page starts, since the touch page names a sound of this bundle.
await game.assets.load('Gamebase');
// Only the shown page's module is imported.
await (await PAGES[shown]?.())?.default(stage);
// Set after the page's function has settled, so the title tells when the page is built.
document.title = 'ready';
