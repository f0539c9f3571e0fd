/** Twelve characters as they were cut into shells: where each stands, what it is, and its strokes in a box of 100. */
export const signs = {
  日: { x: -128, y: 238, is: 'sun', cuts: 'M22 24Q50 12 78 24Q88 50 78 76Q50 88 22 76Q12 50 22 24M40 50H60' },
  羊: { x: 0, y: 270, is: 'ram', cuts: 'M14 36L30 12L50 40L70 12L86 36M50 40V94M26 52L50 76L74 52' },
  水: {
    x: 128,
    y: 238,
    is: 'water-wave',
    cuts: 'M56 6Q36 30 50 50T44 94M28 18L22 38M28 60L22 82M76 18L72 38M78 60L72 82',
  },
  车: {
    x: -160,
    y: 105,
    is: 'automobile',
    cuts: 'M4 62H96M8 62a16 16 0 1 0 32 0a16 16 0 1 0-32 0M60 62a16 16 0 1 0 32 0a16 16 0 1 0-32 0M24 46V78M76 46V78M50 76V18M30 18H70',
  },
  山: { x: 0, y: 120, is: 'mountain', cuts: 'M10 80L18 36L36 62L50 16L64 62L82 36L90 80z' },
  目: { x: 160, y: 105, is: 'eye', cuts: 'M6 58Q40 14 74 34L94 54Q56 86 6 58M40 34Q30 52 44 68M62 30Q74 50 62 68' },
  雨: {
    x: -160,
    y: -45,
    is: 'cloud-with-rain',
    cuts: 'M14 20H86M24 20V42M50 20V42M76 20V42M24 60V78M50 62V84M76 60V78',
  },
  鱼: {
    x: 0,
    y: -30,
    is: 'fish',
    cuts: 'M50 4Q14 40 50 74Q86 40 50 4M50 74L32 96M50 74L68 96M36 30L62 54M64 30L38 54M32 40L16 54M68 40L84 54',
  },
  牛: { x: 160, y: -45, is: 'ox', cuts: 'M22 8Q14 46 50 46Q86 46 78 8M50 22V94M28 58L50 76L72 58' },
  火: {
    x: -126,
    y: -176,
    is: 'fire',
    cuts: 'M16 38Q8 86 50 86Q92 86 84 38Q76 66 64 60Q54 50 50 22Q46 50 36 60Q24 66 16 38M30 20v8M70 20v8',
  },
  月: { x: 0, y: -190, is: 'crescent-moon', cuts: 'M36 8Q112 50 36 92Q54 50 36 8M59 40V60' },
  木: { x: 126, y: -176, is: 'deciduous-tree', cuts: 'M50 6V94M22 14L50 42L78 14M22 88L50 60L78 88' },
} as const;

/** What the tortoise says. */
export const lines = {
  rightSound: ['哦，是它呀！', '有文化！', '对，再挠挠！', '总算懂了！'],
  errorSound: ['别蒙我，我有数！', '你呀，没文化！', '慢慢想，我命长。'],
};
