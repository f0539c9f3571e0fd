/** Who idles in which stall, from the left: her voice, what she says to a push at her door and to a camera, and her umbrella. */
export const occupants = {
  点击美女: {
    voice: 'mn',
    annoyed: '推什么推，没看见我在化妆吗？',
    live: ['嗨咯，今天给大家分享一套绝美妆容。', 3, 'daiji_shuohua'],
    umbrella: ['dasan_daiji', 'dasan_shuohua'],
  },
  点击包租婆: {
    voice: 'bzp',
    annoyed: '诶！烦死了，雷公还不催人吃饭呢！',
    live: ['地道螺蛳粉，味道绝对正宗。', 2, 'zhibo_shuohua'],
    umbrella: ['dasan_daiji', 'dasan_shuohua'],
  },
  点击阿竞: {
    voice: 'aj',
    annoyed: '快点快点，一波一波。',
    live: ['兄弟们，今天给你们秀一把。', 2, 'daiji_shuohua'],
    umbrella: ['daiji_dasan', 'daiji_dasan_shuohua'],
  },
} as const;
export type Occupant = keyof typeof occupants;
export const OCCUPANTS = Object.keys(occupants) as Occupant[];

/** What they say all together, each in her own voice. */
export const CHORUS = { paper: '那不是我。', pipe: '见怪不怪，我早有准备。' } as const;
export const HEADLINE = '某员工，带薪上厕所6小时，被老板开除。';
