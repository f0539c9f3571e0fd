import type { DownloadTask } from '../../host.ts';
import { Stalled, Watch } from '../load.ts';
import { failing, host } from './host.ts';

/** A host may refuse more downloads at once. */
const AT_ONCE = 10;

/** What begins each download that is wanted, in order. The first ones are under way. */
const wanted = new Set<() => void>();
function advance(): void {
  for (const begin of [...wanted].slice(0, AT_ONCE)) begin();
}

/** Gives a downloaded file's path. It gives up on a download that has stopped, never on one that is only slow. */
export function download(url: string): Promise<{ status: number; path: string }> {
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
