import {
  art,
  C,
  car,
  card,
  couplet,
  doll,
  emoji as e,
  finger,
  land,
  light,
  line,
  many,
  mix,
  oval,
  path,
  photo,
  put,
  rect,
  stand,
  tape,
  word,
} from '#art/kit/index.ts';
import { bundle, button, node, pic, ref, spoken, text, use } from '#art/prefab/index.ts';
import { TesselButton } from '#script/control/view/TesselButton.ts';
import { person, strip } from '#script/view/base/prefab.ts';
import { lastWords } from '#script/view/kinds/QuestWalk/ChoseQuestData.ts';
import { questLevel } from '#script/view/kinds/QuestWalk/prefab.ts';
import { Wobble } from '#script/view/motion/Wobble.ts';
import { SafeWidget } from '#script/view/parts/SafeWidget.ts';
import { quests, spell } from './data.ts';
import { Level_47 } from './script.ts';

// ---- Under the bridge
const [WIDE, HIGH] = [1100, 1900];
const street = land({
  w: WIDE,
  h: HIGH,
  edge: 900,
  far: 'city',
  sky: '#ffd9b0',
  floor: 'slabs',
  ground: '#d8c4c0',
  clouds: 3,
});
const bridge =
  rect(0, 440, WIDE, 130, '#8b88a6') +
  rect(0, 440, WIDE, 22, light(0.3)) +
  rect(0, 400, WIDE, 12, '#6f6c8c') +
  many(24, (i) => rect(i * 48 + 10, 400, 8, 44, '#6f6c8c')) +
  many(
    2,
    (i) => rect(190 + i * 640, 570, 84, 350, '#a3a0ba') + rect(190 + i * 640, 570, 84, 24, 'rgba(50,27,65,0.16)'),
  );
const place = mix(
  WIDE,
  HIGH,
  [street, WIDE / 2, HIGH / 2],
  stand(car(C.rose), 420, 412, 210),
  stand(car(C.blue), 720, 412, 210),
  bridge,
);
const cloth = art(
  WIDE,
  680,
  rect(0, 0, WIDE, 680, '#c9252d') +
    rect(0, 0, WIDE, 24, light(0.25)) +
    many(33, (i) =>
      put(
        word('囍', { size: 60, color: light(0.13) }),
        50 + (i % 11) * 100,
        90 + Math.floor(i / 11) * 130 + (i % 2) * 64,
      ),
    ) +
    path(`M0 560${many(11, () => 'q50 60 100 0')}V680H0z`, C.yellow) +
    put(word('月老驻天桥办事处', { font: 'brush', size: 62, color: C.yellow }), WIDE / 2, 500),
);

const halfGod = doll('man', {
  hair: 'topknot',
  hat: 'taoist',
  on: ['sunglasses', 'wisps'],
  wear: 'taoist',
  arms: ['chin', 'show'],
  holds: { right: 'paperFan' },
  mood: 'proud',
});
const teller = person('半仙', halfGod, -40, -272, { size: 1.46, moods: { 算: {} } });

// ---- The emblem
const TRIGRAMS = [7, 3, 5, 1, 0, 4, 2, 6];
const trigram = (bits: number) =>
  many(3, (i) =>
    (bits >> i) & 1
      ? rect(-22, -118 + i * 13, 44, 8, C.ink)
      : rect(-22, -118 + i * 13, 19, 8, C.ink) + rect(3, -118 + i * 13, 19, 8, C.ink),
  );
const ring = (r: number, color: string, inside: string) =>
  art(260, 260, `${oval(130, 130, r, r, color)}<g transform="translate(130 130)">${inside}</g>`);
const outer = ring(
  128,
  C.yellow,
  many(8, (i) => `<g transform="rotate(${i * 45})">${trigram(TRIGRAMS[i] ?? 0)}</g>`),
);
const knots = ring(
  84,
  C.red,
  many(8, (i) => `<g transform="rotate(${i * 45 + 22})">${oval(0, -72, 6, 6, C.yellow)}</g>`),
);
const fish = ring(
  62,
  C.white,
  path('M0-62A62 62 0 0 1 0 62A31 31 0 0 1 0 0A31 31 0 0 0 0-62', C.ink) +
    oval(0, -31, 9, 9, C.ink) +
    oval(0, 31, 9, 9, C.white),
);
const thread = art(
  720,
  220,
  line('M6 40Q120 190 250 110T470 110T714 40', C.red, 9) +
    put(e('red-heart'), 30, 44, 56) +
    put(e('red-heart'), 690, 44, 56),
);

