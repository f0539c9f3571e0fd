import { RingedFind } from '#script/view/kinds/FindPicture/variants.ts';

/** A farmer has waited three days for a rabbit to run into his stump. There are twelve around him. */
export class Level_305 extends RingedFind {}
