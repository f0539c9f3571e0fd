/** What a first visit to the built site weighs. */
import type { Browser } from 'playwright';
import { builtSite, serve } from '../site.ts';
import { Phone } from './phone.ts';

/** Bytes that have come, with headers, when the network rests on the home screen. */
export async function weighVisit(browser: Browser): Promise<number> {
  const server = await serve(builtSite());
  try {
    const phone = await Phone.open(browser, server.address, 390);
    await phone.rests();
    await phone.page.close();
    return phone.bytes;
  } finally {
    server.close();
  }
}
