/*
 * Sets up a level in which characters from a tray are dropped on things to complete them: it gives
 * the tray, the drop points, the scene, the notes with their gaps, the sounds and the lines. A
 * thing starts grey and carries its coloured picture as a hidden child named 上色. Names tie points,
 * scene and script together, so they must agree. The scene is listed from back to front, which
 * puts the mummy inside the coffin and the lid above both.
 */
import { C, grave, well } from '#art/kit/index.ts';
import { type Art, bundle, type NodeOptions, type NodeSpec, node, pic } from '#art/prefab/index.ts';
import { background } from '#script/view/base/prefab.ts';
import { dusky, grey } from '#script/view/kinds/UpColor/drawings.ts';
import { cloth, dropLevel, note, shapes, threeRows } from '#script/view/kinds/UpColor/prefab.ts';
import * as d from './drawings.ts';
import { Level_225 } from './script.ts';

/**
 * Common base for the things of the scene; options given to a single thing are spread after it and
 * win.
 */
const BARE: NodeOptions = { look: 'bare', density: 1.5 };
/**
 * For what must not be seen at the start, including the coloured picture inside each `part`.
 */
const LATER: NodeOptions = { ...BARE, hidden: true };
/** A grey thing, and hidden in it its colours; `before` is what it is like until then. */
const part = (
  name: string,
  art: Art,
  x: number,
  y: number,
  width: number,
  { before = art, ...options }: NodeOptions & { before?: Art } = {},
): NodeSpec => pic(name, grey(before), x, y, width, { ...BARE, ...options }, [pic('上色', art, 0, 0, width, LATER)]);
/**
 * For characters on narrow tiles, such as 耳 and 关, which each fill one side of a gap.
 */
const half = (name: string, color: string) => [name, color, shapes.NARROW] as const;
/**
 * Needed four times, for the tree, the cross, the coffin and the mummy, and so listed four times
 * in the tray.
 */
const WOOD = half('木', C.green);
/**
 * Shared by the moon, its drop point and its note. The bright valley hangs inside the moon and is
 * moved back by the same amount, 240 - 240 = 0, so it covers the dusky one exactly wherever the
 * moon is put.
 */
const MOON = [240, 430] as const;

/**
 * Where a target has two points, the first lies on the thing and the second on its note, so either
 * place will do: 灯笼1 takes a drop at y 216 or 300. A left couplet point of -49 is the middle of
 * its strip, 40 - 110 + 21. A note with several texts has one for each stage, with a gap fewer
 * each time, as 槐 goes from three to one. The note shared by wall, coffin and mummy begins empty,
 * because the wall has its own.
 */
export default bundle({
  prefabs: {
    'prefab/level': dropLevel(Level_225, {
      tray: { ...threeRows(6), pitch: 102 },
      // biome-ignore format: row by row
      characters: [
        WOOD, ['火', C.red], half('耳', C.wine), ['井', C.blue], half('寸', C.jade), WOOD,
        ['加', C.orange, shapes.FLAT], ['墙', C.walnut], WOOD, ['月', '#d99400'], half('关', C.wine), ['女', C.rose],
        half('又', C.jade), ['火', C.red], half('官', C.violet), WOOD,
      ],
      points: {
        灯笼1: [
          [-128, 216],
          [-128, 300],
        ],
        灯笼2: [
          [208, 216],
          [208, 300],
        ],
        对联1: [
          [-49, 146],
          [-49, 46],
        ],
        对联2: [
          [129, 146],
          [129, 46],
        ],
        墙: [[245, -60]],
        井: [
          [-90, -250],
          [-90, -326],
        ],
        女: [
          [-90, -110],
          [-90, -186],
        ],
        棺材: [
          [108, -240],
          [104, -326],
        ],
        木乃伊: [
          [52, -234],
          [104, -326],
        ],
        树: [[-275, 150]],
        十字架: [
          [-255, -230],
          [-255, -326],
        ],
        月: [MOON],
      },
      scene: [
        background('山谷', dusky(d.valley), 750, { ...BARE }),
        pic('月', d.crescent, ...MOON, 170, BARE, [
          node('上色', { hidden: true }, [
            background('夜色', d.valley, 750, { at: [-MOON[0], -MOON[1]] }),
            pic('满月', d.fullMoon, 0, 0, 170, BARE),
          ]),
        ]),
        part('远树', d.hauntedTree, 306, 150, 110, { before: d.bareTree }),
        part('木屋', d.cottage, 40, 220, 440),
        part('门', d.door, 40, 146, 120),
        part('对联', d.couplet, 40, 166, 220, { before: d.blankCouplet }),
        part('灯笼1', d.lantern, -128, 216, 84),
        part('灯笼2', d.lantern, 208, 216, 84),
        part('近树', d.hauntedTree, -275, 190, 220, { before: d.bareTree }),
        part('坟', grave('有人'), -270, -46, 130),
        part('墙', d.wall, 245, -60, 270, { before: d.ruin }),
        pic('吸血鬼', d.vampire, -304, -214, 130, LATER),
        part('十字架', d.cross, -255, -226, 120),
        part('井', well(), -90, -240, 150),
        part('女', d.groomedGhost, -90, -100, 130, { before: d.ghost, hidden: true }),
        part('棺材', d.coffin, 108, -244, 240, { hidden: true }),
        part('木乃伊', d.mummy, 106, -236, 200, { hidden: true }),
        part('棺材板', d.coffinLid, 108, -236, 240, { hidden: true }),
        cloth('#dfe0ea', C.navy),
        pic('小僵尸', d.zombie, 40, 130, 170, { hidden: true, scale: 0.8 }),
        pic('结语', d.lastWords, 0, -510, undefined, { ...LATER, density: 1 }),
      ],
      notes: [
        note('灯笼1', -128, 300, '点□'),
        note('灯笼2', 208, 300, '点□'),
        note('对联1', -49, 46, '对(□关)'),
        note('对联2', 129, 46, '对(耳□)'),
        note('月', MOON[0] - 150, MOON[1] + 10, '满□'),
        note('树', -262, 56, '槐□+□+□', '槐□+□', '槐□'),
        note('墙', 245, -146, '砌□'),
        note('十字架', -255, -326, '十字□+□', '十字□'),
        note('井', -90, -326, '古□'),
        { ...note('女', -90, -186, '□鬼'), hidden: true },
        note('墙+棺材+木乃伊', 104, -326, '', '□+□材', '□材', '□乃伊'),
      ],
      over: [pic('蒙版', d.noise, 0, 0, undefined, { look: 'bare', size: [1400, 1700], density: 1, hidden: true })],
    }),
  },
  sounds: ['火焰', '水声', '棺材打开', '开门', '电视噪音', ['月圆之夜', '狼嚎'], ['背景音', '夜半']],
  lines: { 木乃伊: ['monster', '才睡三千年，别吵！'], 女鬼1: ['ghost', '我美吗？'], 吸血鬼: ['man', '快把它拿走！'] },
  cover: d.cover,
  answer: d.solution,
});
