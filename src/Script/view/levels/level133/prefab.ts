/*
 * Places the courtroom's parts and gives them the names by which Level_133 finds them again. Much
 * of it starts hidden: the script switches on the wrapped covers, the new banner and couplet, the
 * lady, the letter and the fireworks as the player gets there. A name changed here must therefore
 * change in the script as well. Letters open as pages in front of the picture, under the same
 * names as the things tapped.
 */
import { C, couplet, drum, emoji as e, judgeDesk, shelf, stool } from '#art/kit/index.ts';
import { answer, bundle, node, pic } from '#art/prefab/index.ts';
import { answerStep } from '#script/view/base/prefab.ts';
import { pagesToRead } from '#script/view/kinds/FindPicture/parts/pages/prefab.ts';
import { alive, decoy, findLevel, odd, tapArea, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import * as d from './drawings.ts';
import { Level_133 } from './script.ts';

const paper = { look: 'paper' } as const;
/**
 * Starts invisible, and waits for the script to set it active.
 */
const later = { ...paper, hidden: true };
/** Unwrapped, and still to be tapped. */
const fresh = { ...later, ...alive({ turn: 2, seconds: 0.5 }) };
/**
 * ShowYanHua lights these one after another.
 */
const sparks = { ...later, ...alive({ turn: 8, breath: 0.3, seconds: 0.5 }) };
/**
 * Base height of the onlookers; some stand 10 or 20 lower to make the row uneven.
 */
const CROWD = -900;

/**
 * Exactly one of the two poses may be visible at the start, because ShowWeiWu flips both on each
 * stamp. Starting alike, they would vanish and appear together. After an even number of flips the
 * staff is up again.
 */
const runner = (name: string, x: number) =>
  node(name, { at: [x, -140] }, [
    pic('举', d.stamping(true), 0, 0, 220, paper),
    pic('落', d.stamping(false), 0, 0, 220, later),
  ]);
/**
 * One node holds all three pieces, so decorate can take them down at once. It also checks whether
 * this node is still active, so a second tap on 调解书 does not bring the covers back.
 */
const oldCouplet = node('完整对联', {}, [
  pic('横批', d.oldBanner, 0, 750, 580, paper),
  pic('上联', couplet('早也升堂晚也升堂', '#e6dcc6'), -375, 420, 76, paper),
  pic('下联', couplet('你也有理他也有理', '#e6dcc6'), 375, 420, 76, paper),
]);
/**
 * ShowJinBo takes the children by position: standing, tipping, light. Keep that order. The tipping
 * bowl is 90 at scale 2, as large as the standing one at 180, so the swap does not show. The ray,
 * 700 by 800 and centred at 310,-390, has its top left corner at -40,10, which puts its narrow end
 * on the bowl. The script repeats the node's position to set it back.
 */
const bowl = node('金钵', { at: [-457.5, -138], size: [180, 160] }, [
  pic('立', d.bowl, 0, 0, 180, paper),
  pic('倒', d.bowl, 0, 0, 90, { ...later, scale: 2 }),
  pic('光', d.ray, 310, -390, 700, { hidden: true, look: 'bare', density: 0.3 }),
]);

/**
 * Eight odd names and four answer names make the twelve promised in the title, the two 春联 counting
 * as one. The covers come after the banner and strips they must hide. The lady's place, 50,-457,
 * is repeated in ShowJinBo as the end of her flight, so move both together.
 */
export default bundle({
  prefabs: {
    'prefab/level': findLevel(Level_133, {
      place: d.hall,
      underCorner: e('otter'),
      picture: [
        usual(d.board('肃静'), -610, -10, 140),
        usual(drum(), -490, -30, 190),
        usual(shelf(C.walnut), 570, 570, 250),
        usual(d.exhibits, 570, 596, 220),
        usual(shelf(C.walnut), 570, 330, 250),
        odd('罐罐相护', d.cronies, 570, 356, 220),
        odd('明镜高悬', d.mirror, 0, 480, 180),
        usual(d.judge, 20, 80, 270),
        usual(judgeDesk(), 0, -20, 560),
        odd('调解书', d.settlement, -185, 195, 190),
        odd('狮爷', d.clerk, 550, -130, 290),

        oldCouplet,
        answer('横幅', d.newBanner, 0, 750, 580, fresh),
        answer('春联', couplet('公说公有理', C.amber), -375, 420, 120, fresh),
        answer('春联', couplet('婆说婆有理', C.amber), 375, 420, 120, fresh),
        pic('横幅盖', d.bannerWrap, 0, 750, 620, later),
        pic('对联盖左', d.stripWrap, -375, 420, 156, later),
        pic('对联盖右', d.stripWrap, 375, 420, 156, later),

        runner('衙役1', -230),
        runner('衙役2', 270),
        usual(stool(C.wine), -457, -350, 130),
        decoy(d.abbot, -630, -370, 240),
        answer('家书', d.envelope, -530, -480, 190, { ...later, turn: -10 }),
        odd('猿告', d.ape, -250, -620, 230),
        answer('白吃白住', d.lady, 50, -457, 260, later),
        odd('贝告', d.shell, 315, -620, 220),
        odd('冤大头', d.wronged, 580, -590, 250),
        bowl,

        usual(d.rail, 0, CROWD + 20, 1500),
        usual(d.onlooker({ hair: 'topknot', colors: [C.blue] }), -620, CROWD, 230),
        usual(d.onlooker({ hair: 'cloud', wear: 'hanfu' }), -410, CROWD, 230),
        usual(d.onlooker({ hat: 'straw', colors: [C.wood] }), -200, CROWD - 10, 230),
        usual(d.onlooker({ hair: 'bun', hairColor: C.steel, colors: [C.violet] }), 10, CROWD - 20, 230),
        usual(d.onlooker({ hat: 'scholar', colors: [C.jade] }), 210, CROWD, 230),
        odd('围观群粽', d.dumpling, 420, CROWD, 220),
        usual(d.onlooker({ hair: 'buns', wear: 'maid' }), 630, CROWD, 230),

        pic('烟花1', d.firework(C.red), -200, 570, 220, sparks),
        pic('烟花2', d.firework(C.amber), 210, 540, 220, sparks),
        pic('烟花3', d.firework(C.violet), 190, 300, 170, sparks),
        tapArea(20, 350, 200, 220),

        answerStep('点金钵，再点娘子和家书', -190, -215),
        answerStep('先点调解书，再撕开包装：', -160, 110),
        answerStep('横批左划，对联下划，再点', -160, 10),
      ],
      front: [pagesToRead({ 家书: d.letterHome, 调解书: d.terms }, 600)],
    }),
  },
  sounds: ['法术', '烟花'],
  lines: { 升堂: ['herald', '威武。威武。威武。威武。威武。', 4] },
  cover: d.cover,
});
