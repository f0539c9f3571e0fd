import { GlobalData } from '#script/data/GlobalData.ts';
import { settings } from '#script/data/settings.ts';
import { getText } from './http.ts';

/** A name, not a page that says what went wrong. */
const CITY = /^[\p{L} ·]{1,20}$/u;

/** Learns the player's city once he allows it; until then the levels that ask for it get a joke. */
export async function initUserLocation(granted: boolean): Promise<void> {
  if (!granted || !settings.cityUrl) return;
  const city = (await getText(settings.cityUrl))?.trim() ?? '';
  if (CITY.test(city)) GlobalData.city = city;
}
