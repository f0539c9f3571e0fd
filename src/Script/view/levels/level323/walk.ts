import { walk } from '#workbench';

export default walk(async (p) => {
  await p.tap('是');
  await p.wait(1);
  await p.shot('office');
  for (const name of ['mask9', 'mask11', '1X', '2X', '3X', '4X', '5X', '6X', '7X', '8X', '10X', '12X'])
    await p.tap(name);
  await p.wait(0.7);
  await p.shot('all');
});
