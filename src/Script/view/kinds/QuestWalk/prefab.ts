import { C, card, type Doll, type Look, panel, button as pill, puppet, tape } from '#art/kit/index.ts';
import {
  type Art,
  actor,
  button,
  type Child,
  type Drawn,
  drawn,
  jsonFile,
  type NodeSpec,
  node,
  pic,
  ref,
  richText,
  text,
  use,
  type Values,
} from '#art/prefab/index.ts';
import { Button, Label, Layout, RichText, Sprite } from '#engine';
import { fill } from '#script/control/widgets/parts/prefab.ts';
import { SafeWidget } from '#script/control/widgets/parts/SafeWidget.ts';
import { TesselButton } from '#script/control/widgets/TesselButton.ts';
import type { Remarks } from '#script/view/base/Commentator.ts';
import { background, commentator, commented, levelRoot, person, tapHere } from '#script/view/base/prefab.ts';
import { TALK } from '#script/view/base/Speech.ts';
import { type ChoseQuestData, incantation, lastWords, type QuestFile } from './ChoseQuestData.ts';
import { balloon, rounded } from './drawings.ts';
import type { Level_62 } from './Level_62.ts';
import type { QuestLevel } from './QuestLevel.ts';
import type { QuestWalk } from './QuestWalk.ts';
import { scoreLines, type Titles, titleLines } from './report.ts';

type Size = readonly [width: number, height: number];

// ---- The question view

/** How a question is shown. */
export interface QuestLook {
  /** Where the middle of the question and of its answers lies. */
  quest?: number;
  answers?: number;
  /** Gives the question a balloon, whose tail ends at this x. */
  tail?: number;
  /** What the answers stand on, and how large that is for words and for a picture. */
  cards?: { art?: Art; words?: Size; picture?: Size; named?: boolean };
  /** In place of the plain picture of a question. */
  imageNode?: NodeSpec;
  /** Where the questions are counted, if they are. */
  progress?: readonly [x: number, y: number];
}

/** The question, its pictures and its answers. */
export function questView(look: QuestLook): NodeSpec[] {
  const { quest = 422, answers = -320, tail, cards = {}, imageNode, progress } = look;
  const { art = card(), words = [276, 120], picture = [196, 236], named = true } = cards;
  return [
    node('问题', { at: [0, quest] }, [
      tail !== undefined && pic('泡', balloon(tail), 0, -18, 690),
      text('questLabel', '', 0, 0, { size: 42, font: 'text', fit: [640, 120] }),
      progress &&
        pic('题号', pill(C.navy, 170, 62), progress[0], progress[1] - quest, 170, {}, [
          text('progressLabel', '', 0, -3, { size: 34, font: 'text', color: C.white }),
        ]),
    ]),
    node('imageFather', { at: [0, -216], scale: 0.9, components: [use(Layout, { fit: true, gapX: 24 })] }),
    node('answerFather', { components: [use(Layout, { kind: 'grid', fit: true, top: -2 * answers })] }),
    imageNode ?? node('imageNode', { hidden: true, components: [use(Sprite)] }),
    node('answerItem', { hidden: true, components: [use(Button), use(TesselButton)] }, [
      pic('话', art, 0, 0, undefined, { size: words }, [
        text('answerLabel', '', 0, 0, { size: 42, fit: [words[0] - 28, words[1] - 20] }),
      ]),
      pic('图', art, 0, 0, undefined, { size: picture }, [
        node('answerImg', { at: [0, named ? 28 : 0], components: [use(Sprite)] }),
        text('imgLabel', '', 0, 34 - picture[1] / 2, { size: 36, color: C.walnut, fit: [picture[0] - 20, 50] }),
      ]),
    ]),
  ];
}

/** Hands that view and the questions to the level's component. */
export const questValues = (file: QuestFile, { cards, progress }: QuestLook): Values<QuestLevel> => ({
  levelData: jsonFile('json/levelData', file, 'title'),
  questLabel: ref('questLabel', Label),
  answerFather: ref('answerFather'),
  answerItem: ref('answerItem'),
  imageFather: ref('imageFather'),
  imageNode: ref('imageNode'),
  pictureShowName: cards?.named ?? true,
  ...(progress && { progressLabel: ref('progressLabel', Label) }),
});

