import type { DownloadTask } from '../../host.ts';
import { persist, Stalled, Watch } from '../load.ts';
import { failing, host } from './host.ts';

/** A host may refuse more downloads at once. */
const AT_ONCE = 10;

/** What begins each download that is wanted, in order. The first ones are under way. */
const wanted = new Set<() => void>();
function advance(): void {
  for (const begin of [...wanted].slice(0, AT_ONCE)) begin();
}

/** Where downloads lie, by address: several levels share a file. */
const paths = new Map<string, string>();

/** The path of the file at an address. One that is not on the net lies in the package. */
export async function pathOf(address: string): Promise<string> {
  if (!/^https?:/.test(address)) return address;
  const path = paths.get(address) ?? (await persist(address, () => download(address))).path;
  paths.set(address, path);
  return path;
}
/** A file that is of no use may have come half: whoever asks again gets it anew. */
export function forget(error: unknown): never {
  paths.clear();
  throw error;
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
