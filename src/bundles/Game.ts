import { bundle } from '#art/prefab/index.ts';
import scene from '#script/view/game/prefab.ts';

export default bundle({
  prefabs: { scene },
  sounds: ['任务牌', '死亡', ['尖刺', '刀']],
  lines: {
    哥们: ['lad', '哥们，看答案不哥们', 1.2],
    不要钱1: ['lad', '答案不要钱的哥们', 1.2],
    能咋地: ['lad', '就看一下能咋滴', 1.2],
  },
  deferred: { soundsFrom: 0 },
});
