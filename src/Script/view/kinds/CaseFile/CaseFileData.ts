/** The headings of the four sorts of cards. */
export const Title = { intro: '案件介绍', closed: '顺利通关', person: '人物信息', object: '物品信息' } as const;
/** The names of the cards that open and close a case. */
export const [FIRST_CARD, LAST_CARD] = ['案件介绍', '结束'];

export interface CaseCard {
  /** Also that of its node in the picture, and of its own picture "img/" + name. */
  name: string;
  title: (typeof Title)[keyof typeof Title];
  txt: string;
  /** What a person is to the victim. */
  peopleStatus?: string;
}

/** The data file of a case. */
export interface CaseFileData {
  /** The categories, in the order of their slots. */
  TypeList: readonly string[];
  answerList: readonly CaseCard[];
  /** For each category the name of the card that belongs there. */
  answer: readonly string[];
}

interface Story {
  intro: string;
  people: Record<string, readonly [relation: string, statement: string]>;
  objects: Record<string, string>;
  /** Each category with its card. */
  solution: Record<string, string>;
  closing: string;
}

/** The data file of a case, from its story. */
export const caseFile = ({ intro, people, objects, solution, closing }: Story): CaseFileData => ({
  TypeList: Object.keys(solution),
  answer: Object.values(solution),
  answerList: [
    { name: FIRST_CARD, title: Title.intro, txt: intro },
    ...Object.entries(people).map(([name, [peopleStatus, txt]]) => ({ name, title: Title.person, txt, peopleStatus })),
    ...Object.entries(objects).map(([name, txt]) => ({ name, title: Title.object, txt })),
    { name: LAST_CARD, title: Title.closed, txt: closing },
  ],
});
