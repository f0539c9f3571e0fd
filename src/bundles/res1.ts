import { bundle } from '#art/prefab/index.ts';
import { LEARNING_IDIOMS } from '#script/data/idioms.ts';

/** Sounds that many levels share. */
export default bundle({
  sounds: [
    ['level13/成功', '道具被找到成功反馈'],
    ['level25/cuowu', 'cuowu'],
    ['level9/拖动音效', '拖动音效'],
    ['level14/选中音效', '选中音效'],
    ['level57/放置正确', '放置正确'],
    ['level57/黄鹂叫', '鸟叫'],
    ['common/upColor/合成成功', '合成成功'],
    ['common/upColor/拖动弹回', '拖动弹回'],
    ['common/zt/ztbgm', '侦探'],
  ],
  lines: Object.fromEntries(LEARNING_IDIOMS.map((word) => [`/level27/${word}`, ['scholar', word] as const])),
  deferred: { soundsFrom: 0 },
});
