/*
 * Draws one benefit as a card as wide as the window: the status icon, a title, and below them
 * either a picture panel with words and an icon over it, or one bold line of text. The choice
 * hangs on `icon` alone, so an image given without an icon isn't drawn. Titles and subtitles
 * arrive as translation keys and are translated here.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { CustomIcon } from '#/components/icons/CustomIcon';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { WINDOW_WIDTH } from '#/core/constants';
import { useTranslation } from '#/i18n';
import type { VerificationBenefit } from '../verificationBenefits';
import { StatusIcon } from './StatusIcon';

/**
 * The 30 are the content's padding of 15 on both sides. A window 390 wide gives a picture of 360
 * by 216.
 */
const IMAGE_WIDTH = WINDOW_WIDTH - 30;
const IMAGE_HEIGHT = 0.6 * IMAGE_WIDTH;

/** On a small phone it scrolls by itself, with the dots of its neighbours in sight below. */
export function VerificationBenefitCard({
  status,
  title,
  icon,
  imageTitle,
  imageSubtitle,
  image: Image,
}: VerificationBenefit) {
  const { t } = useTranslation();
  // Without `icon` and `imageSubtitle`, as for a verified student, the text below the title stays
  // empty.
  return (
    <ScrollView showsVerticalScrollIndicator={false} style={styles.card} contentContainerStyle={styles.content}>
      <StatusIcon status={status} />
      <CustomText bold fontSize={26} textAlign="center">
        {t(title)}
      </CustomText>
      {icon ? (
        <View style={styles.image}>
          <View style={StyleSheet.absoluteFill}>
            {Image && <Image width={IMAGE_WIDTH} height={IMAGE_HEIGHT} backdrop />}
          </View>
          <View style={styles.overlay}>
            <CustomText bold size="huge" color={color.white} textAlign="center">
              {imageTitle && t(imageTitle)}
            </CustomText>
            <CustomText color={color.white} textAlign="center">
              {imageSubtitle && t(imageSubtitle)}
            </CustomText>
            <CustomIcon name={icon} color="#79DCDD" size={icon === 'employer' ? 50 : 60} />
          </View>
        </View>
      ) : (
        <CustomText bold textAlign="center" style={styles.plainText}>
          {imageSubtitle && t(imageSubtitle)}
        </CustomText>
      )}
    </ScrollView>
  );
}

/**
 * `minHeight` lets the panel grow with long translations, and `overlay` grows with it so that the
 * tint covers all of it. `overflow` cuts the picture to the round corners.
 */
const styles = StyleSheet.create({
  card: { width: WINDOW_WIDTH, flexGrow: 0 },
  content: { paddingHorizontal: 15, alignItems: 'center', gap: 10 },
  image: { width: IMAGE_WIDTH, minHeight: IMAGE_HEIGHT, borderRadius: 15, overflow: 'hidden' },
  overlay: {
    flexGrow: 1,
    padding: 15,
    gap: 15,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 83, 132, 0.4)',
  },
  plainText: { marginTop: 15, paddingHorizontal: 15 },
});
