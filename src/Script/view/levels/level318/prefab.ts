/*
 * Draws the whole level as data: six scenes at half scale, the choices and close-ups above them,
 * the news cards, the spoken lines, the sounds and the solution. The script finds nodes by the
 * names and paths given here, such as 木板 or 后视镜/表情1, so a name changed here has to change there
 * too. Each set of clues is described once by `clues`, whose result is split three ways: nodes go
 * into a scene, pictures into the bundle and cards into the solution. What the story reveals later
 * starts hidden or at zero opacity, and the script brings it out.
 */
import { type Art, C, card, dice, flip, word } from '#art/kit/index.ts';
import { bundle, type NodeSpec, node, overlay, pic, text, use } from '#art/prefab/index.ts';
import { Mask, Sprite } from '#engine';
import { Wobble } from '#script/control/widgets/motion/Wobble.ts';
import { band } from '#script/view/kinds/DialogueClue/drawings.ts';
import {
  beating,
  clues,
  dialogueLevel,
  either,
  figure,
  goOn,
  meanwhile,
  ringed,
  type Standing,
  scene,
  solution,
  still,
  voiced,
} from '#script/view/kinds/DialogueClue/prefab.ts';
import { FORECAST, inCabin, NOTICE, onHusband, onParents, PLANK, voices } from './data.ts';
import * as draw from './drawings.ts';
import { Level_318 } from './script.ts';
import { Flicker, Rainfall } from './weather.ts';

const SCALE = 0.5;
const bare = { look: 'bare' } as const;
/** One picture of the boat, or of its side, serves in all sizes. */
const boat = (name: '船' | '船舷', x: number, y: number, width: number) =>
  pic(name, name === '船' ? draw.boat : draw.bow, x, y, undefined, { ...bare, scale: width / draw.boat.w });
/**
 * Rocks a whole group as one. Whatever belongs to the boat or the plank has to be inside the node
 * that takes this, or it would slide against it.
 */
const afloat = (rise: number, turn = 0) => ({ components: [use(Wobble, { turn, rise, seconds: 2.4 })] });

/**
 * The drops are strewn over a box centred on the node, because `Rainfall` wraps them at half the
 * node's width and height. In the cabin window, 290 wide, a drop that reaches x = -146 comes in
 * again at 144. The `size` must therefore be the area the drops were strewn over. `drops` is both
 * their number and the start of the dice.
 */
function rain(name: string, w: number, h: number, drops: number, hidden = false): NodeSpec {
  const roll = dice(drops);
  const streaks = Array.from({ length: drops }, () =>
    pic('雨', draw.raindrop, (roll() - 0.5) * w, (roll() - 0.5) * h, 200, { ...bare, density: 0.8 }),
  );
  return node(name, { size: [w, h], hidden, components: [use(Mask), use(Rainfall)] }, streaks);
}
/**
 * Stays hidden until `flash` in the script switches it on for a while. Scenes 3 and 4 each have
 * one under the same name, so `flash` works in both. `Flicker` drives the opacity of the group,
 * and the white sheet keeps its own faint 50 beneath that.
 */
const lightning = (x: number, y: number, width: number) =>
  node('闪电特效', { hidden: true, components: [use(Flicker)] }, [
    overlay('白', C.white, { hidden: false, opacity: 50 }),
    pic('闪电', draw.bolts, x, y, width, { ...bare, density: 0.5 }),
  ]);

/**
 * `begin` shows these by index at fixed times, so another sentence needs another entry in its
 * timeline. They stand 84 apart, at -160, -244, -328 and -412, and the last is larger and pink.
 */
const opening = [
  '结婚一周年，老公租了艘游艇',
  '带上我和爸妈，一起出海',
  '出发的时候，是四个人',
  '回来的，却只有一个……',
];
/**
 * The two ships lie exactly over each other, in the same place, width and turn, so that one can
 * fade into the other. The grey one is transparent and not hidden, since `begin` works on its
 * opacity alone.
 */
