import { expect, test } from 'vitest';
import { ForgivingStorage, type KeyValueStorage, MemoryStorage } from '#engine';
import { launch } from './run.ts';

/** A player's storage with these values in it. */
function stored(values: Record<string, string | number>): MemoryStorage {
  const storage = new MemoryStorage();
  for (const [key, value] of Object.entries(values)) storage.setItem(key, String(value));
  return storage;
}
const at = (time: string): number => new Date(time).getTime();

/** The same storage as the game has it, on a phone that is short of memory for a while. */
function unsteady(real: MemoryStorage) {
  const phone = {
    isShort: false,
    storage: new ForgivingStorage((): MemoryStorage => {
      if (phone.isShort) throw new Error('no memory');
      return real;
    }),
  };
  return phone;
}

test.each([
  ['a missing value', 'power', {}, 3],
  ['zero', 'power', { power: 0 }, 0],
  ['an empty text', 'power', { power: '' }, 3],
  ['a text for a number', 'power', { power: 'lots' }, 3],
  ['a list for a number', 'dimond', { dimond: '[5]' }, 0],
  ['more than the cap', 'power', { power: 9 }, 3],
  ['an open id of digits', 'openId', { openId: '0012345678901234567890' }, '0012345678901234567890'],
  ['an open id that looks like JSON', 'openId', { openId: 'null' }, 'null'],
] as const)('saved data: %s', async (_, field, values, expected) => {
  const { BaseData } = await launch({ storage: stored(values) });
  BaseData.instance.initData();
  expect(BaseData.instance[field]).toBe(expected);
});

/** Opens the game once more, and reads how far the player has come. */
async function progress(storage: KeyValueStorage) {
  await launch({ storage });
  const { GmData } = await import('#script/data/GmData.ts');
  GmData.instance.initData();
  return GmData.instance;
}

test('levels are remembered in the order in which they were reached', async () => {
  const storage = stored({ level: '{"level12":"o","level40":"o","level9":"p"}', leveltip: '[1]' });
  const data = await progress(storage);
  expect([data.getNowLevel(), data.isLevelLock('level9'), data.isLevelLock('level1')]).toEqual([39, true, false]);
  data.setLevelTip('level12', 1);
  expect([data.isLock('level12', 1), data.isLock('level12', 2), data.isLock('level3', 1)]).toEqual([
    'ok',
    false,
    false,
  ]);
  expect(storage.getItem('leveltip')).toBe('{"level12":{"1":"ok"}}');
  data.addLevel('level5');
  expect(storage.getItem('level')).toContain('"level5":"o"');
});

test('two tabs keep what either has unlocked', async () => {
  const storage = stored({ level: '{"level12":"o","level40":"o"}', leveltip: '{"level12":{"1":"ok"}}' });
  const [old, other] = [await progress(storage), await progress(storage)];
  other.addLevel('level9');
  other.setLevelTip('level12', 2);
  old.addLevel_NoSave('level40', 'p');
  old.addLevel('level5');
  old.setLevelTip('level5', 1);
  expect(storage.getItem('level')).toBe('{"level12":"o","level40":"p","level9":"o","level5":"o"}');
  expect(storage.getItem('leveltip')).toBe('{"level12":{"1":"ok","2":"ok"},"level5":{"1":"ok"}}');
  expect([old.getNowLevel(), old.isLock('level12', 2)]).toEqual([4, 'ok']);
});

test('levels that could not be read at the start come back with a later win', async () => {
  const storage = stored({ level: '{"level12":"o","level40":"o"}' });
  const phone = unsteady(storage);
  phone.isShort = true;
  const data = await progress(phone.storage);
  data.addLevel('level9');
  phone.isShort = false;
  data.addLevel('level5');
  expect(storage.getItem('level')).toBe('{"level12":"o","level40":"o","level9":"o","level5":"o"}');
});

test('a win stays beside what another tab has stored, though storage did not answer before it', async () => {
  const storage = stored({ level: '{"level12":"o"}' });
  let refusals = 0;
  const real = () => {
    if (refusals-- > 0) throw new Error('no memory');
    return storage;
  };
  const data = await progress(new ForgivingStorage(real));
  storage.setItem('level', '{"level12":"o","level40":"o"}');
  refusals = 3;
  data.addLevel('level9');
  data.addLevel('level5');
  expect(storage.getItem('level')).toBe('{"level12":"o","level40":"o","level9":"o","level5":"o"}');
});

