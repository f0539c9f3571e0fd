import { LineHunt } from '#script/view/kinds/TypoHunt/LineHunt.ts';

/** A poster for a lost dog, and below it what the dog has to say. */
export class Level_148 extends LineHunt {}
