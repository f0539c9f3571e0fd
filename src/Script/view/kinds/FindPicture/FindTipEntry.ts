/** What a level says about one of its answers. */
export interface FindTipEntry {
  id: number;
  /** That of the answer's node. */
  name: string;
  /** Shown when it is found. */
  clickStr: string;
  /** The hint that a video buys, where the level sells any. */
  tipsStr?: string;
}

/** The records of a table of answers, in its order: what is shown when each is found, and its hint. */
export const tipEntries = (tips: Record<string, string | readonly [found: string, hint: string]>): FindTipEntry[] =>
  Object.entries(tips).map(([name, tip], i) =>
    typeof tip === 'string'
      ? { id: i + 1, name, clickStr: tip }
      : { id: i + 1, name, clickStr: tip[0], tipsStr: tip[1] },
  );

/** What is said when the answer of that name is found. */
export const remarkOn = (answer: string, records: readonly FindTipEntry[]): string | undefined =>
  records.find(({ name }) => name === answer)?.clickStr;
