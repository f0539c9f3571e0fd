/*
 * Lays out the flat for Level_218, sorting each thing by helper into ordinary furniture, things to
 * find and nodes that take touches without being an answer. Two answers depend on a first step:
 * the snacks appear when the quilt goes, and the search counts when its page is closed. The values
 * hand those four nodes to the script, which does the switching. Parts are found by name, so names
 * here and in the script have to agree.
 */
import {
  type Art,
  bathtub,
  C,
  cabinet,
  counter,
  emoji as e,
  fridge,
  mirror,
  picture,
  plant,
  shelf,
  sofa,
  stove,
  table,
} from '#art/kit/index.ts';
import { answer, bundle, drawn, flat, type NodeOptions, node, pic, ref, use } from '#art/prefab/index.ts';
import { answerStep } from '#script/view/base/prefab.ts';
import { StopPropagation } from '#script/view/base/StopPropagation.ts';
import { findLevel, odd, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import * as d from './drawings.ts';
import { Level_218, SEARCH } from './script.ts';

/** Whatever the picture tries counts here, so what is no answer lies in a node without size and keeps its touches. */
const aside = (name: string, art: Art, x: number, y: number, width: number, options?: NodeOptions) =>
  pic(name, art, x, y, width, { look: 'paper', components: [use(StopPropagation)], ...options });
/**
 * The centre of the desk's monitor. The desk's foot is at 339, it is 400 high, and the glass is
 * centred 99 below its top: 339 + 400 - 99 = 640. Moving the desk means moving this with it.
 */
const [SCREEN_X, SCREEN_Y] = [320, 640];

/**
 * The ten wins are eight odd things, the snacks under the quilt and the search. The SEARCH node is
 * an empty, hidden stand-by at the screen's place, which the script passes on as an answer; its
 * card gets its picture from the entry under pictures. 电脑 follows 待机 so that the poems and the
 * page cover the sleeping screen, and 网页 follows 诗集 for the same reason. The beams are a child of
 * 氛围灯, which lets the script put them out once the lamp is found.
 */
export default bundle({
  prefabs: {
    'prefab/level': findLevel(Level_218, {
      values: { tempNode1: ref('被子'), tempNode2: ref('被窝零食'), tempNode3: ref('屏幕'), tempNode4: ref('网页') },
      wins: 10,
      place: d.plan,
      picture: [
        usual(picture(e('tulip')), -480, 750, 130),
        usual(d.bed, -480, 320, 440),
        node('床', {}, [aside('被子', d.quilt, -480, 465, 420)]),
        answer('被窝零食', d.snacks, -480, 470, 350, { look: 'paper', hidden: true }),
        odd('纸片老公', d.standee, -90, 400, 250),
        usual(d.desk, SCREEN_X, 339, 440),
        odd('约会排班表', d.rota, 605, 645, 210),
        usual(plant(), 640, 320, 140),

        usual(mirror(), -630, 60, 120),
        usual(cabinet(C.white), -500, -90, 400),
        odd('假发', d.wig, -420, 72, 165),
        usual(e('lotion-bottle'), -540, 90, 90),
        usual(bathtub(), -520, -280, 370),
        odd('前任飞镖靶', d.dartboard, -110, 50, 200),
        usual(shelf(), 500, 20, 430),
        usual(d.cup('朗诵', e('open-book')), 400, 56, 170),
        odd('酒王奖杯', d.cup('酒王', e('beer-mug')), 595, 56, 180),
        usual(sofa(C.jade), 60, -190, 440),
        usual(e('teddy-bear'), -30, -120, 110),
        odd('大杠铃', d.barbell, 510, -250, 380),
        odd('氛围灯', d.mirrorBall, 150, 55, 180, {}, [
          pic('灯光', d.beams, 0, -210, 800, { look: 'bare', density: 0.4 }),
        ]),

        usual(fridge(), -630, -680, 170),
        usual(counter(), -350, -670, 360),
        usual(stove(false), -80, -670, 170),
        odd('亲手点的菜', d.takeaway, -400, -505, 180),
        usual(e('teapot'), -240, -515, 100),
        usual(table(), -380, -870, 440),
        usual(e('shallow-pan-of-food'), -500, -752, 110),
        usual(e('pot-of-food'), -380, -738, 100),
        usual(e('green-salad'), -265, -738, 100),

        flat(d.girl, 140, -660, 290),
        flat(d.boyfriend, 530, -660, 290),
        node(SEARCH, { at: [SCREEN_X, SCREEN_Y], hidden: true }),
        node('待机', {}, [aside('屏幕', d.asleep, SCREEN_X, SCREEN_Y, 280, { look: 'bare' })]),
        node('电脑', { at: [SCREEN_X, SCREEN_Y] }, [
          pic('诗集', d.poems, 0, 0, 280, { look: 'bare', hidden: true }),
          aside('网页', d.search, -70, 0, 480, { hidden: true }),
        ]),
        answerStep('掀被子', -480, 700),
        answerStep('点电脑，再点网页', 360, 430),
      ],
    }),
  },
  pictures: { [`img/w${SEARCH}`]: drawn(d.searchIcon, 110) },
  texts: { text: SEARCH },
  cover: d.cover,
});
