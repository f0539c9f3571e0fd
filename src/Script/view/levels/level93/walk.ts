/*
 * Wins with 妈, whose parts 马 and 女 come out of 闯 and 好.
 */
import { tableWalk } from '#script/view/kinds/JoinPieces/walk.ts';

export default tableWalk({ tried: '雷', apart: '好闯', parts: '马女', whole: '妈' });
