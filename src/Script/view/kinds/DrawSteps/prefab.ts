import { badge, C, card, key, mix, type Part, path, button as pill, rect, word, written } from '#art/kit/index.ts';
import {
  type Art,
  button,
  type Child,
  jsonFile,
  type NodeSpec,
  node,
  pic,
  ref,
  spoken,
  text,
  use,
  type Values,
} from '#art/prefab/index.ts';
import type { Voice } from '#art/sound/index.ts';
import { Drawing, Label, Mask } from '#engine';
import { background, commentator, commented, levelRoot } from '#script/view/base/prefab.ts';
import type { Lesson } from './DrawStepData.ts';
import type { Level_31 } from './Level_31.ts';
import { Sketch } from './Sketch.ts';

/** The canvas is a square this wide, with its middle at this height. */
const CANVAS = { size: 520, y: -110 };
/** The height of the buttons, and that of the answers: clear of them, so that a second tap on "完成" picks nothing. */
const [BUTTONS, ANSWERS] = [-566, -450];
/** From one answer to the next. */
const GAP = 136;

interface Scene {
  lesson: Lesson;
  /** The whole screen, with something to draw on where the canvas is. */
  place: Art;
  /** What stands there and is no part of the picture. */
  things?: readonly Child[];
  /** Stands at the upper left and reads the steps out. He has the moods "对" and "错" for the pick. */
  teacher: NodeSpec;
  /** Hidden things that come to light at the right pick. */
  finale?: readonly Child[];
}

const balloon = mix(540, 176, rect(34, 0, 506, 176, C.white, 30), path('M40 84L0 128L40 122z', C.white));

/** The prefab of a level in which a character is drawn by instructions. */
export function drawLevel(type: new () => Level_31, scene: Scene): NodeSpec {
  const { character, steps, answers } = scene.lesson;
  const answerList = [...answers];
  const teacher = commentator(scene.teacher, {}, { unwritten: true });
  const values: Values<Level_31> = {
    levelData: jsonFile('json/levelData', { tipList: steps.map(([tip]) => tip), answerList }),
    answerIndex: answerList.indexOf(character),
    finale: ref('finale'),
    huaBu: ref('huaBu', Sketch),
    tipLabel: ref('tipLabel', Label),
    levelLabel: ref('levelLabel', Label),
    nextBtn: ref('nextBtn'),
    nextBtnLabel: ref('nextBtn/文字', Label),
    backBtn: ref('backBtn'),
    answerView: ref('answerView'),
    answerBtnFather: ref('answerBtnFather'),
    answerItem: ref('answerItem'),
    ...commented(teacher),
  };
  const size = [CANVAS.size, CANVAS.size] as const;
  const labelLook = { size: 50 };
  return levelRoot(
    [use(type, values)],
    [
      background('底图', scene.place, 750, { density: 1.25 }),
      ...(scene.things ?? []),
      teacher,
      node('画框', { at: [0, CANVAS.y], size, components: [use(Mask)] }, [
        node('huaBu', { size, components: [use(Drawing), use(Sketch)] }),
      ]),
      node('finale', {}, scene.finale ?? []),
      pic('提示', balloon, 92, 422, undefined, { look: 'paper' }, [
        text('levelLabel', '', 17, 60, { size: 28, font: 'text', color: C.orange }),
        text('tipLabel', '', 17, -18, { size: 36, font: 'text', fit: [476, 116] }),
      ]),
      button('backBtn', pill(C.blue, 240, 104), -170, BUTTONS, 240, { label: '撤回', labelLook }),
      button('nextBtn', pill(C.red, 320, 104), 130, BUTTONS, 320, { label: '下一步', labelLook }),
      node('answerView', { hidden: true }, [
        pic('问', card(640, 62, C.navy, 31), 0, BUTTONS, undefined, {}, [
          text('文字', '你画的是哪个字？选错要重画！', 0, 2, { size: 40, color: C.white }),
        ]),
        node(
          'answerBtnFather',
          { at: [0, ANSWERS] },
          answerList.map((answer, i) => answerButton(answer, (i - (answerList.length - 1) / 2) * GAP)),
        ),
      ]),
      answerButton('answerItem', 0),
    ],
  );
}

const answerButton = (name: string, x: number): NodeSpec =>
  button(name, key(C.butter), x, 0, 120, { hidden: true }, [text('zi', '', 0, 8, { size: 76, font: 'text' })]);

/** The `lines` of the bundle: every step in the teacher's voice. */
export const stepLines = ({ steps }: Lesson, voice: Voice) =>
  spoken(
    voice,
    steps.map(([tip]) => tip),
  );

/** The answer picture: how the character grows, with what is new in red. */
export function answerPage({ character, steps }: Lesson): Art {
  const w = 556 / steps.length;
  const grown = steps.flatMap(([, strokes], i): (Part | string)[] => {
    const before = steps.slice(0, i).flatMap(([, earlier]) => earlier);
    const x = w * (i + 0.5);
    return [
      rect(w * i + 4, 30, w - 8, 170, C.butter, 16),
      [written(character, C.ink, before), x, 124, w - 20],
      [written(character, C.red, strokes), x, 124, w - 20],
      [badge(`${i + 1}`), x, 30, 44],
    ];
  });
  return mix(556, 470, ...grown, [word('最后选', { size: 64 }), 150, 340], [written(character, C.red), 390, 340, 230]);
}
