/*
 * Finds the werewolf early, since the hidden wolf can be tapped only after the ambush.
 */
import { walk } from '#workbench';

export default walk(async (p) => {
  for (const odd of ['狼牙山', '狼烟', '狼人杀女巫']) await p.tap(odd);
  await p.wait(0.8);
  await p.shot('ambush');
  await p.wait(0.4); // the warning flies past
  for (const odd of ['只狼', '雪狼', '狼外婆', '牛狼', '羊皮狼', '新狼官', '大尾巴狼', '白眼狼', '色狼'])
    await p.tap(odd);
});
