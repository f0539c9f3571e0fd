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
  for (const other of faults.slice(1)) console.error(other); // only one can be thrown
  if (faults.length) throw faults[0];
}
