/*
 * Finds all ten, with a shot after four; 护膝 needs one tap.
 */
import { walk } from '#workbench';

export default walk(async (p) => {
  for (const odd of ['地道选手', '空运选手', '豹名顶替', '脚不沾地']) await p.tap(odd);
  await p.shot('found');
  for (const odd of ['草丛抄近道', '自带终点', '打表参赛', '图钉断后', '护膝', '钞能力']) await p.tap(odd);
});
