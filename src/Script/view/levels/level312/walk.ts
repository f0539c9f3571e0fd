/*
 * Plays the level through with the winning answers and takes pictures on the way.
 */
import { answer, read } from '#script/view/kinds/RuleHorror/walk.ts';
import { walk } from '#workbench';

export default walk(async (p) => {
  await p.tap('是');
  await read(p, 'scene2/规则', 'cab');
  await answer(p, '油门', 'jam');
  // The near platform comes up 5 seconds after the tap and the door view at 6, so the picture has
  // to fall between them.
  await p.wait(5.7);
  await p.shot('platform');
  await answer(p, '路线牌', 'way');
  await answer(p, '按钮', 'luggage');
  await answer(p, '油门', 'attack');
  await answer(p, '刹车');
  await answer(p, 'scene3/夹子', 'card');
  await answer(p, '手机', 'terminal');
});
