/*
 * Lays out the quarrel in the living room, with the closing scene and the close-up of the beating
 * waiting hidden in the same tree. Both women come from one helper that mirrors its three blow
 * frames by the sign of x. Speaking times are gathered in one table, with those of the present
 * lines taken from presents so that they are written only once, and limitSeconds joins that table
 * to the lines. The key with a trailing space is deliberate: it keeps the mother's line apart from
 * the wife's identical one, so both tables must spell it alike.
 */
import { type Art, C, duster, emoji, type Puppet } from '#art/kit/index.ts';
import { actor, bundle, limitSeconds, node, overlay, pic, text, use } from '#art/prefab/index.ts';
import { TouchBlocker } from '#engine';
import { background } from '#script/view/base/prefab.ts';
import { storyLevel } from '#script/view/kinds/StoryScene/prefab.ts';
import { lines, presents } from './data.ts';
import * as d from './drawings.ts';
import { Level_321 } from './script.ts';

const hidden = { hidden: true };
/**
 * Used for the room behind the quarrel and again in 场景2, so the two backdrops get the same
 * density.
 */
const backdrop = { density: 0.65 } as const;

/** How long there is for the lines that something follows. */
const seconds = {
  ...Object.fromEntries(
    Object.values(presents).flatMap((gift) => Object.values(gift).map(([, , , time, line]) => [line, time])),
  ),
  '怪你！': 1,
  '都怪你！': 1,
  '小孩考成这样，都是你惯的！': 2,
  '小孩考成这样，你怎么管的？': 2,
  '怎么办，怎么办。': 2,
  '这瓜真香！': 1.5,
  '钱都花到这上面了？不知道孩子读书用啊？': 2.5,
  '老是买这些骗人的东西，真当钱好赚啊？': 2.5,
  '你知道这多少钱买的嘛？说丢就丢？': 2.5,
  '孩子还小，他懂什么？': 2,
  '孩子还小，他懂什么？ ': 2,
  '我是阳老师，来家访，有人嘛？': 2.5,
};

/** Her doll, and the three frames of a blow towards the man. */
const woman = (name: string, acts: Puppet, armed: Art, x: number) =>
  // What shows above her hair is not hers.
  node(name, { at: [x, -150], size: [360, 770] }, [
    actor('人', acts, 0, 40, 850),
    [-14, 10, 30].map((lean, i) =>
      pic(`打${i + 1}`, armed, -Math.sign(x) * lean * 5, 40, 570, {
        angle: Math.sign(x) * lean,
        flip: x > 0,
        hidden: true,
        density: 0.6,
      }),
    ),
  ]);

/**
 * Names repeat, so the path matters: 人 exists under each family member, and 游戏机 is both the loose
 * prop and the hidden one inside 垃圾桶. 场景2 carries a TouchBlocker to keep touches from the props
 * beneath it, and 特写 sits above at z 2000. As a trace of the blow frames, 打1 for the wife at -390
 * is shifted by -70 and turned by 14, while for the mother at 330 it is shifted by 70, turned by
 * -14 and flipped.
 */
export default bundle({
  prefabs: {
    'prefab/level': storyLevel(Level_321, {
      width: d.WIDE,
      height: d.HIGH,
      scene: [
        background('客厅', d.livingRoom, undefined, backdrop),
        pic('门', d.frontDoor, 365, 510, 400, {}, [pic('咚', d.knock, -60, 280, 300, hidden)]),
        pic('包包', d.handbag, -455, 680, 210),
        pic('保健品', d.tonic, -240, 685, 190),
        pic('试卷', d.droppedPaper, 110, -690, undefined, { look: 'bare' }),
        woman('老婆', d.wifeActs, d.armed(d.wife, 'pan'), -390),
        woman('老妈', d.motherActs, d.armed(d.mother, 'slipper'), 330),
        node('男人', { at: [-30, -150], size: [320, 700] }, [actor('人', d.husbandActs, 0, 0, 700)]),
        pic('鸡毛掸子', duster(), 495, -590, 130, { turn: 10 }),
        pic('花瓶', d.vase, 475, -780, 170, { look: 'paper' }),
        node('垃圾桶', { at: [-465, -700], size: [220, 300] }, [
          pic('游戏机', d.gamepad, 0, 130, 220, { hidden: true, turn: 60 }),
          pic('桶', d.basket, 0, 0, 205, { look: 'paper' }),
        ]),
        node('小孩', { at: [-200, -880], size: [340, 600] }, [
          actor('人', d.boyActs, 0, 0, 620),
          actor('jmdz', d.dusterActs, 250, 60, 400, hidden),
        ]),
        pic('游戏机', d.gamepad, -460, -1080, 205, { turn: -10 }),
        pic('美容卡', d.beautyCard, 60, -950, 200, { turn: -6 }),
        pic('红包', d.envelope, 265, -935, 190),
        pic('大饼', d.flatbread, 465, -1000, 205),
        node('场景2', { size: [d.WIDE, d.HIGH], hidden: true, density: 0.7, components: [use(TouchBlocker)] }, [
          background('客厅', d.livingRoom, undefined, backdrop),
          pic('门', d.openDoor, 365, 510, 400, { look: 'paper' }),
          pic('老师', d.teacher, 300, 300, 480),
          pic('男人', d.relieved, -500, 130, 420),
          pic('老婆', d.fondWife, -270, -280, 560),
          pic('老妈', d.fondMother, 90, -280, 560),
          pic('心', emoji('two-hearts'), -90, 220, 220),
          pic('小孩', d.doomed, 480, -470, 440),
          pic('字', d.moral, 0, -930, 1240, { look: 'bare' }),
          text(
            '继续',
            '点一下继续',
            0,
            -1200,
            { size: 44, color: C.white, outline: [5, C.ink] },
            { hidden: true, scale: 2 },
          ),
        ]),
        node('特写', { hidden: true, z: 2000 }, [
          overlay('暗', C.night, { hidden: false, opacity: 200, scale: 10 }), // dark all over while the page still grows
          pic('挨打', d.flattened, 0, 200, 1300, { look: 'bare', density: 0.6 }),
          pic('玻璃', d.shards, 0, 200, 1500, { look: 'bare', density: 0.5, hidden: true }),
        ]),
      ],
    }),
  },
  lines: limitSeconds(lines, seconds),
  sounds: ['敲门', '敲门声', '老妈打人', '老婆打人', '碎玻璃'],
  cover: d.cover,
  answer: d.answer,
});
