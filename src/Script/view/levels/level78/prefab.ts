import { emoji as e } from '#art/kit/index.ts';
import { bundle } from '#art/prefab/index.ts';
import { FindPicture } from '#script/view/kinds/FindPicture/FindPicture.ts';
import { alive, decoy, findLevel, odd, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import * as d from './drawings.ts';
import { sunlit } from './drawings.ts';

export default bundle({
  prefabs: {
    'prefab/level': findLevel(FindPicture, 78, {
      place: d.desert,
      picture: [
        decoy(d.mirage, 330, 580, 640, alive({ turn: 1, seconds: 2 })),
        usual(d.vulture, -180, 720, 110),
        usual(d.vulture, -50, 780, 70),

        usual(sunlit(d.cactus), -620, 320, 210),
        usual(sunlit(d.camel), -380, 310, 280),
        odd('三峰骆驼', d.threeHumped, -100, 320, 290),
        usual(sunlit(d.packCamel), 180, 300, 280),
        usual(sunlit(d.boulder), 380, 400, 130),
        odd('仙人掌比耶', d.posing, 570, 270, 270),
        usual(d.trail, -280, 290, 300),
        usual(d.grass, 360, 280, 70),

        usual(sunlit(d.guide), -590, -50, 290),
        odd('想当长颈鹿', d.spotted, -310, -20, 300),
        odd('早就躺平了', d.wornOut, -10, -10, 290),
        usual(sunlit(d.blueCamel), 290, 10, 290),
        odd('石头是蜗牛', d.creeping, 590, -40, 240),
        usual(d.trail, 130, -60, 320),
        usual(e('scorpion'), 440, -110, 70),
        usual(d.grass, -450, -90, 80),

        odd('兔子胆保镖', d.timid, -590, -400, 310),
        odd('老狐狸', d.sly, -300, -370, 310),
        decoy(sunlit(d.lady), -20, -400, 300),
        odd('骆驼想骑车', d.motorised, 270, -400, 310),
        odd('热成冰淇淋', d.thirsty, 575, -420, 300),
        usual(d.trail, -180, -450, 340),
        usual(e('lizard'), 90, -500, 80, { turn: 60 }),

        usual(sunlit(d.palm), -570, -730, 370),
        odd('椰树电扇', d.fanPalm, -230, -760, 370),
        usual(sunlit(d.jar), 50, -640, 200),
        odd('水罐变茶壶', d.brewing, 170, -870, 250),
        odd('帐篷梦城堡', d.grand, 540, -780, 360),
        usual(sunlit(d.porter), 270, -650, 230),
        usual(d.grass, -690, -830, 110),
        usual(d.grass, -20, -860, 100),
        usual(e('duck'), -440, -870, 90),
        usual(e('basket'), 420, -860, 100),
        usual(e('watermelon'), 510, -860, 80),
      ],
    }),
  },
  cover: d.cover,
});
