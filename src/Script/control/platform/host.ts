/** The programs that the game may run in, each found as a global object. A plain browser page has none of them. */
import type { Answer, ByteDanceHost, Hosts, VideoOptions, WeChatHost } from '#engine/host.ts';

export type * from '#engine/host.ts';

/** A video for which the host may promise further rewards: at most so many, each for watching one more. */
export const furtherVideos = (multitonRewardMsg: string, multitonRewardTimes = 2): VideoOptions => ({
  multiton: true,
  multitonRewardMsg,
  multitonRewardTimes,
  progressTip: false,
});

/** The Android shell: calls a static method of one of its classes. */
interface AndroidShell {
  callStatic(className: string, method: string, signature: string): void;
}

const hosts = globalThis as Hosts & { androidShell?: AndroidShell };

/** At most one of the three is there. */
export const byteDance = (): ByteDanceHost | null => hosts.tt ?? null;
export const weChat = (): WeChatHost | null => (hosts.tt ? null : (hosts.wx ?? null));
export const android = (): AndroidShell | null => (hosts.tt || hosts.wx ? null : (hosts.androidShell ?? null));
export const isBrowser = (): boolean => !byteDance() && !weChat() && !android();

/** For requests whose answer only the log wants to know. */
export const logged = (success: string, fail: string): Answer => ({
  success: (reply) => console.log(success, reply ?? ''),
  fail: (error) => console.log(fail, error),
});
