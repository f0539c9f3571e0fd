export { Level_28 } from '#script/view/kinds/JoinPieces/Level_28.ts';
