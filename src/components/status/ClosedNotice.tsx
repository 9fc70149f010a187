/*
 * Fills the screen with a centred title and explanation, and hands CentredPage a button that calls
 * goBack. Title and text arrive already worded; only the button's label is translated here. The
 * component checks no access and does no navigating of its own, so the caller decides when to show
 * it and where back leads.
 */
import { StyleSheet } from 'react-native';
import { CustomButton } from '#/components/buttons/CustomButton';
import { CentredPage } from '#/components/containers/CentredPage';
import { ScreenContainer } from '#/components/containers/ScreenContainer';
import { CustomText } from '#/components/text/CustomText';
import { useTranslation } from '#/i18n';

interface Props {
  title: string;
  text: string;
  goBack: () => void;
}

/** Stands in place of a page that is not for everybody, says why, and leads back. */
export function ClosedNotice({ title, text, goBack }: Props) {
  const { t } = useTranslation();
  return (
    <ScreenContainer>
      <CentredPage
        button={
          <CustomButton
            type="blue"
            size="large"
            text={t('general.actions.goBack')}
            onPress={goBack}
            style={styles.back}
          />
        }
      >
        <CustomText accessibilityRole="header" bold size="mega" textAlign="center">
          {title}
        </CustomText>
        <CustomText textAlign="center">{text}</CustomText>
      </CentredPage>
    </ScreenContainer>
  );
}

const styles = StyleSheet.create({ back: { marginTop: 20 } });
