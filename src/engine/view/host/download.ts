import type { DownloadTask } from '../../host.ts';
import { SharedFile, withRetries, withTimeout } from '../load.ts';
import { failing, host } from './host.ts';

/** A host may refuse more downloads at once. */
const AT_ONCE = 10;

/** What begins each download that is wanted, in order. The first ones are under way. */
const wanted = new Set<() => void>();
function advance(): void {
  for (const begin of [...wanted].slice(0, AT_ONCE)) begin();
}

/** By address: several levels share one. */
const files = new Map<string, SharedFile<string>>();

/** Brings a file. One that is not on the net lies in the package. */
export async function fetchFile(address: string): Promise<SharedFile<string>> {
  const isOnNet = /^https?:/.test(address);
  const bring = async () => (isOnNet ? (await withRetries(address, () => download(address))).path : address);
  const file = files.get(address) ?? new SharedFile(bring);
  files.set(address, file);
  await file.contents();
  return file;
}

/** It gives up on a download that has stopped, never on one that is only slow. */
function download(url: string): Promise<{ status: number; path: string }> {
  let task: DownloadTask | undefined;
  let begin = (): void => {};
  const bring = (moved: () => void) =>
    new Promise<{ status: number; path: string }>((resolve, reject) => {
      begin = () => {
        if (task) return;
        task = host.downloadFile({
          url,
          success({ statusCode: status, tempFilePath: path }) {
            moved();
            resolve({ status, path });
          },
          fail: failing(reject),
        });
        task.onProgressUpdate(moved);
      };
      wanted.add(begin);
      advance();
    });
  return withTimeout(bring, () => task?.abort()).finally(() => {
    wanted.delete(begin);
    advance();
  });
}
