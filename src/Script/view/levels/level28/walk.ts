import { walk } from '#workbench';

export default walk(async (p) => {
  await p.drag('ziFather/山', 'chengNode');
  await p.wait(0.3);
  await p.shot('heavy');
  await p.drag('ziFather/尘', 'chengNode');
  await p.wait(0.8);
  await p.doubleTap('ziFather/雪');
  await p.doubleTap('ziFather/冷');
  await p.wait(0.7);
  await p.shot('parts');
  await p.drag('ziFather/令', 'ziFather/雨');
  await p.wait(0.5);
  await p.shot('joined');
  await p.drag('ziFather/零', 'chengNode');
  await p.wait(2.5);
  await p.shot('egg');
});
