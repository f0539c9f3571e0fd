/*
 * Plays level 292 through to the boss's leap, with a picture at each turn of the story.
 */
import { uncover } from '#script/view/kinds/Xray/walk.ts';
import { walk } from '#workbench';
import { corridor, HAND, room } from './data.ts';

/**
 * The hand is hidden on the first visit, so it is left for the end.
 */
const things = Object.keys(room).filter((name) => name !== HAND);

export default walk(async (p) => {
  await p.tap('是');
  await p.wait(3.6);
  for (const clue of Object.keys(corridor)) await p.tap(clue);
  // Just over the 2 s that the door needs after the third clue.
  await p.wait(2.1);
  await p.shot('corridor');
  await p.tap('点击门框');
  await p.wait(1);
  await p.shot('room');
  await uncover(p, things, ['透视酒杯']);
  await p.wait(1.5);
  await p.shot('camera');
  await p.tap('摄像头');
  await p.wait(3.7);
  await p.tap('scene3/门');
  await p.wait(0.6);
  await p.tap('尸体');
  await p.wait(0.3);
  await p.shot('body');
  await p.wait(2);
  await uncover(p, [HAND], [HAND]);
  await p.wait(2.6);
  await p.shot('boss');
});
