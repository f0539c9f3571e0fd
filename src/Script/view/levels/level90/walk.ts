/*
 * Taps twelve odd ones by name, with a shot after the first six.
 */
import { walk } from '#workbench';

export default walk(async (p) => {
  for (const odd of ['长颈鹿天线', '晾着的树懒', '滑雪骆驼', '迷路圣诞老人', '溜冰火烈鸟', '熊猫装企鹅'])
    await p.tap(odd);
  await p.shot('half');
  for (const odd of ['袋鼠保姆', '冬泳河马', '冰镇鳄鱼', '北极熊跑反了', '茄子装企鹅', '撞衫服务员']) await p.tap(odd);
});
