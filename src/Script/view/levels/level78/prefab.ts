/*
 * Lays out the desert picture: where each drawing stands, how wide it is, and whether it counts as
 * an answer. The twelve odd entries carry the names by which walk.ts taps them, so a changed name
 * has to be changed there too, and their number is the one the title promises. Ordinary things and
 * decoys fill the rest of the scene.
 */
import { emoji as e } from '#art/kit/index.ts';
import { bundle } from '#art/prefab/index.ts';
import { FindPicture } from '#script/view/kinds/FindPicture/FindPicture.ts';
import { alive, decoy, findLevel, odd, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import * as d from './drawings.ts';
import { sunlit } from './drawings.ts';

/**
 * Entries run roughly from the horizon down to the foot of the picture, and sizes grow on the way,
 * which gives the depth: the same camel is 100 wide at y 490 and 210 at y 300. Many ordinary
 * figures and the lady pass through sunlit here, but no odd entry does, so mind that wrapper when
 * a drawing changes from one kind to the other.
 */
export default bundle({
  prefabs: {
    'prefab/level': findLevel(FindPicture, {
      place: d.desert,
      picture: [
        decoy(d.mirage, 330, 580, 640, alive({ turn: 1, seconds: 2 })),
        usual(d.vulture, -180, 720, 110),
        usual(d.vulture, -50, 780, 70),

        usual(sunlit(d.beacon), -110, 450, 210),
        usual(sunlit(d.camel), -660, 490, 100),
        usual(sunlit(d.blueCamel), -555, 480, 110),
        usual(sunlit(d.packCamel), -440, 470, 120),
        usual(sunlit(d.boulder), 110, 410, 130),
        usual(sunlit(d.cactus), 610, 430, 130),
        usual(sunlit(d.cactus), 460, 390, 170),
        usual(sunlit(d.boulder), 270, 350, 170),
        odd('仙人掌比耶', d.posing, 590, 210, 250),
        usual(d.grass, 420, 320, 70),

        usual(sunlit(d.guide), -630, 330, 190),
        usual(sunlit(d.camel), -450, 300, 210),
        odd('三峰骆驼', d.threeHumped, -220, 240, 260),
        usual(sunlit(d.packCamel), 30, 160, 260),
        odd('想当长颈鹿', d.spotted, 300, 50, 300),
        usual(sunlit(d.blueCamel), 570, -80, 290),
        odd('骆驼想骑车', d.motorised, 540, -320, 330),

        odd('石头是蜗牛', d.creeping, -590, 110, 240),
        usual(sunlit(d.boulder), -400, 130, 130),
        usual(d.grass, -690, 80, 80),
        usual(e('scorpion'), -410, 40, 60),
        odd('早就躺平了', d.wornOut, -190, -30, 290),
        odd('兔子胆保镖', d.timid, -550, -190, 320),
        odd('一毛不拔', d.stingy, 150, -230, 320),
        decoy(sunlit(d.lady), -180, -310, 310),
        usual(e('lizard'), 350, -130, 70, { turn: 60 }),

        usual(sunlit(d.porter), 310, -450, 240),
        odd('热成冰淇淋', d.thirsty, 70, -560, 320),
        odd('帐篷梦城堡', d.grand, 520, -670, 380),
        odd('椰树电扇', d.fanPalm, -510, -540, 400),
        usual(sunlit(d.palm), -220, -650, 380),
        usual(sunlit(d.palm), -590, -690, 230),
        usual(d.grass, -400, -700, 100),
        usual(d.grass, -690, -740, 110),
        usual(d.grass, -10, -830, 120),
        usual(e('duck'), -440, -830, 100),
        usual(e('duck'), -330, -840, 60),
        usual(e('lotus'), -600, -860, 90),
        usual(sunlit(d.jar), 120, -740, 200),
        odd('水罐变茶壶', d.brewing, 300, -880, 240),
        usual(sunlit(d.jar), 580, -870, 240),
      ],
    }),
  },
  cover: d.cover,
});
