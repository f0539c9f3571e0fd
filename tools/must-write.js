/** What cannot go on without writing says so in one sentence. */
import { accessSync, constants, existsSync, statSync } from 'node:fs';
import { dirname, resolve } from 'node:path';

/** The folder, or the one in which it would be made. */
const nearest = (folder) => (existsSync(folder) ? folder : nearest(dirname(folder)));

/** Ends here when one of the folders cannot be written: after a start as root, say. */
export function mustWrite(...folders) {
  for (const folder of folders.map((name) => nearest(resolve(name)))) {
    try {
      accessSync(folder, constants.W_OK);
    } catch {
      const { uid } = statSync(folder);
      console.error(`${folder} belongs to ${uid ? `user ${uid}` : 'root'}, and you cannot write there.`);
      process.exit(1);
    }
  }
}
