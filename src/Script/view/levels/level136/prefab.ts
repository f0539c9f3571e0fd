/*
 * Builds level 136, in which old customers are joined by lines to modern goods, from the shared
 * pairs and pictures. The same two lists also make the answer page, so level and answer agree. The
 * keys under lines are the left-hand names of the pairs and must match them.
 */
import { emoji } from '#art/kit/index.ts';
import { bundle, pic } from '#art/prefab/index.ts';
import { avoidOverlap } from '#script/view/base/prefab.ts';
import { answerPage, lineLevel } from '#script/view/kinds/DrawLines/prefab.ts';
import { pairs, remarks } from './data.ts';
import { comments, cover, live, papers, pictures, seller, studio } from './drawings.ts';
import { Level_15 } from './script.ts';

/**
 * Adding half its width to -137 lines the comments up on the left, whatever their length. They are
 * 44 high and 50 apart, which leaves 6 between them.
 */
export default bundle({
  prefabs: {
    'prefab/level': lineLevel(Level_15, {
      pairs,
      pictures,
      papers,
      place: studio,
      scene: [
        ...comments.map((words, i) =>
          avoidOverlap(pic(`弹幕${i}`, words, words.w / 2 - 137, -590 - i * 50, undefined, { look: 'bare' })),
        ),
        avoidOverlap(pic('购物车', emoji('shopping-cart'), 315, -728, 76, { look: 'bare' })),
      ],
      sign: live,
      onlooker: { doll: seller, remarks },
      values: { soundNameIsRight: false },
    }),
  },
  lines: {
    愚公: ['grandpa', '门口两座山，挖到哪辈子啊？'],
    夸父: ['worker', '太阳别跑！我脚都磨破了！'],
    曹冲: ['boy', '这头大象，到底有多重？'],
    女娲: ['wife', '天又裂了，石头不够用了！'],
    司马光: ['boy', '又掉进去一个！缸都不够砸了！'],
    嫦娥: ['beauty', '上来的时候，没人说是单程啊！'],
    孟母: ['auntie', '为了孩子念书，又得搬家！'],
    匡衡: ['scholar', '隔壁今晚怎么还不点灯？'],
  },
  cover,
  answer: answerPage(pairs, pictures),
});
