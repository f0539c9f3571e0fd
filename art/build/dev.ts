import { buildBundle, type Report } from './build.ts';
import { loadSource } from './sources.ts';

/** Brings a bundle up to date for the dev server. */
export const make = async (name: string, out: string): Promise<Report> =>
  buildBundle(name, await loadSource(name), { out });
