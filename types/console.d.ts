/** The only thing beyond the language itself that game code may use. */
declare const console: Record<'debug' | 'log' | 'info' | 'warn' | 'error', (...args: unknown[]) => void>;
