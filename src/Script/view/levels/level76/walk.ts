/*
 * Plays all four stages of level 76 to the end, posing both figures, dragging them to their spots
 * and taking pictures before and after.
 */
import { walk } from '#workbench';

export default walk(async (p) => {
  const pose = async (role: string, taps: number): Promise<void> => {
    for (let i = 0; i < taps; i++) await p.tap(role);
  };
  const opens = async (stage: number): Promise<void> => {
    await p.waitFor(`map${stage}`);
    // The level unlocks the screen 2 seconds after a stage is shown, so earlier taps would be too
    // soon.
    await p.wait(2.2);
    await p.shot(`stage${stage}`);
  };
  const hide = async (stage: number): Promise<void> => {
    await p.drag('role1', `map${stage}/pos1`);
    await p.drag('role2', `map${stage}/pos2`);
    await p.waitFor('badGuy');
    await p.wait(0.6);
    await p.shot(`hidden${stage}`);
  };
  await opens(0);
  await pose('role1', 2);
  await pose('role2', 1);
  await hide(0);
  await opens(1);
  await pose('role1', 1);
  await pose('role2', 1);
  // The box must be open before she is dragged there, or she is put back.
  await p.tap('box');
  await hide(1);
  await opens(2);
  await pose('role1', 1);
  await pose('role2', 1);
  await hide(2);
  await opens(3);
  await p.swipe('head_man', 0, -80);
  await pose('role2', 2);
  await hide(3);
});
