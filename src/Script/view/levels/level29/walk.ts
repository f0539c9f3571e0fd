import { tableWalk } from '#script/view/kinds/JoinPieces/walk.ts';

export default tableWalk({ tried: '金', apart: '明村', parts: '寸日', whole: '时' });