/** The `pictures` of the bundle, from what questions and answers show by name; each fits a square of that size. */
export const answerPictures = (pictures: Readonly<Record<string, Art>>, size = 140): Record<string, Drawn> =>
  Object.fromEntries(
    Object.entries(pictures).map(([name, art]) => [`img/${name}`, drawn(art, size * Math.min(1, art.w / art.h))]),
  );

// ---- Levels

interface Stall<L extends QuestLevel> extends QuestLook {
  quests: readonly ChoseQuestData[];
  imgName?: QuestFile['imgName'];
  /** Stands on the lower edge of the screen. */
  scene: readonly Child[];
  /** Whoever reads the questions out: a `commentator` of the `scene`. */
  teller?: NodeSpec;
  /** To be tapped first. */
  cover: readonly Child[];
  /** What shows in the end. */
  ending?: readonly Child[];
  /** What stands in the balloon then. */
  closing?: string;
  /** Whatever hangs below the title. */
  top?: readonly Child[];
  values?: Values<L>;
}

/** The prefab of a level whose questions begin when its cover is tapped. */
export function quizLevel<L extends QuestLevel>(type: new () => L, stall: Stall<L>): NodeSpec {
  const { quests, imgName, scene, teller, cover, ending, closing, top = [], values } = stall;
  const level = {
    ...questValues({ data: quests, ...(imgName && { imgName }) }, stall),
    ...commented(teller),
    startView: ref('startView'),
    ...values,
  };
  return levelRoot(
    [use(type, level as Values<L>)],
    [
      grounded('摊', [
        ...scene,
        ...questView(stall),
        ending && node('endView', { hidden: true }, [closing !== undefined && said('收场', closing, stall), ...ending]),
      ]),
      ...top,
      node('startView', { size: [750, 1334], components: [fill()] }, cover),
    ],
  );
}
const said = (name: string, words: string, { quest = 422, tail = 0 }: QuestLook): NodeSpec =>
  pic(name, balloon(tail), 0, quest - 18, 690, {}, [
    text('话', words, 0, 18, { size: 42, font: 'text', fit: [640, 120] }),
  ]);
const grounded = (name: string, children: readonly Child[]): NodeSpec =>
  node(name, { size: [750, 1334], components: [use(SafeWidget, { bottom: 0 })] }, children);

/** The prefab of a walk through questions. Its `ending` holds "cityLabel" and the `verdictButtons`. */
export function questLevel<L extends QuestWalk>(type: new () => L, walk: Stall<L>): NodeSpec {
  const ends: Values<QuestWalk> = {
    endView: ref('endView'),
    cityLabel: ref('cityLabel', Label),
    goodBtn: ref('goodBtn'),
    badBtn: ref('badBtn'),
  };
  return quizLevel(type, { ...walk, values: { ...ends, ...walk.values } as Values<L> });
}

interface Report {
  paper: Art;
  /** Of the frame around explanations. */
  color: string;
  titles?: Titles;
}
/** The prefab of a graded quiz. The report is typed on its `paper` of 660 x 600, below the upper 130. */
export function gradedLevel(
  type: new () => Level_62,
  { paper, color, titles, ...quiz }: Stall<Level_62> & Report,
): NodeSpec {
  const explanation = pic(
    '解说',
    panel(200, 200, C.paper, color),
    0,
    -564,
    undefined,
    { size: [716, 190], hidden: true },
    [
      text('trueAnswerLabel', '', -324, 6, { size: 32, font: 'text', align: 'left', fit: [490, 150] }),
      button('nextGameBtn', pill(C.red, 150, 100), 254, 4, 150, {
        label: '继续',
        labelLook: { size: 40 },
        components: [use(TesselButton)],
      }),
    ],
  );
  return quizLevel(type, {
    answers: -260,
    progress: [272, 280],
    ...quiz,
    scene: [...quiz.scene, explanation],
    ending: [
      pic('成绩单', paper, 0, -350, 660, { look: 'paper' }),
      richText('endLabel', '', 0, -180, { size: 46, align: 'center' }, { anchor: [0.5, 1] }),
    ],
    values: {
      trueAnswerLabel: ref('trueAnswerLabel', Label),
      nextGameBtn: ref('nextGameBtn'),
      endLabel: ref('endLabel', RichText),
      ...(titles && { titles }),
    },
  });
}

// ---- Their parts

