import type { ReactNode } from 'react';

export interface SheetLayerProps {
  /** Names the sheet for screen readers. */
  label?: string;
  /** The system's back key, or Escape. */
  onBack: () => void;
  children: ReactNode;
}
