/** The only thing beyond the language itself that game code may use. */
declare const console: Record<'log' | 'info' | 'warn' | 'error', (...args: unknown[]) => void>;
