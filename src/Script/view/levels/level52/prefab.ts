import { C, emoji as e, jar, rocks, treasureChest } from '#art/kit/index.ts';
import { bundle, circle, node, pic } from '#art/prefab/index.ts';
import { alive, decoy, findLevel, odd, step, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import * as d from './drawings.ts';
import { TABLE } from './drawings.ts';
import { DragonBanquet } from './script.ts';

const swims = alive({ turn: 2, rise: 8, seconds: 2 });

export default bundle({
  prefabs: {
    'prefab/level': findLevel(DragonBanquet, 52, {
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
        usual(d.kelp(C.jade), -690, -300, 90),
        odd('电鳗', d.eel, -625, -170, 200),
        usual(treasureChest(true), 630, -80, 190),
        usual(e('anchor'), 450, -60, 140),

        usual(d.king, -350, -200, 370),
        usual(d.guest, 290, -200, 280),
        usual(d.table, -40, -380, 980),
        usual(d.dish(e('dumpling')), -400, TABLE - 30, 160),
        usual(d.dish(e('peach')), -260, TABLE - 60, 150),
        usual(d.dish(e('leafy-green')), 290, TABLE - 50, 160),
        usual(d.dish(e('moon-cake')), 130, TABLE - 80, 130),
        usual(d.pot, -80, TABLE, 280),
        node('海龟汤', { at: [-90, 22], size: [280, 130] }, [
          pic('gai', d.turtle, 0, 0, 280, { look: 'paper' }, [
            pic('吓一跳', d.fright, -112, 16, 90, { hidden: true, look: 'bare' }),
          ]),
          circle(280, 130),
        ]),
        odd('水煮鱼', d.bather, -80, -44, 220, { hidden: true }),

        usual(jar(), 520, -330, 120),
        usual(d.kelp('#6cb85a'), 670, -330, 100),
        odd('虾兵蟹将', d.guards, -540, -590, 350),
        usual(e('coral'), -260, -540, 150),
        odd('虾扯蛋', d.tugOfWar, 30, -610, 380, alive({ turn: 2, seconds: 0.8 })),
        odd('大海捞针', d.diver, 500, -740, 360),
        usual(rocks('#3d7f88'), -600, -760, 260),
        usual(e('coral', { '#ff6723': C.violet }), -640, -870, 200),
        usual(e('spiral-shell'), -470, -720, 100),
        usual(d.clam, -370, -860, 185),
        usual(d.clam, -170, -810, 185),
        odd('鱼目混珠', d.staringClam, 30, -865, 185),
        usual(d.clam, 225, -820, 185),
        usual(e('star'), 420, -860, 100),
        usual(d.kelp(C.jade), 690, -900, 110),

        // Host and guest sit behind the table, and may be suspected.
        node('摆设', { at: [-350, 100], size: [260, 440] }),
        node('摆设', { at: [290, 30], size: [200, 320] }),

        step('点海龟，再把它向右推开', -60, 250),
      ],
    }),
  },
  pictures: { 'img/w海龟汤': d.turtle },
  cover: d.cover,
});
