// biome-ignore-all format: tables and drawings
import {art, bamboo, bench, bubble, C, dark, doll, emoji as e, faceOf, fence, fit, hut, jar, land, light, line, manor, many, mix, oval, path, rect, sign, smoke, taoist, vat, word,
} from '#art/kit/index.ts';
import { answer, bundle, flat, node, pic } from '#art/prefab/index.ts';
import { findLevel, headed, thing } from '#script/view/FindPicture/prefab.ts';
import { Level_95 } from './script.ts';

const says = (text: string, tail: 'left' | 'right' = 'left') => mix(250, 160, [bubble(tail, 240, 110), 125, 80], fit(word(text, { size: 60 }), 125, 58, 200, 70));

const lad = doll('man', { hair: 'crew', build: 'slim', wear: 'jacket', colors: [C.rose, C.yellow, C.ink], arms: ['wave', 'cheer'], mood: 'smug' });
const spirited = lad.as({ hair: 'spiky', hairColor: '#ff5fa2', on: ['sunglasses', 'earrings'], mood: 'happy' });
const hat = art(260, 130, path('M4 112Q70 84 122 8Q130-2 138 8Q190 84 256 112Q130 146 4 112', C.amber) + line('M130 10L60 116M130 10L104 124M130 10L156 124M130 10L200 116', dark(0.16), 5) + path('M90 62Q130 78 170 62L182 76Q130 96 78 76z', C.walnut) + line('M60 92Q100 60 118 28', light(0.5), 7));

const flatterer = mix(230, 230, [smoke('#cfe37a', 4), 112, 120, 210], [faceOf('love'), 114, 118, 120], [e('thumbs-up-light'), 42, 166, 76, -10, true], [e('thumbs-up-light'), 190, 166, 76, 10]);
const drama = mix(340, 420, [doll('woman', { hair: 'cloud', hat: 'phoenix', wear: 'hanfu', colors: [C.rose, C.amber], on: ['rouge'], arms: ['head', 'reach'], mood: 'sob', posture: 'kneel' }), 150, 230, 300], [e('performing-arts'), 270, 350, 120]);
const disc = (mood: 'shout' | 'angry') => mix(130, 130, oval(65, 65, 64, 64, C.navy), oval(65, 65, 52, 52, C.steel), [faceOf(mood), 65, 70, 96]);
const quarrel = mix(360, 260, line('M20 190H340', C.silver, 16), [disc('shout'), 84, 190], [disc('angry'), 276, 190], [says('不对!'), 90, 66, 160], [says('你才不对!', 'right'), 262, 60, 180]);
const sour = mix(220, 220, [e('lemon'), 110, 116, 200], [faceOf('wronged'), 112, 124, 110], [e('sweat-droplets'), 190, 44, 56]);
const msg = mix(170, 250, line('M54 220v26M116 220v26M24 150L4 120M146 150l22-28', C.ink, 9), rect(24, 60, 122, 166, C.white, 20) + rect(24, 160, 122, 66, C.red, 20) + rect(24, 160, 122, 30, C.red) + path('M34 64Q36 14 85 14T136 64z', C.red) + many(3, (i) => oval(64 + i * 21, 38, 5, 5, C.white)), [faceOf('cheeky'), 85, 112, 100], [word('味', { size: 52, color: C.white }), 85, 192]);
const drunk = mix(230, 270, line('M86 240v24M146 240v24M30 160Q0 150 6 116M200 160Q230 160 224 190', C.ink, 10), [jar('', '#c2684c'), 115, 130, 200], [faceOf('drunk'), 115, 150, 130], [word('酒', { size: 44, color: C.amber }), 115, 214], [e('bubbles'), 200, 50, 66]);
const soap = mix(190, 260, [e('lotion-bottle', { '#fbb8ab': '#c5ef7f', '#ff8687': C.leaf, '#f8312f': C.green }), 95, 134, 240], [faceOf('proud'), 95, 176, 84], [e('bubbles'), 40, 62, 80], [e('sparkles'), 156, 70, 56]);
const bones = headed(doll('woman', { wear: 'hanfu', colors: [C.white, C.violet, C.violet], arms: ['hip', 'wave'] }), e('skull'), 150, [e('hibiscus'), 206, 84, 60], [e('kiss-mark'), 152, 186, 34]);
const spider = mix(220, 420, line('M110 0V250', C.white, 5), [e('spider', { '#635994': '#b39ae0' }), 110, 310, 210], [faceOf('kiss'), 110, 322, 92], [e('ribbon'), 110, 250, 70]);
const fox = mix(220, 220, [e('fox'), 110, 110, 200], [e('kiss-mark'), 110, 168, 46], [e('rose'), 178, 40, 66, 30], line('M64 92l-16-12M78 86l-8-14M156 92l16-12M142 86l8-14', C.ink, 6));
const ape = taoist.as({ build: 'teen' });
const copycat = headed(ape, e('monkey-face'), 150, [ape.part('over'), ape.w / 2, ape.h / 2 + 18]);

export default bundle({
  prefabs: {
    'prefab/level': findLevel(Level_95, 95, {
      margin: 40,
      place: land({ far: 'mountains', floor: 'earth', ground: '#d9bd8a', edge: 760 }),
      picture: [
        flat(bamboo(), 20, 210, 250), flat(bamboo(), -140, 200, 230), flat(hut(), -470, 130, 500), flat(manor('村委会'), 390, 140, 660), flat(fence(C.oak, 420), -30, -20, 380),

        thing(sign('本村不许成精', C.red), -190, 130, 250), thing(taoist, -410, -190, 220), thing(spirited.as(lad.look), 90, -190, 230),
        thing(bench(), -620, -190, 200), thing(vat(), 670, -130, 150), thing(e('rooster'), -560, -370, 110), thing(e('baby-chick'), -470, -390, 60), thing(e('baby-chick'), -410, -410, 60, 0, true),
        thing(e('basket'), 240, -240, 100), thing(e('ear-of-corn'), 236, -180, 70, 20), thing(e('broom'), -670, 10, 110), thing(e('kite'), 130, 560, 130), thing(e('cat'), 250, 400, 110), thing(e('leafy-green'), -90, -390, 80), thing(e('leafy-green'), -20, -420, 80), thing(e('wood'), -650, -60, 90),

        node('马屁', { at: [470, -330], size: [240, 280] }, [
          node('后面', { at: [30, 20] }, [pic('屁', smoke('#cfe37a', 2), -90, 0, 90), pic('马', e('horse'), -100, -10, 330)]),
        ]),
        answer('马屁精', flatterer, 625, -310, 180, { hidden: true }), answer('精神小伙', spirited, 90, -190, 230, { hidden: true }), pic('帽子', hat, 90, -60, 220),
        answer('蜘蛛精', spider, -200, 530, 180), answer('狐狸精', fox, 600, 420, 170), answer('白骨精', bones, 390, 10, 180), answer('柠檬精', sour, 20, 70, 160), answer('学人精', copycat, -210, -220, 210),
        answer('酒精', drunk, -640, -555, 170), answer('洗洁精', soap, -450, -555, 150), answer('戏精', drama, -230, -520, 230), answer('味精', msg, 290, -560, 140), answer('杠精', quarrel, 550, -575, 280),
      ],
    }),
  },
  sounds: ['pi'],
  lines: { '你才不对!': 'woman' },
});
