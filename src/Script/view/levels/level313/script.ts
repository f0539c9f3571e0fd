import { RingedFind } from '#script/view/kinds/FindPicture/variants.ts';

/** No dogs in this house, says the landlady. They have all taken their names at their word. */
export class Level_313 extends RingedFind {}
