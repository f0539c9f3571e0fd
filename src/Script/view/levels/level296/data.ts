/** What she says when somebody has woken her. */
export const BRIDE = '老公，你叫醒我干嘛？';
