/*
 * Builds the poem level from its data and drawings, with the visitor acting as commentator. The
 * poem goes to both the level and the recital, and the remarks to both the commentator and the
 * recital, so wording is changed in the data alone.
 */
import { emoji as e, photo, pine } from '#art/kit/index.ts';
import { bundle, node, pic, use } from '#art/prefab/index.ts';
import { Wobble } from '#script/control/widgets/motion/Wobble.ts';
import { commentator, person } from '#script/view/base/prefab.ts';
import { backdrop, poemLevel, recital } from '#script/view/kinds/Poem/prefab.ts';
import { poem, remarks } from './data.ts';
import { boy, clouds, disco, gathering, jiadao, mountain, noSignal, peaks, quilt, satnav } from './drawings.ts';
import { Level_81 } from './script.ts';

/**
 * The moods list only what differs from the base figure, so the empty one is the plain look.
 */
const he = person('贾岛', jiadao, 0, -150, {
  size: 0.8,
  moods: { 站着: {}, 高兴: { mood: 'proud' }, 生气: { mood: 'thinking', arms: ['chin', 'show'] } },
});
const poet = commentator(node('诗人', { at: [-240, 164], size: [20, 388] }, [he]), remarks);

/**
 * Pictures are named after the phrases they show, decoys included, so renaming a phrase in the
 * data means renaming its picture here.
 */
export default bundle({
  prefabs: {
    'prefab/level': poemLevel(Level_81, {
      poem,
      poet,
      epilogue: '千古名篇，写的是白跑一趟',
      scene: [backdrop([peaks, 0, 0]), poet],
      illustrations: [
        pic('此山中', mountain, 226, 122, 270, { look: 'paper' }),
        pic('被窝中', quilt, 226, 112, 250),
        pic('采药去', gathering, 110, 396, 170),
        pic('蹦迪去', disco, 150, 356, 180, { components: [use(Wobble, { turn: 6, rise: 6, seconds: 0.6 })] }),
        pic('不知处', clouds, 190, 330, 380, { look: 'paper', components: [use(Wobble, { turn: 0, rise: 8 })] }),
        pic('没信号', noSignal, 278, 310, 180),
        pic('问童子', boy, -30, 130, 190),
        pic('问导航', satnav, -40, 150, 126, { turn: 8 }),
      ],
    }),
  },
  ...recital(81, poem, 'scholar', remarks),
  cover: photo('#cdd6cc', [pine(), 224, 130, 130], [jiadao, 116, 170, 170], [e('red-question-mark'), 200, 70, 60]),
});
