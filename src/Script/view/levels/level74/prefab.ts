import { emoji as e } from '#art/kit/index.ts';
import { bundle } from '#art/prefab/index.ts';
import { FindPicture } from '#script/view/kinds/FindPicture/FindPicture.ts';
import { alive, decoy, findLevel, odd, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import * as d from './drawings.ts';

export default bundle({
  prefabs: {
    'prefab/level': findLevel(FindPicture, 74, {
      place: d.hall,
      picture: [
        usual(d.drummer, -610, 290, 250),
        odd('锅盖镲', d.lidClasher, -365, 330, 250, alive({ turn: 2, seconds: 0.6 })),
        odd('衣架三角铁', d.hangerStriker, -120, 350, 250),
        decoy(d.cymbalist, 130, 350, 250, alive({ turn: 2, seconds: 0.6 })),
        odd('西瓜定音鼓', d.melonDrummer, 370, 330, 250),
        usual(d.trumpeter, 600, 290, 250),

        odd('皮搋子小号', d.plungerBlower, -600, -100, 260),
        usual(d.saxophonist, -360, -60, 260),
        odd('花洒萨克斯', d.showerBlower, -130, -40, 260),
        usual(d.flautist, 110, -40, 260),
        odd('大葱长笛', d.leekBlower, 360, -60, 260),
        odd('暖气手风琴', d.radiatorSqueezer, 605, -100, 260),
        usual(d.musicStand, -465, -110, 70),
        usual(d.musicStand, -245, -90, 70),
        usual(d.musicStand, 225, -90, 70),
        usual(d.musicStand, 470, -110, 70),

        odd('拉面竖琴', d.noodleHarpist, -610, -520, 280),
        usual(d.violinist, -360, -470, 270),
        odd('火腿提琴', d.hamSawyer, -130, -450, 275, alive({ turn: 2 })),
        decoy(d.oldViolinist, 120, -450, 270, alive({ turn: 2 })),
        odd('球拍吉他', d.racketStrummer, 360, -470, 275),
        usual(d.guitarist, 600, -520, 275),
        usual(d.musicStand, -250, -510, 80),
        usual(d.musicStand, 480, -540, 80),

        usual(e('bouquet'), 660, -720, 140),
        usual(e('bouquet'), 670, -850, 170, { flip: true }),
        usual(d.score, 30, -890, 640),
        usual(d.openHand, -310, -900, 240),
        odd('麻将钢琴', d.tilePianist, -570, -870, 290),
        odd('油条指挥棒', d.baton, 430, -900, 340, alive({ turn: 5, seconds: 0.8 })),
      ],
    }),
  },
  cover: d.cover,
});
