// biome-ignore-all format: tables and drawings
import {
  art, C, cabinet, clock, emoji as e, granny, jar, lanterns, line, many, mix, nightSky, oldChair, oval, type Part, pane, paper, paperWindow,
  path, plant, rect, room, roundTable, rug, scrollPainting, shelf, slipper, stool, television, word,
} from '#art/kit/index.ts';
import { answer, bundle, flat, pic, ref } from '#art/prefab/index.ts';
import { findLevel, thing } from '#script/view/FindPicture/prefab.ts';
import { Level_65 } from './script.ts';

const sleepyMoon = mix(
  300, 300, oval(150, 160, 130, 130, C.yellow), oval(96, 226, 22, 16, C.amber), oval(214, 122, 16, 12, C.amber),
  line('M82 164q24 20 46 0M172 164q24 20 46 0', C.ink, 9), oval(150, 214, 15, 18, C.walnut), oval(80, 198, 20, 12, C.pink), oval(220, 198, 20, 12, C.pink),
  path('M34 112Q110-30 240 20Q292 50 284 130L262 134Q262 84 226 70L250 104Q150 52 34 112', C.blue), oval(272, 146, 22, 22, C.white), [e('zzz'), 40, 50, 76],
);
const faces = (['old-man', 'grinning-face', 'cowboy-hat-face', 'nerd-face', 'partying-face'] as const).map(
  (face, i): Part => [e(face), 130 + Math.sin(i * 1.257) * 62, 130 - Math.cos(i * 1.257) * 62, 70],
);
const fiveNuts = mix(260, 260, many(12, (i) => oval(130 + Math.cos(i * 0.524) * 100, 130 + Math.sin(i * 0.524) * 100, 30, 30, C.oak)), oval(130, 130, 104, 104, C.amber), ...faces);
const thirteen = mix(200, 200, [clock(12, 0, C.wine), 100, 100], rect(58, 12, 84, 54, C.white, 10), [word('13', { font: 'digits', size: 64, color: C.red }), 100, 38]);
const bowlMoon = mix(
  240, 220, oval(120, 120, 112, 96, '#cfeeff'), path('M12 92Q120 124 228 92Q236 212 120 212T12 92', '#7fd0f2'),
  [e('full-moon'), 124, 146, 112], line('M40 196h46M150 204h50', C.white, 7), line('M44 70q10-22 34-32', C.white, 9), oval(120, 34, 66, 13, '#a8e2fa'),
);
const tomatoLantern = mix(130, 230, line('M65 0V50M65 150V214M52 160V204M78 160V204', C.red, 7), [e('tomato'), 65, 94, 124]);
const rabbitPot = mix(220, 240, path('M74 100Q30 10 66 8T104 96zM116 96Q118-4 152 8T146 100z', C.red), path('M78 84Q52 26 68 24T92 84zM126 84Q132 18 146 24T138 86z', C.pink), [e('teapot'), 110, 146, 200]);
const boxer = mix(280, 200, [e('crab'), 140, 116, 190], [e('boxing-glove'), 44, 60, 96, -20], [e('boxing-glove'), 236, 60, 96, 20, true]);
const runner = mix(200, 230, [stool(C.red), 100, 90, 170], [e('running-shoe'), 44, 196, 90], [e('running-shoe'), 148, 196, 90]);
const peel = path('M14 92Q16 10 100 6T186 92L160 74L130 104L100 76L70 104L40 74z', '#b6d94c') + path('M40 40Q60 18 100 16', 'none', { stroke: '#d9f08a', 'stroke-width': 9, 'stroke-linecap': 'round' });
const pomeloDog = mix(200, 230, [e('dog-face'), 100, 140, 176], peel);
const gift = (open: boolean) => art(280, 190, rect(6, 30, 268, 156, C.red, 12) + (open ? rect(18, 36, 244, 66, C.night, 10) : rect(0, 20, 280, 50, C.wine, 12) + rect(122, 20, 36, 166, C.yellow)));

export default bundle({
  prefabs: {
    'prefab/level': findLevel(Level_65, 65, {
      margin: 40,
      values: { tempNode1: ref('礼盒'), tempNode2: ref('五人月饼') },
      place: room({ wall: '#c9b3e6', paper: 'flowers', panels: '#a06a8f', floor: 'planks', ground: '#d99b78' }),
      picture: [
        flat(pane({ outside: art(460, 400, rect(0, 0, 460, 400, '#2a1f4d') + nightSky(460, 400, 'none')), cloth: C.wine }), 0, 370, 640),
        [-660, -520, -380, 520, 660].map((x) => flat(lanterns(1), x, 580, 140)),
        flat(shelf(C.walnut, 380), 0, 2, 400), flat(rug(C.amber, C.wine, 900, 300), 0, -480, 1250), flat(cabinet(C.wood, 460, 240), 500, -70, 430), flat(oldChair(), -560, -130, 260), flat(roundTable(C.walnut), -20, -290, 760),

        thing(scrollPainting(e('rabbit')), 430, 318, 110), thing(paper('八月\n十五'), 620, 360, 130, 4), thing(granny.as({ posture: 'sit' }), -560, -50, 240),
        thing(television(e('singer'), 300), 400, 130, 210), thing(e('red-envelope'), -300, -440, 90, 12), thing(e('yarn'), -420, -330, 100), thing(plant(), -660, -420, 170),
        thing(e('moon-cake'), -290, -150, 110), thing(e('moon-cake'), -120, -160, 150), thing(e('grapes'), 230, -130, 120, 8), thing(e('teacup-without-handle'), 0, -190, 66), thing(e('teacup-without-handle'), 150, -196, 66),
        thing(jar(), 640, -330, 150), thing(e('melon'), 500, -380, 130), thing(slipper(C.rose), -640, -600, 60, -14), thing(slipper(C.rose), -570, -600, 60, 10), thing(e('chestnut'), 270, -370, 70), thing(e('chestnut'), 330, -400, 70, 20), thing(e('folding-hand-fan'), 70, -400, 110, -10),

        answer('钥匙', e('old-key'), -100, -95, 130),
        pic('窗户', paperWindow(C.walnut, null, 300, 290), 0, 363, 420), pic('锁', e('locked'), 0, 340, 120),
        answer('月亮', sleepyMoon, 0, 368, 300, { hidden: true }),
        pic('礼盒', gift(false), 440, -560, 240, {}, [pic('打开', gift(true), 0, 0, 240, { hidden: true })]), answer('五人月饼', fiveNuts, 440, -530, 240, { hidden: true }),
        answer('十三点', thirteen, -480, 350, 200), answer('番茄灯笼', tomatoLantern, 385, 560, 120), answer('水中捞月', bowlMoon, 620, 130, 200),
        answer('兔子壶', rabbitPot, 90, -80, 190), answer('拳击蟹', boxer, -60, -560, 260), answer('跑鞋凳', runner, -400, -530, 190), answer('柚子帽', pomeloDog, 200, -540, 180),
      ],
    }),
  },
  sounds: ['开锁', '锁掉落'],
  lines: { 再睡五分钟: 'grandpa' },
});
