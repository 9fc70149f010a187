import type { KeyboardEvent } from 'react';

/** A browser lets Enter press its own links, but not those that are texts with a role. */
export const linkKeys: object = {
  onKeyDown: ({ key, currentTarget }: KeyboardEvent<HTMLElement>) => {
    if (key === 'Enter') currentTarget.click();
  },
};
