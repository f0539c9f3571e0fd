import type { Vec2 } from '#engine';

/** The names of the events on `game.events`. */
export const GameEventName = {
  UPDATE_POWER: 'updatepower',
  UPDATE_WUXIAN: 'updatewuxian',
  UPDATE_WUXIAN_GuanQia: 'updatewuxianGuanQia',
  LOCK_SCREEN: 'lockscreen',
  GAME_OVER: 'gameover',
  GAME_NEXT: 'gamenext',
  GAME_RESET_DEL: 'gameresetdel',
  POWER_FEI: 'power_fei',
  GAME_ERROR: 'game_error',
  AWARD_POWER: 'award_power',
  GAME_MIMA: 'game_mima',
  UPDATE_DIMOND: 'update_dimond',
  TOUCH_POS: 'touch_pos',
  TOUCH_DIRECTION: 'touch_direction',
  TOUCH_POS_MOVE: 'Touch_pos_move',
  TOUCH_MOVEDIS: 'touchmovedis',
  ALL_PAO: 'all_pao',
  Touch_Click_Move_POS: 'touchclickmovepos',
  Touch_Click_up_POS: 'touchchlickuppos',
  load_Screen: 'load_screen',
  LACHANG_SUCCESS: 'lachang_success',
  BACK_HOME: 'backhome',
  SCALE_SHOU: 'scale_shou',
  TOUCH_POS_MOVE_MOVE: 'touchposmovemove',
  TOUCH_SCALE_UP: 'touchscaleup',
  TOUCH_SCALE_Move: 'touchscaleMove',
  LEVEL2_ROTINO: 'level2rotion',
  OPEN_SUCCESS: 'open_success',
  LEVEL13_SELECT: 'level13_select',
  POP_CHANG_OPEN: 'pop_chang_open',
  POP_CHANG_CLOSE: 'pop_chang_close',
  SCALE_ANI_FANGDA: 'scale_ani_fangda',
  TOUCH_CHA_MOVE: 'touch_cha_move',
  TOUCH_TUMO_UP: 'touchtumoup',
  CHACHU_MOVE: 'chachu_move',
  TOUCH_CHA_UP: 'touch_cha_up',
  TOUCH_TUMO_MOVE: 'touch_tumo_move',
  TOUCH_CHA_MOVE1: 'touch_cha_mvoe1',
  ZHAOJU_SUCESS: 'zhaojusucess',
  LOOK_ANSWER: 'lookanswer',
  BACK_LIFE: 'backLife',
  LOOK_ANSWER_NUM: 'lookanswernum',
} as const;

declare module '#engine' {
  /** What the shell's events carry. A component that sends others says so beside itself, in the same way. */
  interface GameEvents {
    /** Stamina has changed. */
    [GameEventName.UPDATE_POWER]: [];
    /** The unlimited-stamina points have changed. */
    [GameEventName.UPDATE_WUXIAN]: [];
    /** The unlimited-levels mode was switched. */
    [GameEventName.UPDATE_WUXIAN_GuanQia]: [];
    /** Diamonds have changed. */
    [GameEventName.UPDATE_DIMOND]: [];
    /** One stamina point as a present. */
    [GameEventName.AWARD_POWER]: [];
    [GameEventName.POWER_FEI]: [to: Vec2, arrived: () => void];
    /** Blocks all touches, or lets them through. */
    [GameEventName.LOCK_SCREEN]: [locked: boolean];
    /** The black cover: 1 black at once, 2 lock and fade to black, 3 unlock and away, 4 fade away and unlock. */
    [GameEventName.load_Screen]: [mode: 1 | 2 | 3 | 4];
    /** A popup has opened. */
    [GameEventName.POP_CHANG_OPEN]: [path: string];
    /** A popup has closed. */
    [GameEventName.POP_CHANG_CLOSE]: [path: string];
    /** The success popup shows. */
    [GameEventName.OPEN_SUCCESS]: [];
    /** The answer shows in the hint popup: a level may show it in place. */
    [GameEventName.LOOK_ANSWER]: [];
    /** The level is lost: the game scene opens the fail popup. */
    [GameEventName.GAME_OVER]: [];
    /** Shows the level at `curGameLevelId`, which is loaded. */
    [GameEventName.GAME_NEXT]: [failed?: boolean, reset?: boolean];
    /** Starts the level anew. */
    [GameEventName.GAME_RESET_DEL]: [];
    /** A level starts again in place; sent to itself. */
    [GameEventName.BACK_LIFE]: [];
    /** Leaves the game scene. */
    [GameEventName.BACK_HOME]: [];
  }
}