const intro = scene(1, SCALE, { ...draw.search, density: 0.75 }, [
  node('背景', {}, [
    pic('邮轮1', draw.snapshot, 0, 190, 640, { turn: -3, ...bare, density: 1 }),
    pic('邮轮1黑白', draw.snapshot, 0, 190, 640, {
      ...bare,
      turn: -3,
      density: 1,
      color: '#ebebeb',
      opacity: 0,
      components: [use(Sprite, { grey: true })],
    }),
    node(
      'Label',
      {},
      opening.map((words, i) =>
        text(
          `${i + 1}`,
          words,
          0,
          -160 - i * 84,
          { size: i < 3 ? 48 : 60, color: i < 3 ? C.white : C.pink },
          { hidden: true },
        ),
      ),
    ),
  ]),
  goOn('点一下继续', -540, { hidden: true }),
]);

/**
 * The hull comes first and the bow last, with the family between them, so that they sit in the
 * boat and not on it. Hull and bow must have the same place and width to fit together.
 */
const invitation = scene(2, SCALE, draw.fineDay, [
  node('冲锋舟', afloat(7, 1), [
    boat('船', 0, -190, 720),
    pic('妈', draw.mum.as({ mood: 'happy', posture: 'sit', arms: ['wave', 'lap'] }), -208, -62, 345),
    pic(
      '爸',
      draw.dad.as({ mood: 'suspicious', posture: 'sit', arms: ['cross', 'cross'], facing: 'right' }),
      -34,
      -72,
      345,
    ),
    node('老公', {}, [
      figure([draw.groom.as({ arms: ['behind', 'wave'] }), 175, -290, 1.35], {
        daiji_01: { does: 'idle', mood: 'smug' },
        daiji_01说话: { does: 'talk', mood: 'happy' },
      }),
    ]),
    boat('船舷', 0, -190, 720),
  ]),
]);

/**
 * The drawings listed second make up the background behind the clues, and the boxes are x, y,
 * width and height. In that list y counts downwards, in the boxes and in the scene upwards: the
 * television is listed at -305 and stands at 305. Move one and the other has to follow with its
 * sign turned.
 */
const cabinClues = clues(
  inCabin,
  [
    [draw.cabin, 0, 0],
    [draw.television, 215, -305],
    [draw.forecast, 215, -318],
  ],
  {
    手机: [-262, -48, 110, 130],
    手表: [-14, -274, 140, 110],
    钓鱼竿: [310, -10, 120, 380],
    纸团: [178, -356, 120, 110],
    电视: [215, 305, 280, 200],
  },
);
/**
 * The television from `clues` is left out, and a picture of the same name, place and size takes
 * its place. It carries the lit screen as a child, so the forecast goes along when the set is
 * dragged. The rain in the window waits, hidden, until the forecast is over.
 */
const cabin = scene(3, SCALE, draw.cabin, [
  node('抠出来的海', { at: [draw.WINDOW.x, draw.WINDOW.y] }, [
    pic('海', draw.seaView, 0, 0, undefined, { ...bare, density: 1.1 }),
    rain('暴雨特效', 290, 236, 6, true),
  ]),
  pic('我', draw.wife.as({ posture: 'sit', mood: 'thinking', arms: ['lap', 'chin'] }), -100, 24, 300),
  cabinClues.nodes.filter(({ name }) => name !== '电视'),
  lightning(draw.WINDOW.x, draw.WINDOW.y + 10, 150),
  pic('电视', draw.television, 215, 305, 280, { look: 'paper' }, [
    pic('电视开', draw.forecast, 0, 13, 256, { ...bare, hidden: true }),
    ringed(280, 200),
  ]),
]);

/**
 * Drawing, x, ground and size of each person, used both for the figure in the scene and for the
 * still picture behind the clues. Sharing them keeps the two from drifting apart.
 */
const survivor: Standing = [draw.soaked, 205, -130, 1.5];
const father: Standing = [draw.lateDad, -70, -352, 1.15];
const mother: Standing = [draw.lateMum, 100, -352, 1.15];
/**
 * The parents are searched only after the plank has come to `PLANK.near`, while their places are
 * given relative to the plank. The clues lie outside the plank's node, so the shift has to be
 * added: the father's -70 becomes -70 + `PLANK.near`.
 */
