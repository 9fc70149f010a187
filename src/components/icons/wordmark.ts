import type { Art } from './Drawing';

/** The product's name in its own letters, four times as wide as high. */
export const wordmark: Art = {
  line: 'M2 8h9L2 19h9M15.5 13.5h11a5.5 5.5 0 1 0-1.6 3.9M31.5 2.5V19M39 4v11.5a3.5 3.5 0 0 0 3.5 3.5M36 8h6.5M47 13.5a5.5 5.5 0 1 0 11 0a5.5 5.5 0 1 0-11 0M63 8v11M63 13.5A5.5 5.5 0 0 1 68.5 8M72.5 13.5a5.5 5.5 0 1 0 11 0a5.5 5.5 0 1 0-11 0M83.5 8v11',
  weight: 3.3,
  viewBox: '0 0 86 21.5',
};
