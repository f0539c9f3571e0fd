/** A level on the CDN, as the game knows it. */
export interface RemoteLevel {
  /** Its files, each with its SHA-256 in hexadecimal. */
  digests: Record<string, string>;
  /** Brings the game's own modules that its script requires, by their paths. */
  modules(): Promise<Record<string, unknown>>;
}

/** By bundle name. The production build fills it: see tools/library.ts. */
export const library: Record<string, RemoteLevel> = {};
