/*
 * Tries 山 and 尘, splits 雪 and 冷, then joins 零.
 */
import { tableWalk } from '#script/view/kinds/JoinPieces/walk.ts';

export default tableWalk({ tried: '山尘', apart: '雪冷', parts: '令雨', whole: '零' });
