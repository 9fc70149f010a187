/*
 * Draws grey bars, a disc and two real headings in the places where a course's facts will appear,
 * all inside one Shimmer. The headings are translated text and not bars, so they can be read
 * before anything has loaded. It takes no props and reads nothing from the store.
 */
import { StyleSheet, View } from 'react-native';
import { Shimmer } from '#/components/status/Shimmer';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { useTranslation } from '#/i18n';

/** The shape of a course's facts while they are on their way. */
export function CourseSkeleton() {
  const { t } = useTranslation();
  return (
    <Shimmer>
      <View style={styles.column}>
        <View style={[styles.bar, { width: '30%' }]} />
        <View style={[styles.bar, { width: '50%' }]} />
        <View style={[styles.bar, styles.pill]} />
        <CustomText bold>{t('course.zelProfile.givenAt')}</CustomText>
        <View style={styles.row}>
          <View style={styles.disc} />
          <View style={[styles.bar, { width: '45%' }]} />
        </View>
        <CustomText bold>{t('course.zelProfile.description')}</CustomText>
        <View style={styles.bar} />
        <View style={styles.bar} />
      </View>
    </Shimmer>
  );
}

/**
 * A bar without a width of its own stretches across the column. The pill is listed after the bar
 * in its style array, so its height of 33 and radius of 17 replace 16 and 8.
 */
const styles = StyleSheet.create({
  column: { gap: 10 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  bar: { height: 16, borderRadius: 8, backgroundColor: color.slateLight },
  pill: { width: '40%', height: 33, borderRadius: 17, alignSelf: 'center' },
  disc: { width: 35, height: 35, borderRadius: 18, backgroundColor: color.slateLight },
});
