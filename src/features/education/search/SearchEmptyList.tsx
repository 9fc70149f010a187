/*
 * Draws a fixed page with a search icon, an explanation and a ticked list of what can be found.
 */
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { StyleSheet, View } from 'react-native';
import { CentredPage } from '#/components/containers/CentredPage';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { type TextKey, useTranslation } from '#/i18n';

/**
 * The texts serve as React keys too, so no text may appear twice. This list is separate from the
 * CATEGORIES of SearchCategoryButtons and has another order, so a new kind of result has to be
 * added in both places.
 */
const KINDS: TextKey[] = [
  'general.text.students',
  'general.text.studentAssociations',
  'general.text.events',
  'general.text.employers',
  'general.text.courses',
  'general.text.universities',
];

/** What there is to search for, while nothing is typed. */
export function SearchEmptyList() {
  const { t } = useTranslation();
  return (
    <CentredPage style={styles.panel}>
      <MaterialIcons name="search" size={100} color={color.slate} />
      <CustomText bold size="large" textAlign="center">
        {t('searchScreen.searchInfo')}
      </CustomText>
      <View style={styles.list}>
        {KINDS.map((kind) => (
          <View key={kind} style={styles.row}>
            <MaterialIcons name="check" size={22} color={color.azureBlue} />
            <CustomText>{t(kind)}</CustomText>
          </View>
        ))}
      </View>
    </CentredPage>
  );
}

/**
 * Setting justifyContent to flex-start puts the content at the top of the page, with the padding
 * of 30 around it.
 */
const styles = StyleSheet.create({
  panel: { justifyContent: 'flex-start', padding: 30 },
  list: { gap: 7 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 7 },
});
