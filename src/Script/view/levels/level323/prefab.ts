import { type Art, C } from '#art/kit/index.ts';
import { bundle, circle, node, pic } from '#art/prefab/index.ts';
import { answerStep } from '#script/view/base/prefab.ts';
import { findStory } from '#script/view/kinds/StoryScene/clues/prefab.ts';
import * as d from './drawings.ts';
import { Level_323 } from './script.ts';

const bare = { look: 'bare' } as const;
/** An eye takes taps well beyond its lids; one that lies `under` a cover takes all that the cover does. */
const eye = (number: number, art: Art, x: number, y: number, width: number, under?: Art) =>
  node(`${number}X`, { at: [x, y], size: under ? [under.w + 20, under.h + 20] : [220, 220], hidden: !!under }, [
    pic('眼睛', art, 0, 0, width, bare),
    circle(150, 130),
  ]);

export default bundle({
  prefabs: {
    'prefab/level': findStory(Level_323, {
      place: d.office,
      height: 2700,
      scene: [
        eye(1, d.eye('#fff6d6', '#d9a83c', -6, 8), 130, 500, 150), // the moon
        eye(2, d.eye(C.white, '#8a90b8', 14, 8), -530, 520, 130), // the clock
        eye(3, d.eye('#e8e0cc', '#a8424c', -14, 8), 560, 500, 120), // the dartboard
        eye(4, d.eye('#cfe8e0', '#4f9a8a', -16, 4), 560, 60, 120), // the chart
        eye(5, d.eye('#dfe3f0', '#666e8e', -18, 0), 545, -310, 116), // the safe
        eye(6, d.eye('#dff3ff', '#3f9ad0', 16, -4), -440, -490, 116), // the fish bowl
        eye(7, d.eye(C.paper, C.orange, -12, -8), 245, -556, 116), // the noodles
        eye(8, d.eye('#e8d3a8', '#8a5a2c', -14, -8), 560, -660, 110), // the sunflower
        pic('mask9', d.poster, -545, 150, 250, bare),
        eye(9, d.eye(C.white, C.red, 12, 6), -545, 150, 190, d.poster),
        eye(10, d.eye('#c5c9de', '#5a4a6c', -4, -8), 110, -1130, 130), // the robot sweeper
        pic('mask11', d.carton, -470, -1095, 280, bare),
        eye(11, d.eye(C.white, C.red, 10, -8), -470, -1095, 180, d.carton),
        eye(12, d.eye('#c9dcd8', '#3f7a70', 14, 0), -544, -205, 112), // the binders
        pic('员工', d.atDesk, 0, -230, 540, bare),
        answerStep('点开告示和纸箱', 0, -880),
      ],
    }),
  },
  sounds: ['成功'],
  cover: d.cover,
});
