import { useContext, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SlideUpContext } from '#/components/sheets/SlideUpHandle';
import { LoadingDots } from '#/components/status/LoadingDots';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { useTranslation } from '#/i18n';
import { WebView } from '#/platform/pages/WebView';
import type { WebViewHandle } from '#/platform/pages/WebView.types';
import { showAlert } from '#/platform/window/alert';
import {
  confirmContactInfoScript,
  eduIdLoginScript,
  PORTAL_CONTACT_INFO,
  PORTAL_CREDENTIALS,
  PORTAL_LANDING_PAGES,
  PORTAL_LOGGED_OUT,
  PORTAL_LOGIN,
  PORTAL_UNIVERSITIES,
  postHtmlAndLogoutScript,
  redirectScript,
  universityLoginScript,
} from '../portalPages';

export interface AdmissionsPortalProps {
  /** Called with the markup of the student's page of academic credentials, once the portal has signed them out. */
  onFetchedHTML: (html: string) => void;
  /** Shown over the page while it is being read. Its owner empties it when it is done with the markup. */
  loadingMessage: string;
  setLoadingMessage: (message: string) => void;
  /** After the portal's logout its login page opens again, ready for another attempt. */
  startOverAfterLogout?: boolean;
  /** Leads right to the sign-in page of that university, or of "eduID". */
  universityName?: string;
}

/** Its sign-in is on the portal's own page. */
const BY_HAND = ['Södertörns högskola', ''];

/** From the sign-in to the courses. The student sees nothing of the portal by then, and so nothing of its troubles. */
const READING_TIME = 30_000;
/** A portal that ends its sign-in on another page than it used to must not keep the student for ever. */
const LOGOUT_TIME = 10_000;

/**
 * The admissions portal's own pages. The student signs in there by hand; from then on the app goes to the page of
 * credentials, reads it and signs the student out. Where that fails it says so, and closes the sheet that it is in.
 */
export function AdmissionsPortal({
  onFetchedHTML,
  loadingMessage,
  setLoadingMessage,
  startOverAfterLogout = false,
  universityName = '',
}: AdmissionsPortalProps) {
  const { t } = useTranslation();
  const sheet = useContext(SlideUpContext);
  const [loading, setLoading] = useState(true);
  const [failed, setFailed] = useState(false);
  const portal = useRef<WebViewHandle>(null);
  // Any page in the view can send messages: only the one that was asked for its markup is listened to.
  const awaitsHtml = useRef(false);
  const fetchedHtml = useRef<string>(undefined);
  const limit = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(limit.current), []);
  const ledThrough = useRef<string[]>([]);

  const run = (script: string) => portal.current?.injectJavaScript(script);

  /**
   * Takes a step of the sign-in for the student, once: a sign-in that fails leads back to the same page, and they would
   * go round for ever.
   */
  const leadOn = (address: string, script: string) => {
    if (BY_HAND.includes(universityName) || ledThrough.current.includes(address)) {
      setLoading(false);
      return;
    }
    ledThrough.current.push(address);
    run(script);
  };

  const allow = (time: number, giveUp: () => void) => {
    clearTimeout(limit.current);
    limit.current = setTimeout(giveUp, time);
  };

  const fail = () => {
    clearTimeout(limit.current);
    awaitsHtml.current = false;
    setLoadingMessage('');
    setLoading(false);
    sheet?.hide();
    showAlert(t('onboarding.verify.verificationErrorTitle'), t('onboarding.verify.verificationErrorBody'));
  };

  const handOver = () => {
    clearTimeout(limit.current);
    const html = fetchedHtml.current;
    fetchedHtml.current = undefined;
    if (html !== undefined) onFetchedHTML(html);
  };

  const startReading = () => {
    setLoading(true);
    setLoadingMessage(t('subscription.verifyingCourses'));
    allow(READING_TIME, fail);
  };

  const onLoadStart = (address: string) => {
    if (address === PORTAL_LOGIN) {
      // Whoever sees this page is signed out, by whatever way.
      handOver();
      setLoading(true);
    } else if (PORTAL_LANDING_PAGES.includes(address)) {
      startReading();
    }
  };

  const onLoadEnd = (address: string) => {
    setFailed(false);
    if (address === PORTAL_LOGIN) {
      setLoadingMessage('');
      leadOn(address, universityName === 'eduID' ? eduIdLoginScript : redirectScript(PORTAL_UNIVERSITIES));
    } else if (address === PORTAL_UNIVERSITIES) {
      leadOn(address, universityLoginScript(universityName));
    } else if (PORTAL_LANDING_PAGES.includes(address)) {
      // Where the sign-in itself leads here, some phones tell only of the end.
      startReading();
      run(redirectScript(PORTAL_CREDENTIALS));
    } else if (address === PORTAL_CREDENTIALS) {
      awaitsHtml.current = true;
      run(postHtmlAndLogoutScript(PORTAL_CREDENTIALS));
    } else if (address === PORTAL_CONTACT_INFO) {
      run(confirmContactInfoScript);
    } else if (address === PORTAL_LOGGED_OUT) {
      handOver();
      if (startOverAfterLogout) run(redirectScript(PORTAL_LOGIN));
    } else if (!loadingMessage) {
      // An identity provider's page: the student has to see it.
      setLoading(false);
    }
  };

  const onMessage = (html: string) => {
    if (!awaitsHtml.current) return;
    if (!html) {
      fail();
      return;
    }
    awaitsHtml.current = false;
    // Its owner closes the view, and that would cut the logout off: the next person on this phone would be signed in.
    fetchedHtml.current = html;
    allow(LOGOUT_TIME, handOver);
  };

  return (
    <View style={styles.page}>
      <WebView
        url={PORTAL_LOGIN}
        forgetsVisitor
        webViewRef={portal}
        onLoadStart={onLoadStart}
        onLoadEnd={onLoadEnd}
        onLoadFail={() => setFailed(true)}
        onMessage={onMessage}
      />
      {loading && (loadingMessage || !failed) && (
        <View style={styles.panel}>
          {loadingMessage ? (
            <CustomText bold size="large" style={styles.message}>
              {loadingMessage}
            </CustomText>
          ) : null}
          <LoadingDots />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, borderTopWidth: 1.5, borderColor: color.slateLight },
  panel: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: color.white,
  },
  message: { marginBottom: 25 },
});
