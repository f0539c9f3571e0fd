/** npm run smoke */
import { argv } from 'node:process';
import { inCrew } from '../crew.ts';

if (argv.includes('--serve')) await import('./serve.ts');
else {
  if (!inCrew) (await import('../site.ts')).builtSite(); // or it would say only after the screens that there is none
  await import('./screens.ts');
  if (!inCrew) await import('./smoke.ts');
}
