import { C, panel } from '#art/kit/index.ts';
import { click, pic, ref, text, use } from '#art/prefab/index.ts';
import { closeButton, popup, wide } from '#script/control/widgets/parts/prefab.ts';
import { resetData } from './resetData.ts';

const root = ref('resetData');

export default popup('resetData', use(resetData), [
  pic('框', panel(200, 200, C.paper, C.navy), 0, 0, undefined, { size: [620, 620] }),
  text('标题', '清理游戏本地数据！！', 0, 216, { size: 44 }),
  wide('清理并退出游戏', '清理并退出游戏', 0, 96, 480, click(root, resetData, 'onResetData'), {
    size: 44,
    height: 104,
  }),
  wide('开启无限体力', '开启无限体力', 0, -40, 480, click(root, resetData, 'openWuXian'), {
    size: 44,
    height: 104,
    color: C.jade,
  }),
  wide('开启无广告', '开启无广告', 0, -176, 480, click(root, resetData, 'openWuAd'), {
    size: 44,
    height: 104,
    color: C.blue,
  }),
  closeButton(286, 286, click(root, resetData, 'onClose')),
]);
