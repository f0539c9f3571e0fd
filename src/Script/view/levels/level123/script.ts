import { LineHunt } from '#script/view/kinds/TypoHunt/LineHunt.ts';

/** Three wishes hang by the pond, and its turtle is expected to see to them. */
export class Level_123 extends LineHunt {}
