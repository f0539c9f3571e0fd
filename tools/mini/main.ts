/** npm run build:mini */
import { bundleNames } from '../../art/build/sources.ts';
import { deployment } from '../../src/Script/data/settings.ts';
import { mustWrite } from '../must-write.js';
import { SHELL } from '../site.ts';
import { buildPackage, deployed, LIMIT } from './package.ts';

const FOLDER = 'dist-mini';
function fail(why: string): void {
  console.error(why);
  process.exitCode = 1;
}
const megabytes = (bytes: number): string => `${(bytes / 2 ** 20).toFixed(2)} MB`;

mustWrite(FOLDER);
process.env.NODE_ENV = 'production';
const levels = bundleNames.filter((name) => !SHELL.includes(name));
const { bytes, code } = await buildPackage(FOLDER, levels, [deployed]).catch((error) => {
  console.error(error.stderr ?? error); // of a failed build of bundles, only its complaints
  process.exit(1);
});
console.log(`${FOLDER}/package   ${megabytes(bytes)} of ${megabytes(LIMIT)}, ${megabytes(code)} of it code`);
console.log(`${FOLDER}/cdn       ${levels.length} levels${deployment.cdnUrl && `, for ${deployment.cdnUrl}`}`);
if (bytes >= LIMIT) fail('TOO HEAVY: no host takes this package');
if (!deployment.cdnUrl) fail('cdnUrl IS NOT SET in src/Script/data/settings.ts: no level will load');
