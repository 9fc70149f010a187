import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { View } from 'react-native';
import { ownText } from '../ownTexts';
import { isWebPage, type WebViewProps } from './WebView.types';

type FramedWindow = Window & { ReactNativeWebView?: { postMessage(text: string): void } };

/** How long after its end of loading a page from elsewhere may still report by itself. */
const REPORT_DELAY = 150;

/** The framed page, when it comes from the app's own address and can be reached directly. */
function ownPage(frame: HTMLIFrameElement | null): FramedWindow | null {
  try {
    return frame?.contentWindow?.location.href ? frame.contentWindow : null;
  } catch {
    return null;
  }
}

/** Pages from other addresses are followed and steered by messages, see `framePageScript`. */
function runScript(frame: HTMLIFrameElement | null, code: string) {
  const page = ownPage(frame);
  if (!page) {
    frame?.contentWindow?.postMessage({ zeltoraScript: code }, '*');
    return;
  }
  const script = page.document.createElement('script');
  script.textContent = code;
  page.document.documentElement.append(script);
  script.remove();
}

const TAB_LINK = { padding: 12, textAlign: 'center', font: '15px var(--text-font)', color: '#0a66c2' } as const;

export function WebView({ url, onMessage, onLoadStart, onLoadEnd, webViewRef, style }: WebViewProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const reported = useRef(false);
  const silentPage = useRef<ReturnType<typeof setTimeout>>(undefined);
  const [isSilent, setSilent] = useState(false);

  const forgetSilentPage = () => {
    clearTimeout(silentPage.current);
    silentPage.current = undefined;
  };

  const receive = useEffectEvent(({ source, data }: MessageEvent) => {
    if (!frame.current || source !== frame.current.contentWindow) {
      return;
    }
    if (typeof data === 'string') {
      onMessage?.(data);
    } else if (ownPage(frame.current)) {
      return;
    } else if (data?.zeltoraPage === 'start') {
      // The report can come before or after the frame's own word that the page has loaded.
      reported.current = silentPage.current === undefined;
      forgetSilentPage();
      setSilent(false);
      onLoadStart?.(String(data.url));
    } else if (data?.zeltoraPage === 'end') {
      onLoadEnd?.(String(data.url));
    }
  });

  useEffect(() => {
    const listener = (event: MessageEvent) => receive(event);
    window.addEventListener('message', listener);
    return () => {
      window.removeEventListener('message', listener);
      clearTimeout(silentPage.current);
    };
  }, []);

  const frameLoaded = () => {
    forgetSilentPage();
    const page = ownPage(frame.current);
    if (page) {
      page.ReactNativeWebView ??= { postMessage: (text) => onMessage?.(String(text)) };
      onLoadStart?.(page.location.href);
      onLoadEnd?.(page.location.href);
    } else if (!reported.current) {
      silentPage.current = setTimeout(() => {
        silentPage.current = undefined;
        setSilent(true);
        onLoadEnd?.(url);
      }, REPORT_DELAY);
    }
    reported.current = false;
  };

  useImperativeHandle(webViewRef, () => ({
    injectJavaScript: (code) => runScript(frame.current, code),
  }));

  return (
    <View style={[{ flex: 1 }, style]}>
      {isWebPage(url) && (
        <iframe
          ref={frame}
          src={url}
          title={url}
          onLoad={frameLoaded}
          style={{ border: 0, width: '100%', height: '100%', flex: 1 }}
        />
      )}
      {/* A page may refuse to be framed, and the browser doesn't tell. */}
      {isSilent && (
        <a href={url} target="_blank" rel="noopener noreferrer" style={TAB_LINK}>
          {ownText('openInTab')}
        </a>
      )}
    </View>
  );
}
