const gamebase = 'Gamebase';
const game = 'Game';
const home = 'Home';
const res1 = 'res1';
const levelScript = 'levelScript';

/** Names of bundles, popups and scenes. A popup's component bears the last part of its path. */
export const GameResourcesPath = {
  /** Popups, and what they and many levels share. */
  gamebase,
  /** Sounds of the game scene. */
  game,
  home,
  /** Sounds that many levels share. */
  res1,
  AnswerImage: 'AnswerImage',
  /** The pictures of the level list. */
  HomeImage: 'HomeImage',
  /** Not art: the code that many levels share. */
  levelScript,
  /** Loaded one after another by the loading scene. */
  subs: [gamebase, home, levelScript],
  /** Loaded one after another by the home scene. */
  sublen: [game, res1],

  power: 'prefab/Power',
  tip: 'prefab/tip',
  gamestart: 'prefab/gamestart',
  addpower: 'prefab/addPower',
  gamereset: 'prefab/gamereset',
  gametip: 'prefab/gametip',
  gamesucess: 'prefab/gamesucess',
  gamefail: 'prefab/gamefail',
  zhuanshi: 'prefab/Dimond',
  wuxianPower: 'prefab/wuxianPower',
  gamefanwai: 'prefab/gamefanwai',
  gameAdd: 'prefab/gameAdd',
  setting: 'prefab/setting',
  resetData: 'prefab/resetData',
  gameunlock: 'prefab/gameunlock',
  gameDingyue: 'prefab/gameDingyue',
  gameconfirm: 'prefab/gameconfirm',
  gameRelive: 'prefab/gameRelive',
  choiceView: 'prefab/choiceView',
  gameLevelAni: 'prefab/gameLevelAni',

  Home_Scene: 'Home',
  GAME_Scene: 'Game',
} as const;
