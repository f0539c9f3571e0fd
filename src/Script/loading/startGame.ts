import { game } from '#engine';
import '../VexoGame_Zento.ts';
import './scripts.ts';

/** Starts the game. Whoever calls it has given `game` its parts before. False when not even the loading scene is to be had. */
export const startGame = (): Promise<boolean> => game.scenes.load('Loading');
