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
import { PORTAL_LOGIN } from '../portalPages';
import { FIRST_VISIT, nextStep, type PortalEvent, type PortalWay } from '../portalVisit';

export interface AdmissionsPortalProps extends PortalWay {
  /** Called with the markup of the student's page of academic credentials, once the portal has signed them out. */
  onFetchedHTML: (html: string) => void;
  /** Shown over the page while it is being read. Its owner empties it when it is done with the markup. */
  loadingMessage: string;
  setLoadingMessage: (message: string) => void;
}

/**
 * The admissions portal's own pages. The student signs in there by hand; from then on the app goes to the page of
 * credentials, reads it and signs the student out. Where that fails it says so, and closes the sheet that it is in.
 */
export function AdmissionsPortal({ onFetchedHTML, loadingMessage, setLoadingMessage, ...way }: AdmissionsPortalProps) {
  const { t } = useTranslation();
  const sheet = useContext(SlideUpContext);
  const [isCovered, setCovered] = useState(true);
  const portal = useRef<WebViewHandle>(null);
  const visit = useRef(FIRST_VISIT);
  const limit = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(limit.current), []);

  const take = (event: PortalEvent, text = '') => {
    const { isReading } = visit.current;
    const step = nextStep(visit.current, event, text, way);
    visit.current = step.visit;
    setCovered(step.visit.isCovered);
    if (step.visit.isReading !== isReading) setLoadingMessage(isReading ? '' : t('subscription.verifyingCourses'));
    if (step.limit !== undefined) clearTimeout(limit.current);
    if (step.limit) limit.current = setTimeout(() => take('timeUp'), step.limit);
    if (step.html !== undefined) onFetchedHTML(step.html);
    if (step.script) portal.current?.injectJavaScript(step.script);
    if (step.hasFailed) {
      sheet?.hide();
      showAlert(t('onboarding.verify.verificationErrorTitle'), t('onboarding.verify.verificationErrorBody'));
    }
  };

  return (
    <View style={styles.page}>
      <WebView
        url={PORTAL_LOGIN}
        forgetsVisitor
        webViewRef={portal}
        onLoadStart={(address) => take('loadStart', address)}
        onLoadEnd={(address) => take('loadEnd', address)}
        onLoadFail={() => take('loadFail')}
        onMessage={(html) => take('message', html)}
      />
      {isCovered && (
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
