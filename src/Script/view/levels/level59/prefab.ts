/*
 * Places the pictures of level 59 on the landscape. Entries made with `odd` carry a name and are
 * the ten stories to find, while `usual` and `decoy` entries have no name. The list runs roughly
 * from the mountain top to the river, in blocks that match the bands of ground in the landscape.
 * Heights here grow upwards from the middle, whereas inside the drawings y grows downwards.
 */
import { bamboo, blossomTree, C, emoji as e, fence, hut, jar, pine, rocks, willow } from '#art/kit/index.ts';
import { bundle } from '#art/prefab/index.ts';
import { FindPicture } from '#script/view/kinds/FindPicture/FindPicture.ts';
import { alive, decoy, findLevel, odd, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import * as d from './drawings.ts';

/**
 * The ten `odd` names are the ones the level's walk taps, so a renamed story must be changed there
 * too, and the title also states the number ten. Several decoys echo a story: the ferry has the
 * carver's hull and the lone bird is the one from the quarrel. The ferry is also the one entry
 * given motion, which draws the eye to a wrong answer.
 */
export default bundle({
  prefabs: {
    'prefab/level': findLevel(FindPicture, {
      place: d.scroll,
      picture: [
        usual(e('eagle'), 280, 740, 80),
        usual(pine('#3d7f6c'), -310, 400, 90),
        usual(hut(), -440, 390, 200),
        usual(pine('#3d7f6c'), 120, 400, 130),
        usual(pine('#3d7f6c'), 650, 410, 130),
        decoy(d.wanderer, 20, 370, 130),
        odd('愚公移山', d.mover, -190, 370, 270),
        odd('螳臂当车', d.mantis, 450, 370, 400),
        decoy(e('deer'), 170, 350, 110),

        usual(blossomTree(), -200, 90, 200),
        usual(rocks('#7fa7a8'), 620, 20, 160),
        usual(pine('#3d7f6c'), 190, 70, 140),
        odd('掩耳盗铃', d.thief, -510, 20, 290),
        decoy(d.maid, -290, 0, 140),
        odd('自相矛盾', d.seller, -50, 10, 270),
        decoy(d.lad, 140, 0, 140),
        odd('铁杵磨针', d.grinder, 400, 10, 330),

        usual(hut(), 130, -250, 230),
        usual(bamboo(), -640, -280, 130),
        odd('画龙点睛', d.painter, -400, -310, 330),
        usual(jar(), -190, -310, 80),
        decoy(d.wanderer, -80, -320, 150),
        decoy(e('rooster'), 60, -330, 80),
        usual(fence(C.wood), 230, -310, 170),
        odd('亡羊补牢', d.mender, 490, -320, 350),

        usual(willow(), -590, -570, 230),
        usual(blossomTree(), 420, -500, 140),
        usual(d.paddy, -300, -560, 380),
        usual(d.paddy, 250, -590, 380),
        decoy(e('ox'), 570, -520, 170),
        odd('拔苗助长', d.puller, 30, -590, 250),
        decoy(d.snipe, 330, -690, 150),
        odd('鹬蚌相争', d.quarrel, 560, -720, 220),
        odd('刻舟求剑', d.carver, -400, -850, 310),
        decoy(d.ferry, 90, -840, 290, alive({ turn: 2, seconds: 2 })),
        usual(e('lotus'), -630, -800, 90),
        usual(e('duck'), 400, -830, 80),
      ],
    }),
  },
  cover: d.cover,
});
