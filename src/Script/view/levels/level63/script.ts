import { ChatHunt } from '#script/view/kinds/TypoHunt/ChatHunt.ts';

/** The archer has come home, and both his elixir and his wife are gone. */
export class Level_63 extends ChatHunt {}
