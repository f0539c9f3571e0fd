/*
 * Sets up the restaurant where a guest calls out idioms and the player spells them from the grid.
 * The guest is one object used both as announcer and as part of the scene. Each word then has an
 * illustration that is laid over an empty plate, except the last, which hangs in the air.
 */
import { C, couplet, emoji as e, PHONE, photo, puppet, rect, room } from '#art/kit/index.ts';
import { actor, bundle, pic, text } from '#art/prefab/index.ts';
import { background } from '#script/view/base/prefab.ts';
import { announcer, spellLevel } from '#script/view/kinds/SpellWords/prefab.ts';
import { rows, words } from './data.ts';
import { cloth, DISHES, dish, garlic, glutton, solution } from './drawings.ts';
import { LinkGame } from './script.ts';

/**
 * The keys double as the list of clips for the guest, so a mood added here becomes a clip without
 * further changes.
 */
const moods = {
  showSprite: 'idle',
  playFlag: 'talk',
  收工: { does: 'idle', mood: 'dizzy' },
} as const;
/**
 * The height follows from the drawing's own proportions at a width of 250, so a change of build
 * does not distort him.
 */
const guest = announcer(
  actor('老饕', puppet(glutton, moods), -130, 196, (250 * glutton.h) / glutton.w, { clips: Object.keys(moods) }),
  212,
  54,
  '点我，听我点菜',
  DISHES,
);

/**
 * The cloth is 1100 high and placed by its centre, so 150 - 550 brings its top edge to y 150.
 * Plates and illustrations share the formula i * 146 - 292, which gives -292 to 292 for five
 * places. A sixth would fall at 438, past the edge, so index 5 is placed above the guest instead;
 * the falling pie must therefore stay last in the word list.
 */
export default bundle({
  prefabs: {
    'prefab/level': spellLevel(LinkGame, {
      rows,
      pictures: { 鸡: e('rooster'), 蒜: garlic },
      place: background('饭馆', room({ ...PHONE, wall: '#f7dcae' })),
      announcer: guest,
      scene: [
        pic('上联', couplet('只点成语'), -322, 290, 74, { look: 'paper' }),
        pic('下联', couplet('概不外卖'), 322, 290, 74, { look: 'paper' }),
        guest,
        pic('桌布', cloth, 0, 150 - 550, 750, { look: 'paper', density: 1 }),
        pic('茶壶', e('teapot'), 92, 184, 104),
        pic('茶杯', e('teacup-without-handle'), 196, 170, 70),
        ...[0, 1, 2, 3, 4].map((i) => pic('空盘', dish(), i * 146 - 292, 90, 122)),
      ],
      illustrations: words.map((name, i) =>
        i === 5
          ? pic(name, DISHES[name]!, -130, 338, 168, { turn: -5 })
          : pic(name, DISHES[name]!, i * 146 - 292, 90, 122, {}, [
              text('名', name, 0, -52, { size: 28, font: 'text', color: C.white, outline: [7, C.wine] }),
            ]),
      ),
    }),
  },
  lines: {
    望梅止渴: ['boss', '来一份，望梅止渴！'],
    添油加醋: ['boss', '再来个，添油加醋！'],
    囫囵吞枣: ['boss', '上一盘，囫囵吞枣！'],
    鸡毛蒜皮: ['boss', '凉菜要，鸡毛蒜皮！'],
    僧多粥少: ['boss', '主食要，僧多粥少！'],
    天上掉馅饼: ['boss', '甜点嘛，天上掉馅饼！'],
  },
  cover: photo(C.rose, [glutton, 110, 170, 170], rect(18, 200, 264, 50, '#d94a4f'), [dish(), 210, 180, 110]),
  answer: solution,
});
