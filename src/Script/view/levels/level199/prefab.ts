/*
 * Builds the quiz stage, the speech bubble, the spoken lines and the cover from the questions and
 * the drawings. The questions flow two ways: as JSON to the level, and through said and lines to
 * the voices, so that each text has a sound under the key the script asks for. The small builders
 * return nodes whose names and children the script and Voices look up by string, so a child
 * renamed here has to be renamed there too.
 */
import { type Art, C, type Clip, emoji as e, panel, button as pill, puppet } from '#art/kit/index.ts';
import {
  actor,
  asset,
  bundle,
  button,
  type Child,
  click,
  jsonFile,
  lineLengths,
  type NodeSpec,
  node,
  overlay,
  pic,
  ref,
  text,
  use,
  type Voice,
} from '#art/prefab/index.ts';
import { Label, TouchBlocker } from '#engine';
import { Wobble } from '#script/control/widgets/motion/Wobble.ts';
import { wide } from '#script/control/widgets/parts/prefab.ts';
import { background, checklist, levelRoot } from '#script/view/base/prefab.ts';
import { FAKE, FOLDERS, questions, REAL } from './data.ts';
import * as d from './drawings.ts';
import { Level_199 } from './script.ts';

/**
 * Keys are sound folders, so the two contestants appear as 悟空 and 六耳猕猴, both with the same voice,
 * which does not tell them apart. Whoever gets a line needs an entry: the cast in lines hides a
 * missing one from the type checker.
 */
const VOICES: Record<string, Voice> = {
  唐僧: 'scholar',
  铁扇公主: 'woman',
  牛魔王: 'boss',
  龙王: 'elder',
  老君: 'grandpa',
  悟空: 'lad',
  六耳猕猴: 'lad',
  八戒: 'worker',
  沙僧: 'man',
};
/**
 * Six pairs of speaker and line per question: the question itself, the cut-in, two answers and two
 * reactions. Where nobody speaks the speaker is '', and lines drops the pair.
 */
const said = questions.flatMap((row) => [
  [row.人物, row.问题],
  [row.问题互动人物, row.问题互动对话],
  ...([REAL, FAKE] as const).flatMap((is) => [
    [FOLDERS[is], row[`${is}回答`]],
    [row[`${is}互动人物`], row[`${is}互动对话`]],
  ]),
]);
/**
 * Voices.say and popIn build the same speaker/line key, as in 八戒/那我呢. The two lines of the
 * companions are not in the questions and are added by hand.
 */
const lines = Object.fromEntries(
  [...said, ['八戒', '那我呢'], ['沙僧', '那我勒']].flatMap(([who, line]) =>
    who ? [[`${who}/${line}`, VOICES[who] as Voice]] : [],
  ),
);

/**
 * Voices plays daiji and shuohua by name on the first skeleton below a speaker, so each figure
 * gets both. The askers add daiji2, which is played while a bubble lingers.
 */
const ske = ({ who, head }: d.Figure, x: number, y: number, size: number, more: Record<string, Clip> = {}): NodeSpec =>
  actor(
    'ske',
    puppet(
      who,
      { daiji: 'idle', shuohua: 'talk', ...more },
      { 头: { on: 'head', shows: { 头饰: head }, first: '头饰' } },
    ),
    x,
    y,
    who.h * size,
    { density: 1.4 },
  );

/** His bubble hangs `dx` beside the node's origin, so that is where he stands. */
const contestant = (name: string, x: number, dx: number): NodeSpec =>
  node(name, { at: [x - dx, -70], size: [300, 650], anchor: [0.5 - dx / 300, 170 / 650] }, [
    ske(d.monkey, dx, 170, 1.2),
    pic('台', d.podium, dx, -70, undefined, { look: 'bare' }),
    node(
      'Light',
      { at: [dx, -73] },
      [-2, -1, 0, 1, 2].map((i) =>
        pic('灯', d.lamp('#6b5670'), i * 49, 0, undefined, { look: 'bare' }, [
          pic('亮灯', d.lamp('#ffe94d'), 0, 0, undefined, { look: 'bare', hidden: true }),
        ]),
      ),
    ),
    pic(
      '问他',
      pill(C.jade, 220, 72),
      dx,
      440,
      220,
      { hidden: true, components: [use(Wobble, { rise: 8, seconds: 1.2 })] },
      [text('字', '点我回答', 0, 3, { color: C.white })],
    ),
  ]);

/**
 * Seats are 136 wide at steps of 146, so five of them stand from -292 to 292. RoleImg is a node of
 * its own because the close-up clones it.
 */
const asker = ([name, figure]: [string, d.Figure], i: number): NodeSpec =>
  pic(name, d.seat, (i - 2) * 146, 0, undefined, { look: 'bare' }, [
    node('RoleImg', { at: [-4, 10], scale: 0.4 }, [
      ske(figure, 0, 0, 1, { daiji2: { does: 'idle', mood: name === '铁扇公主' ? 'angry' : 'smug' } }),
    ]),
    text('Label', name, 0, -92, { size: 30, font: 'text', color: C.white }),
    text('ClickNum', '', 46, 94, { size: 30, font: 'digits', color: C.white }),
  ]);
/**
 * Waits at -1200, the same height as BELOW in Voices. Img and Label stay empty until closeUp there
 * fills them for the current speaker.
 */
