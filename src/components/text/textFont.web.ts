/** Set in public/index.html. */
export const textFont = 'var(--text-font)';
