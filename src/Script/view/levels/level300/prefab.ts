/*
 * Lays out the queue in the corridor, the washroom with its stalls, the tray of props, the
 * newspaper page and the racing clock, and lists the voices and sounds that go with them.
 * Level_300 finds the nodes by name and path, so a name changed here must change there too. Later
 * nodes lie in front of earlier ones: the doors come after the occupants and so cover them while
 * closed. What a skit needs later is laid out hidden, and the script shows it when its moment
 * comes.
 */
import { type Art, C, puppet } from '#art/kit/index.ts';
import { actor, bundle, node, overlay, pic, ref, states, text, use } from '#art/prefab/index.ts';
import { Wobble } from '#script/control/widgets/motion/Wobble.ts';
import { SafeWidget } from '#script/control/widgets/parts/SafeWidget.ts';
import { background } from '#script/view/base/prefab.ts';
import { blast, storyLevel } from '#script/view/kinds/StoryScene/prefab.ts';
import { CHORUS, HEADLINE, occupants } from './data.ts';
import * as d from './drawings.ts';
import { Level_300 } from './script.ts';

/**
 * The doors are mapped from the same list, so door and occupant of a stall share their x, except
 * the third occupant, who stands 60 to the left.
 */
const [LEFT, MIDDLE, RIGHT] = d.STALLS;
/**
 * Turns the voice code of an occupant into the speaker of the line. The code itself goes into the
 * keys of the chorus lines below.
 */
const VOICES = { mn: 'beauty', bzp: 'auntie', aj: 'clerk' } as const;
const hidden = { hidden: true };
const paper = { look: 'paper' } as const;
const bare = { look: 'bare' } as const;
const wall = { ...bare, density: 0.62 };
/**
 * Starts hidden. The massage skit shows it for two seconds, and the quick wobble makes it look
 * switched on.
 */
const buzzes = { hidden: true, components: [use(Wobble, { turn: 6, rise: 10, seconds: 0.15 })] };
/**
 * The tray takes its components from here as well, so tray and box keep the same distance from the
 * bottom edge and the props stay on the tray.
 */
const atFoot = {
  at: [0, -560],
  size: [740, 160],
  hidden: true,
  components: [use(SafeWidget, { bottom: 27 })],
} as const;

/**
 * The keys are the clip names that the script plays on 小姐姐: ku when she can wait no longer, xiao
 * when the stalls are free at last.
 */
const waiting = puppet(d.heroine, { daiji: 'shake', ku: { does: 'cry' }, xiao: { does: 'happy' } });
/**
 * Spreads the props in a row 116 apart, centred for six: index 0 stands at -290 and index 5 at
 * 290. The node bears the name of the prop, which is how the script finds it under propBox.
 */
const propAt = ([name, art]: [string, Art], i: number) =>
  node(name, { at: [(i - 2.5) * 116, 0], size: [112, 150] }, [
    pic('图', art, 0, 18, 88, { look: 'rim' }),
    text('名', name, 0, -48, { size: 26, font: 'text', color: C.walnut }),
  ]);
/**
 * The name matters: the script looks up tm1 and tm2 under alertSJ and rewrites their texts while
 * the clock races.
 */
const digits = (name: string, shows: string, x: number) =>
  text(name, shows, x, 0, { size: 170, font: 'digits', color: C.ink });

/**
 * The keys in lines and the first names in the sound pairs are what the script passes when it
 * speaks or plays. A chorus line is stored once per occupant under voice code plus words, because
 * the same words are spoken by different voices; the script joins the two in the same order. The
 * closing shout has the key 三人下班咯，下班咯。 but the words without 三人, as one recording serves all
 * three.
 */
