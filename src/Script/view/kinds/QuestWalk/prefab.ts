import { C, card } from '#art/kit/index.ts';
import {
  type Art, button, type Child, type NodeSpec, node, pic, ref, text, use, type Values,
} from '#art/prefab/index.ts'; // biome-ignore format: a list
import { Label } from '#engine';
import { TesselButton } from '#script/control/view/TesselButton.ts';
import { levelRoot } from '#script/view/base/prefab.ts';
import { fill } from '#script/view/parts/prefab.ts';
import { SafeWidget } from '#script/view/parts/SafeWidget.ts';
import { answersOf, type ChoseQuestData } from './ChoseQuestData.ts';
import type { QuestWalk } from './QuestWalk.ts';

/** An answer in words, or a picture with its name. */
const WORDS = { w: 216, h: 150 };
const PICTURE = { w: 204, h: 236 };

interface Walk<L extends QuestWalk> {
  quests: readonly ChoseQuestData[];
  /** What the answers show that are pictures, by name. */
  pictures: Readonly<Record<string, Art>>;
  scene: readonly Child[];
  /** Whoever asks: one of the `scene`. */
  teller: NodeSpec;
  /** Where the middle of the question and of its answers lies. */
  quest: number;
  answers: number;
  /** To be tapped first. */
  cover: readonly Child[];
  /** What shows in the end, with "cityLabel", "goodBtn" and "badBtn" in it. */
  ending: readonly Child[];
  values?: Values<L>;
}

/** The prefab of a walk through questions. */
export function questLevel<L extends QuestWalk>(type: new () => L, levelNum: number, walk: Walk<L>): NodeSpec {
  const { quests, scene, teller, cover, ending, values } = walk;
  const level: Values<QuestWalk> = {
    levelNum,
    startView: ref('startView'),
    quests: ref('quests'),
    teller: ref(teller),
    endView: ref('endView'),
    cityLabel: ref('cityLabel', Label),
    goodBtn: ref('goodBtn'),
    badBtn: ref('badBtn'),
  };
  return levelRoot([use(type, { ...level, ...values } as Values<L>)], [
    node('摊', { size: [750, 1334], is: [use(SafeWidget, { bottom: 0 })] }, [
      ...scene,
      node('quests', {}, quests.map((quest) => record(quest, walk as Walk<QuestWalk>))),
      node('endView', { hidden: true }, ending),
    ]),
    node('startView', { size: [750, 1334], is: [fill()] }, cover),
  ]); // biome-ignore format: a tree
}

/** A question, and its answers side by side. */
function record(quest: ChoseQuestData, { pictures, quest: y, answers: below }: Walk<QuestWalk>): NodeSpec {
  const answers = answersOf(quest);
  const inWords = !!quest.strAnswers?.length;
  const { w } = inWords ? WORDS : PICTURE;
  const gap = inWords ? (answers.length > 2 ? 30 : 100) : 35;
  const place = (i: number): [number, number] => [(i - (answers.length - 1) / 2) * (w + gap), below];
  return node(`${quest.id}`, { hidden: true }, [
    text('questLabel', quest.quest, 0, y, { size: 42, font: 'text', fit: [610, 120] }),
    answers.map((answer, i) => (inWords ? spoken(answer, place(i)) : shown(answer, pictures[answer], place(i)))),
  ]);
}
const face = (name: string, { w, h }: typeof WORDS, [x, y]: [number, number], children: readonly Child[]): NodeSpec =>
  button(name, card(), x, y, undefined, { size: [w, h], is: [use(TesselButton)] }, children);
const spoken = (answer: string, at: [number, number]): NodeSpec =>
  face(answer, WORDS, at, [text('answerLabel', answer, 0, 0, { size: 42, fit: [WORDS.w - 28, 120] })]);
function shown(answer: string, picture: Art | undefined, at: [number, number]): NodeSpec {
  if (!picture) throw new Error(`there is no picture of "${answer}"`);
  const width = 140 * Math.min(1, picture.w / picture.h);
  return face(answer, PICTURE, at, [
    pic('answerImg', picture, 0, 28, width),
    text('imgLabel', answer, 0, -84, { size: 36, color: C.walnut, fit: [PICTURE.w - 24, 50] }),
  ]);
}
