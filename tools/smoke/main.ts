/** npm run smoke */
import { argv } from 'node:process';
import { inCrew } from '../crew.ts';

if (argv.includes('--serve')) await import('./serve.ts');
else {
  await import('./screens.ts');
  if (!inCrew) await import('./smoke.ts');
}
