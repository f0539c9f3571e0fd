/*
 * Builds the banquet level as one list of placed pictures, handed to findLevel together with the
 * DragonBanquet script and the sea floor. Nine odd entries plus the turtle lid make up the ten
 * finds that the level title promises; usual and decoy entries fill the scene around them. The
 * script looks its props up by name, so 海龟汤, gai, 吓一跳 and 水煮鱼 must be spelled alike here, in the
 * script and in the test. The lid and the bather are linked: the bather starts hidden and is
 * switched on half a second after the lid is pushed far enough.
 */
import { C, emoji as e, jar, treasureChest } from '#art/kit/index.ts';
import { bundle, circle, node, pic } from '#art/prefab/index.ts';
import { answerStep } from '#script/view/base/prefab.ts';
import { alive, decoy, findLevel, odd, tapArea, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import * as d from './drawings.ts';
import { TABLE } from './drawings.ts';
import { DragonBanquet } from './script.ts';

/**
 * Shared by the shark-eagle, which is a find, and by the jellyfish and tropical fish, which are
 * decoys, so that motion alone does not give the find away.
 */
const swims = alive({ turn: 2, rise: 8, seconds: 2 });

/**
 * The order of the list matters: host and guest come before the table that they sit behind, and
 * the dishes come after it. Dishes take their height from TABLE, so a moved table top carries them
 * along; the peach, for one, stands at TABLE - 60. The lid is a bare node of 280 by 130 whose
 * turtle picture and circle turn together when it slides off. The staring clam has the same width,
 * 185, as the three plain ones, so only its drawing tells it apart.
 */
export default bundle({
  prefabs: {
    'prefab/level': findLevel(DragonBanquet, {
      place: d.seaFloor,
      picture: [
        usual(d.net, 540, 510, 300),
        odd('漏网之鱼', d.escapee, 370, 470, 240),
        usual(d.school(C.orange), -110, 720, 230),
        odd('鲨雕', d.sharkEagle, -550, 590, 320, swims),
        decoy(e('jellyfish'), 200, 700, 150, swims),
        usual(d.fish('#5b8fd6', C.silver), 640, 350, 150),
        odd('金枪鱼', d.gunman, 380, 230, 250),
        decoy(e('tropical-fish'), -650, 380, 130, swims),
        [-560, -330, -30, 200].map((x) => usual(d.pearlLamp, x, 185, 70)),
        usual(d.reef(260), -640, -340, 260),
        usual(d.kelp(C.jade), -690, -290, 90),
        usual(d.sponges, -600, -290, 80),
        odd('电鳗', d.eel, -625, -170, 200),
        usual(d.reef(380), 570, -150, 380),
        decoy(treasureChest(true), 620, -70, 180),
        usual(e('anchor', { '#00a6ed': C.steel }), 470, -85, 140, { turn: 14 }),

        usual(d.king, -350, -200, 370),
        usual(d.guest, 290, -200, 280),
        usual(d.table, -40, -380, 980),
        usual(d.served(e('dumpling')), -400, TABLE - 30, 160),
        usual(d.served(e('peach')), -260, TABLE - 60, 150),
        usual(d.served(e('leafy-green')), 290, TABLE - 50, 160),
        usual(d.served(e('moon-cake')), 130, TABLE - 80, 130),
        usual(d.cups, 150, TABLE + 30, 130),
        usual(d.served(e('rice-ball')), -90, TABLE - 100, 120),
        usual(d.pot, -80, TABLE, 280),
        node('海龟汤', { at: [-90, 22], size: [280, 130] }, [
          pic('gai', d.turtle, 0, 0, 280, { look: 'paper' }, [
            pic('吓一跳', d.fright, -112, 16, 90, { hidden: true, look: 'bare' }),
          ]),
          circle(280, 130),
        ]),
        odd('水煮鱼', d.bather, -80, -44, 220, { hidden: true }),

        usual(jar(), 570, -300, 110),
        usual(jar(), 490, -340, 120),
        usual(d.kelp('#6cb85a'), 670, -330, 100),
        odd('虾兵蟹将', d.guards, -540, -590, 350),
        usual(d.reef(200), -265, -560, 170),
        usual(e('coral'), -280, -500, 130),
        usual(d.sponges, -215, -510, 60),
        odd('虾扯蛋', d.tugOfWar, 30, -610, 380, alive({ turn: 2, seconds: 0.8 })),
        odd('大海捞针', d.diver, 500, -740, 360),
        usual(d.kelp('#6cb85a'), -700, -850, 80),
        usual(d.kelp(C.jade), -270, -800, 60),
        usual(d.sponges, -55, -790, 90),
        usual(e('coral', { '#ff6723': C.pink }), 125, -790, 120),
        usual(d.reef(1200), -130, -900, 1200),
        usual(e('coral', { '#ff6723': C.violet }), -610, -830, 200),
        usual(e('spiral-shell'), -505, -860, 90),
        usual(d.clam, -370, -860, 185),
        usual(d.clam, -170, -810, 185),
        odd('鱼目混珠', d.staringClam, 30, -865, 185),
        usual(d.clam, 225, -820, 185),
        usual(e('star', { '#fcd53f': C.orange }), 370, -865, 80, { turn: 20 }),
        usual(d.kelp(C.jade), 690, -900, 110),

        // Host and guest sit behind the table, and may be suspected.
        tapArea(-350, 100, 260, 440),
        tapArea(290, 30, 200, 320),

        answerStep('点海龟，再把它向右推开', -255, 260),
      ],
    }),
  },
  pictures: { 'img/w海龟汤': d.turtle, 'img/w漏网之鱼': d.fugitive },
  cover: d.cover,
});
