import { readFileSync } from 'node:fs';
import { expect, test, vi } from 'vitest';
import { undeployed } from './undeployed.ts';

const page = readFileSync('index.html', 'utf8');

test.each([
  ['players have: the game takes the settings of its deployment', page, true],
  ['tests get: it has none', undeployed(page), false],
])('on the page that %s', async (_, html, takes) => {
  vi.resetModules();
  vi.stubGlobal('isDeployed', /isDeployed = (\w+)/.exec(html)?.[1] === 'true');
  const { deployment, settings } = await import('#script/data/settings.ts');
  deployment.cityUrl = 'https://city.test';
  expect([settings.cityUrl, settings.gameName !== '']).toEqual(takes ? ['https://city.test', true] : ['', false]);
});
