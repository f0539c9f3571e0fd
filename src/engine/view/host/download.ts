import type { DownloadTask } from '../../host.ts';
import { persist, Stalled, untilDone, Watch } from '../load.ts';
import { failing, host } from './host.ts';

/** A host may refuse more downloads at once. */
const AT_ONCE = 10;

/** What begins each download that is wanted, in order. The first ones are under way. */
const wanted = new Set<() => void>();
function advance(): void {
  for (const begin of [...wanted].slice(0, AT_ONCE)) begin();
}

/** What gives the path of each file, by address: several levels share one. */
const files = new Map<string, () => Promise<string>>();

/** One that is not on the net lies in the package. */
function fileAt(address: string): () => Promise<string> {
  const isOnNet = /^https?:/.test(address);
  const bring = async () => (isOnNet ? (await persist(address, () => download(address))).path : address);
  const file = files.get(address) ?? untilDone(bring);
  files.set(address, file);
  return file;
}

/**
 * Makes something of the file at an address. A download may have come half, and the host deletes some when it is short of
 * room: one that is of no use is fetched anew, once for all who need it, and tried again.
 */
export async function withFile<T>(address: string, make: (path: string) => Promise<T>): Promise<T> {
  const file = fileAt(address);
  const path = await file();
  try {
    return await make(path);
  } catch (error) {
    if (files.get(address) === file) files.delete(address);
    if (error instanceof Stalled) throw error; // the player has waited long enough
    const anew = fileAt(address)().catch((noNet) => {
      files.set(address, file); // it may be whole, and memory what was lacking
      throw noNet;
    });
    return make(await anew);
  }
}

/** It gives up on a download that has stopped, never on one that is only slow. */
function download(url: string): Promise<{ status: number; path: string }> {
  let end = (): void => {};
  return new Promise<{ status: number; path: string }>((resolve, reject) => {
    let task: DownloadTask | undefined;
    const watch = new Watch(() => {
      reject(new Stalled(`${url}: nothing comes`));
      task?.abort();
    });
    const begin = (): void => {
      if (task) return;
      task = host.downloadFile({
        url,
        success({ statusCode, tempFilePath }) {
          watch.moved();
          resolve({ status: statusCode, path: tempFilePath });
        },
        fail: failing(reject),
      });
      task.onProgressUpdate(() => watch.moved());
    };
    end = () => {
      watch.end();
      wanted.delete(begin);
    };
    wanted.add(begin);
    advance();
  }).finally(() => {
    end();
    advance();
  });
}
