/*
 * Joins the shop, its cats and the mouse into the level that Level_307 runs. A cat is placed by
 * its ground: the lantern cat, 240 high on 40, has its middle at 160. The states of 老鼠 must keep
 * the names that DAWNS in script.ts sets after 1, 6 and 12 finds.
 */
import { type Art, answer, bundle, states } from '#art/prefab/index.ts';
import { findStory } from '#script/view/kinds/StoryScene/clues/prefab.ts';
import * as d from './drawings.ts';
import { Level_307 } from './script.ts';

/** A cat among its likes: by its lower edge, and drawn as they are. */
const cat = (name: string, art: Art, x: number, ground: number) =>
  answer(`${name}X`, art, x, ground + art.h / 2, art.w, { look: 'bare', density: 0.75 });

/**
 * The scene needs twelve cats: the mouse faints at the twelfth find, and the title promises as
 * many.
 */
export default bundle({
  prefabs: {
    'prefab/level': findStory(Level_307, {
      place: d.shop,
      scene: [
        cat('云朵猫', d.puff.cat, 590, 470),
        cat('屋脊猫', d.beast.cat, -600, 360),
        cat('灯笼猫', d.lantern.cat, 460, 40),
        cat('罐装猫', d.jar.cat, -455, -202),
        cat('腊肠猫', d.sausage.cat, 520, -305),
        cat('帽子猫', d.furHat, 0, -180),
        cat('包子猫', d.bun.cat, -340, -432),
        cat('吐司猫', d.loaf.cat, 415, -480),
        cat('西瓜猫', d.melon.cat, -520, -965),
        cat('拖把猫', d.mop.cat, 185, -1000),
        cat('围脖猫', d.stole, 450, -1010),
        cat('仙人猫', d.cactus.cat, 660, -830),
        states(
          '老鼠',
          {
            得意: d.mouse('happy'),
            起疑: d.mouse('suspicious'),
            发抖: d.mouse('terrified'),
            昏倒: d.mouse('dead', -80),
          },
          -90,
          -900,
          260,
        ),
      ],
    }),
  },
  pictures: { 'imgw/w云朵猫': d.onBlue(d.puff.cat), 'imgw/w包子猫': d.onBlue(d.bun.cat) },
  sounds: ['成功'],
  cover: d.cover,
});
