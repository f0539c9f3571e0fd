/*
 * Plays the level through by tapping its twelve names once each, with a picture after the coal.
 */
import { walk } from '#workbench';

export default walk(async (p) => {
  for (const odd of ['雪中送炭', '雪上加霜', '冻成狗', '喝西北风', '冬瓜']) await p.tap(odd);
  await p.tap('煤球'); // all of them at once
  await p.wait(1);
  await p.shot('coal');
  for (const odd of ['冻住的烟', '冰山美人', '舔铁杆', '冰糖葫芦', '冷笑话', '铁锅炖自己']) await p.tap(odd);
});
