/*
 * Sets out the cave of level 55 as one list of things, each with its drawing, place and width, and
 * hands it to the finder level together with the script. Two finds start hidden: 棉签 waits until
 * the script has counted three taps on 猴头, and 丹炉烤串 shares place and width with the shut 丹炉, both
 * bound as tempNode1 and tempNode2. The script finds the staff by the path 猴头/耳朵/金箍棒, so those
 * three names and their nesting must stay as they are.
 */
import { C, emoji as e, jar, plant, rocks, stool, tree } from '#art/kit/index.ts';
import { bundle, node, pic, ref } from '#art/prefab/index.ts';
import { answerStep } from '#script/view/base/prefab.ts';
import { alive, decoy, findLevel, odd, opens, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import * as d from './drawings.ts';
import { LEDGE } from './drawings.ts';
import { Level_55 } from './script.ts';

/** How high his ear is. */
const EAR = -14;

/**
 * Eleven entries are odd but two share the name 拖鞋, which the script lists as twins, so they make
 * the ten finds of the title. The staff starts at x 80, the number from which the script counts
 * down. It is 110 wide in an ear scaled by 2, so 220 on screen, the width of the 棉签 that follows
 * it. The box of 猴头 is 380 wide and reaches 260 left of its origin and 120 right.
 */
export default bundle({
  prefabs: {
    'prefab/level': findLevel(Level_55, {
      values: { tempNode1: ref('丹炉'), tempNode2: ref('丹炉烤串') },
      place: d.cave,
      picture: [
        odd('紧箍晾衣架', d.hanger, -520, 530, 230, alive({ turn: 1.5, seconds: 2 })),
        odd('芭蕉吊扇', d.ceilingFan, 540, 520, 320),
        usual(e('red-paper-lantern'), -300, 660, 130),
        usual(e('red-paper-lantern'), 300, 660, 130),
        usual(d.washing, -580, 330, 350),
        usual(jar('桃'), -660, LEDGE, 120),
        usual(e('radio'), -550, LEDGE, 100),
        decoy(e('monkey'), -440, LEDGE, 130, alive({ turn: 3 })),
        usual(plant(), 430, LEDGE, 90),
        odd('宝塔鸟笼', d.pagoda, 570, LEDGE, 180),
        usual(e('amphora'), 690, LEDGE, 90),

        usual(rocks('#a3849d'), -330, -190, 200),
        usual(rocks('#a3849d'), 340, -170, 160, { flip: true }),
        usual(tree('#7cb86f', C.pink), 650, -170, 220),
        odd('钉耙痒痒挠', d.scratcher, -540, -370, 350),
        usual(d.slab(720), 20, -430, 720),
        usual(d.seated, 0, -340, 420),
        // As wide as his head and what sticks out of his ear.
        node('猴头', { at: [0, EAR + 14], size: [380, 220], anchor: [260 / 380, 0.5] }, [
          node('耳朵', { at: [-220, -14], scale: 2, density: 2.5 }, [
            pic('金箍棒', d.swab, 80, 0, 110, { look: 'bare' }),
          ]),
          pic('脸', d.head, 0, 0, 240, { look: 'paper' }),
        ]),
        odd('棉签', d.shakenOut, -228, EAR - 75, 220, { hidden: true }),
        usual(d.slab(460), 0, -520, 460),
        odd('拖鞋', d.slipper, -100, -455, 180),
        odd('拖鞋', d.slipper, 100, -460, 180, { flip: true }),
        usual(d.peaches, 285, -350, 140),
        usual(jar('茶'), -260, -350, 90),
        opens('丹炉', d.shutFurnace, 520, -420, 260),
        odd('丹炉烤串', d.furnace, 520, -420, 260, { hidden: true }),
        usual(e('wood'), 690, -400, 100),
        usual(e('wood'), 655, -435, 100),

        usual(d.table, -510, -830, 400),
        usual(e('teapot'), -620, -580, 120),
        usual(e('teacup-without-handle'), -510, -578, 70),
        usual(e('banana'), -425, -580, 90),
        usual(e('coconut'), -350, -578, 70),
        usual(d.peaches, -550, -820, 140),
        odd('真经垫桌脚', d.sutras, -372, -835, 180),
        usual(stool(C.jade), -680, -860, 100),
        usual(e('bucket'), -190, -835, 100),
        odd('筋斗云拖把', d.mopper, 50, -860, 380, alive({ turn: 2, seconds: 0.9 })),
        odd('风火轮椅', d.wheelchair, 470, -860, 350),
        usual(rocks('#6f5873'), 700, -890, 180),
        usual(e('brown-mushroom'), 690, -830, 70),

        answerStep('连点猴头三下', 0, 260),
      ],
    }),
  },
  cover: d.cover,
});
