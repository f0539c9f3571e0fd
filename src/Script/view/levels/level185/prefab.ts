/*
 * Lays out the temple scene as a list of named and unnamed pictures at x, y and width on the
 * mountain backdrop. The names are the link to the level class, which fetches the robe, card, bag
 * and dragon piper by them, so a renamed entry must be renamed there too. Pictures marked `later`
 * start hidden and are switched on by that class. The nine `odd` pictures and the one fuel card
 * make up the ten flaws that the level's title promises.
 */
import { bamboo, bush, C, emoji as e, pine, plaque, rocks, vat } from '#art/kit/index.ts';
import { answer, bundle, node, pic } from '#art/prefab/index.ts';
import { answerStep } from '#script/view/base/prefab.ts';
import { alive, decoy, findLevel, odd, tapArea, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import * as d from './drawings.ts';
import { Level_185 } from './script.ts';

/**
 * One drawing serves the three fir entries below, which differ only in place and width.
 */
const fir = pine('#2f6b45');
const later = { look: 'paper', hidden: true } as const;

/**
 * Inside the robe node, offsets count from the node's own middle: the open robe at -130, -16 lands
 * at -100, -676, level with the card at -200, -676. Move the robe and the card has to follow by
 * hand.
 */
export default bundle({
  prefabs: {
    'prefab/level': findLevel(Level_185, {
      place: d.mountain,
      underCorner: e('frog'),
      picture: [
        decoy(plaque('钱途寺'), 0, 636, 220),
        usual(fir, -670, 500, 190),
        usual(fir, -310, 510, 150),
        odd('方丈的坐骑', d.mount, -490, 450, 320),
        odd('扫码撞钟', d.bell, 510, 480, 230),
        usual(d.stoneLamp, 260, 450, 70),
        usual(d.climber, 20, 290, 130),

        usual(bamboo(), -330, 90, 120),
        usual(bush('#3f7a4c', C.pink), 340, 110, 170),
        usual(bush('#3f7a4c', C.butter), -540, 130, 190),
        decoy(d.reader('金刚经', 'blink'), -630, 50, 180),
        odd('生意经', d.reader('生意经', 'greedy'), -440, 50, 180),
        usual(d.censer(d.joss), -240, 50, 160),
        odd('高香烤肠', d.censer(d.sausages), 250, 50, 180),
        decoy(d.praying, 440, 50, 200),
        odd('光头头套', d.baldCap, 630, 50, 185),
        usual(d.pilgrim, -40, 20, 170),

        usual(fir, 690, -300, 170),
        usual(bamboo(), -690, -260, 110),
        usual(bush('#2f6b45', C.pink), -360, -190, 170),
        odd('放生回收', d.pond, -510, -390, 400),
        odd('吹龙口哨', d.piper, 290, -380, 220, {}, [pic('龙', d.blown, 150, -6, 220, later)]),
        odd('酒肉穿肠', d.glutton, 570, -390, 250, alive({ turn: 3 })),
        usual(d.stoneLamp, -280, -380, 100),
        usual(vat(), -400, -640, 130),
        usual(e('lotus'), -400, -545, 80),
        usual(d.censer(d.joss), 520, -670, 140),
        usual(bush('#3f7a4c', C.butter), -660, -640, 150),

        usual(rocks(), -620, -870, 240),
        decoy(d.sweeper, -530, -830, 250, alive({ turn: 3 })),
        usual(d.stoneLamp, 660, -690, 110),
        usual(d.almsBox, 590, -860, 190),
        decoy(d.donor, 370, -860, 240),
        usual(d.abbot, 30, -830, 420),
        odd('购物袋', d.shoppingBag, -300, -880, 180),
        node('脱袈裟', { at: [30, -660], size: [260, 300] }, [
          pic('敞开', d.openRobe, -130, -16, 440, later),
          pic('卡角', d.hem, -96, -40, 90, { look: 'paper', turn: -24 }),
        ]),
        answer('加油卡', d.fuelCard, -200, -676, 210, later),
        tapArea(30, -400, 220, 210), // the abbot's smirk

        answerStep('向左划开袈裟', 0, -460),
      ],
    }),
  },
  sounds: ['吹喇叭'],
  cover: d.cover,
});
