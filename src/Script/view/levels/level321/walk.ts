import { walk } from '#workbench';

export default walk(async (p) => {
  await p.waitFor('老婆');
  await p.wait(0.9);
  await p.shot('quarrel');
  await p.wait(2);
  await p.drag('大饼', '老妈');
  await p.wait(2);
  await p.shot('flatbread');
  await p.wait(1.5);
  for (let i = 0; i < 3; i++) await p.tap('门');
  await p.waitFor('场景2/继续');
  await p.wait(0.3);
  await p.shot('visit');
  await p.tap('场景2');
});
