import { ChatHunt } from '#script/view/kinds/TypoHunt/ChatHunt.ts';

/** A pullover has shrunk, and the shop has an answer to everything. */
export class Level_141 extends ChatHunt {}