const adrift = ([who, x, ground, size]: Standing): Standing => [who, x + PLANK.near, ground, size];
/**
 * Boat and man are listed as they stand in the storm scene, the boat at 130 and 500 wide in both.
 * The boat's y is 112 here and -112 there.
 */
const husbandClues = clues(onHusband, [[draw.storm, 0, 0], [draw.boat, 130, 112, 500], still(survivor)], {
  抓痕: [88, 92, 100, 100],
  头发: [205, 406, 200, 110],
  眼镜1: [205, 284, 180, 90],
  衣服: [200, 84, 110, 120],
  光脚: [205, -92, 170, 90],
});
/**
 * Each parent gives two entries, first the legs and then the body, with the mother before the
 * father as in the scene. All x values here count from the scene and not from the plank, which is
 * why the plank itself is at -100 and not at 15.
 */
const parentClues = clues(
  onParents,
  [
    band('#4f78ad'),
    [draw.plank, -100, 350],
    ...[mother, father]
      .map(adrift)
      .flatMap((one) => [[draw.fadingLegs, one[1], 292, 126], still(one)] as [Art, number, number, number][]),
  ],
  {
    父母脚: [-100, -312, 300, 90, -15],
    脸色: [-100, -30, 330, 150, -15],
    手臂: [88, -160, 100, 110],
    眼镜2: [-306, -112, 130, 110],
    肚子: [-94, -206, 290, 104, -15],
  },
);
/**
 * The plank waits hidden at `PLANK.away` until `driftIn` fetches it. The father is a figure with a
 * talking pose because he speaks; the mother has no line and is a plain picture. The legs pulse
 * between opacity 255 and 60 in 1.8 seconds, about 157 halfway. Both groups of clues stand outside
 * the rocking nodes, so their boxes keep still under the finger.
 */
const storm = scene(4, SCALE, draw.storm, [
  lightning(-190, 380, 380),
  node('冲锋舟', afloat(6), [
    boat('船', 130, -112, 500),
    node('老公', {}, [figure(survivor, { daiji_02: 'idle', daiji_02说话: 'talk' })]),
  ]),
  node('木板', { at: [PLANK.away, 0], hidden: true, ...afloat(5) }, [
    pic('板', draw.plank, 15, -350, 440, bare),
    [mother, father].map(([, x]) =>
      pic('腿', draw.fadingLegs, x, -292, 126, { ...bare, components: [use(Flicker, { seconds: 1.8, least: 60 })] }),
    ),
    pic('妈', draw.lateMum, 100, -93, 345),
    node('爸', {}, [figure(father, { daiji: 'idle', daiji说话: { does: 'talk', mood: 'angry' } })]),
  ]),
  rain('雨', 940, 2030, 22),
  node('prop1', {}, husbandClues.nodes),
  node('prop2', {}, parentClues.nodes),
]);

/**
 * The script lets him speak by the path 冲锋舟/动作3/他, so the nesting counts as well as the names. As
 * in the invitation, the bow comes after him and shares the hull's place and width.
 */
const murder = scene(5, SCALE, { ...draw.redStorm, density: 0.66 }, [
  node('冲锋舟', afloat(8, 1), [
    boat('船', 0, -480, 931),
    node('动作3', {}, [
      pic(
        '他',
        draw.soaked.as({
          mood: 'evil',
          arms: ['give', 'grab'],
          holds: { left: [flip(draw.policies), 124, 14, 0.5, 0.8] },
        }),
        60,
        -40,
        690,
        { density: 0.85 },
      ),
    ]),
    boat('船舷', 0, -480, 931),
  ]),
  rain('雨', 940, 2030, 22),
]);

/**
 * Both faces fill the same mirror. The grim one is seen first, and `startScene6` swaps them by
 * switching one on and the other off, then fades the smile away.
 */
const farewell = scene(6, SCALE, draw.dawn, [
  pic('我', draw.atHelm, -40, -400, undefined, { look: 'paper', density: 1.1 }),
  pic('后视镜', draw.mirror, 0, 330, 490, { ...bare, density: 1.4 }, [
    pic('表情1', draw.smiling, 0, 0, 460, { ...bare, hidden: true }),
    pic('表情2', draw.grim, 0, 0, 460, bare),
  ]),
]);

