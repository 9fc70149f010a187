/*
 * Builds a white icon, 108 in size by default, from filled shapes and stroked lines on a 48 by 48
 * grid.
 */
import { drawing } from './Drawing';

/**
 * `xMinYMin meet` keeps the art undistorted and in the upper left corner when its box has other
 * proportions.
 */
export const ReservationAcceptedFastIcon = drawing(
  {
    solid:
      'M20.2 8a4.3 4.3 0 1 0 8.6 0a4.3 4.3 0 1 0-8.6 0zM3.8 24a2.2 2.2 0 1 0 4.4 0a2.2 2.2 0 1 0-4.4 0zM7.1 23.4v-8l4.6 1.6v2.2l-3-1v5.8zM37.8 13a2.2 2.2 0 1 0 4.4 0a2.2 2.2 0 1 0-4.4 0zM41.1 12.4v-8l4.6 1.6v2.2l-3-1v5.8zM9 4.5Q9 8 12.5 8Q9 8 9 11.5Q9 8 5.5 8Q9 8 9 4.5zM41 24.5Q41 28 44.5 28Q41 28 41 31.5Q41 28 37.5 28Q41 28 41 24.5zM9 36Q9 39 12 39Q9 39 9 42Q9 39 6 39Q9 39 9 36z',
    line: 'M23.5 17.5l-7 .5-3-7.5M24 17.5l7 4.5 4.5-4M24 17.5l-.5 11.5M23.5 29l-5.5 6 1.5 9M23.5 29l8.5 3-1.5 8.5',
    weight: 4,
    viewBox: '0 0 48 48',
  },
  { size: 108, color: '#FFF', preserveAspectRatio: 'xMinYMin meet' },
);
