/*
 * Lays out a search for ten false statements on a child's page. LIES is the one list of them: lie
 * takes a name from it and sets the drawing and its ring on the page, and the slot pictures are
 * made from the same entries. Everything else goes in through usual, as scenery or a true
 * statement.
 */
import { emoji as e } from '#art/kit/index.ts';
import { bundle, circle, drawn, pic } from '#art/prefab/index.ts';
import { FindPicture } from '#script/view/kinds/FindPicture/FindPicture.ts';
import { findLevel, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import * as d from './drawings.ts';

/** What is drawn on the page throws no shadow. */
const FLAT = { look: 'bare' } as const;

/** What is not true, and how it is drawn. */
const LIES = {
  花盆藏钱: d.savings,
  加班打游戏: d.dad,
  背书玩手机: d.sister,
  戒酒藏酒: d.grandpa,
  减肥吃蛋糕: d.mum,
  球砸花瓶: d.vase,
  金鱼进猫嘴: d.cat,
  被子画地图: d.quilt,
  腿疼跳舞: d.granny,
  狗替我吃菜: d.greens,
};
/** What the child says stands over each drawing, and the teacher's ring leaves that free. */
const lie = (name: keyof typeof LIES, x: number, bottom: number, width: number) => {
  // The key picks the drawing and also names the picture on the page, so the two cannot drift
  // apart.
  const art = LIES[name];
  // Keeps the drawing's proportions: a told scene is 300 by 330, so a width of 252 gives 277.2.
  const height = (width * art.h) / art.w;
  // The writing fills the top 60 of 330, about 18 percent. The ring is 0.62 of the height and sits
  // 0.15 below the middle, so it ends 0.16 above the middle, while the writing starts at about
  // 0.32.
  const ring = circle(width * 0.82, height * 0.62, 0, -height * 0.15);
  // Callers give the floor, not the middle, so scenes of different widths stand level. A width of
  // 300 on floor -20 is 330 high and is centred at 145.
  return pic(name, art, x, bottom + height / 2, width, FLAT, [ring]);
};

/**
 * The blocks in the list follow the page from the attic down to the garden. A new lie needs an
 * entry in LIES and a call here, and the ten in the level's title must follow.
 */
export default bundle({
  prefabs: {
    'prefab/level': findLevel(FindPicture, {
      place: d.page,
      picture: [
        usual(d.mark, 640, 740, 130, FLAT),
        usual(d.baby, -230, 350, 252, FLAT),
        usual(d.doodle(e('teddy-bear')), -60, 368, 90, FLAT),
        usual(d.doodle(e('package')), 400, 366, 100, FLAT),
        usual(d.doodle(e('basketball')), 475, 362, 60, FLAT),
        usual(d.doodle(e('drum')), -420, 364, 90, FLAT),
        usual(d.doodle(e('locomotive')), -510, 364, 70, FLAT),
        lie('花盆藏钱', 170, 350, 252),

        lie('加班打游戏', -495, -20, 300),
        usual(d.doodle(e('light-bulb')), -325, 280, 70, { turn: 180, look: 'bare' }),
        lie('背书玩手机', -155, -15, 290),
        usual(d.aunt, 175, -18, 290, FLAT),
        usual(d.doodle(e('alarm-clock')), 335, -22, 70, FLAT),
        lie('戒酒藏酒', 505, -25, 290),

        lie('减肥吃蛋糕', -520, -428, 270),
        usual(d.uncle, -255, -432, 250, FLAT),
        lie('球砸花瓶', 10, -432, 280),
        usual(d.flower, 250, -430, 250, FLAT),
        lie('金鱼进猫嘴', 510, -425, 290),
        usual(d.doodle(e('framed-picture')), 250, -135, 90, FLAT),
        usual(d.doodle(e('red-paper-lantern')), -620, -115, 80, FLAT),
        usual(d.doodle(e('red-paper-lantern')), 610, -110, 80, FLAT),
        usual(d.doodle(e('three-oclock')), -260, -135, 80, FLAT),

        usual(d.laundry, -540, -780, 270, FLAT),
        lie('被子画地图', -245, -800, 280),
        lie('腿疼跳舞', 70, -810, 310),
        lie('狗替我吃菜', 400, -830, 290),
        usual(d.doodle(e('deciduous-tree')), 630, -740, 190, FLAT),
        usual(d.doodle(e('baby-chick')), 620, -850, 80, FLAT),
        usual(d.doodle(e('baby-chick')), 550, -870, 60, FLAT),
        usual(d.doodle(e('mushroom')), -100, -870, 60, FLAT),
        usual(d.doodle(e('snail')), 220, -870, 70, FLAT),
        usual(d.doodle(e('tulip')), -640, -865, 80, FLAT),
        usual(e('crayon'), -480, -910, 150, { turn: 30 }),
      ],
    }),
  },
  // A slot has no room for what is written over it.
  pictures: Object.fromEntries(
    Object.entries(LIES).map(([name, art]) => [`img/w${name}`, drawn(d.unwritten(art), 90, FLAT)]),
  ),
  cover: d.cover,
});
