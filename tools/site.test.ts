import type { Rolldown } from 'vite';
import { build } from 'vite';
import { expect, test, vi } from 'vitest';
import { deployed } from './mini/package.ts';
import { serve } from './site.ts';

test('the built game goes by the settings of its deployment, but not where tests look at it', async () => {
  const { address, close } = await serve('.');
  const [, last = ''] = /<script>(.*)<\/script>$/.exec(await (await fetch(address)).text()) ?? [];
  close();
  const stickerAlbum = { isDeployed: true };
  const takes = async (): Promise<boolean> => {
    vi.resetModules();
    vi.stubGlobal('stickerAlbum', stickerAlbum);
    const { deployment, settings } = await import('#script/data/settings.ts');
    return settings === deployment;
  };
  expect(await takes()).toBe(true);
  new Function('stickerAlbum', last)(stickerAlbum);
  expect(await takes()).toBe(false);
});

test('so does the package for mini-game hosts', async () => {
  const built = await build({
    configFile: false,
    logLevel: 'warn',
    plugins: [deployed],
    build: { write: false, lib: { entry: 'src/Script/data/settings.ts', formats: ['iife'], name: 'it' } },
  });
  const { code } = ([built].flat()[0] as Rolldown.RolldownOutput).output[0];
  expect(new Function(`${code}; return it.settings.gameName`)()).not.toBe('');
});
