import { art, C, emoji, type IconName, icon, mix, oval, rect, round } from '#art/kit/index.ts';
import { button, type Click, click, node, pic, ref, text, use } from '#art/prefab/index.ts';
import { Wobble } from '#script/control/widgets/motion/Wobble.ts';
import { board, closeButton, popup } from '#script/control/widgets/parts/prefab.ts';
import { Setting } from './Setting.ts';

const root = ref('setting');
const track = (color: string) =>
  art(170, 84, rect(0, 0, 170, 84, color, 42) + rect(24, 9, 122, 8, 'rgba(50,27,65,0.14)', 4));
const knob = art(72, 72, oval(36, 36, 36, 36, C.white) + oval(36, 36, 26, 26, C.mist));

const listener = mix(210, 200, [emoji('cat-face'), 105, 104, 186], [emoji('headphone'), 105, 100, 206]);

/** A switch with its two states. */
const toggle = (name: string, clicks: Click) =>
  button(name, track(C.lilac), 130, 0, 170, { clicks, look: 'sticker' }, [
    pic('开', track(C.jade), 0, 0, 170, { look: 'bare' }, [text('字', '开', -34, 3, { size: 34, color: C.white })]),
    pic('按钮开', knob, 43, 0, 68, { look: 'paper' }),
    node('关', { hidden: true }, [text('字', '关', 34, 3, { size: 34, color: C.white })]),
    pic('按钮关', knob, -43, 0, 68, { look: 'paper', hidden: true }),
  ]);
const row = (words: string, sign: IconName, color: string, y: number, name: string, clicks: Click) =>
  node(words, { at: [0, y] }, [
    pic('图标', round(icon(sign), color), -196, 0, 86),
    text('字', words, -130, 2, { size: 44, align: 'left' }),
    toggle(name, clicks),
  ]);

export default popup('setting', use(Setting, { music_tiao: ref('music_tiao'), sound_tiao: ref('sound_tiao') }), [
  pic('听歌的猫', listener, 0, 350, 190, { components: [use(Wobble, { turn: 6, seconds: 0.9 })] }),
  board('设置', 600, 450),
  row('音乐', 'music', C.violet, 50, 'music_tiao', click(root, Setting, 'setMusic')),
  row('音效', 'sound', C.orange, -84, 'sound_tiao', click(root, Setting, 'setSound')),
  closeButton(270, 204, click(root, Setting, 'onClose')),
]);
