/** The man's, and the woman's. */
type Pair<T> = readonly [man: T, woman: T];

export interface PoseStageEntry {
  /** The poses that hide them. */
  animation: Pair<string>;
  /** Those that a tap goes through. */
  changeAnimation: Pair<readonly string[]>;
}
export interface PoseStageData {
  data: readonly PoseStageEntry[];
}

export const stages: PoseStageData = {
  data: [
    {
      animation: ['daiji2', 'daiji3'],
      changeAnimation: [
        ['daiji1', 'daiji3', 'daiji2'],
        ['daiji1', 'daiji3', 'daiji6'],
      ],
    },
    {
      animation: ['daiji3', 'daiji4'],
      changeAnimation: [
        ['daiji1', 'daiji3', 'daiji5'],
        ['daiji1', 'daiji4', 'daiji6'],
      ],
    },
    {
      animation: ['daiji5', 'daiji6'],
      changeAnimation: [
        ['daiji1', 'daiji5', 'daiji2', 'daiji3'],
        ['daiji1', 'daiji6', 'daiji5', 'daiji3'],
      ],
    },
    {
      animation: ['daiji4', 'daiji2'],
      changeAnimation: [
        ['daiji1', 'daiji3', 'daiji4'],
        ['daiji1', 'daiji5', 'daiji2'],
      ],
    },
  ],
};

/** Where they stand when a stage opens. */
export const gameStartPos = [
  [-70, -460],
  [95, -460],
] as const;
