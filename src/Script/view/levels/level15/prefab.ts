import { bundle } from '#art/prefab/index.ts';
import { answerPage, lineLevel } from '#script/view/kinds/DrawLines/prefab.ts';
import { pairs, remarks } from './data.ts';
import { classroom, cover, pictures, teacher } from './drawings.ts';
import { Level_15 } from './script.ts';

export default bundle({
  prefabs: {
    'prefab/level': lineLevel(Level_15, {
      pairs,
      pictures,
      place: classroom,
      onlooker: { doll: teacher, remarks },
      values: { thirdTaps: pairs.map(({ right }) => right) },
    }),
  },
  lines: {
    苹果: ['girl', '阿婆！'],
    苹果多次点击: ['granny', '谁在喊阿婆？阿婆在这儿呢！'],
    通过: ['boy', '怕死！'],
    通过多次点击: ['boy', '越怕死，越通过！'],
    漏洞: ['man', '八哥！'],
    漏洞多次点击: ['man', '八哥，八哥，程序员最怕的鸟！'],
    老师: ['boy', '踢车！'],
    老师多次点击: ['woman', '谁在踢车？把你们老师叫来！'],
    黄色: ['girl', '叶落！'],
    黄色多次点击: ['girl', '叶子都落了，能不黄吗？'],
    钢笔: ['boy', '盆！'],
    钢笔多次点击: ['boy', '写字的盆，不是洗脸的盆！'],
    橘子: ['girl', '偶认橘！'],
    橘子多次点击: ['girl', '偶认橘，可是橘不认偶！'],
    很好: ['man', '孤独！'],
    很好多次点击: ['man', '我很孤独。我很好。'],
  },
  cover,
  answer: answerPage(pairs, pictures),
});
