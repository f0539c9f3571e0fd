/*
 * Sets the banquet table as a level of FindPicture, which needs no class of its own here. Twelve
 * plates show a dish whose name is taken literally and are the answers; eight are ordinary food.
 * Thirteen plates fill the outer ring, six the inner one, and one stands in the middle.
 */
import type { Art } from '#art/kit/index.ts';
import { answer, bundle, flat } from '#art/prefab/index.ts';
import { FindPicture } from '#script/view/kinds/FindPicture/FindPicture.ts';
import { decoy, findLevel, tapArea } from '#script/view/kinds/FindPicture/prefab.ts';
import * as d from './drawings.ts';
import { inner, middle, outer } from './drawings.ts';

/**
 * Nearly the largest size that fits: neighbours on the outer ring are about 268 apart, those on
 * the inner ring 280.
 */
const PLATE = 256;
const dish = (art: Art, [x, y]: [number, number]) => flat(art, x, y, PLATE);
/**
 * The name identifies the answer, and walk.ts taps it by that name.
 */
const literal = (name: string, art: Art, [x, y]: [number, number]) => answer(name, art, x, y, PLATE, { look: 'paper' });

export default bundle({
  prefabs: {
    'prefab/level': findLevel(FindPicture, {
      place: d.banquet,
      picture: [
        decoy(d.motto, 290, 720, 360),
        // Whoever taps a guest loses no time.
        tapArea(0, 720, 1500, 340),
        tapArea(-630, 420, 240, 280),
        tapArea(630, 420, 240, 280),
        tapArea(-640, -760, 220, 280),
        tapArea(640, -760, 220, 280),

        dish(d.dumplings, outer(0)),
        literal('叫花鸡', d.beggar, outer(1)),
        literal('虎皮尖椒', d.peppers, outer(2)),
        dish(d.prawns, outer(3)),
        literal('拍黄瓜', d.cucumber, outer(4)),
        literal('老婆饼', d.wife, outer(5)),
        dish(d.greens, outer(6)),
        literal('麻将拌面', d.mahjong, outer(7)),
        dish(d.melon, outer(8)),
        literal('驴打滚', d.donkey, outer(9)),
        dish(d.soup, outer(10)),
        literal('手抓饼', d.grabbed, outer(11)),
        literal('蚂蚁上树', d.ants, outer(12)),

        literal('松鼠鱼', d.squirrel, inner(0)),
        dish(d.mushrooms, inner(1)),
        literal('过桥米线', d.bridge, inner(2)),
        dish(d.drumsticks, inner(3)),
        literal('狮子头', d.lion, inner(4)),
        dish(d.crab, inner(5)),
        literal('夫妻肺片', d.couple, middle(0)),
      ],
    }),
  },
  cover: d.cover,
});
