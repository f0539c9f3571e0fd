/*
 * Lays out the fair as named parts around one place drawing and hands the level and its cover to
 * bundle. Ordinary things, odd ones and decoys share a single list, each with a drawing, a
 * position and a size. Level_189 then reaches into this tree by name: it waits for 邀请函 to be
 * found, shows labelView, and hides it again at the end of a touch. Those two names, and the name
 * in its twins list, must therefore stay the same here and in the script.
 */
import { C, emoji as e, pine, tree } from '#art/kit/index.ts';
import { bundle, node, overlay, pic, use } from '#art/prefab/index.ts';
import { StopPropagation } from '#script/view/base/StopPropagation.ts';
import { alive, decoy, findLevel, odd, tapArea, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import * as d from './drawings.ts';
import { Level_189 } from './script.ts';

/**
 * Eleven odd entries make ten differences, because 跨海大桥 is entered twice: once at -190, -10 and
 * once flipped at 200, -170. The script lists that name in twins, so renaming one half alone would
 * break the pair. The letter starts hidden, since the script only switches it on once the
 * invitation is found; its backdrop is given hidden: false and so appears together with it.
 */
export default bundle({
  prefabs: {
    'prefab/level': findLevel(Level_189, {
      place: d.map,
      picture: [
        usual(d.hill, -640, 620, 220),
        odd('手绘隧道', d.paintedTunnel, -520, 410, 340),
        usual(d.wood(pine()), -420, 690, 170),
        usual(d.tower('#b6c8ec', 5), -260, 430, 110),
        odd('胶带大厦', d.taped, -100, 425, 180),
        usual(d.tower('#ffe08a', 4), 60, 445, 110),
        usual(d.cracked, 220, 425, 130),
        odd('邀请函', d.patch, 220, 520, 180),
        usual(d.tower(C.mint, 3), 365, 420, 90),
        odd('方形摩天轮', d.wheel, 570, 420, 300),
        usual(d.wood(tree()), 650, 760, 140),
        usual(d.wood(pine()), 430, 755, 140),
        usual(e('fountain'), 660, -230, 100),
        usual(e('canoe', { '#00a6ed': 'none' }), 10, -580, 100),

        usual(d.cottage('#ffc9c0'), -660, 210, 130),
        odd('图纸拿反', d.upsideDown, -500, 170, 180),
        usual(d.cottage(C.sky), -320, 250, 110),
        usual(e('circus-tent'), -640, 10, 150),
        usual(e('classical-building'), -530, -160, 150),
        usual(d.wood(tree()), -665, -180, 140),
        odd('跨海大桥', d.span, -190, -10, 440),
        odd('跨海大桥', d.span, 200, -170, 440, { flip: true }),
        usual(e('taxi'), -440, 50, 80, { flip: true }),
        decoy(e('sailboat', { '#00a6ed': 'none' }), 240, 170, 110, alive({ turn: 4 })),
        usual(d.steamer, 520, 160, 140),
        usual(e('stadium'), 590, -80, 190),

        odd('蜡烛灯塔', d.lighthouse, -90, -385, 180),
        decoy(e('spouting-whale'), -400, -380, 130, alive({ turn: 3 })),
        usual(e('speedboat', { '#00a6ed': 'none' }), -620, -400, 120),
        usual(e('sailboat', { '#00a6ed': 'none' }), 190, -370, 100),
        odd('大爷撑斜塔', d.propped, 560, -500, 310),
        usual(d.cottage('#ffc9c0'), 240, -590, 110),
        usual(d.cottage(C.sky), 320, -500, 100),
        odd('门面工程', d.facade, 300, -840, 260),
        usual(d.wood(tree()), 125, -770, 130),
        decoy(d.builder, 600, -870, 200),
        odd('打结跑道', d.runway, -440, -830, 520),
        usual(e('beach-with-umbrella'), -420, -590, 100),
        usual(e('palm-tree'), -320, -610, 110),
        usual(e('palm-tree'), -240, -670, 120),
        usual(e('office-building'), -670, -660, 130),
        usual(d.tower(C.mint, 3), -575, -655, 70),
        tapArea(220, 590, 130, 330),
      ],
      front: [
        node('labelView', { size: [750, 1800], hidden: true, components: [use(StopPropagation)] }, [
          overlay('bg', C.night, { hidden: false, opacity: 190 }),
          pic('请柬', d.invitation, 0, 40, 600),
        ]),
      ],
    }),
  },
  cover: d.cover,
});
