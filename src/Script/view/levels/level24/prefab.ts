import { bundle } from '#art/prefab/index.ts';
import { answerPage, lineLevel } from '#script/view/kinds/DrawLines/prefab.ts';
import { pairs, remarks } from './data.ts';
import { comic, cover, motto, papers, pictures, teahouse } from './drawings.ts';
import { Level_15 } from './script.ts';

export default bundle({
  prefabs: {
    'prefab/level': lineLevel(Level_15, {
      pairs,
      pictures,
      papers,
      place: teahouse,
      sign: motto,
      onlooker: { doll: comic, remarks },
      values: { soundNameIsRight: false },
    }),
  },
  lines: {
    外甥打灯笼: ['worker', '外甥打灯笼，给谁照亮呢？'],
    孔夫子搬家: ['worker', '孔夫子搬家，箱子里都是什么？'],
    和尚打伞: ['worker', '和尚打伞，头上少了哪两样？'],
    小葱拌豆腐: ['worker', '小葱拌豆腐，您瞧这颜色！'],
    腊月的萝卜: ['worker', '腊月的萝卜，里头都结冰了！'],
    梁山的军师: ['worker', '梁山的军师，他贵姓啊？'],
    旗杆绑鸡毛: ['worker', '旗杆绑鸡毛，拿它扫灰去！'],
    狗撵鸭子: ['worker', '狗撵鸭子，您听这动静！'],
  },
  cover,
  answer: answerPage(pairs, pictures),
});
