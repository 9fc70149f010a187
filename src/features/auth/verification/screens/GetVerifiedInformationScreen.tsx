import { useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CustomButton } from '#/components/buttons/CustomButton';
import { SheetDisc } from '#/components/sheets/SheetDisc';
import type { SlideUpHandle } from '#/components/sheets/SlideUpHandle';
import { color } from '#/components/theme';
import { useTranslation } from '#/i18n';
import { CardPager } from '../components/CardPager';
import { GetVerifiedSlideUp } from '../components/GetVerifiedSlideUp';
import { VerificationBenefitCard } from '../components/VerificationBenefitCard';
import { VERIFICATION_BENEFITS } from '../verificationBenefits';

/** What a verification gives, for students whom a notification sends here. */
export function GetVerifiedInformationScreen() {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const verification = useRef<SlideUpHandle>(null);
  return (
    <View style={styles.page}>
      <SheetDisc bottom={bottom + 100} />
      <ScrollView contentContainerStyle={styles.cards}>
        <CardPager
          items={VERIFICATION_BENEFITS.PROFILE}
          nameOf={({ imageTitle, title }) => t(imageTitle ?? title)}
          renderItem={(benefit) => <VerificationBenefitCard {...benefit} />}
        />
      </ScrollView>
      <View style={{ marginHorizontal: 20, marginBottom: bottom + 15 }}>
        <CustomButton
          type="blue"
          size="mega"
          text={t('subscription.getVerified')}
          onPress={() => verification.current?.present()}
        />
      </View>
      <GetVerifiedSlideUp slideUpRef={verification} triggeringFeature="PROFILE" />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.white },
  cards: { flexGrow: 1, justifyContent: 'center' },
});
