/** What is heard at each pull on the willow, and how many seconds that pull takes. */
export const PULLS = [
  ['我给大家整个活', 3.2],
  ['嘿', 1],
  ['哈啊', 1],
  ['嘿', 1],
  ['哈啊', 0],
] as const;
