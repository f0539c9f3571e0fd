/*
 * Shows the motion page and gives a tap to four of its six cards: pause or resume the frames, hit
 * the boss, add a blast, start the gleam. The other two cards get no handler here.
 */
import { game, instantiate, type Node } from '#engine';
import { DragonAnimation } from '#script/outside/animation/DragonAnimation.ts';
import { DragonDestroySelf } from '#script/outside/animation/DragonDestroySelf.ts';
import { UIFrameAnimate } from '#script/outside/animation/UIFrameAnimate.ts';
import { bgMove } from '#script/outside/effects/bgMove.ts';
import { ScaleNode } from '#script/outside/effects/ScaleNode.ts';
import { ShanGuan } from '#script/outside/effects/ShanGuan.ts';
import { Sheet } from './Sheet.ts';

/** The players of frames and armatures, and the effects that move nodes. */
export default async function motion(stage: Node): Promise<void> {
  const players = { DragonAnimation, DragonDestroySelf, UIFrameAnimate };
  const { node } = await Sheet.show('motion', stage, { ...players, bgMove, ScaleNode, ShanGuan });
  const onTap = (card: string, answer: () => void): void => void node.child(card).on('touchend', answer);

  const moon = node.child('UIFrameAnimate/moon').need(UIFrameAnimate);
  onTap('UIFrameAnimate', () => (moon.isPause ? moon.resume() : moon.pause()));

  const boss = node.child('DragonAnimation/boss').need(DragonAnimation);
  const rest = (): void => boss.playAnimation('rest');
  rest();
  // Passing rest as the callback brings the boss back to his idle loop after the hit, which has no
  // loop of its own.
  onTap('DragonAnimation', () => boss.playAnimation('ouch', rest));

  // Sheet.show has already loaded this bundle, so it can be fetched without waiting. Each tap adds
  // a fresh copy.
  const blast = game.assets.get('demo')?.prefab('blast');
  onTap('DragonDestroySelf', () => blast && node.child('DragonDestroySelf').addChild(instantiate(blast)));
  onTap('ShanGuan', () => node.child('ShanGuan/medal').need(ShanGuan).startSan());
}