/** Unless the picture has been moved, each covers the clue that opens the other. */
const closeUp = (name: string, what: Art) =>
  node(name, { size: [what.w, what.h], at: [0, -30], hidden: true }, [
    pic('图', what, 0, 0, undefined, { look: 'paper', density: 1 }),
    text(
      '继续',
      '点一下收好',
      0,
      44 - what.h / 2,
      { size: 28, font: 'text', color: C.walnut },
      { components: [beating] },
    ),
  ]);
/**
 * A front page that stays hidden until the script presents it by `name`. `next` words the hint at
 * the bottom: start again after a lost ending, go on after the good one. The headline must fit
 * into 600 by 80.
 */
const news = (name: string, headline: string, picture: Art, report: string, next: string) =>
  pic(name, card(), 0, 0, undefined, { size: [660, 880], color: '#f1ead8', look: 'paper', hidden: true }, [
    text('报头', '本市新闻', 0, 380, { size: 44, color: C.walnut }),
    text('标题', headline, 0, 296, { size: 60, color: C.wine, fit: [600, 80] }),
    pic('照片', picture, 0, 60, 580, { ...bare, density: 0.9 }),
    text('正文', report, 0, -272, { size: 36, font: 'text' }),
    goOn(next, -510),
  ]);

/**
 * Lettering for the first and last steps of the solution; the buttons that are played with come
 * from `either`.
 */
const button = (words: string, color: string) => word(words, { size: 120, color });

/**
 * The labels given to `either` are the very keys that the script hands to `offer`, and the names
 * of close-ups and news cards are the ones it presents. Where two sets of pictures had the same
 * key, the later would replace the earlier, so keep clue names distinct, as with 眼镜1 and 眼镜2. The
 * two announcements follow the voiced lines in `lines` because a speaker reads them, not one of
 * the family.
 */
export default bundle({
  severalScenes: true,
  prefabs: {
    'prefab/level': dialogueLevel(Level_318, {
      scenes: [intro, invitation, cabin, storm, murder, farewell],
      sets: [inCabin, onHusband, onParents],
      above: [
        either('ChooseBtn1', '去', '不去'),
        either('ChooseBtn2', '相信爸妈', '相信老公'),
        closeUp('手机特写', draw.messages),
        closeUp('照片特写', draw.crumpled),
      ],
      cards: [
        meanwhile('一天前'),
        news(
          '经过多日搜索',
          '四人出海，一人生还',
          draw.soleSurvivor,
          '经过多日搜索，\n救援队只找到了女婿一人。\n他哭得十分伤心，\n身上有一股洋葱味。',
          '点一下重来',
        ),
        news(
          '本市新闻报道1',
          '一家三口不幸遇难',
          draw.heir,
          '唯一生还的女婿，\n次日便领走了三份保险金。\n他对记者说：\n“还是老婆最相信我。”',
          '点一下重来',
        ),
        news(
          '本市新闻报道2',
          '女子获救，丈夫落网',
          draw.pushedHome,
          '其父母在暴雨前就已遇害。\n奇怪的是，游艇早已没油，\n却连夜逆风回到了岸边。\n船尾，留着两双手印。',
          '点一下继续',
        ),
      ],
    }),
  },
  pictures: { ...cabinClues.pictures, ...husbandClues.pictures, ...parentClues.pictures },
  lines: {
    ...voiced(voices, { 我: 'woman', 爸: 'grandpa', 老公: 'man' }),
    [FORECAST]: ['speaker', FORECAST, 2],
    [NOTICE]: ['speaker', '海面即将发生暴雨，严禁出海', 2.5], // the whole takes four seconds
  },
  sounds: [['bgm', '夜半'], '道具被找到成功反馈', '暴雨音效', '狂风音效', '闪电音效', '尖叫', '落水'],
  cover: draw.cover,
  answer: solution(
    ['老公约你钓鱼\n选“不去”', button('不去', C.blue)],
    ['船舱里找五处\n手机和照片要再点一下', ...cabinClues.cards],
    ['老公身上找五处', ...husbandClues.cards],
    ['爸妈身上找五处', ...parentClues.cards],
    ['选“相信爸妈”\n最后点一下屏幕', button('相信\n爸妈', C.orange)],
  ),
});
