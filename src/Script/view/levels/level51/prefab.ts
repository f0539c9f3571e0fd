/*
 * Builds the scene in which 尚 is taken apart: the gate, the character made of separate nodes, the
 * hints, subtitles and sounds. The node names are the contract with the script, which finds its
 * parts by them, and the clip names are those it plays on the two skeletons. Whatever belongs to a
 * later stage starts hidden and is brought out by the script.
 */
import { puppet } from '#art/kit/index.ts';
import { actor, bundle, limitSeconds, node, pic, ref } from '#art/prefab/index.ts';
import { background, cutPaper } from '#script/view/base/prefab.ts';
import {
  captioned,
  cues,
  inked,
  type Square,
  sceneLevel,
  stroked,
  subtitles,
  tap,
  towards,
} from '#script/view/kinds/CharacterScene/prefab.ts';
import {
  abbot,
  cover,
  doorLeaf,
  doorway,
  face,
  figure,
  gate,
  inHisHeart,
  leftLeg,
  legPlace,
  MARKS,
  ordained,
  pate,
  room,
  SIZE,
  scar,
  solution,
  thrownOut,
} from './drawings.ts';
import { Level_51 } from './script.ts';

/** The height of his middle, and of the door in his chest. */
const [HE, HEART] = [64, -20];
/**
 * Measured from the head node, which itself stands at HE.
 */
const BODY: Square = ['尚', 0, 0, SIZE];
/**
 * Measured from gameView, because the hairs are its direct children: the player drags them one by
 * one, apart from the head. The square lies at 64 + 136 = 200 and is smaller than that of the
 * body.
 */
const HAIR: Square = ['尚', 0, HE + 136, 440];

/**
 * The limits fit the final timeline: the plea ends at 2.7, just before 滚 is said at 2.75.
 */
const lines = limitSeconds(
  {
    问世间: ['scholar', '问世间情为何物……我心里住着一个人。'],
    娇羞笑声: ['beauty', '嘻嘻，被你发现啦！'],
    哎呀: ['beauty', '哎呀！'],
    哎哟: ['scholar', '哎哟！'],
    再拔就没了: ['scholar', '再拔就没了！'],
    施主请自重: ['scholar', '阿弥陀佛，女施主请自重。'],
    滚: ['scholar', '滚！'],
  },
  { 施主请自重: 2.7, 滚: 0.45 },
);
/**
 * The leaf turns about the middle of its box, which is the right edge of the painted half.
 */
const door = puppet(doorLeaf, { daiji: 'still', kai: 'swingOpen', guan: 'swingShut' });
const leg = puppet(leftLeg, { daiji: 'still', ti: ['chop', 2.8] });

/**
 * The order of the four faces matters, since the script picks them by stage number. 口门 is only a
 * touch box, kept apart from the drawn door so that it can move to where the open leaf lies.
 * Inside 口 the room has z 1 to cover the doorway and the leaf z 2 to cover both. The scars are
 * children of 低头, where the script looks for them, and the numbered cues answer to its stages.
 */
export default bundle({
  prefabs: {
    'prefab/level': sceneLevel(Level_51, { eventNode: ref('eventNode'), gameView: ref('gameView') }, lines, [
      background('山门', gate, undefined, { density: 1.5 }),
      actor('方丈', puppet(abbot, { daiji: 'idle' }), 262, -330, 310),
      node('gameView', {}, [
        node('点击区域', { at: [0, 130], size: [460, 600] }),
        stroked('点1', HAIR, [1]),
        stroked('点2', HAIR, [2]),
        stroked('点3', HAIR, [3]),
        node('头', { at: [0, HE], size: [440, 440] }, [
          inked('身', figure),
          stroked('框', BODY, [5]),
          actor('左脚', cutPaper(leg), ...legPlace, leftLeg.h, { angle: 180, clips: ['ti'] }),
          node('脸', { at: [0, 110], scale: 1.1 }, [
            inked('相思', face('love')),
            inked('失恋', face('cry'), 0, 0, { hidden: true }),
            inked('秃了', face('wronged'), 0, 0, { hidden: true }),
            inked('出家', ordained, 0, 0, { hidden: true }),
          ]),
        ]),
        node('口', { at: [-4, HEART] }, [
          inked('里面', room, 0, 0, { hidden: true, z: 1 }),
          inked('门洞', doorway),
          actor('开门的龙骨', cutPaper(door), 77, 0, doorLeaf.h, { clips: ['kai', 'guan'], z: 2 }),
        ]),
        node('口门', { at: [-4, HEART], size: [160, 150] }),
        pic(
          '低头',
          pate,
          0,
          90,
          undefined,
          { hidden: true, look: 'bare' },
          MARKS.map(([x, y], i) => inked(`戒疤${i + 1}`, scar, x, y, { hidden: true })),
        ),
        node('女', { at: [-4, HEART], size: [140, 170], hidden: true }, [
          pic('笑', inHisHeart, 0, 0, 104),
          pic('气', thrownOut, -57, -57, 170, { hidden: true }), // clear of the head that will bow
        ]),
      ]),
      cues({
        开门: [towards(136, HEART)],
        1: [towards(-138, 372, 120)],
        2: [tap(100, 222)],
        3: [tap(-70, 90)],
      }),
      subtitles(-560),
      node('eventNode', { size: [2400, 2400] }),
    ]),
  },
  sounds: [
    ['开关门', '开门'],
    ['木鱼', '敲木板'],
    ['被踢', '窜天猴'],
  ],
  ...captioned(lines),
  cover,
  answer: solution,
});
