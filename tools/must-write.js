/** What cannot go on without writing says so in one sentence. */
import { accessSync, constants, statSync } from 'node:fs';
import { resolve } from 'node:path';

/** Ends here when one of the folders is there, but cannot be written: after a start as root, say. */
export function mustWrite(...folders) {
  for (const folder of folders) {
    try {
      accessSync(folder, constants.W_OK);
    } catch ({ code }) {
      if (code === 'ENOENT') continue;
      const { uid } = statSync(folder);
      console.error(`${resolve(folder)} belongs to ${uid ? `user ${uid}` : 'root'}, and you cannot write there.`);
      process.exit(1);
    }
  }
}
