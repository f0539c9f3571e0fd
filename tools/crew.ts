/** Does a list of jobs in several processes, which all run the same tool. */
import { fork } from 'node:child_process';
import { join } from 'node:path';
import { complaint } from '#art/build/complaint.ts';
import { crewSize } from './crew-size.js';

interface Answer<T> {
  name: string;
  result?: T;
  /** Says why there is no result. */
  error?: string;
}

const attempt = async <T>(name: string, work: (name: string) => Promise<T>): Promise<Answer<T>> => {
  try {
    return { name, result: await work(name) };
  } catch (error) {
    return { name, error: complaint(error) };
  }
};

/** Is this one of the processes that `runAll` has started? */
export const inCrew = process.send !== undefined && process.env.CREW === '1';

/** Does what it is sent until there is no more. */
export async function serve<T>(work: (name: string) => Promise<T>): Promise<void> {
  process.on('message', async (name: string) => {
    const answer = await attempt(name, work);
    if (process.connected) process.send?.(answer); // else nobody waits for it any more
  });
  process.send?.('ready');
  await new Promise((resolve) => process.once('disconnect', resolve as () => void));
}

/** The answers as they come. A few jobs are done here, as processes take a second to start. */
export async function* runAll<T>(
  names: readonly string[],
  work: (name: string) => Promise<T>,
): AsyncGenerator<Answer<T>> {
  if (names.length < 4) {
    for (const name of names) yield attempt(name, work);
    return;
  }
  const left = [...names];
  const answers: Answer<T>[] = [];
  let wake = () => {};
  const runner = join(import.meta.dirname, 'run.js');
  // On Linux a process keeps what it has freed, once for each arena: by default eight a core.
  const env = { ...process.env, CREW: '1', MALLOC_ARENA_MAX: '2' };
  const crew = Array.from({ length: Math.min(crewSize, names.length) }, () => {
    const child = fork(runner, process.argv.slice(1), { env });
    let doing = '';
    const next = () => {
      doing = left.shift() ?? '';
      if (doing) child.send(doing);
      else child.disconnect();
    };
    child.on('message', (answer: Answer<T> | 'ready') => {
      if (answer !== 'ready') answers.push(answer);
      next();
      wake();
    });
    child.on('exit', (code, signal) => {
      if (doing) answers.push({ name: doing, error: `its process ended with ${code ?? signal}` });
      doing = '';
      wake();
    });
    return child;
  });
  try {
    for (let done = 0; done < names.length; ) {
      const answer = answers.shift();
      if (answer) {
        done++;
        yield answer;
      } else if (crew.every((child) => (child.exitCode ?? child.signalCode) !== null))
        throw new Error('all processes have ended');
      else await new Promise<void>((resolve) => (wake = resolve)); // biome-ignore format: short
    }
  } finally {
    for (const child of crew) if (child.connected) child.kill();
  }
}
