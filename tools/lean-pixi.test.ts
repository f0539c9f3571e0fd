import { build } from 'vite';
import { expect, test } from 'vitest';
import leanPixi from './lean-pixi.ts';

test('a build fails once PixiJS lacks what is to be left out, and names it', async () => {
  const renamed = { name: 'renamed', resolveId: (id: string) => id, load: () => 'console.log("PixiJS")' };
  const built = build({
    configFile: false,
    logLevel: 'silent',
    plugins: [leanPixi(), renamed],
    build: { write: false, rolldownOptions: { input: 'browserAll.mjs' } },
  });
  await expect(built).rejects.toThrow(/matches \S+webworkerAll\S+ or \S+init\S+ any more/);
});
