/** npm run smoke */
import { argv } from 'node:process';

if (argv.includes('--serve')) await import('./serve.ts');
else await import('./smoke.ts');
