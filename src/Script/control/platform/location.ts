import { GlobalData } from '#script/data/GlobalData.ts';
import { settings } from '#script/data/settings.ts';
import { getText } from './http.ts';

/** A name, alone or with its country ("北京, 中国"), not a page that says what went wrong. */
const CITY = /^([\p{L} ·.'’-]{1,20})(, [\p{L} ]{1,20})?$/u;
/** What servers answer that know none. */
const NOWHERE = /\b(null|undefined|unknown|error|not found)\b|未知/i;

/** Learns the player's city once he allows it; until then the levels that ask for it get a joke. */
export async function initUserLocation(granted: boolean): Promise<void> {
  if (!granted || !settings.cityUrl) return;
  const answer = (await getText(settings.cityUrl)) ?? '';
  if (!NOWHERE.test(answer)) GlobalData.city = answer.trim().match(CITY)?.[1] ?? GlobalData.city;
}