export default bundle({
  severalScenes: true,
  prefabs: {
    'prefab/level': storyLevel(Level_300, {
      width: 1900,
      captionAt: { top: 160 },
      scene: [
        node('scene1', {}, [
          background('背景', d.corridor, undefined, wall),
          pic('排队', d.heroine, -280, -860, 560, { components: [use(Wobble, { turn: 2, seconds: 0.3 })] }),
          pic('提示', d.pushIn, 330, -1030, 560, {
            ...bare,
            components: [use(Wobble, { turn: 0, rise: 14, seconds: 1 })],
          }),
        ]),
        node('scene2', hidden, [
          background('背景', d.washroom, undefined, wall),
          // In the stalls
          node('电线', { at: [410, -230], size: [0, 260] }, [
            pic('电线1', d.cable, 0, 0, 160, bare),
            pic('电线2', d.cutCable, 0, 0, 160, { ...bare, hidden: true }),
            pic('剪刀1', d.blade, 50, 0, 240, hidden),
            pic('剪刀2', d.otherBlade, 50, 0, 240, hidden),
          ]),
          actor('点击美女', puppet(...d.idlers.beauty), LEFT, -60, 620, hidden, [
            states('泡沫', { 少: d.foam(4), 中: d.foam(7), 多: d.foam(10) }, 0, -60, 220, hidden),
            pic('筋膜枪', d.gun, 130, -50, 190, buzzes),
          ]),
          actor('点击包租婆', puppet(...d.idlers.landlady), MIDDLE, -60, 620, hidden),
          actor('点击阿竞', puppet(...d.idlers.gamer), RIGHT - 60, -60, 620, hidden),
          pic('显示器', d.monitor, 444, -16, 164, paper),
          d.STALLS.map((x, i) =>
            node(`点击门${i + 1}`, { at: [x, 112], size: [432, 990] }, [pic('门', d.door, 0, 0, 432, bare)]),
          ),
          node('水管', { at: [MIDDLE, 850], size: [1500, 220] }, [
            background('水管1', d.pipe, undefined, wall),
            background('水管2', d.burstPipe, undefined, { ...wall, hidden: true }),
            pic('锤子', d.hammer, -90, 20, 240, { hidden: true, flip: true }),
          ]),
          // Before them
          pic('显示器地上', d.deadMonitor, 440, -490, 210, { hidden: true, turn: 70 }),
          pic('报纸', d.folded, 330, -780, 330, { turn: 12 }),
          actor('小姐姐', waiting, -690, -700, 570),
          node('长按电子表', { at: [-350, -720], size: [440, 398] }, [
            node('电子表', {}, [
              pic('之前', d.toHold, 0, 0, 440, paper),
              pic('之后', d.watch('18:00'), 0, 0, 440, { ...paper, hidden: true }),
            ]),
            pic('快进', d.windUp, 20, 300, 260, hidden),
          ]),
          // What comes of it
          pic('下雨A', d.spray, MIDDLE, 250, 1500, {
            ...bare,
            hidden: true,
            density: 0.4,
            components: [use(Wobble, { turn: 1, rise: 14, seconds: 0.2 })],
          }),
          pic('直播', d.liveFrame, 0, -20, 480, { ...bare, hidden: true }),
          node('老鼠', hidden, [actor('跑', puppet(d.runningMouse, { pao: 'shake' }), 0, 0, 180)]),
          pic('窜天猴', d.rocket, 0, 0, 150, hidden),
          pic('残影', d.afterimage, MIDDLE, -300, 1500, { ...bare, hidden: true, density: 0.4 }),
          pic('厕所爆炸', d.wreck, 0, 0, 2100, { ...bare, hidden: true, density: 0.36 }),
          blast(MIDDLE, -200),
        ]),
      ],
      above: [
        pic('prop', d.tray, 0, -560, 740, { ...bare, hidden: true, components: atFoot.components }),
        node('propBox', atFoot, Object.entries(d.props).map(propAt)),
      ],
      pages: { 报纸: pic('报纸', d.newspaper, 0, 0, 620, { ...bare, density: 1.3 }) },
      over: [
        node('alertSJ', hidden, [
          overlay('bg', C.night, { hidden: false, opacity: 190 }),
          pic('表', d.bigWatch, 0, 0, 560, { ...bare, density: 1 }),
          digits('tm1', '12', -126),
          digits('tm2', '59', 126),
        ]),
      ],
      values: { alertSJ: ref('alertSJ') },
    }),
  },
  texts: { digits: '0123456789' },
  lines: {
    ...Object.fromEntries(
      Object.values(occupants).flatMap(({ voice, annoyed, live: [pitch, seconds] }) => [
        [annoyed, [VOICES[voice], annoyed, 2]],
        [pitch, [VOICES[voice], pitch, seconds]],
        ...Object.values(CHORUS).map((line) => [voice + line, [VOICES[voice], line, 2]]),
      ]),
    ),
    [HEADLINE]: ['narrator', HEADLINE, 3],
    '唉哟，这么多人啊。': 'woman',
    '总算是挤进来了！': 'woman',
    '我憋不住了。': 'woman',
    '嗯，又加餐了！': 'auntie',
    '你敢对我这样。': 'beauty',
    '在厕所玩电脑，亏你想的出。': ['clerk', '在厕所玩电脑，亏你想的出。', 2],
    '三人下班咯，下班咯。': ['beauty', '下班咯，下班咯。'],
  },
  sounds: [
    '时针转动', '开门', '窜天猴', '炸弹爆炸', '震动', '剪刀',
    ['跑出厕所', '跑步声'], ['老鼠', '老鼠叫'], ['咕噜咕噜', '水泡'], ['锤子', '砸锁'], ['水管喷水', '喷水'], ['口哨', '吹口哨'],
  ], // biome-ignore format: a list
  cover: d.cover,
  answer: d.answer,
});
