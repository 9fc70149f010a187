/*
 * Shows the name of the current route above a translated note, centred on a white page.
 */
import { useRoute } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { useTranslation } from '#/i18n';

/** Stands where a screen is still to be built. */
export function PlaceholderScreen() {
  const { t } = useTranslation();
  // Reading the name from the route lets one component serve several routes, but it has to be
  // drawn inside a navigator, as useRoute throws elsewhere.
  const { name } = useRoute();
  return (
    <View style={styles.screen}>
      <CustomText size="gigantic" bold>
        {name}
      </CustomText>
      <CustomText color={color.grayDark}>{t('shell.placeholder')}</CustomText>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    padding: 30,
    backgroundColor: color.white,
  },
});
