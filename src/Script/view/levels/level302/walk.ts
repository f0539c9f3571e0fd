import { walk } from '#workbench';
import { OFF_AIR, ON_AIR } from './data.ts';

export default walk(async (p) => {
  await p.wait(5.6);
  await p.shot('stream');
  for (const name of ON_AIR) await p.tap(name);
  await p.wait(0.5);
  await p.shot('six');
  await p.waitFor('map2');
  await p.wait(1.5);
  await p.shot('studio');

  await p.down('坏冰箱');
  await p.wait(1.1);
  await p.move(p.beside('坏冰箱', 0, -80));
  await p.up();
  await p.waitFor('冰箱门掉');
  for (const name of OFF_AIR) await p.tap(`map2/${name}`);
  await p.shot('ledger');
  await p.tap('手机特写');
  await p.wait(0.5);
  await p.shot('all');
  await p.waitFor('结束');
  await p.shot('banned');
});
