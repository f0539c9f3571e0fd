import { game } from '#engine';
import { BaseData } from '#script/data/BaseData.ts';
import { settings } from '#script/data/settings.ts';
import { askPlatform } from '../askPlatform.ts';
import { byteDance } from '../host.ts';
import { request } from './system.ts';

/**
 * Players who came through an advertisement: the host tells the click at launch, and the ad platform wants to hear what
 * became of it. What is known of the click lives in storage, as plain text.
 */
const saved = (key: string): string => game.storage.getItem(key) ?? '';
const save = (key: string, value: string | number): void => game.storage.setItem(key, String(value));
const dayOfMonth = (): number => game.now().getDate();

/** How often, and after how many seconds, a report that does not arrive is sent again. */
const RETRIES = 3;
const PAUSE = 10;

/** Looks at how the game was opened: a new click is reported, an old one that returns the next day as well. */
export function getLaunchOptionsSync(): void {
  const host = byteDance();
  if (!host) return;
  const options = host.getLaunchOptionsSync();
  console.log('options ', options);
  const { query = {} } = options;
  const { clickid, projectid, promotionid } = query;
  const isNew = clickid && clickid !== saved('clickid');
  if (clickid) {
    if (isNew) {
      save('clickid', clickid);
      save('getDate', -1);
      save('Conversion', 'false');
    }
    save('query', JSON.stringify(query));
    if (projectid) save('projectid', projectid);
    if (promotionid) save('promotionid', promotionid);
  }
  if (isNew) void Conversion();
  if (!saved('clickid')) return;
  const first = Number(saved('getDate') || -1);
  if (first === -1) save('getDate', dayOfMonth());
  else if (Math.abs(dayOfMonth() - first) === 1) void Conversion_next_day_open();
}

/** How many of the next two reports have arrived. */
let ConversionIndex = 0;
/** A new click: the game was opened, the player is registered. The second is told when the first has arrived. */
export async function Conversion(): Promise<void> {
  for (const report of [Conversion_active, Conversion_register].slice(ConversionIndex)) {
    let reply = await report();
    for (let i = 0; i < RETRIES && reply === 'lost'; i++) {
      await new Promise<void>((resolve) => void game.world.after(PAUSE, resolve));
      reply = await report();
    }
    if (reply !== 'understood') return;
    ConversionIndex++;
  }
}

/** 'lost': the report did not arrive; 'odd': the answer is no JSON. */
type Outcome = 'understood' | 'odd' | 'lost';

/** The four reports: the game was opened, the player is registered, he is back the next day, he is hooked. */
export const Conversion_active = (): Promise<Outcome> => post('active', '激活');
export const Conversion_register = (): Promise<Outcome> => post('active_register', '注册');
export const Conversion_next_day_open = (): Promise<Outcome> => post('next_day_open', '次留');
export const Conversion_game_addiction = (): Promise<Outcome> => post('game_addiction', '关键行为');

async function post(event: string, label: string): Promise<Outcome> {
  if (!byteDance() || !settings.conversionUrl) return 'odd';
  const body = {
    event_type: event,
    context: { ad: { callback: saved('clickid') } },
    timestamp: game.now().getTime(),
  };
  const text = await new Promise<string | null>((heard) =>
    request(`${settings.conversionUrl}/api/v2/conversion`, body, heard),
  );
  if (text === null) return 'lost';
  try {
    console.log(`转化上报   ${label}`, JSON.parse(text));
    return 'understood';
  } catch {
    return 'odd';
  }
}

/** After a watched video: the player of an ad click is hooked. Told once, and again when the day has moved on by three. */
export async function reportAddiction(): Promise<void> {
  const told = saved('getaddictionDate');
  if (told && Math.abs(dayOfMonth() - Number(told)) >= 3) save('Conversion', 'false');
  const wanted = settings.conversionUrl && saved('clickid') && saved('Conversion') === 'false';
  if (!wanted || !(await GetCanReportConversion())) return;
  void Conversion_game_addiction();
  save('Conversion', 'true');
  save('getaddictionDate', dayOfMonth());
}

/** Asks the platform server whether this click may still report. */
export async function GetCanReportConversion(): Promise<boolean> {
  const dateHour = clock(game.now());
  console.log('当前时间', dateHour);
  const reply = await askPlatform('/Analytics/GetCanReportConversion', {
    openId: BaseData.instance.openId,
    dateHour,
    clickid: saved('clickid') || 'null',
    projectid: saved('projectid'),
    promotionid: saved('promotionid'),
    query: saved('query'),
  });
  if (reply) console.log('jsonData.data：', reply.data);
  return reply?.data === true && (reply.errorCode as { code?: unknown } | undefined)?.code === 'Success';
}

/** 2024-05-06 07:08:09 */
function clock(t: Date): string {
  const two = (n: number): string => String(n).padStart(2, '0');
  const date = [t.getFullYear(), two(t.getMonth() + 1), two(t.getDate())].join('-');
  return `${date} ${[t.getHours(), t.getMinutes(), t.getSeconds()].map(two).join(':')}`;
}
