/*
 * Passes the farm's pairs, pictures and cards to the shared level of paired cards and adds voices,
 * animal sounds and the answer page. The keys of lines repeat the left texts of the pairs and the
 * sounds name the right ones, so a changed text has to be changed here too.
 */
import { bundle } from '#art/prefab/index.ts';
import { answerPage, tapLevel } from '#script/view/kinds/DrawLines/prefab.ts';
import { pairs, remarks } from './data.ts';
import { airport, arrivals, cards, cover, farmer, pictures } from './drawings.ts';
import { Level_17 } from './script.ts';

/**
 * The answer page drops the last character of each left text, so 款款叫 is shown as 款款.
 */
export default bundle({
  prefabs: {
    'prefab/level': tapLevel(Level_17, {
      pairs,
      pictures,
      cards,
      place: airport,
      sign: arrivals,
      onlooker: { doll: farmer, remarks },
      values: { hidesLastCharacter: true, rightIsPlaySound: true },
    }),
  },
  lines: {
    乌夫乌夫叫: ['guard', '乌夫！乌夫！我看门！'],
    '爸——叫': ['girl', '爸！别剪我的毛！'],
    款款叫: ['auntie', '款款！款款！下水啦！'],
    '木——叫': ['woman', '木！该挤奶了！'],
    开罗开罗叫: ['boy', '开罗开罗！要下雨啦！'],
    哦因克叫: ['lad', '哦因克！开饭没？'],
    奇克里奇叫: ['cat', '奇克里奇！起床啦！'],
    '内——叫': ['scholar', '内！上来，我驮你！'],
  },
  sounds: [
    ['大黄狗', '狗叫'],
    ['绵羊', '羊叫'],
    ['鸭子', '鸭子叫'],
    ['奶牛', '牛'],
    '青蛙',
    ['小猪', '猪叫'],
    ['公鸡', '鸡叫'],
    ['白马', '马叫'],
  ],
  cover,
  answer: answerPage(
    pairs.map(({ left, right }) => ({ left: left.slice(0, -1), right })),
    pictures,
  ),
});
