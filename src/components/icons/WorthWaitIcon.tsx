/*
 * Builds a white sailing boat, 96 in size by default, from filled outlines alone, so the art needs
 * no line or weight.
 */
import { drawing } from './Drawing';

export const WorthWaitIcon = drawing(
  {
    solid:
      'M5.2 34h37.6a1.5 1.5 0 0 1 1.3 2.3l-3.7 6a3.6 3.6 0 0 1-3.1 1.7H10.7a3.6 3.6 0 0 1-3.1-1.7l-3.7-6A1.5 1.5 0 0 1 5.2 34zM25.5 5.3a1 1 0 0 1 1.6-.8C34 9.8 39 18.5 40.4 28.8a1.1 1.1 0 0 1-1.1 1.2H26.5a1 1 0 0 1-1-1zM22 12.5v16.5a1 1 0 0 1-1 1H9.8a1 1 0 0 1-1-1.3c2-7 6-12.8 11.5-16.9a1 1 0 0 1 1.7.7z',
    viewBox: '0 0 48 48',
  },
  { size: 96, color: '#FFF', preserveAspectRatio: 'xMinYMin meet' },
);
