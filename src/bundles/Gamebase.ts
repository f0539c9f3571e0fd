import { emoji } from '#art/kit/index.ts';
import { bundle, drawn } from '#art/prefab/index.ts';
import { dimond, power } from '#script/control/overlay/prefab.ts';
import { tip } from '#script/control/widgets/prefab.ts';
import addPower from '#script/view/popup/addPower/prefab.ts';
import choiceView, { HORROR, horror } from '#script/view/popup/choiceView/prefab.ts';
import gameAdd from '#script/view/popup/gameAdd/prefab.ts';
import gameconfirm from '#script/view/popup/gameconfirm/prefab.ts';
import gameDingyue from '#script/view/popup/gameDingyue/prefab.ts';
import gamefail from '#script/view/popup/gamefail/prefab.ts';
import gameLevelAni, { findRight, findWrong } from '#script/view/popup/gameLevelAni/prefab.ts';
import gameRelive from '#script/view/popup/gameRelive/prefab.ts';
import gamereset from '#script/view/popup/gamereset/prefab.ts';
import gamestart from '#script/view/popup/gamestart/prefab.ts';
import gamesucess from '#script/view/popup/gamesucess/prefab.ts';
import gametip from '#script/view/popup/gametip/prefab.ts';
import gameunlock from '#script/view/popup/gameunlock/prefab.ts';
import resetData from '#script/view/popup/resetData/prefab.ts';
import setting from '#script/view/popup/setting/prefab.ts';
import wuxianPower from '#script/view/popup/wuxianPower/prefab.ts';

const popups = {
  addPower, choiceView, gameAdd, gameconfirm, gameDingyue, gamefail, gameLevelAni, gameRelive, gamereset, gamestart, gamesucess,
  gametip, gameunlock, resetData, setting, wuxianPower, Power: power(), Dimond: dimond, tip,
  'levelAni/findRight': findRight, 'levelAni/findWrong': findWrong,
}; // biome-ignore format: a table

/** Popups, and what they and many levels share. */
export default bundle({
  prefabs: Object.fromEntries(Object.entries(popups).map(([name, prefab]) => [`prefab/${name}`, prefab])),
  pictures: { [HORROR]: horror, 'img/tili': drawn(emoji('high-voltage'), 44, { look: 'bare' }) },
  sounds: [
    'bttt',
    'dianji',
    '钟表',
    '结算',
    '错误',
    '成功',
    '解锁答案',
    'gamefail',
    '选中音效',
    ['移动音效', '滑动'],
    ['撞墙', '咚'],
  ],
  lines: { 笑声: ['man', '哈哈哈哈哈！'] },
  deferred: { soundsFrom: 2 }, // the home screen has buttons and popups
});
