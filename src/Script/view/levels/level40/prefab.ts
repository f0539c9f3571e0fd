/*
 * Fills the race picture for the shared level in which odd things are looked for. The boats are
 * listed from the top lane to the bottom one, each from stern to bow, and the helpers place people
 * and boat ends by lane and x, so that they follow the slope of the hulls. What is given as odd is
 * to be found; the rest is usual, but for one decoy.
 */
import { type Art, C, emoji as e, flip, tag } from '#art/kit/index.ts';
import { bundle } from '#art/prefab/index.ts';
import { FindPicture } from '#script/view/kinds/FindPicture/FindPicture.ts';
import { alive, decoy, findLevel, odd, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import * as d from './drawings.ts';

/**
 * Just under the 195 between two seats: -420, -225, -30, 165 and 360.
 */
const SEAT = 190;
/**
 * In lane 0 at x -420 the keel is at 500 - 84 = 416, which puts the seat at 296.
 */
const seat = (lane: number, x: number): number => d.keel(lane, x) - 120;
const crew = (who: Art, lane: number, x: number) => usual(who, x, seat(lane, x), SEAT);
/**
 * Takes the same seats as crew, so somebody odd does not stand out by his place or size.
 */
const shirker = (name: string, who: Art, lane: number, x: number) => odd(name, who, x, seat(lane, x), SEAT);
/**
 * Only lanes 0 and 2 use it: the goose has this place in lane 1, and in lane 3 the head moves back
 * to 410 to make room for the shark.
 */
const prow = (lane: number) => usual(d.dragon(lane), 570, d.keel(lane, 570) - 70, 210, { flip: true });
/**
 * Lanes 1 and 3 go without a tail, as the motor and the man in the water are at that end.
 */
const stern = (lane: number) => usual(d.tail(lane), -630, d.keel(lane, -630) - 20, 130);

/**
 * The names given to odd and shirker are the ones the walk taps, and there have to be twelve of
 * them, as the title of the level says.
 */
export default bundle({
  prefabs: {
    'prefab/level': findLevel(FindPicture, {
      place: d.river,
      picture: [
        usual(d.fan('granny'), -660, 700, 120),
        usual(d.fan('boy'), -560, 715, 115),
        usual(d.fan('aunt'), -450, 735, 100),
        usual(tag('公平竞赛', C.red), -230, 790, 260),

        stern(0),
        crew(d.rower(0), 0, -420),
        shirker('白日做梦', d.sleeper, 0, -225),
        crew(d.rower(0, 'hot'), 0, -30),
        shirker('粽子替补', d.dumpling, 0, 165),
        crew(d.drummer(0), 0, 360),
        prow(0),

        odd('外挂马达', d.motor, -625, d.keel(1, -625) - 100, 195, alive({ turn: 2, seconds: 0.3 })),
        shirker('顺便钓鱼', d.angler, 1, -420),
        crew(d.rower(1, 'shout'), 1, -225),
        crew(d.rower(1, 'scared'), 1, -30),
        shirker('卧底凿船', d.driller, 1, 165),
        crew(d.drummer(1), 1, 360),
        odd('大鹅龙头', d.goose, 590, d.keel(1, 590) - 30, 220),

        stern(2),
        odd('忘了起锚', d.anchor, -625, d.keel(2, -625) - 190, 190),
        crew(d.rower(2, 'hot'), 2, -420),
        shirker('反向划桨', d.backwards, 2, -225),
        crew(d.rower(2), 2, -30),
        crew(d.rower(2, 'speechless'), 2, 165),
        shirker('鼓里涮锅', d.diner, 2, 360),
        prow(2),

        odd('下河推船', d.wader, -625, d.keel(3, -625) - 120, 190),
        crew(d.rower(3), 3, -420),
        crew(d.rower(3, 'hot'), 3, -225),
        shirker('漏勺当桨', d.strainer, 3, -30),
        crew(d.drummer(3), 3, 165),
        usual(d.dragon(3), 410, d.keel(3, 410) - 70, 210, { flip: true }),
        odd('鲨鱼代驾', d.shark, 605, d.keel(3, 605) - 110, 230, alive({ turn: 3 })),

        decoy(flip(e('duck')), 630, 760, 100, alive({ turn: 5 })),
        usual(d.fan('girl'), 330, -880, 120),
        usual(d.fan('grandpa'), 460, -870, 135),
        usual(d.fan('aunt'), 610, -860, 145),
      ],
    }),
  },
  cover: d.cover,
});
