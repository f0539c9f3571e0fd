import { C, cross, tick } from '#art/kit/index.ts';
import { node, pic, use } from '#art/prefab/index.ts';
import { GameLevelAni } from './GameLevelAni.ts';

/** The teacher's red pen. Levels show these two by themselves, from "prefab/levelAni/". */
export const findRight = pic('findRight', tick(C.red), 0, 0, 300);
export const findWrong = pic('findWrong', cross(C.red), 0, 0, 260);

export default node('gameLevelAni', { size: [750, 1334], components: [use(GameLevelAni)] }, [
  { ...findRight, hidden: true },
  { ...findWrong, hidden: true },
]);