const closeUp = (name: string, x: number): NodeSpec =>
  pic(name, d.backing, x, -1200, undefined, { hidden: true, look: 'paper', density: 1 }, [
    node('Img', { at: [0, 20] }),
    pic('牌', pill(C.red, 230, 64), 0, -206, 230, { look: 'bare', density: 2 }),
    text('Label', '', 0, -203, { size: 38, font: 'text', color: C.white }),
  ]);
/**
 * Makes the two empty markers between which popIn moves the picture. With side -1 it comes from
 * -700 to -200, with 1 it mirrors that from the right.
 */
const companion = (name: string, art: Art, words: string, side: 1 | -1): NodeSpec[] => [
  node(`${name}隐藏`, { at: [side * 700, -180] }),
  node(`${name}显示`, { at: [side * 200, -180] }),
  pic(name, art, side * 700, -180, 230, { hidden: true, density: 1.4 }, [
    pic('泡', d.balloon, 0, 200, 240, { look: 'paper' }, [text('字', words, 0, 11, { size: 42, font: 'text' })]),
  ]),
];
const notice = (name: string, hidden: boolean, children: readonly Child[]): NodeSpec =>
  node(name, { size: [2400, 2400], hidden, components: [use(TouchBlocker)] }, [
    overlay('bg', C.night, { hidden: false, opacity: 170 }),
    pic('板', panel(), 0, -40, undefined, { size: [640, 760] }),
    children,
  ]);
const on = (handler: 'OnClose' | 'OnRestartBtn') => click(ref('level'), Level_199, handler);

/**
 * For the names in the list, the script's property and the node are called the same, so renaming
 * one means renaming both.
 */
const level = use(Level_199, {
  levelData: jsonFile('json/levelData', questions),
  SoundTimeData: jsonFile('json/SoundTimeData', lineLengths(1.6)),
  MessageBox: asset.prefab('prefab/MessageBox'),
  NumLabel: ref('NumLabel', Label),
  ...Object.fromEntries(
    ['RoleList', 'ShowRole1', 'ShowRole2', 'Player1', 'Player2', 'ChooseView', 'GameFail', 'GameTips', 'ZhuoZi1'].map(
      (name) => [name, ref(name)],
    ),
  ),
});

/**
 * Player1 stands at -185 with a shift of 70: its node lies at -255, its figure at -185, in line
 * with the button Choose1. The rules are up from the start, while vote, close-ups, companions and
 * fail view wait hidden for the script.
 */
export default bundle({
  prefabs: {
    'prefab/level': levelRoot(
      [level],
      [
        background('舞台', d.studio),
        pic('ZhuoZi1', d.table, 0, -610, undefined, { size: [2400, 560], look: 'bare', hidden: true }),
        pic('评委席', d.table, 0, -610, undefined, { size: [750, 560], look: 'bare' }),
        contestant('Player1', -185, 70),
        contestant('Player2', 185, 20),
        text('NumLabel', '提问次数5/5', 0, -374, { size: 38, font: 'text', color: C.butter }),
        node('RoleList', { at: [0, -530] }, Object.entries(d.askers).map(asker)),
        node(
          'ChooseView',
          { hidden: true },
          [-185, 185].map((x, i) =>
            button(`Choose${i + 1}`, pill(C.orange, 290, 96), x, -268, 290, {
              label: '他是真的',
              labelLook: { size: 46 },
            }),
          ),
        ),
        node('人物显示1', { at: [0, -410] }),
        node('人物显示2', { at: [0, -400] }),
        closeUp('ShowRole1', -150),
        closeUp('ShowRole2', 90),
        companion('八戒', d.pigsy, '那我呢？', -1),
        companion('沙僧', d.sandy, '那我勒？', 1),
        notice('GameTips', false, [
          text('题', '谁是真悟空？', 0, 240, { size: 72, color: C.red }),
          text(
            '规则',
            '一、点下面的熟人，请他提问\n二、点猴子作答，也会抢答\n三、给你相信的那只拍灯\n四、问满五次，真的灯多就赢',
            -250,
            -10,
            { size: 38, font: 'text', lineHeight: 76, align: 'left' },
          ),
          wide('开始', '开始', 0, -290, 340, on('OnClose')),
        ]),
        notice('GameFail', true, [
          text('题', '选成六耳猕猴啦！', 0, 255, { size: 64, color: C.red }),
          pic('六耳', d.unmasked, 0, 50, 240, { density: 1.4 }),
          text('评', '好听的未必是真的，\n真悟空只说大实话。', 0, -180, { size: 34, font: 'text' }),
          wide('重来', '重新开始', 0, -312, 360, on('OnRestartBtn')),
        ]),
      ],
    ),
    'prefab/MessageBox': node('MessageBox', {}, [
      pic('泡', d.balloon, 0, 90, undefined, { look: 'paper', density: 1 }),
      text('Label', '', 0, 112, { size: 50, font: 'text', fit: [470, 160] }),
    ]),
  },
  sounds: [['拍灯', '掌声']],
  lines,
  cover: d.cover,
  answer: checklist(
    ['真悟空会说：\n三个徒弟', e('pig-face')],
    ['头要炸了', e('exploding-head')],
    ['躲在肚里\n扇子能灭火', e('fire')],
    ['挨过剑\n排行老七', e('ox')],
    ['一万三千\n五百斤', e('dragon-face')],
    ['金丹吃光了\n五盏灯都给他', d.still(d.monkey)],
  ),
});
