/*
 * Hands the camp, the man, his sore spot and the mosquito to the shared chase level, which puts
 * the prefab together. Places here count upwards while the drawings count downwards: the frog
 * drawn at y 696 has its words at -706.
 */
import { mix, puppet, tent } from '#art/kit/index.ts';
import { actor, bundle, pic } from '#art/prefab/index.ts';
import { avoidOverlap } from '#script/view/base/prefab.ts';
import { chaseLevel } from '#script/view/kinds/Dodge/prefab.ts';
import { bite, camp, camper, cover, croak, mosquito, solution } from './drawings.ts';

/**
 * The chaser is the 58 by 56 mosquito fitted into a 40 by 40 picture.
 */
export default bundle({
  prefabs: {
    'prefab/level': chaseLevel({
      ground: camp,
      things: [
        avoidOverlap(pic('帐篷', tent(), -130, 528, 220, { look: 'bare' }), 30),
        avoidOverlap(pic('蛙语', croak, -66, -706, undefined, { look: 'bare' })),
      ],
      task: '拖着大叔，撑过70秒',
      player: [
        actor('大叔', puppet(camper, { pao: 'tremble' }), 0, 30, 140),
        pic('包', bite, 0, 0, 16, { look: 'bare' }),
      ],
      caught: [10, 10],
      chaser: mix(40, 40, [mosquito, 20, 20, 40]),
      waiting: [[-270, 380], [270, 390]], // biome-ignore format: places
    }),
  },
  cover,
  answer: solution,
});
