import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '拆穿魔术师的13个把戏',
  succesTx: '大师最成功的一个魔术,是把你的票钱变没了',
  levelTip:
    '先在台上找到三样道具。拖动放大镜，照照柜门、扑克、鸽子和空中美女的上方；照相机能看清暗处，镜子能看到背面。',
} satisfies LevelTexts;
