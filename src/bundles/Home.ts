import { bundle } from '#art/prefab/index.ts';
import { TEXTS } from '#script/data/LevelTexts.ts';
import scene from '#script/view/home/prefab.ts';
import { levelitem, levelTypeItem, pageritem, pictures } from '#script/view/levellist/prefab.ts';
import { titles } from './list/titles.ts';

export default bundle({
  prefabs: {
    scene,
    'prefab/levelitem': levelitem,
    'prefab/pageritem': pageritem,
    'prefab/levelTypeItem': levelTypeItem,
  },
  pictures,
  json: { [TEXTS]: titles },
  sounds: ['主要背景音乐', 'home_bgm', '开始游戏', '关卡进入', '未解锁', '关卡解锁'],
  texts: { digits: '0123456789.| abcdefghijklmnopqrstuvwxyz_', title: '0123456789:' },
});
