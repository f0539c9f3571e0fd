export { Level_28 } from '#script/view/JoinPieces/Level_28.ts';
