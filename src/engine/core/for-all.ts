/** Does it for each, also after one that throws: its fault is thrown when all have had their turn. */
export function forAll<T>(list: Iterable<T>, act: (item: T) => void): void {
  const faults: unknown[] = [];
  for (const item of list) {
    try {
      act(item);
    } catch (fault) {
      faults.push(fault);
    }
  }
  raise(faults);
}

/** Throws the first, if there is any. Only one can be thrown: the others go to the console. */
export function raise(faults: readonly unknown[]): void {
  for (const other of faults.slice(1)) console.error(other);
  if (faults.length) throw faults[0];
}
