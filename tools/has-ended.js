/** Has the process with this number ended? One that we may not touch is another user's, and lives. */
export function hasEnded(id) {
  try {
    return !process.kill(id, 0);
  } catch (error) {
    return error.code === 'ESRCH';
  }
}
