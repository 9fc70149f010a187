import { StyleSheet, View } from 'react-native';
import { CustomButton } from '#/components/buttons/CustomButton';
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
      <View style={styles.notice}>
        <CustomText accessibilityRole="header" bold size="mega" textAlign="center">
          {title}
        </CustomText>
        <CustomText textAlign="center">{text}</CustomText>
        <CustomButton
          type="blue"
          size="large"
          text={t('general.actions.goBack')}
          onPress={goBack}
          style={styles.back}
        />
      </View>
    </ScreenContainer>
  );
}

const styles = StyleSheet.create({
  notice: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 15, padding: 15 },
  back: { marginTop: 25 },
});
