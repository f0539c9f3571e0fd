// biome-ignore-all format: tables and drawings
import {
  bin, books, boss, box, C, cabinet, clock, computer, desk, emoji as e, land, line, many, mix, nerd, officeChair, oval, pane, paper,
  picture, plant, printer, room, rug, shelf, sign, whiteboard, wok, word,
} from '#art/kit/index.ts';
import { answer, bundle, flat } from '#art/prefab/index.ts';
import { FindPicture } from '#script/view/FindPicture/FindPicture.ts';
import { findLevel, thing } from '#script/view/FindPicture/prefab.ts';

const bonus = mix(
  420, 300, oval(210, 166, 190, 126, C.oak), oval(210, 150, 190, 126, C.amber), oval(210, 146, 160, 100, C.butter),
  many(16, (i) => oval(210 + Math.cos(i * 2.4) * (60 + i * 6), 146 + Math.sin(i * 2.4) * (40 + i * 3), 8, 5, C.oak)), [word('年终奖', { size: 84, color: C.red }), 210, 150],
);
const slogan = (text: string, color: string) => sign(text, color, { stick: false });

export default bundle({
  prefabs: {
    'prefab/level': findLevel(FindPicture, 314, {
      place: room({ wall: '#bfe3f2', paper: 'checks', floor: 'carpet', ground: '#9aa7c7' }),
      picture: [
        flat(pane({ outside: land({ far: 'city', edge: 1300 }), cloth: null }), 330, 430, 460), flat(shelf(C.oak, 320), -10, 190, 330),
        flat(rug('#b7c3e3', C.navy, 900, 330), 0, -440, 1060),
        thing(nerd.as({ mood: 'cry' }), -470, 90, 210),
        flat(desk(C.oak, { busy: false }), -390, -70, 580), flat(desk(C.oak, { busy: false }), 160, -70, 480), flat(cabinet(C.steel, 420, 300, 2), 568, -80, 300),
        flat(officeChair(C.navy), -600, -370, 210), flat(officeChair(C.rose), 600, -370, 210),

        thing(slogan('今天不加班 明天加班', C.red), -400, 620, 480), thing(boss.as({ arms: ['hip', 'point'] }), -630, 320, 230),
        thing(clock(5, 55), 10, 560, 130), thing(books(150), 30, 258, 130), thing(e('potted-plant'), 125, 262, 90),
        thing(picture(e('sunrise-over-mountains')), 640, 330, 130), thing(e('tear-off-calendar'), 640, 530, 130, 6),
        thing(computer(), -290, 70, 190), thing(computer(), 40, 70, 190), thing(e('telephone'), 180, 36, 90), thing(printer(), 570, 100, 210),
        thing(e('hot-beverage'), -170, 26, 70), thing(paper('辞职信', 150, 190), -190, -170, 90, 8),
        thing(bin(), -390, -290, 120), thing(plant(), 440, -525, 190), thing(box(), 620, -590, 180), thing(e('backpack'), -630, -590, 130),

        answer('画饼', whiteboard(bonus), -320, 400, 430),
        answer('加鸡腿', mix(200, 250, [e('poultry-leg'), 104, 66, 140, -30], [e('trophy'), 100, 170, 150]), -104, 300, 140),
        answer('吃瓜', mix(220, 220, [e('cat-face'), 110, 90, 180], [e('watermelon'), 120, 170, 140, -20]), 300, 70, 180),
        answer('摸鱼', mix(240, 170, [e('fish'), 110, 106, 180], [e('palm-down-hand-light'), 130, 46, 130]), -610, 40, 180),
        answer('炒鱿鱼', mix(240, 230, [e('cooking'), 120, 140, 210], [e('squid'), 130, 96, 150, 20]), 560, 222, 190),
        answer('拍马屁', mix(330, 260, [e('horse'), 140, 140, 240], [e('palm-down-hand-light'), 270, 80, 120, 30]), -60, -320, 290),
        answer('甩锅', mix(360, 200, [wok(), 200, 110, 300, -16], line('M30 150q-20-30 0-60M66 180q-50-50-10-110', C.steel, 10)), 310, -310, 240),
        answer('卷王', mix(200, 250, [e('crown'), 92, 50, 120], [e('roll-of-paper'), 100, 160, 180]), -600, -300, 180),
        answer('放鸽子', mix(220, 220, [e('dove'), 110, 86, 190], [slogan('客户', C.blue), 110, 186, 140]), 600, -300, 190),
        answer('穿小鞋', mix(200, 230, [e('foot-light'), 104, 104, 190], [e('running-shoe'), 56, 186, 100]), -330, -550, 180),
        answer('背锅', mix(240, 210, [e('turtle'), 120, 130, 220], [e('pot-of-food'), 140, 66, 150]), -40, -545, 220),
        answer('打鸡血', mix(240, 220, [e('rooster'), 105, 110, 200], [e('syringe'), 186, 70, 110, 90]), 230, -555, 200),
      ],
    }),
  },
});
