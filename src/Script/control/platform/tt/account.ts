import { byteDance, isBrowser, logged } from '../host.ts';
import { initUserLocation } from '../location.ts';

/** Asks for a login code. Outside the host there is none, and none is needed. */
export function ttLogin(ok: (code?: string) => void, fail: () => void): void {
  const host = byteDance();
  if (!host) {
    ok();
    return;
  }
  host.login({
    force: false,
    success({ code }) {
      if (code) return ok(code);
      console.log('用户没有登陆，采用临时code');
      fail();
    },
    fail() {
      console.log('登陆失败1');
      fail();
    },
  });
}

/** Asks whether the game may know where the player is. A browser page needs no leave. */
export function authorize(): void {
  if (isBrowser()) void initUserLocation(true);
  byteDance()?.authorize({
    scope: 'scope.userLocation',
    success() {
      console.log('成功了');
      void initUserLocation(true);
    },
    fail: () => console.log('失败了'),
  });
}

/** Opens the maker's page in the host, where the player can follow it. */
export function followTTCount(): void {
  byteDance()?.openAwemeUserProfile(logged('关注状态', '关注状态'));
}
