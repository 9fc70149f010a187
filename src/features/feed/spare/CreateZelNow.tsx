/*
 * Shows a title and a post input with the student's own picture, in a white strip across the whole
 * window.
 */
import { StyleSheet, View } from 'react-native';
import { TAB_COLORS } from '#/components/cards/tabColors';
import { CustomText } from '#/components/text/CustomText';
import { brandFont, color, constant } from '#/components/theme';
import { WINDOW_WIDTH } from '#/core/constants';
import { useAppSelector } from '#/core/hooks';
import { useTranslation } from '#/i18n';
import { PostInput } from '../components/PostInput';

/** Invites to write a short post. */
export function CreateZelNow() {
  const { t } = useTranslation();
  const pictureUrl = useAppSelector((state) => state.user.current.pictureUrl);
  return (
    <View style={styles.strip}>
      <CustomText bold size="large" color={TAB_COLORS.zelNow ?? color.slate} style={{ fontFamily: brandFont }}>
        {t('zelNow.title')}
      </CustomText>
      <PostInput placeholder={t('zelNow.inputPlaceholder')} pictureUrl={pictureUrl} />
    </View>
  );
}

/**
 * The strip lies inside a padded screen. The negative margin cancels that padding on both sides,
 * and the width is set to the window's so that the white reaches both edges; one without the other
 * would leave it shifted or too narrow.
 */
const styles = StyleSheet.create({
  strip: {
    width: WINDOW_WIDTH,
    marginHorizontal: -constant.SCREEN_PADDING,
    padding: 10,
    gap: 7,
    backgroundColor: color.white,
  },
});
