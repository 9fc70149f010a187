import { createContext, useContext } from 'react';

/** Opens and closes a sheet that its screen keeps mounted. */
export interface SlideUpHandle {
  /** Without an argument it toggles. After a request say `false`, or a sheet closed meanwhile opens again. */
  setModalVisible: (visible?: boolean) => void;
  show: () => void;
  hide: () => void;
  present: () => void;
  dismiss: () => void;
}

export const SlideUpContext = createContext<SlideUpHandle | null>(null);

/** The sheet around a component, for controls inside it. */
export function useSlideUp(): SlideUpHandle {
  const slideUp = useContext(SlideUpContext);
  if (!slideUp) throw new Error('Only for components inside a slide-up');
  return slideUp;
}
