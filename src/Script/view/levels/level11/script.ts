import { ChatHunt } from '#script/view/kinds/TypoHunt/ChatHunt.ts';

/** A swindler has picked the wrong grandmother: she used to teach Chinese. */
export class Level_11 extends ChatHunt {}
