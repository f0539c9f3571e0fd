/*
 * Sorts parcels one by one until a remark shows, pictures it, then sorts the rest.
 */
import { sort } from '#script/view/kinds/SortBins/walk.ts';
import { walk } from '#workbench';

export default walk(async (p) => {
  // Gives the belts time to fill before they are pictured.
  await p.wait(12);
  await p.shot('belts');
  // Only 8 of the 20 parcels have a remark of their own, so several may pass in silence. The check
  // comes before each sort, which stops the loop right after the parcel that spoke, and the cap of
  // 12 keeps it from running on.
  for (let i = 0; i < 12 && !p.sees('speakItem'); i++) await sort(p, 1);
  await p.wait(0.2);
  await p.shot('signed');
  await sort(p);
});
