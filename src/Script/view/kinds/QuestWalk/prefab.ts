import { C, card } from '#art/kit/index.ts';
import {
  type Art,
  type Child,
  type Drawn,
  drawn,
  jsonFile,
  type NodeSpec,
  node,
  pic,
  ref,
  text,
  use,
  type Values,
} from '#art/prefab/index.ts';
import { Button, Label, Layout, Sprite } from '#engine';
import { TesselButton } from '#script/control/view/TesselButton.ts';
import { commented, levelRoot } from '#script/view/base/prefab.ts';
import { fill } from '#script/view/parts/prefab.ts';
import { SafeWidget } from '#script/view/parts/SafeWidget.ts';
import type { ChoseQuestData } from './ChoseQuestData.ts';
import type { QuestWalk } from './QuestWalk.ts';

interface Walk<L extends QuestWalk> {
  quests: readonly ChoseQuestData[];
  scene: readonly Child[];
  /** Whoever reads the questions out: a `commentator` of the `scene`. */
  teller?: NodeSpec;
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
  const { quests, scene, teller, quest, answers, cover, ending, values } = walk;
  const level: Values<QuestWalk> = {
    levelNum,
    levelData: jsonFile('json/levelData', { data: quests }, 'title'),
    ...commented(teller),
    startView: ref('startView'),
    questLabel: ref('questLabel', Label),
    answerFather: ref('answerFather'),
    answerItem: ref('answerItem'),
    endView: ref('endView'),
    cityLabel: ref('cityLabel', Label),
    goodBtn: ref('goodBtn'),
    badBtn: ref('badBtn'),
  };
  return levelRoot(
    [use(type, { ...level, ...values } as Values<L>)],
    [
      node('摊', { size: [750, 1334], is: [use(SafeWidget, { bottom: 0 })] }, [
        ...scene,
        node('问题', { at: [0, quest] }, [text('questLabel', '', 0, 0, { size: 46, font: 'text', fit: [610, 120] })]),
        node('answerFather', { at: [0, answers], is: [use(Layout, { fit: true })] }),
        node('endView', { hidden: true }, ending),
      ]),
      answerItem(),
      node('startView', { size: [750, 1334], is: [fill()] }, cover),
    ],
  );
}

/** An answer in words, or a picture with its name. */
const answerItem = (): NodeSpec =>
  node('answerItem', { hidden: true, is: [use(Button), use(TesselButton)] }, [
    pic('话', card(), 0, 0, undefined, { size: [216, 150] }, [
      text('answerLabel', '', 0, 0, { size: 42, fit: [188, 120] }),
    ]),
    pic('图', card(), 0, 0, undefined, { size: [204, 236] }, [
      node('answerImg', { at: [0, 28], is: [use(Sprite)] }),
      text('imgLabel', '', 0, -84, { size: 36, color: C.walnut, fit: [180, 50] }),
    ]),
  ]);

/** The `pictures` of the bundle, from what the answers show by name. */
export const answerPictures = (pictures: Readonly<Record<string, Art>>): Record<string, Drawn> =>
  Object.fromEntries(
    Object.entries(pictures).map(([name, art]) => [`img/${name}`, drawn(art, 140 * Math.min(1, art.w / art.h))]),
  );