/** A picture of 1100 x 1900 behind the teller. A place in it lies at x - 550, 1150 - y. */
export const backdrop = (art: Art): NodeSpec => background('背景', art, undefined, { at: [0, 200], density: 1.5 });
/** A picture 1100 wide before him, on which the answers lie. It ends where the backdrop does. */
export const foreground = (art: Art): NodeSpec =>
  pic('前景', art, 0, art.h / 2 - 750, undefined, { look: 'bare', density: 1.5 });

/** Somebody who asks from behind the foreground, and how he looks after a right and a wrong answer. */
export const asker = (who: Doll, x: number, remarks: Remarks, moods: Record<string, Partial<Look>> = {}): NodeSpec =>
  commentator(person('考官', who, x, -240, { size: 1.38, moods: { asking: {}, ...moods } }), remarks, {
    unwritten: true,
  });
/** The same for a creature that moves as a whole. */
export function askingCreature(who: Art, x: number, y: number, remarks: Remarks): NodeSpec {
  const clips = { asking: 'idle', [`asking${TALK}`]: 'talk', right: 'nod', wrong: 'refuse' } as const;
  return commentator(actor('考官', puppet(who, clips), x, y, who.h), remarks, { unwritten: true });
}

interface Invitation {
  /** What the asker calls out. */
  call: string;
  heading: string;
  /** Tells the player to tap. */
  prompt: string;
  picture: Art;
  color: string;
}
/** A `cover`: his call in the balloon, and a card where the answers will be. */
export const invitation = ({ call, heading, prompt, picture, color }: Invitation, look: QuestLook): NodeSpec[] => [
  grounded('帖子', [
    said('招呼', call, look),
    pic('帖', card(), 0, -388, undefined, { size: [640, 516], look: 'paper' }),
    pic('胶带', tape(color, 190, 52), 0, -132, 190, { look: 'paper' }),
    pic('帖图', picture, 0, -270, (170 * picture.w) / picture.h),
    text('标题', heading, 0, -430, { font: 'brush', size: 88, color, fit: [560, 120] }),
    text('点', prompt, 0, -544, { size: 40 }),
    tapHere(270, -590, 100),
  ]),
];

/** What the player can say to the city: "信不信", hidden, with "goodBtn" and "badBtn". */
export function verdictButtons(y: number, good: string, bad: string, tray?: Art): NodeSpec {
  const verdict = (name: string, label: string, x: number, color: string): NodeSpec =>
    button(name, rounded(color), x, 0, undefined, {
      size: [300, 104],
      label,
      labelLook: { size: 42 },
      components: [use(TesselButton)],
    });
  return node('信不信', { at: [0, y], hidden: true }, [
    tray && pic('托', tray, 0, 0, undefined, { size: [684, 124], look: 'bare' }),
    verdict('goodBtn', good, -170, C.red),
    verdict('badBtn', bad, 170, C.blue),
  ]);
}

/** The `ending` of a `Level_50`: typed in `ink` on a `page` of 660 x 540, below its upper 70. */
export const typedEnding = (page: Art, ink: string, city: string, good: string, bad: string): NodeSpec[] => [
  pic('纸', page, 0, -278, 660, { look: 'paper' }),
  text('咒语', '', 0, -82, { size: 37, font: 'text', color: ink, lineHeight: 49 }, { anchor: [0.5, 1] }),
  text('cityLabel', '', 0, -476, { size: 72, color: city, fit: [590, 92] }, { hidden: true }),
  verdictButtons(-592, good, bad, card(160, 124, C.night, 60)),
];

// ---- Their letters and lines

/** The `texts` of a walk. */
export const divined = {
  title: [
    '北京上海天津重庆市省区广州深圳成都杭州武汉西安南京苏州长沙郑州青岛济南合肥福州厦门南昌昆明贵阳南宁海口三亚沈阳大连哈尔滨长春石家庄太原呼和浩特兰州银川宁乌鲁木齐拉萨宁波东莞佛山无锡温州台北香港澳门手机屏幕前',
    ...Object.values(lastWords),
  ],
  text: incantation,
};
/** The `texts` of a quiz. */
export const counted = { text: ['（0123456789/）', ...scoreLines(0, 1), ...titleLines(0, [])] };

/** All that the asker says. */
export const askersLines = (quests: readonly ChoseQuestData[], ...remarks: readonly Remarks[]): string[] => [
  ...quests.map(({ quest }) => quest),
  ...remarks.flatMap((lines) => Object.values(lines)),
];
