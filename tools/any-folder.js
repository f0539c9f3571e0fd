/**
 * Vite and Vitest read some signs in the path of a folder as a part of an address or of a pattern. Unless all are
 * harmless, the folder gets a second name.
 */
import { spawn } from 'node:child_process';
import { createHash } from 'node:crypto';
import { once } from 'node:events';
import { lstatSync, realpathSync, symlinkSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';

const isHarmless = (path) => /^([A-Z]:)?[\p{L}\p{M}\p{N}\\/._~ -]*$/iu.test(path);
const here = process.cwd();

/** The folder of the project, by a name that they can read. */
export const folder = isHarmless(here) ? here : secondName();

/** Gives Vite that name. */
export const anyFolder = {
  name: 'any-folder',
  config: ({ root = here }) =>
    folder === here
      ? null
      : {
          root: resolve(root).replace(here, folder),
          resolve: { preserveSymlinks: true },
          // From elsewhere, mistakes would be told, and built files named, by another path.
          oxc: { cwd: folder },
          build: { rolldownOptions: { cwd: folder } },
        },
};

/** Runs a script of the project or of a package, which then knows itself by that name, too. Did it go well? */
export async function runNamed(script, ...words) {
  const asNamed = ['--preserve-symlinks', '--preserve-symlinks-main', `${folder}/${script}`];
  const [code] = await once(spawn(process.execPath, [...asNamed, ...words], { stdio: 'inherit' }), 'exit');
  return code === 0;
}

function secondName() {
  const user = process.getuid?.() ?? 0;
  const place = isHarmless(tmpdir()) ? tmpdir() : (process.env.ProgramData ?? '/tmp');
  const name = join(place, `sticker-album-${user}-${createHash('md5').update(here).digest('hex')}`);
  try {
    symlinkSync(here, name, 'junction');
  } catch (error) {
    const isOurs = error.code === 'EEXIST' && lstatSync(name).uid === user && realpathSync(name) === realpathSync(here);
    if (!isOurs) throw error;
  }
  return name;
}
