/*
 * Sets out the farm and its hidden chickens for ChickenHunt, which handles the taps, drags and
 * swipes. Many pieces start hidden and are switched on by the script, which reaches them by name
 * and by path, so names and nesting here are part of its logic. The horse, the shark and the
 * clawed sock are plain nodes with a picture inside, because the script hides that picture and
 * puts a shared group of looks in its place.
 */
import { bundle, circle, node, pic } from '#art/prefab/index.ts';
import { answerStep } from '#script/view/base/prefab.ts';
import { alive, decoy, findLevel, odd, tapArea, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import * as d from './drawings.ts';
import { BEACH, LINE, RIDGE, TABLE, YARD } from './drawings.ts';
import { ChickenHunt } from './script.ts';

const paper = { look: 'paper' } as const;
/**
 * For pieces that the script reveals in the course of play.
 */
const hidden = { ...paper, hidden: true } as const;
/**
 * The centre of the sock, also used for its ring, so that the ring stays exactly where the sock
 * was found. The sock is 250 high, so its lower edge lies at LINE - 235, where the two plain socks
 * end. The constant assertion makes it a pair that can be spread into arguments.
 */
const SOCK = [-140, LINE - 110] as const;

/**
 * A ring left behind is named after its answer with 圈 added, and the script builds the name that
 * way. In 马鲨鸡图 both the group 叠罗汉 and its members start hidden, so a member shows only after the
 * group is switched on too. The arm lies at 0, 0 with the athlete's width of 340 to fit his
 * shoulder. The bucket's peeping head sits 120 above the centre, just over the rim, which is 104
 * up.
 */
export default bundle({
  prefabs: {
    'prefab/level': findLevel(ChickenHunt, {
      place: d.farm,
      wins: 9,
      below: 404,
      picture: [
        odd('铁公鸡', d.vane, -330, RIDGE - 6, 190),
        decoy(d.gull, 40, 740, 170, alive({ turn: 5 })),
        odd('战斗鸡', d.jet, 400, 590, 320, alive({ turn: 3 })),
        usual(d.gull, 630, 520, 140),
        odd('洗衣鸡', d.washer, -560, YARD - 20, 180),
        decoy(d.farmer, -60, YARD - 50, 240),
        odd('拖拉鸡', d.tractor, 400, YARD + 30, 420),

        usual(d.sock('#00a6ed'), -440, LINE - 235, 180),
        usual(d.sock('#f92f60'), -290, LINE - 235, 180),
        usual(d.shirt, -600, LINE - 140, 180),
        usual(d.picnic, -410, TABLE - 140, 620),
        odd('落汤鸡', d.soup, -410, TABLE - 6, 180),
        odd('照相鸡', d.camera, -20, BEACH - 60, 180),
        decoy(d.tourist, 170, BEACH + 10, 230),
        decoy(d.swimmer, -150, -880, 230, alive({ turn: 5, seconds: 0.5 })),
        odd('肱二头肌', d.athlete, 540, -200, 340, {}, [pic('手臂', d.biceps, 0, 0, 340, hidden)]),

        pic('人参水', d.broth, -210, TABLE + 114, 180, paper),
        odd('人参公鸡', d.tonic, -210, TABLE - 6, 210, { hidden: true }),
        { ...circle(180, 208, -610, TABLE + 100), name: '全鸡桶圈' },
        { ...circle(180, 250, ...SOCK), name: '鸡爪袜圈' },
        odd('马鲨鸡', d.massage, 150, -240, 380, { hidden: true }),
        odd('全鸡桶', d.bucket, -610, TABLE - 4, 180, {}, [pic('探头', d.peeking, 0, 120, 180, hidden)]),
        node('鸡爪袜', { at: SOCK, size: [180, 250] }, [pic('样子', d.clawSock, 0, 0, 180, paper), circle(180, 250)]),
        node('马', { at: [480, -370], size: [280, 350] }, [pic('样子', d.horse, 0, 0, 280, paper)]),
        node('鲨鱼', { at: [500, -740], size: [280, 250] }, [pic('样子', d.shark, 0, 0, 280, paper)]),
        node('马鲨鸡图', { hidden: true }, [
          node('叠罗汉', { hidden: true }, [
            pic('鲨鱼', d.rider.shark, 0, -30, 260, hidden),
            pic('马', d.rider.horse, 10, 100, 190, hidden),
            pic('鸡', d.rider.rooster, 10, 100, 170, hidden),
          ]),
          pic('鸡马', d.horseback, 0, 30, 280, hidden),
        ]),
        tapArea(-210, TABLE + 114, 180, 240),

        answerStep('先点桶，再拖进人参水', -310, -690),
        answerStep('上滑再点', 550, -260),
        answerStep('马拖给鲨鱼，一起拖给袜子', 100, -840),
      ],
    }),
  },
  pictures: { 'img/w肱二头肌': d.flexed },
  cover: d.cover,
});
