import { type Art, C, card, emoji as e, panel, button as pill } from '#art/kit/index.ts';
import {
  bundle,
  button,
  drawn,
  jsonFile,
  limitSeconds,
  type NodeSpec,
  node,
  overlay,
  pic,
  ref,
  spoken,
  text,
  use,
} from '#art/prefab/index.ts';
import { EditBox, FrameAnimation, Label, TouchBlocker } from '#engine';
import { Wobble } from '#script/control/widgets/motion/Wobble.ts';
import { background, checklist, levelRoot } from '#script/view/base/prefab.ts';
import { HandClip, JOKE_NAMES, names, soundTime } from './data.ts';
import * as d from './drawings.ts';
import { Level_280 } from './script.ts';

const { rest, stir, cover, invite, reach, hush, grab } = d.hands;
const frames = (fps: number, ...poses: Art[]) => ({
  pictures: poses.map((pose) => drawn(pose, pose.w, { look: 'bare' })),
  fps,
});
const idle = { ...frames(2, rest, stir), loop: true };

function hand(
  name: string,
  side: 1 | -1,
  autoplay: string,
  clips: Record<string, ReturnType<typeof frames>>,
): NodeSpec {
  const components = [use(FrameAnimation, { clips, autoplay }), use(Wobble, { turn: 1.5, rise: 8 })];
  return pic(name, rest, side * 200, 10, undefined, { look: 'bare', scale: [side, 1], density: 1.5, components });
}

const level = use(Level_280, {
  levelJsonData: jsonFile('json/levelData', names),
  eventNode: ref('eventNode'),
  nextBtn: ref('nextBtn'),
  leftHand: ref('左手', FrameAnimation),
  rightHand: ref('右手', FrameAnimation),
  tipsNode: ref('tips'),
  tipsLabel: ref('tips/文字', Label),
  ypjNode: ref('卷轴'),
  ypjLabelNode: ref('名字'),
  shsNode: ref('摆手'),
  yanjingNode: ref('眼睛'),
  otherView: ref('otherView'),
  confirmBtn: ref('confirmBtn'),
  inputNameLabel: ref('input', EditBox),
});

export default bundle({
  prefabs: {
    'prefab/level': levelRoot(
      [level],
      [
        background('帐篷', d.tent, undefined, { density: 1.25 }),
        pic('光', d.halo, 0, -136, 480, {
          look: 'bare',
          density: 0.4,
          components: [use(Wobble, { turn: 0, breath: 0.08 })],
        }),
        pic('眼睛', d.eyes, 0, 256, 170, { look: 'bare', hidden: true }),
        hand('左手', -1, HandClip.左手待机, {
          [HandClip.左手待机]: idle,
          [HandClip.左手盖住]: frames(8, stir, cover),
          [HandClip.请]: frames(8, reach, invite),
          [HandClip.请回默认]: frames(8, reach, rest),
          [HandClip.伸左]: frames(8, stir, reach),
          [HandClip.嘘]: frames(8, grab, hush),
          [HandClip.嘘回伸]: frames(8, grab, reach),
        }),
        hand('右手', 1, HandClip.右手待机, {
          [HandClip.右手待机]: idle,
          [HandClip.右手盖住]: frames(8, stir, cover),
          [HandClip.伸]: frames(8, stir, reach),
          [HandClip.抓卷轴]: frames(8, reach, grab),
          [HandClip.开卷轴]: frames(8, grab, invite),
        }),
        node('卷轴', { at: [0, -60], hidden: true, density: 1.5 }, [
          pic('卷着', d.rolled, 0, 0, undefined, { look: 'bare', size: [308, 158] }),
          pic('展开', d.scroll, 0, 0, undefined, {
            look: 'bare',
            hidden: true,
            components: [use(FrameAnimation, { clips: { shao: frames(8, ...[470, 300, 130].map(d.burning)) } })],
          }),
          pic('备用', d.scroll, 0, 0, undefined, { look: 'bare', hidden: true }),
        ]),
        node(
          '名字',
          { at: [0, -60], hidden: true },
          [126, 0, -126].map((y) => text('字', '', 0, y, { size: 116, font: 'brush' })),
        ),
        pic('摆手', d.wave, -220, -150, 200, { look: 'bare', hidden: true, anchor: [0.5, 0], density: 1.5 }),
        node('eventNode', { at: [200, 0], size: [350, 420], hidden: true }, [
          pic('圈', d.touchRing, 0, 0, 200, {
            look: 'bare',
            components: [use(Wobble, { turn: 20, breath: 0.06, seconds: 1.2 })],
          }),
        ]),
        pic(
          'tips',
          panel(200, 200, C.night, C.amber),
          0,
          -430,
          undefined,
          { size: [700, 160], hidden: true, look: 'paper' },
          [text('文字', '', 0, 0, { size: 36, font: 'text', color: C.butter })],
        ),
        button('nextBtn', pill(C.violet, 320, 100), 0, -585, 320, {
          label: '下一步',
          labelLook: { size: 48 },
          hidden: true,
        }),
        node('otherView', { size: [2400, 2400], hidden: true, components: [use(TouchBlocker)] }, [
          overlay('bg', C.night, { hidden: false, opacity: 150 }),
          pic('板', panel(200, 200, C.paper, C.violet), 0, -150, undefined, { size: [620, 480] }),
          text('问', '悄悄写下初恋的名字', 0, 0, { size: 52 }),
          text('注', '占卜师保证不偷看，不写也行', 0, -66, { size: 28, font: 'text', color: C.wood }),
          pic('框', card(120, 120, C.mist), 0, -165, undefined, { size: [480, 96], look: 'bare' }),
          node('input', {
            at: [0, -165],
            size: [480, 96],
            color: C.ink,
            components: [use(EditBox, { placeholder: '点这里输入', maxLength: 3 })],
          }),
          button('confirmBtn', pill(C.violet, 300, 100), 0, -295, 300, { label: '写好了', labelLook: { size: 48 } }),
        ]),
      ],
    ),
  },
  sounds: ['诡异转场1', '诡异转场2', '燃烧', ['画卷收拢', '翻书']],
  lines: limitSeconds(spoken('scholar', Object.keys(soundTime)), soundTime),
  texts: { brush: [...names.xing, ...names.ming, ...JOKE_NAMES] },
  cover: d.cover,
  answer: checklist(
    ['听他说完\n点下一步', e('crystal-ball')],
    ['默念名字\n点下一步', e('shushing-face')],
    ['点他伸出\n的那只手', d.wave],
    ['再点两次\n等卷轴揭晓', d.scroll],
  ),
});
