import { vi } from 'vitest';
import { type BundleFile, emptyFile, type KeyValueStorage, type PrefabData } from '#engine';

/** A bundle as the build would write it, with only what a test needs. */
export const bundleFile = (parts: Partial<BundleFile> = {}): BundleFile => ({ ...emptyFile(), ...parts });

const tip: PrefabData = {
  components: [{ type: 'Label' }, { type: 'Tip', values: { tip: { $node: [], component: 'Label' } } }],
};

interface Launch {
  /** The host's global object, by its name. */
  tt?: object;
  wx?: object;
  androidShell?: object;
  settings?: object;
  /** What earlier runs have saved. */
  storage?: KeyValueStorage;
  now?: string;
  /** Answers of the net by the beginning of the address. */
  net?: Record<string, unknown>;
}

/** Starts the game's shell anew, as when the player opens it: nothing but the storage is left of earlier runs. */
export async function launch({
  tt,
  wx,
  androidShell,
  settings,
  storage,
  now = '2024-05-06T12:00:00',
  net = {},
}: Launch = {}) {
  vi.resetModules();
  vi.spyOn(console, 'log').mockReturnValue();
  Object.assign(globalThis, { tt, wx, androidShell });
  const { Assets, game, MemoryStorage, register } = await import('#engine');
  const clock = { now: new Date(now) };
  game.reset({
    assets: new Assets({ open: async () => bundleFile({ prefabs: { 'prefab/tip': tip } }) }),
    storage: storage ?? new MemoryStorage(),
    now: () => new Date(clock.now),
  });
  await game.assets.load('Gamebase');
  const { Tip } = await import('#script/control/view/Tip.ts');
  register({ Tip });
  Object.assign((await import('#script/data/settings.ts')).settings, settings);
  await import('../switches.ts');

  /** Every address that was asked for. */
  const urls: string[] = [];
  (await import('#script/control/platform/http.ts')).net.fetch = async (url) => {
    urls.push(url);
    const answer = Object.entries(net).find(([start]) => url.startsWith(start))?.[1];
    if (answer === undefined) throw new Error('no such address');
    const text = typeof answer === 'string' ? answer : JSON.stringify(answer);
    return { status: 200, text: async () => text, arrayBuffer: async () => new TextEncoder().encode(text).buffer };
  };
  return {
    game,
    urls,
    /** Lets answers arrive, and then game time pass. */
    async pass(seconds = 0): Promise<void> {
      await new Promise((resolve) => setTimeout(resolve));
      clock.now = new Date(clock.now.getTime() + seconds * 1000);
      game.step(seconds);
      await new Promise((resolve) => setTimeout(resolve));
    },
    /** What the player reads in toasts. */
    toasts: (): string[] => game.world.root.all(Tip).map((t) => t.tip.text),
    ...(await import('#script/control/platform/GamePlatform.ts')),
    ...(await import('#script/control/platform/tt/TTAPI.ts')),
    ...(await import('#script/data/BaseData.ts')),
    ...(await import('#script/data/GlobalData.ts')),
  };
}

type Answer = (options: { success(reply?: unknown): void; fail(error?: unknown): void }) => unknown;

/** A host that notes whatever it is asked. It answers as `answers` say, else never. */
export function standIn(answers: Record<string, Answer | object> = {}) {
  const asked: [what: string, options: unknown][] = [];
  const listeners: Record<string, (reply?: unknown) => void> = {};
  const host = new Proxy({} as Record<string, unknown>, {
    get: (_, name: string) => {
      if (answers[name] === null) return undefined;
      return (options: never) => {
        if (typeof options === 'function') {
          if (name.startsWith('off')) delete listeners[name.replace('off', 'on')];
          else listeners[name] = options;
          return;
        }
        asked.push([name, options]);
        const answer = answers[name];
        return typeof answer === 'function' ? answer(options) : answer;
      };
    },
  });
  return { host, asked, listeners, calls: (what: string) => asked.filter(([name]) => name === what).map(([, o]) => o) };
}

/** An ad whose loads and shows go wrong as told: 'load', 'show' or 'ok', one after another. */
export function videoAd(...steps: ('ok' | 'bad')[]) {
  const done: string[] = [];
  const act = (what: string) => async () => {
    done.push(what);
    if (steps.shift() === 'bad') throw { errCode: 1004 };
  };
  const ad = standIn({ load: act('load'), show: act('show'), destroy: act('destroy') });
  return { ...ad, done, close: (result?: object) => ad.listeners.onClose?.(result) };
}