test.each([
  ['the start could not read', true, 7],
  ['another tab has stored while this one could not', false, 9],
])('wins are counted on from what %s', async (_, isShort, there) => {
  const storage = stored({ playGameTime: 7, playGameSaveTime: at('2024-05-06T09:00') });
  const phone = unsteady(storage);
  const { BaseData } = await launch({ storage: phone.storage });
  const data = BaseData.instance;
  phone.isShort = isShort;
  data.initData();
  phone.isShort = true;
  data.ChangeGamePlayTime();
  storage.setItem('playGameTime', String(there));
  phone.isShort = false;
  data.ChangeGamePlayTime();
  expect([storage.getItem('playGameTime'), data.playGameTime]).toEqual([String(there), there]);
  data.ChangeGamePlayTime();
  expect(storage.getItem('playGameTime')).toBe(String(there + 1));
});

/** One step of recovery takes 600 s here and gives one point. */
test.each([
  ['two and a half steps fill it up', 1, 1500, 3, -1],
  ['one and a half steps: a point, and half a step to go', 0, 900, 1, 300],
  ['exactly one step: any moment now', 0, 600, 0, 0],
  ['nothing is missing', 3, 5000, 3, -1],
  ["the phone's date was a year ahead: a step to go", 0, -31_536_000, 0, 600],
] as const)('stamina comes back: %s', async (_, power, passed, expected, left) => {
  const now = '2024-05-06T12:00:00';
  const storage = stored({ power, huifupowertime: at(now) - passed * 1000 });
  const { BaseData } = await launch({ now, storage });
  const data = BaseData.instance;
  data.initData();
  const ms = data.startPowerHuiFu();
  expect([data.power, ms < 0 ? ms : ms / 1000]).toEqual([expected, left]);
  expect(data.startPowerHuiFu(), 'asked again').toBe(ms);
  expect(data.huifupowertime === 0).toBe(left < 0);
});

test('who spends one more point waits no longer for the next', async () => {
  const now = '2024-05-06T12:00:00';
  const storage = stored({ power: 2, huifupowertime: at(now) - 400_000 });
  const { BaseData, GlobalData } = await launch({ now, storage });
  GlobalData.gmConfig.isOpenTiLi = true;
  const data = BaseData.instance;
  data.initData();
  data.usePowerCount(1);
  expect([data.power, data.startPowerHuiFu()]).toEqual([1, 200_000]);
});

/** What was switched on or counted at one time, and what is left of it when the game starts at another. */
test.each([
  ['unlimited stamina, the same day', '2024-05-05T09:00', '2024-05-05T23:59', { unlimited: 3, wins: 7, levels: 1 }],
  ['a new day, the same week', '2024-05-06T09:00', '2024-05-07T00:01', { unlimited: 0, wins: 7, levels: 0 }],
  ['the same day a year later', '2023-05-06T09:00', '2024-05-06T09:00', { unlimited: 0, wins: 0, levels: 0 }],
  ['from Saturday to Sunday', '2024-05-04T09:00', '2024-05-05T09:00', { unlimited: 0, wins: 0, levels: 0 }],
  ['a new month within the week', '2024-04-30T09:00', '2024-05-01T09:00', { unlimited: 0, wins: 0, levels: 0 }],
])('what the player owns: %s', async (_, then, now, left) => {
  const storage = stored({
    ...{ wuxianpower: 3, wuxianopentime: at(then) },
    ...{ wuxianGuanQia: 1, wuxianGQOpenTime: at(then) },
    ...{ playGameTime: 7, playGameSaveTime: at(then) },
  });
  const { BaseData } = await launch({ now, storage });
  const data = BaseData.instance;
  data.initData();
  expect({ unlimited: data.wuxianpower, wins: data.playGameTime, levels: data.wuxianGuanQia }).toEqual(left);
});

test('three videos make stamina unlimited; then nothing is spent', async () => {
  const { BaseData, GlobalData } = await launch({ storage: stored({ power: 1 }) });
  GlobalData.gmConfig.isOpenTiLi = true;
  const data = BaseData.instance;
  data.initData();
  data.usePowerCount(1);
  data.startPowerHuiFu();
  const spent = data.power;
  for (let i = 0; i < 3; i++) data.addWuxianPower();
  data.usePowerCount(1);
  expect([spent, data.power]).toEqual([0, 3]);
});

test('whatever is spent, earned and won is the same at the next start', async () => {
  const storage = new MemoryStorage();
  const open = async () => {
    const { BaseData, GlobalData } = await launch({ storage });
    GlobalData.gmConfig.isOpenTiLi = true;
    BaseData.instance.initData();
    return BaseData.instance;
  };
  let data = await open();
  for (const deed of [
    () => data.usePowerCount(2),
    () => data.addPowerCount(1),
    () => data.ChangeGamePlayTime(),
    () => data.useDimond(5),
    () => data.saveOpenId('player7'),
    () => data.ChangeWuXianGuanQia(true),
    () => data.addWuxianPower(),
    () => [1, 2].map(() => data.addWuxianPower()),
    () => data.cleanWuXian(),
  ]) {
    deed();
    const next = await open();
    expect(next, String(deed)).toEqual(data);
    data = next;
  }
});
