/*
 * Lays out level 249: the finds, their harmless neighbours, two decoys and the scanner, placed
 * from the centre of the aisle with y growing upwards. The small scanner takes the touches, while
 * 扫描仪大 is the picture shown in use and the two devices stay hidden until it passes over them. The
 * script finds these parts by name, so names and nesting must stay in step with it.
 */
import { C, neon, plant } from '#art/kit/index.ts';
import { bundle, node, pic, ref, use } from '#art/prefab/index.ts';
import { Mask } from '#engine';
import { alive, closeButton, decoy, findLevel, odd, tapArea, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import * as d from './drawings.ts';
import { Level_249 } from './script.ts';

/** Touches go on to what lies behind it. */
const seeThrough = { hidden: true, touchThrough: true };
/**
 * The mask limits a device to the part of it that the screen covers, so it can show piece by
 * piece. Both devices share this setup.
 */
const scanned = { ...seeThrough, components: [use(Mask, { shape: 'drawn' })] };
/**
 * Given to the plain cloud and to the find alike, so the movement does not betray which is which.
 */
const floats = alive({ turn: 1, rise: 4, seconds: 3 });

/**
 * The screen's touch nodes sit 195 above the scanner at -700, thus at -505. The big picture is
 * centred at -580 and 430 high, so its top is at -365 and the middle of its 280 high frame also at
 * -505. Move one and the picture no longer matches where it is touched.
 */
export default bundle({
  prefabs: {
    'prefab/level': findLevel(Level_249, {
      values: { closeViewBtn: ref('closeViewBtn') },
      fixed: [closeButton('closeViewBtn')],
      place: d.aisle,
      picture: [
        usual(neon('AI体验馆', C.blue), 0, 620, 380),
        decoy(d.plainCloud, 530, 590, 250, floats),
        odd('云计算', d.reckoningCloud, -520, 570, 270, floats),
        odd('智能音箱', d.speaker, 300, -738, 180),
        odd('人工智能门', d.doorway, 0, 160, 310, {}, [pic('门', d.panel, 0, 0, 269, { look: 'bare' })]),
        usual(d.drinks, -290, 150, 180),
        odd('人工售货', d.mannedDrinks, -490, 90, 210),
        usual(d.guard, 360, 140, 240),
        usual(plant(undefined, C.white), 215, 150, 100),

        usual(d.plinth('新一代'), 600, -10, 260),
        odd('真人机器人', d.showRobot, 600, 80, 230, alive({ turn: 3, seconds: 1.2 })),
        usual(d.plinth('二号学员'), -590, -330, 280),
        odd('深度学习', d.diver, -590, -232, 260),
        usual(d.plinth('一号学员'), -300, -260, 260),
        odd('机器学习', d.student, -300, -172, 230),
        usual(d.grandpa, -90, -130, 230),
        usual(d.hostess, 190, -240, 380),
        odd('程序猿', d.coder, 590, -370, 270, alive({ turn: 0.6, seconds: 0.4 })),

        usual(d.visitor, -660, -690, 240),
        usual(d.tourist, 215, -560, 230),
        decoy(d.director, -130, -640, 310),
        odd('无人驾驶', d.walkingCar, -450, -860, 520, alive({ turn: 0.6, rise: 3, seconds: 0.7 })),
        usual(d.plinth('智能家居', 500, 130), 480, -850, 480),
        usual(d.terminal, 645, -734, 160),
        odd('鼠标', d.mouse, 480, -738, 180),
        usual(d.plinth('', 180, 70), 60, -860, 180),

        node('扫描仪', { at: [60, -700], size: [180, 220], touchThrough: true }, [
          pic('待机', d.scanner, 0, 0, 160),
          node('屏幕', { at: [0, 195], size: [340, 280], ...seeThrough }),
          node('扫描点', { at: [0, 195], size: [292, 232] }),
        ]),
        pic('扫描仪大', d.screen, 60, -580, 340, { hidden: true, look: 'bare' }),
        odd('充电口', d.port, 136, -190, 180, scanned),
        odd('智能眼', d.eye, 360, 265, 180, scanned),
        // Whoever suspects these two is right, and only lacks the scanner.
        tapArea(190, -37, 380, 406),
        tapArea(360, 290, 150, 310),
      ],
    }),
  },
  lines: { 芝麻开门: 'robot' },
  cover: d.cover,
});
