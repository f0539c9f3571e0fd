/*
 * Shows the shader page, lets a tap stop or restart the water, and keeps the dancer's hue turning.
 */
import { forever, type Node, timed } from '#engine';
import { HSL } from '#script/outside/effects/HSL.ts';
import { MoveUV } from '#script/outside/effects/MoveUV.ts';
import { Shui } from '#script/outside/effects/Shui.ts';
import { Sheet } from './Sheet.ts';

/** The effects that feed a shader. */
export default async function shaders(stage: Node): Promise<void> {
  const { node } = await Sheet.show('shaders', stage, { HSL, MoveUV, Shui });

  const water = node.child('Shui/pond').need(Shui);
  water.node.on('touchend', () => water.setStop(!water.isstop));

  const dancer = node.child('HSL/dancer').need(HSL);
  // Runs from -180 to 180, which are the same hue, so the loop restarts without a jump.
  dancer.node.run(forever(timed(8, () => (k) => void (dancer.dH = 360 * k - 180))));
}
