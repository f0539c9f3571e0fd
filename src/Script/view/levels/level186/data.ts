/** Where the left cabinet stands, and where the mechanism slides it to. */
export const CABINET = { x: -566, y: 130, aside: -1135 };
/** Where the padlock hangs. */
export const PADLOCK = [444, 180] as const;
