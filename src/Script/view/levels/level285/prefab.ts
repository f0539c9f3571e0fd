import { actor, bundle, node, overlay, pic, states } from '#art/prefab/index.ts';
import {
  beats,
  cardPictures,
  prop,
  slots,
  standing,
  valuedLevel,
  voiced,
} from '#script/view/kinds/PrefixItemScene/prefab.ts';
import { cries, entries, NEWS, PICKS } from './data.ts';
import * as d from './drawings.ts';
import { Level_285 } from './script.ts';

const hidden = { hidden: true };
const TABLE = -670;
/** Where the club stands to strike so high above a target's middle. */
const pos = (y: number) => node('pos', { at: [330, y + 20] });
const eyes = (n: number, x: number, y: number) =>
  states(`眼睛${n}`, { 1: d.eyes(1), 2: d.eyes(0.5), 3: d.eyes(0.1) }, x, y, 150);

export default bundle({
  prefabs: {
    'prefab/level': valuedLevel(Level_285, {
      titles: ['所欠工资'],
      place: d.lounge,
      scene: [
        // The wall
        prop('画破', d.niche, -410, 350, 400, hidden, [pos(0)]),
        prop('点击钱', d.cash, -410, 345, 230, hidden),
        prop('画', d.painting, -400, 335, 440),
        standing('点击老赖杯显示', d.draped, -50, 222, 190),
        prop('点击电视开', d.tvOff, 390, 335, 520, { look: 'bare' }),
        prop('电视打开', d.bracket, 390, 335, 540, { hidden: true, look: 'bare' }),
        prop('点击开关', d.lightSwitch, -680, 220, 104),
        standing('音响', d.speaker, 630, -300, 200),
        node('点击音响', { at: [630, -127], size: [200, 346] }),
        // The sofa
        prop('破洞', d.gash, -520, -110, 260, hidden, [pos(0)]),
        prop('点击破洞纸', d.crumpled, -520, -110, 140, hidden),
        actor('点击赖总', d.boss, -200, -160, 550, {}, [pos(170)]),
        pic('吊牌', d.wigTag, -20, 60, 150, { look: 'paper' }),
        prop('点击假发', d.wig, -500, -100, 200, hidden),
        actor('点击小三', d.mistress, 150, -165, 540, {}, [pos(170)]),
        prop('点击金项链', d.necklace, 150, -268, 130),
        // The table, and who stands before it
        standing('点击香槟', d.champagne, -410, TABLE, 104),
        standing('点击烟灰缸', d.ashtray, -235, TABLE, 150),
        standing('点击果盘', d.fruit, -45, TABLE, 210),
        standing('点击打火机显示', d.flyer, 145, TABLE, 160),
        standing('点击麦克风', d.microphone, 305, TABLE, 96),
        node('点击盖子', { at: [-600, -815], size: [280, 260], anchor: [0, 0.65] }, [
          pic('盖', d.lid, 140, 45, 280, { look: 'paper' }),
        ]),
        prop('点击钙奶', d.milk, -520, -722, 130, hidden),
        standing('箱子', d.chest, -460, -985, 280),
        actor('点击妇女', d.woman, 590, -700, 560),
        node('高尔夫球杆移动', { at: [440, -270], size: [170, 440] }, [
          pic('logo1', d.leaning, 0, 0, 170),
          actor('logo2', d.club, 0, 0, 440, hidden),
          node('trigger', { at: [0, 60], size: [80, 160] }),
        ]),
        node('content2', {}, [
          prop('点击电视', d.tvOn, 390, 335, 520, hidden),
          standing('老赖杯', d.cup, -50, 222, 190, hidden),
          standing('打火机', d.lighter, 145, TABLE, 70, hidden),
          prop('点击名单', d.list, -530, -110, 260, { hidden: true, turn: -6 }),
          node('黑屏', hidden, [
            overlay('暗', '#120a1e', { hidden: false, opacity: 238 }),
            eyes(1, -200, -100),
            eyes(2, 150, -105),
            eyes(3, 590, -625),
          ]),
          prop('点击钻石', d.diamond, -50, -830, 200, { hidden: true, look: 'bare', components: [beats] }),
        ]),
      ],
      above: [slots('wupingBox', PICKS)],
    }),
  },
  // biome-ignore format: a table
  pictures: cardPictures({
    金项链: d.necklace, 香槟: d.champagne, 电视: d.tvOn, 钙奶: d.milk, 假发: d.wig, 名单: d.list, 钱: d.cash,
    麦克风: d.microphone, 果盘: d.fruit, 钻石: d.diamond, 老赖杯: d.cup, 烟灰缸: d.ashtray, 打火机: d.lighter, 音响: d.speaker,
  }),
  lines: {
    ...voiced(['boss', 'beauty', 'auntie'], entries, cries),
    // These two are shorter than their bubbles.
    挺识货这可是碳纤维限量版假发: ['boss', '挺识货，这可是碳纤维限量版假发。', 2.2],
    昨天路上献爱心剩下的拿去吧: ['beauty', '昨天路上献爱心剩下的，拿去吧。', 2.2],
    [NEWS]: 'speaker',
  },
  sounds: [['bgm1', '偷偷摸摸'], ['成功4', '成功'], '开关', ['锤子砸沙发和砸画', '砸墙'], ['敲击音效', '石头砸人']],
  cover: d.cover,
  answer: d.answer,
});
