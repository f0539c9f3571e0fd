/*
 * Builds the level from its debt data, its drawings and its script. The picture list puts the
 * finds, people and props on the park, and the script later fetches them by name, so a renamed
 * node has to be renamed there too. Voices, icons and steps use the same names or drawings.
 */
import { puppet } from '#art/kit/index.ts';
import { actor, circle, node, pic, ref } from '#art/prefab/index.ts';
import { endView } from '#script/view/base/ending/prefab.ts';
import { person } from '#script/view/base/prefab.ts';
import { debtLevel, disguised, locked } from '#script/view/kinds/DebtLevel/prefab.ts';
import { alive, looks, odd } from '#script/view/kinds/FindPicture/prefab.ts';
import debt from './data.ts';
import * as d from './drawings.ts';
import { Level_279 } from './script.ts';

/**
 * Common to the plain pictures here, such as the mop, the counter and the bag.
 */
const look = 'paper';
/**
 * Shared by the three people in the queue, who need no second face; the seller has her own moods.
 */
const visitor = { size: 0.9, moods: { daiji: {} } };

/**
 * List order matters: the poster follows the counter it hides, and the script takes the first two
 * children of 峨眉山小霸王 as the meek monkey and the robber. 大妈2 stands at 400, -872 and 大妈 at 200,
 * -822; the difference of 200, -50 is also written into aunties.ts and must stay equal. The
 * reference to 包 fills the script's baoNode.
 */
export default debtLevel(Level_279, debt, {
  bill: '门票',
  voices: { 售票员: 'woman', 小哥: 'lad', 大妈: 'auntie', 大妈2: 'wife', 摊主: 'worker' },
  lines: { 'Surprise~': ['man', 'Surprise[se4 pu3 lai4 si1]~'] },
  sounds: ['被子摩擦', '弹出', '猴子叫', '窗帘'],
  icons: { XX陵园: d.trueSign, 大妈插队: d.queue, 峨眉山小霸王: d.robber, 熊猫扮演者: d.performer, 豪华旱厕: d.pit },
  steps: [
    ['拖把擦匾，再点匾', d.mop, d.muddySign],
    ['大妈拖到小哥处', d.queue, d.youth],
    ['点猴，抢完再点', d.monkey],
    ['熊猫点两下', d.panda],
    ['先点收费牌', d.fee],
    ['厕所再点两下', d.palace],
  ],
  cover: d.cover,
  values: { baoNode: ref('包') },
  place: d.park,
  picture: [
    // The mountain
    odd('水管瀑布', d.waterfall, -540, 380, 230),
    odd('菜篮缆车', d.cableCar, 260, 615, 190, alive({ turn: 4 })),
    odd('墓地', d.graves, 530, 380, 330),

    // The gate
    disguised('XX陵园', d.muddySign, d.trueSign, 0, 380, 480),
    looks('豪华旱厕', { 前: d.palace, 后: d.pit }, -585, 110, 280, [
      pic('金光', d.sparkle, 110, 150, 90, { look }),
      circle(280, 380),
    ]),
    odd('厕所收费牌', d.fee, -345, -90, 190),
    odd('入园时间', d.hours, 0, 125, 320),
    odd('许愿池', d.pool, 50, -110, 280),
    pic('拖把', d.mop, -175, -10, 140, { look }),
    actor('摊主', puppet(d.vendor, { daiji: 'idle' }), 370, 190, 340),
    odd('昆虫烧烤', d.grill, 370, -130, 280),
    node('熊猫扮演者', { at: [620, 80], size: [210, 300] }, [
      actor('熊猫', puppet(d.panda, { daiji: 'idle', daiji2: { does: 'happy', art: d.performer } }), 0, 0, 300),
      circle(210, 300),
    ]),

    // On the gate's roof
    node('峨眉山小霸王', { at: [-110, 655], size: [220, 220] }, [
      actor('乖猴', puppet(d.monkey, { daiji: 'idle', pai: ['jump', 0.5] }), 0, 0, 200),
      pic('霸王', d.robber, 0, 0, 230, { look, hidden: true }),
      circle(220, 220),
    ]),

    // The queue
    person('售票员', d.seller, -530, -810, { size: 0.9, moods: { daiji1: {}, daiji2: d.trueFace } }),
    pic('高层底图', d.counter, -530, -780, 400, { look }),
    odd('海报', d.poster, -530, -880, 300),
    node('大妈插队', { at: [-190, -620], size: [260, 380] }, [locked(440, 400, 100, -25)]), // around both
    person('小哥', d.youth, -190, -822, visitor),
    person('大妈', d.auntie, 200, -822, visitor, [pic('包', d.bag, 80, -130, 120, { look })]),
    person('大妈2', d.sister, 400, -872, visitor),
    odd('免费合影', d.camera, 630, -780, 200),
  ],
  front: endView('入园成功', d.ending, '门票全免，还送了一个永久座位。\n只是你刚要坐，大妈又插到了前面……'),
});