const balloon = art(690, 206, path('M268 150q10 34 34 56q14-24 52-56z', C.white) + rect(0, 0, 690, 176, C.white, 44));

const verdict = (name: string, words: string, x: number, color: string) =>
  button(name, rounded(color), x, 0, undefined, {
    size: [300, 104],
    label: words,
    labelLook: { size: 42 },
    is: [use(TesselButton)],
  });
const rounded = (color: string) => art(300, 104, rect(0, 0, 300, 104, color, 52) + rect(30, 12, 200, 7, light(0.5), 4));

export default bundle({
  prefabs: {
    'prefab/level': questLevel(Level_47, 47, {
      quests,
      teller,
      quest: 422,
      answers: -320,
      values: { taiJiNode: ref('taiJiNode') },
      pictures: {
        床: e('bed'),
        手机: e('mobile-phone'),
        猫: e('cat'),
        吃草: e('herb'),
        吃火锅: e('pot-of-food'),
        手指: e('backhand-index-pointing-up-light'),
        钱包: e('purse'),
        奶茶: e('bubble-tea'),
      },
      scene: [
        pic('天桥', place, 0, 200, undefined, { look: 'bare', density: 1 }),
        pic('左联', couplet('不准不要钱'), -300, 120, 96),
        pic('右联', couplet('准了加点钱'), 300, 120, 96),
        teller,
        pic('桌', cloth, 0, -435, undefined, { look: 'bare', density: 1 }),
        pic('乌龟', e('turtle'), 196, -70, 116),
        pic('铜钱', e('coin'), -196, -78, 84),
        pic('泡', balloon, 0, 404, 690),
      ],
      cover: [
        node('帖子', { size: [750, 1334], is: [use(SafeWidget, { bottom: 0 })] }, [
          text('留步', spell.call, 0, 422, { size: 42, font: 'text', fit: [610, 120] }),
          pic('帖', card(), 0, -372, undefined, { size: [640, 564], look: 'paper' }),
          pic('胶带', tape(C.rose, 190, 52), 0, -92, 190, { look: 'paper' }),
          pic('线', thread, 0, -210, 520, { look: 'bare' }),
          text('话', '你的红线\n拴在哪儿？', 0, -360, { font: 'brush', size: 92, color: C.wine, lineHeight: 104 }),
          text('点', '点一下，让半仙算算', 0, -530, { size: 44 }),
          pic('手', finger(), 250, -580, 110, { is: [use(Wobble, { turn: 4, rise: 12, seconds: 0.9 })] }),
        ]),
      ],
      ending: [
        pic('席', card(60, 60, C.paper), 0, -388, undefined, { size: [716, 540] }),
        text('这一头', spell.near, 0, 448, { size: 42, font: 'text' }, { hidden: true }),
        text('那一头', spell.far, 0, 390, { size: 42, font: 'text' }, { hidden: true }),
        pic('红线', thread, 0, -250, 690, { look: 'bare' }),
        node('taiJiNode', { at: [0, -246], hidden: true }, [
          pic('八卦', outer, 0, 0, 236),
          pic('结', knots, 0, 0, 236, { look: 'bare' }),
          pic('鱼', fish, 0, 0, 236, { look: 'bare' }),
        ]),
        text('就在', spell.there, 0, -398, { size: 40, font: 'text' }, { hidden: true }),
        text('cityLabel', '手机屏幕前', 0, -474, { size: 76, color: C.red, fit: [660, 100] }, { hidden: true }),
        node('信不信', { at: [0, -584], hidden: true }, [
          verdict('goodBtn', '大师，真准！', -170, C.red),
          verdict('badBtn', '骗子，退钱！', 170, C.blue),
        ]),
      ],
    }),
  },
  sounds: ['齿轮'],
  lines: spoken('grandpa', [
    ...quests.map(({ quest }) => quest),
    spell.call,
    spell.far,
    spell.there,
    ...Object.values(lastWords),
  ]),
  texts: {
    title:
      '北京上海天津重庆市省区广州深圳成都杭州武汉西安南京苏州长沙郑州青岛济南合肥福州厦门昆明贵阳南宁海口三亚沈阳大连哈尔滨长春石家庄太原呼和浩特兰州银川宁乌鲁木齐拉萨宁波东莞佛山无锡温州那是天桥底下谁人不知道我半仙搏君一笑开心就好',
  },
  cover: photo(C.pink, [halfGod, 150, 190, 230], [e('red-heart'), 240, 70, 60]),
  answer: strip(['怎么答都对\n心诚则灵', e('folded-hands-light')]),
});
