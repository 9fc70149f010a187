import type { RefObject } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { CustomButton } from '#/components/buttons/CustomButton';
import { CustomSlideUp } from '#/components/sheets/CustomSlideUp';
import { type SlideUpHandle, useSlideUp } from '#/components/sheets/SlideUpHandle';
import { WINDOW_HEIGHT, WINDOW_WIDTH } from '#/core/constants';
import { useAppSelector } from '#/core/hooks';
import { useAppNavigation } from '#/core/navigation/routes';
import { MembershipOfferCover, MembershipOfferPriceInfo } from '#/features/memberships/components/MembershipOfferCard';
import { useTranslation } from '#/i18n';

interface Props {
  slideUpRef: RefObject<SlideUpHandle | null>;
  productOfferId: number;
}

/** The memberships of which an offer needs one, with the way to them. */
export function RequiredMembershipSlideUp({ slideUpRef, productOfferId }: Props) {
  const { t } = useTranslation();
  const memberships = useAppSelector(({ productOffer }) => productOffer.items[productOfferId]?.onlyForMembershipOffers);
  return (
    <CustomSlideUp slideUpRef={slideUpRef} height={0.6 * WINDOW_HEIGHT} title={t('zelProduct.membershipRequirements')}>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.cards}>
        {memberships?.map(({ id }) => (
          <View key={id} style={styles.card}>
            <MembershipOfferCover showClubLogo touchDisabled membershipOfferId={id} />
            <MembershipOfferPriceInfo membershipOfferId={id} />
          </View>
        ))}
      </ScrollView>
      <BecomeMember productOfferId={productOfferId} />
    </CustomSlideUp>
  );
}

function BecomeMember({ productOfferId }: { productOfferId: number }) {
  const { t } = useTranslation();
  const { push } = useAppNavigation();
  const { hide } = useSlideUp();
  const open = () => {
    hide();
    push('ProductOfferRequiredMemberships', { productOfferId });
  };
  return (
    <View style={styles.bar}>
      <CustomButton type="blue" size="large" text={t('general.actions.becomeMember')} onPress={open} />
    </View>
  );
}

const styles = StyleSheet.create({
  cards: { gap: 10 },
  card: { width: 0.7 * WINDOW_WIDTH, gap: 10 },
  bar: { alignItems: 'center', paddingVertical: 10 },
});
