import { useRef, useState } from 'react';
import type { SlideUpHandle } from '#/components/sheets/SlideUpHandle';
import { WebSlideUp } from '#/components/sheets/WebSlideUp';
import { WINDOW_HEIGHT } from '#/core/constants';
import { validateURL } from '#/core/sharedUtils';

/** Opens the links of a screen over it, on a `share` of its height. The screen draws `webPage`. */
export function useWebPage(share = 0.9) {
  const slideUp = useRef<SlideUpHandle>(null);
  const [address, setAddress] = useState('');
  return {
    openUrl: (url: string) => {
      setAddress(validateURL(url));
      slideUp.current?.show();
    },
    webPage: <WebSlideUp slideUpRef={slideUp} url={address} height={share * WINDOW_HEIGHT} />,
  };
}
