import type { RefObject } from 'react';
import { FlatList, Pressable, StyleSheet } from 'react-native';
import { CustomImage } from '#/components/images/CustomImage';
import { Separator } from '#/components/lists/Separator';
import { CustomSlideUp } from '#/components/sheets/CustomSlideUp';
import type { SlideUpHandle } from '#/components/sheets/SlideUpHandle';
import { CustomText } from '#/components/text/CustomText';
import { WINDOW_HEIGHT } from '#/core/constants';
import { useInAppBrowser } from '#/core/navigation/navigateTo';
import type { ProductOfferDTO } from '#/features/shop/types';
import { useTranslation } from '#/i18n';
import { merchantsOf } from '../merchantsOf';

interface Props {
  slideUpRef: RefObject<SlideUpHandle | null>;
  deal: ProductOfferDTO | undefined;
}

/** The terms of each supplier of a deal. */
export function UsageTermsSlideUp({ slideUpRef, deal }: Props) {
  const { t } = useTranslation();
  const { openBrowser } = useInAppBrowser();
  return (
    <CustomSlideUp slideUpRef={slideUpRef} height={0.6 * WINDOW_HEIGHT} title={t('zelProduct.showUsageTerms')}>
      <FlatList
        data={deal && merchantsOf(deal)}
        keyExtractor={({ merchant }) => String(merchant.zelMerchantId)}
        ItemSeparatorComponent={Separator}
        renderItem={({ item: { merchant, termsUrl } }) => (
          <Pressable
            accessibilityRole="button"
            disabled={!termsUrl}
            onPress={() => {
              slideUpRef.current?.hide();
              if (termsUrl) openBrowser({ url: termsUrl });
            }}
            style={styles.row}
          >
            <CustomImage
              pictureUrl={merchant.image?.default}
              resizeMode="cover"
              emptyIconSize={20}
              style={styles.picture}
            />
            <CustomText bold>{merchant.name}</CustomText>
          </Pressable>
        )}
      />
    </CustomSlideUp>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingVertical: 10 },
  picture: { width: 40, height: 40, borderRadius: 12 },
});
