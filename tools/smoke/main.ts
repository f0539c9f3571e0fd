/** npm run smoke */
import { argv } from 'node:process';
import { isHand } from '#art/build/crew.ts';

if (argv.includes('--serve')) await import('./serve.ts');
else {
  await import('./screens.ts');
  if (!isHand) await import('./smoke.ts');
}
