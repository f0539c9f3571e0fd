/*
 * Sets out the room and joins it to its script. The ordinary things, the odd ones to find and the
 * decoys stand in one list, and later entries are painted over earlier ones. The script fetches
 * the curtain, its speech bubble, the tablet and the chat by the names given here, so a rename has
 * to be made in both. The chest and the cold chest are also handed over as a pair of references.
 */
import { C, couplet, emoji as e, gourd, jar } from '#art/kit/index.ts';
import { answer, bundle, node, pic, ref, use } from '#art/prefab/index.ts';
import { Widget } from '#engine';
import { answerStep } from '#script/view/base/prefab.ts';
import { StopPropagation } from '#script/view/base/StopPropagation.ts';
import { alive, decoy, findLevel, odd, opens, tapArea, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import * as d from './drawings.ts';
import { DESK, FLOOR, SIDEBOARD } from './drawings.ts';
import { AWAY, Level_112, WAKE } from './script.ts';

/**
 * The zero margins tie the chat's node to all four edges of its parent, so the size written on
 * that node is not what decides its reach.
 */
const overWindow = [use(Widget, { left: 0, right: 0, top: 0, bottom: 0 }), use(StopPropagation)];

/**
 * For usual, odd and opens, y is the foot of the picture; for pic, node and answer it is the
 * middle. The chest has its foot at -850; the cold chest is 300 wide and about 257 high around
 * -720, so it ends near -849, in the same spot. The curtain around 380, 135 covers chamber x 835
 * to 1425 and y 440 to 1090, the gap between the bed's posts, rail and base. What it hides starts
 * inactive, and open() in the script turns it on.
 */
export default bundle({
  prefabs: {
    'prefab/level': findLevel(Level_112, {
      values: { tempNode1: ref('木箱'), tempNode2: ref('藏宝冰箱') },
      place: d.chamber,
      picture: [
        usual(d.lantern, -620, 600, 180),
        decoy(d.lantern, -360, 660, 140, alive({ turn: 2 })),
        odd('节能灯笼', d.bulbLantern, -100, 600, 180),
        odd('牌匾空调', d.airPlaque, 380, 560, 460),
        odd('仙鹤快递', d.craneDrone, -290, 260, 240, alive({ turn: 2, rise: 8 })),
        odd('充电宝剑', d.sword, -20, 20, 170),

        usual(couplet('对酒当歌', '#e9dcc0'), -690, 200, 56),
        usual(d.pendant(C.mint), 45, 330, 56),
        usual(d.pendant(C.amber), 705, 330, 56),
        usual(d.vase, -630, SIDEBOARD, 140),
        usual(d.censer, -490, SIDEBOARD, 150),
        odd('香炉路由器', d.router, -310, SIDEBOARD, 190),
        usual(d.scrolls, -135, SIDEBOARD, 140),

        node('窗帘盖', { at: [380, 135], size: [590, 650] }, [
          pic('窗帘盖', d.curtain, 0, 0, 590, { look: 'bare' }),
          pic('Zi', d.wakeCall, 0, -398, 600, { hidden: true, look: 'paper' }),
        ]),
        odd('电竞诗仙', d.gamer, 380, -180, 360, { hidden: true }),
        odd('自动窗帘', d.motor, 380, 320, 590, { hidden: true }),

        usual(d.mat, -350, -890, 800),
        usual(d.footboard, 310, FLOOR - 150, 470),
        usual(d.maid, -590, FLOOR - 290, 290),
        usual(d.boots, 190, FLOOR - 110, 160),
        odd('绣花鞋', d.skate, 410, FLOOR - 120, 180),
        usual(jar(), 660, FLOOR - 150, 140),
        usual(gourd(), 590, FLOOR - 165, 70),
        odd('书童直播', d.streamer, -230, FLOOR - 210, 330),
        odd('扫地神龟', d.turtle, 200, -620, 240, alive({ turn: 2 })),
        usual(d.lowDesk, -340, -830, 760),
        usual(d.brushes, -640, DESK - 30, 90),
        usual(d.draft, -470, DESK - 20, 200),
        usual(d.inkstone, -570, DESK - 52, 80),
        usual(e('peach'), -370, DESK - 50, 50),
        usual(e('teapot'), -300, DESK - 30, 120),
        usual(e('teacup-without-handle'), -235, DESK - 50, 60),
        odd('平板', d.tablet, -100, DESK - 70, 190),
        usual(d.scrolls, -530, -860, 170),
        odd('绣花鞋', d.skate, -260, -860, 180, { flip: true }),
        usual(d.jarStand, 235, -875, 320),
        usual(jar(), 235, -815, 130),
        usual(jar(), 140, -830, 130),
        usual(jar('酒', '#6b7f8f'), 325, -830, 140),
        opens('木箱', d.chest, 550, -850, 280),
        answer('藏宝冰箱', d.coldChest, 550, -720, 300, { hidden: true, look: 'paper' }),

        [125, 635].map((x) => tapArea(x, 130, 100, 580, '自动窗帘')), // its cloth, drawn aside

        answerStep('点床帘，等它拉开', 350, 825),
        answerStep('点开木箱', 560, -470),
      ],
      fixed: [
        node('聊天界面', { art: d.shade, look: 'bare', size: [670, 800], hidden: true, components: overWindow }, [
          pic('屏幕', d.chat, 0, AWAY, 560, { look: 'bare' }),
        ]),
      ],
    }),
  },
  sounds: ['打开窗帘'],
  lines: { [WAKE]: 'boy' },
  cover: d.cover,
});
