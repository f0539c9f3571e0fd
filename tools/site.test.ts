import { readFileSync } from 'node:fs';
import { expect, test, vi } from 'vitest';
import { serve } from './site.ts';

/** What the scripts of the built page say before the game starts. */
function isDeployed(page: string): boolean {
  const said = page.replaceAll('%MODE%', 'production').match(/(?<=<script>)isDeployed.*(?=<\/script>)/g) ?? [];
  return new Function(`let ${said.join('\n')}\nreturn isDeployed`)();
}

test('the built game goes by the settings of its deployment, but not where tests look at it', async () => {
  const { address, close } = await serve('.');
  const served = await (await fetch(address)).text();
  close();
  const takes = async (page: string): Promise<boolean> => {
    vi.resetModules();
    vi.stubGlobal('isDeployed', isDeployed(page));
    const { deployment, settings } = await import('#script/data/settings.ts');
    return settings === deployment;
  };
  expect([await takes(readFileSync('index.html', 'utf8')), await takes(served)]).toEqual([true, false]);
});
