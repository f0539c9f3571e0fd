/** Every line, and who says it. */
export const lines = {
  救救我: 'woman',
  好奇怪的感觉: 'woman',
  这东西滑溜溜的: 'woman',
  '嗯哼，有你真好！': 'woman',
  救救我咕咕咕: 'woman',
  谢谢你: 'woman',
  别怕我来了: 'lad',
  我真不是故意的: 'lad',
  我不会游泳: 'lad',
  哎呀: 'lad',
  救我救我: 'boss',
  救我救我咕咕咕: 'boss',
} as const;
export type Line = keyof typeof lines;

/** The second view lies so far to the right of the first. */
export const YARD = 2040;
/** Where the hero stands in the first view, and lies in the second. */
export const HERO = { stands: [-420, -480], lies: [YARD - 400, -300] } as const;
/** Where the fish ends up that he slips on. */
export const FISH = [YARD - 440, -880] as const;
