import type { Host, HostError, Hosts } from '../../host.ts';

const { tt, wx } = globalThis as Hosts;
/** The host that the game runs in. */
export const host = (tt ?? wx) as Host;

/** Turns what it says of a failure into an error. */
export const failing =
  (reject: (error: Error) => void) =>
  ({ errMsg }: HostError): void =>
    reject(new Error(errMsg));
