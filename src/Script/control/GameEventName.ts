/** The names of the events on `game.events`, and what each carries. */
export const GameEventName = {
  /** Stamina has changed. */
  UPDATE_POWER: 'updatepower',
  /** The unlimited-stamina points have changed. */
  UPDATE_WUXIAN: 'updatewuxian',
  /** The unlimited-levels mode was switched. */
  UPDATE_WUXIAN_GuanQia: 'updatewuxianGuanQia',
  /** boolean: true blocks all touches, false lets them through. */
  LOCK_SCREEN: 'lockscreen',
  /** The level is lost: the game scene opens the fail popup. */
  GAME_OVER: 'gameover',
  /** (failed = false, level reset = false): shows the level at `curGameLevelId`, which is loaded. */
  GAME_NEXT: 'gamenext',
  /** Starts the level anew. */
  GAME_RESET_DEL: 'gameresetdel',
  /** (world position, callback) */
  POWER_FEI: 'power_fei',
  GAME_ERROR: 'game_error',
  /** One stamina point as a present. */
  AWARD_POWER: 'award_power',
  GAME_MIMA: 'game_mima',
  /** Diamonds have changed. */
  UPDATE_DIMOND: 'update_dimond',
  TOUCH_POS: 'touch_pos',
  /** (the control, direction): 1 right, 2 left, 3 up, 4 down. */
  TOUCH_DIRECTION: 'touch_direction',
  /** (the control) */
  TOUCH_POS_MOVE: 'Touch_pos_move',
  TOUCH_MOVEDIS: 'touchmovedis',
  ALL_PAO: 'all_pao',
  /** (the control), while it is dragged. */
  Touch_Click_Move_POS: 'touchclickmovepos',
  /** (the control), let go after a drag. */
  Touch_Click_up_POS: 'touchchlickuppos',
  /** (mode) of the black cover: 1 black at once, 2 lock and fade to black, 3 unlock and away, 4 fade away and unlock. */
  load_Screen: 'load_screen',
  /** Something was stretched far enough. */
  LACHANG_SUCCESS: 'lachang_success',
  /** Leaves the game scene. */
  BACK_HOME: 'backhome',
  SCALE_SHOU: 'scale_shou',
  /** (the control) */
  TOUCH_POS_MOVE_MOVE: 'touchposmovemove',
  /** (the control), after a tap or when it has snapped back. */
  TOUCH_SCALE_UP: 'touchscaleup',
  /** (the control) */
  TOUCH_SCALE_Move: 'touchscaleMove',
  LEVEL2_ROTINO: 'level2rotion',
  /** The success popup shows. */
  OPEN_SUCCESS: 'open_success',
  /** (touch point, last cell's id, the id before it, function to link a cell, function to remove one); -1 is no cell. */
  LEVEL13_SELECT: 'level13_select',
  /** (path): a popup has opened. */
  POP_CHANG_OPEN: 'pop_chang_open',
  /** (path): a popup has closed. */
  POP_CHANG_CLOSE: 'pop_chang_close',
  /** (the control): pinched out far enough. */
  SCALE_ANI_FANGDA: 'scale_ani_fangda',
  /** (the brush's world position, its type, width, height) */
  TOUCH_CHA_MOVE: 'touch_cha_move',
  /** (the control, success) */
  TOUCH_TUMO_UP: 'touchtumoup',
  /** (share of the cells still covered, their number), after each stroke. */
  CHACHU_MOVE: 'chachu_move',
  /** (brush type, node name) */
  TOUCH_CHA_UP: 'touch_cha_up',
  /** (the control) */
  TOUCH_TUMO_MOVE: 'touch_tumo_move',
  /** (node name), while the brush is inside its target. */
  TOUCH_CHA_MOVE1: 'touch_cha_mvoe1',
  ZHAOJU_SUCESS: 'zhaojusucess',
  /** The answer shows in the hint popup: a level may show it in place. */
  LOOK_ANSWER: 'lookanswer',
  /** A level starts again in place; sent to itself. */
  BACK_LIFE: 'backLife',
  LOOK_ANSWER_NUM: 'lookanswernum',
} as const;
