import { game } from '#engine';
import { byteDance, logged } from '../host.ts';

declare module '#engine' {
  interface GameEvents {
    wenben: [held: string];
    shebei: [what: string];
  }
}

/** Least milliseconds between two readings that are compared, and how fast a hand must be to shake the phone. */
const INTERVAL = 70;
const SHAKE = 120;

const between = (v: number, low: number, high: number): boolean => v >= low && v <= high;

/** How the phone is held; angles in degrees. */
function heldHow(roll: number, pitch: number): string {
  if (between(pitch, 70, 110)) return '手机正方向竖着';
  if (between(pitch, -110, -70)) return '手机倒方向竖着';
  if (!between(pitch, -5, 5)) return '无监听状态';
  if (between(roll, -5, 10)) return '手机屏幕朝上水平放置';
  if (between(Math.abs(roll), 160, 180)) return '手机屏幕朝下水平放置';
  if (between(Math.abs(roll), 60, 90)) return roll > 0 ? '手机向右倒' : '手机向左倒';
  return '无监听状态';
}

let turning = false;
/** Sends "wenben" with how the phone is held, until `offLupPan`. */
export function regGra(): void {
  const host = byteDance();
  host?.startGyroscope(logged('监听成功', '监听失败'));
  if (!host || turning) return;
  turning = true;
  const degrees = 180 / Math.PI;
  host.onGyroscopeChange(({ roll, pitch }) => game.events.emit('wenben', heldHow(roll * degrees, pitch * degrees)));
}
export function offLupPan(): void {
  byteDance()?.stopGyroscope({});
}

let shaking = false;
/** Sends "shebei" when the phone is shaken, until `offdoudong`. */
export function doudong(): void {
  const host = byteDance();
  host?.startAccelerometer({});
  if (!host || shaking) return;
  shaking = true;
  let last = { x: 0, y: 0, z: 0, time: 0 };
  host.onAccelerometerChange(({ x, y, z }) => {
    const time = game.now().getTime();
    const passed = time - last.time;
    if (passed < INTERVAL) return;
    const change = Math.hypot(x - last.x, y - last.y, z - last.z);
    last = { x, y, z, time };
    if ((change / passed) * 10_000 >= SHAKE) game.events.emit('shebei', '手机正在抖动');
  });
}
export function offdoudong(): void {
  byteDance()?.stopAccelerometer({});
}
