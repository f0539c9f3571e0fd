/**
 * Vite and Vitest read a `#`, `?` or `%` in the path of a folder as a part of an address. Such a folder gets a second
 * name, without them.
 */
import { spawnSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { lstatSync, symlinkSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';

const here = process.cwd();

/** The folder of the project, by a name that they can read. */
export const folder = /[#?%]/.test(here) ? secondName() : here;

/** Gives Vite that name. */
export const anyFolder = {
  name: 'any-folder',
  config: ({ root = here }) =>
    folder === here ? null : { root: resolve(root).replace(here, folder), resolve: { preserveSymlinks: true } },
};

/** Runs a package's own program, which then knows itself by that name, too. Did it go well? */
export function runPackage(program, ...words) {
  const asNamed = ['--preserve-symlinks', '--preserve-symlinks-main', `${folder}/node_modules/${program}`];
  return spawnSync(process.execPath, [...asNamed, ...words], { stdio: 'inherit' }).status === 0;
}

function secondName() {
  const user = process.getuid?.() ?? 0;
  const name = join(tmpdir(), `sticker-album-${user}-${createHash('md5').update(here).digest('hex')}`);
  try {
    symlinkSync(here, name, 'junction');
  } catch (error) {
    if (error.code !== 'EEXIST' || lstatSync(name).uid !== user) throw error;
  }
  return name;
}
