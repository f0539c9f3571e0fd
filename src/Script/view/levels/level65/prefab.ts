// biome-ignore-all format: tables and drawings
import {
  art, C, cabinet, clock, cracks, doll, drawers, emoji as e, faceOf, granny, lanterns, line, many, mix, nightSky, oldChair, oval, type Part, pane, paper, paperWindow,
  path, plant, rect, room, roundTable, rug, scrollPainting, sfx, shelf, slipper, television, word,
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
const broke = mix(230, 230, [e('purse', { '#f92f60': C.wood }), 112, 146, 180], oval(112, 130, 62, 18, C.night), [e('crescent-moon'), 112, 70, 110, 10], [faceOf('sad'), 92, 88, 70], [e('fly'), 200, 60, 56, 20], [e('fly'), 34, 96, 44, -20, true]);
const crab = mix(280, 220, [e('crab'), 140, 136, 200], [e('bomb'), 50, 70, 100, -14], [e('bomb'), 232, 70, 100, 14, true], [faceOf('evil'), 140, 150, 80]);
const woodcutter = mix(390, 330, [drawers(C.oak), 276, 210, 210], [cracks(C.ink, 200), 250, 150, 130], [doll('man', { hair: 'topknot', wear: 'robe', colors: [C.jade, C.amber], arms: ['hip', 'grab'], holds: { right: 'axe' }, mood: 'shout' }), 110, 180, 250], [sfx('砍!'), 306, 50, 110]);
const goose = mix(300, 400, line('M146 306L112 362M206 306L236 350', C.orange, 13), oval(176, 268, 96, 62, C.white) + path('M250 240Q300 220 288 270Q270 300 240 290', C.white) + line('M110 262Q60 220 108 170T84 66', C.white, 40) + oval(86, 56, 38, 32, C.white), path('M54 48L8 62L52 76z', C.orange) + oval(76, 48, 7, 8, C.ink) + path('M130 254Q190 210 246 262Q190 310 130 254', '#dfe6f2') + line('M102 108h26M112 134h26M96 182h-26M84 208h-28', '#dfe6f2', 7),
  [e('running-shoe'), 96, 372, 80], [e('running-shoe'), 240, 364, 80, -24], [e('moon-cake'), 216, 130, 96], [e('dashing-away'), 268, 190, 50, 0, true]);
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
        [-660, -520, -380, 380, 520, 660].map((x) => flat(lanterns(1), x, 580, 140)),
        flat(shelf(C.walnut, 380), 0, 2, 400), flat(rug(C.amber, C.wine, 900, 300), 0, -480, 1250), flat(cabinet(C.wood, 460, 240), 500, -70, 430), flat(oldChair(), -560, -130, 260), flat(roundTable(C.walnut), -20, -290, 760),

        thing(scrollPainting(e('rabbit')), 430, 318, 110), thing(paper('八月\n十五'), 620, 360, 130, 4), thing(granny.as({ posture: 'sit' }), -560, -50, 240),
        thing(television(e('singer'), 300), 400, 130, 210), thing(e('red-envelope'), -190, -440, 80, 12), thing(e('yarn'), -420, -330, 100), thing(plant(), -660, -420, 170),
        thing(e('moon-cake'), -290, -150, 110), thing(e('moon-cake'), -120, -160, 150), thing(e('grapes'), 230, -130, 120, 8), thing(e('teacup-without-handle'), 0, -190, 66), thing(e('teacup-without-handle'), 150, -196, 66),
        thing(e('melon'), 430, -330, 110), thing(slipper(C.rose), -640, -600, 60, -14), thing(slipper(C.rose), -570, -600, 60, 10), thing(e('chestnut'), 270, -370, 70), thing(e('chestnut'), 330, -400, 70, 20), thing(e('folding-hand-fan'), 70, -400, 110, -10),

        answer('钥匙', e('old-key'), -100, -95, 130),
        pic('窗户', paperWindow(C.walnut, null, 300, 290), 0, 363, 420), pic('锁', e('locked'), 0, 340, 120),
        answer('月亮', sleepyMoon, 0, 368, 300, { hidden: true }),
        pic('礼盒', gift(false), 440, -560, 240, {}, [pic('打开', gift(true), 0, 0, 240, { hidden: true })]), answer('五人月饼', fiveNuts, 440, -530, 240, { hidden: true }),
        answer('十三点', thirteen, -480, 350, 200), answer('水中捞月', bowlMoon, 620, 130, 200),
        answer('月光族', broke, 80, -90, 170), answer('大炸蟹', crab, -60, -560, 230), answer('吴刚砍柜', woodcutter, -390, -520, 270), answer('长鹅奔月', goose, 615, -325, 205), answer('柚子帽', pomeloDog, 200, -540, 180),
      ],
    }),
  },
  sounds: ['开锁', '锁掉落'],
  lines: { 再睡五分钟: 'grandpa' },
});
