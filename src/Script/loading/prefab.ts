/*
 * Builds the loading scene as data, in which components and nodes find each other by node name
 * through `ref`, so a renamed node needs its references changed too. `Loading` moves the bar and
 * its percentage, shows the hidden card when a bundle does not come, and has its `retry` called by
 * the card's button. The black cover and the input lock stand here because `Loading` has them kept
 * for the scenes that follow.
 */
import { art, C, card, emoji, filling, groove, heroine, mix, type Part, rect, word } from '#art/kit/index.ts';
import { asset, click, node, pic, ref, text, use } from '#art/prefab/index.ts';
import { Label, ProgressBar, Sprite, TouchBlocker } from '#engine';
import { LoadHeiPing } from '#script/control/overlay/LoadHeiPing.ts';
import { LockScreen } from '#script/control/overlay/LockScreen.ts';
import { Wobble } from '#script/control/widgets/motion/Wobble.ts';
import { canvas, cover, fill, meadow, wide } from '#script/control/widgets/parts/prefab.ts';
import { Loading } from './Loading.ts';

/**
 * The full bar's length. The groove is 500 wide and the bar starts at -476 / 2 = -238, so 12 stay
 * free at either end.
 */
const LENGTH = 476;

/**
 * Colours and turns are listed for five letters, so a longer name needs more of both. The letters
 * stand at x 70, 195, 320, 445 and 570, even about the middle of the 640 wide title.
 */
const letters = [...'怪怪贴纸簿'].map((letter, i): Part => {
  const color = [C.red, C.orange, C.blue, C.violet, C.jade][i];
  return [word(letter, { color, size: 130, weight: 0 }), 70 + i * 125, 90 - (i % 2) * 14, 130, [-7, 5, -3, 4, -5][i]];
});
const title = mix(640, 170, ...letters);

/**
 * The failure card reaches from y -600 to -280, over the places of the bar at -410 and the
 * percentage at -480.
 */
export default canvas(
  [
    use(Loading, {
      pro: ref('pro', ProgressBar), pro_tx: ref('pro_tx', Label), efdianji: asset.prefab('prefab/ef_dianji'),
      overlays: [ref('HeiPing'), ref('LockScreen')], failure: ref('failure'),
    }),
  ], // biome-ignore format: a table
  [
    cover(),
    pic('题', title, 0, 450, 680),
    pic('草地', meadow, 0, 20, 620, { look: 'bare' }),
    pic('女孩', heroine, 0, 40, 330, { components: [use(Wobble, { turn: 2, breath: 0.01, seconds: 2 })] }),
    pic('槽', groove(), 0, -410, undefined, { size: [500, 48] }, [
      node(
        'pro',
        { at: [-LENGTH / 2, 0], components: [use(ProgressBar, { bar: ref('bar', Sprite), length: LENGTH })] },
        [pic('bar', filling(C.red), 0, 0, undefined, { size: [0, 32], anchor: [0, 0.5], look: 'bare' })],
      ),
    ]),
    text('加载中', '加载中', -60, -480, { size: 40, color: C.walnut }),
    text('pro_tx', '0%', 70, -480, { size: 40, font: 'digits', color: C.walnut }),
    pic('failure', card(), 0, -440, undefined, { size: [580, 320], hidden: true, look: 'paper' }, [
      pic('插头', emoji('electric-plug'), -180, 66, 110, { turn: 20, components: [use(Wobble, { turn: 8 })] }),
      text('字', '加载卡住了', 46, 66, { size: 50 }),
      wide('重试', '再试一次', 0, -66, 380, click(ref('Canvas'), Loading, 'retry')),
    ]),
    node(
      'HeiPing',
      { size: [750, 1334], components: [fill(), use(LoadHeiPing, { heibg: ref('heibg'), waiting: ref('稍等') })] },
      [
        node('heibg', {
          art: art(8, 8, rect(0, 0, 8, 8, '#fff')),
          look: 'bare',
          size: [4000, 4000], // so large that its soft edge lies off every screen
          color: 0x000000,
          hidden: true,
          components: [use(TouchBlocker)],
        }),
        node('稍等', { hidden: true }, [
          pic('蜗牛', emoji('snail'), 0, 60, 170, {
            components: [use(Wobble, { turn: 5, breath: 0.06, seconds: 1.2 })],
          }),
          text('字', '加载中，马上就到', 0, -90, { size: 44, color: C.white }),
        ]),
      ],
    ),
    node('LockScreen', { size: [750, 1334], components: [fill(), use(LockScreen, { locknode: ref('locknode') })] }, [
      node('locknode', { size: [750, 1334], hidden: true, components: [fill(), use(TouchBlocker)] }),
    ]),
  ],
);
