import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomSlideUp, type CustomSlideUpProps } from '#/components/sheets/CustomSlideUp';
import type { SlideUpHandle } from '#/components/sheets/SlideUpHandle';
import { WINDOW_HEIGHT } from '#/core/constants';
import { useTranslation } from '#/i18n';
import { AdmissionsPortal, type AdmissionsPortalProps } from './AdmissionsPortal';

interface Props
  extends Pick<CustomSlideUpProps, 'title' | 'titleSize' | 'subTitle'>,
    Pick<AdmissionsPortalProps, 'universityName'> {
  slideUpRef: Ref<SlideUpHandle>;
  /** Called with the page to give to `parseAntagningHtml`. The sheet stays open until its screen closes it. */
  onFetchedHTML: (html: string) => void;
  loadingMessage: string;
  setLoadingMessage: (message: string) => void;
}

/** The student signs in to the admissions portal, and the sheet hands over the page with the courses. */
export function AntagningVerificationSlideUp({
  slideUpRef,
  title,
  titleSize,
  subTitle,
  loadingMessage,
  setLoadingMessage,
  onFetchedHTML,
  universityName,
}: Props) {
  const { t } = useTranslation();
  return (
    <CustomSlideUp
      slideUpRef={slideUpRef}
      height={0.8 * WINDOW_HEIGHT}
      containerPaddingHorizontal={0}
      title={title ?? t('onboarding.verify.inputs.buttonText')}
      titleSize={titleSize}
      subTitle={subTitle}
      // A message left over from a sheet closed halfway would cover the login page.
      onOpen={() => setLoadingMessage('')}
    >
      <View style={styles.portal}>
        <AdmissionsPortal
          onFetchedHTML={onFetchedHTML}
          loadingMessage={loadingMessage}
          setLoadingMessage={setLoadingMessage}
          universityName={universityName}
        />
      </View>
    </CustomSlideUp>
  );
}

const styles = StyleSheet.create({ portal: { flex: 1, marginTop: 10 } });
