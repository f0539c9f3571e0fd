/** Who speaks; `tools/record/cast.ts` has how. */
export const voices = {
  narrator: 'tells the story',
  man: 'a grown man',
  lad: 'a lively young man',
  worker: 'a man, rough and hearty',
  scholar: 'a learned man, gentle',
  elder: 'an old man, dignified',
  boss: 'a man who gives orders, deep',
  guard: 'a stern man',
  herald: 'a man who calls out, slow and solemn',
  grandpa: 'an old man, frail',
  woman: 'a grown woman',
  wife: 'a grown woman, resolute',
  clerk: 'a bright young woman at work',
  beauty: 'a young woman, soft',
  auntie: 'a woman of fifty, quick and loud',
  granny: 'an old woman',
  boy: 'a boy',
  girl: 'a girl',
  cat: 'a small animal',
  ghost: 'a ghost, hollow and slow',
  monster: 'a monster, very deep',
  robot: 'a machine',
  speaker: 'a woman from a loudspeaker',
} as const;

export type Voice = keyof typeof voices;
