import type { Player } from '#workbench';

/** Opens the safe with that code. */
export async function crack(p: Player, code: string): Promise<void> {
  await p.tap('保险柜');
  for (const digit of code) await p.tap(`打卡机按键/${digit}`);
  await p.shot('code');
  await p.tap('打卡机按键/ok');
}
/** Drops the hammer on each of these, and waits for what comes of it. */
export async function strike(p: Player, ...targets: string[]): Promise<void> {
  for (const target of targets) {
    await p.drag('锤子', target);
    await p.wait(1.2);
  }
}
