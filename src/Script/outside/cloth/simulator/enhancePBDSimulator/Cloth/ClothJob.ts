/** Work that is the same for each of many items: every point of a cloth, say. */
export abstract class BaseJob {
  /** How many items there are. */
  dataLength = 1;

  /** Puts it in a chain, after `dependency`. Nothing runs yet. All items are one batch, whatever its size. */
  Schedule(count = 1, _batch = 64, dependency?: JobHandle): JobHandle {
    this.dataLength = count;
    return new JobHandle([this], dependency ? [dependency] : []);
  }

  /** Does all items, in order. */
  StartExcute(): void {
    for (let item = 0; item < this.dataLength; item++) this.Execute(item);
  }

  /** Does one. */
  abstract Execute(item: number): void;
}

/** A link in a chain of jobs. */
export class JobHandle {
  /** Its jobs have run. */
  resolved = false;

  constructor(
    readonly jobs: readonly BaseJob[],
    readonly dependencies: readonly JobHandle[],
  ) {}

  /** Runs what it waits for, and then its own jobs, unless that has been done. */
  Complete(): void {
    if (this.resolved) return;
    for (let i = 0; i < this.dependencies.length; i++) this.dependencies[i]!.Complete();
    for (let i = 0; i < this.jobs.length; i++) this.jobs[i]!.StartExcute();
    this.resolved = true;
  }

  /** Makes the chain up to here ready to run again, which is cheaper than a new one. */
  rewind(): void {
    this.resolved = false;
    for (let i = 0; i < this.dependencies.length; i++) this.dependencies[i]!.rewind();
  }
}
