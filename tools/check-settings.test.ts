import { expect, test, vi } from 'vitest';
import { levels } from '../src/Script/data/levels.ts';
import { settings } from '../src/Script/data/settings.ts';

const cdnUrl = 'https://cdn.test/game';

test.each([
  [{ closeLevel: '' }, ''],
  [{ closeLevel: '303, 312 ,' }, ''],
  [{ closeLevel: '316，306' }, 'closeLevel'],
  [{ closeLevel: 'level316' }, 'closeLevel'],
  [{ closeLevel: '303 312' }, 'closeLevel'],
  [{ closeLevel: `${levels.length + 1}` }, 'closeLevel'],
  [{ cdnUrl, remoteLevel: '303' }, ''],
  [{ remoteLevel: '303' }, 'remoteLevel'],
  [{ cdnUrl: 'http://127.0.0.1:8080' }, ''],
  [{ cdnUrl: 'http://localhost:8080' }, ''],
  [{ cdnUrl: 'http://localhost.cdn.test' }, 'cdnUrl'],
  [{ cdnUrl: 'https://cdn.test:port' }, 'cdnUrl'],
  [{ cdnUrl: 'cdn.test/game' }, 'cdnUrl'],
  [{ cdnUrl: 'http://cdn.test/game' }, 'cdnUrl'],
  [{ cdnUrl: `${cdnUrl}/` }, 'cdnUrl'],
  [{ platformUrl: 'https://players.test/' }, 'platformUrl'],
  [{ conversionUrl: 'https://ads.test ' }, 'conversionUrl'],
  [{ conversionUrl: 'https://ads.test?key=1' }, 'conversionUrl'],
  [{ cityUrl: 'city.test' }, 'cityUrl'],
  [{ cityUrl: 'https://city.test/?key=1' }, ''],
  [{ cityUrl: 'http://127.0.0.1:8080?key=1' }, ''],
])('a build with %j complains of %j', async (given, refused) => {
  vi.resetModules();
  vi.doMock('../src/Script/data/settings.ts', () => ({ deployment: { ...settings, ...given } }));
  const complain = vi.spyOn(console, 'error').mockReturnValue();
  await import('./check-settings.ts');
  const isEnded = process.exitCode === 1;
  process.exitCode = undefined;
  expect([isEnded, complain.mock.calls.map(([line]) => line.split(' ')[0])]).toEqual([
    refused !== '',
    refused ? [refused] : [],
  ]);
  complain.mockRestore();
});
