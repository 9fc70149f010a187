/*
 * Shows the recommended offers from the store as small cards in a strip. When one of them asks for
 * verification, the card slides up a sheet that is drawn once, beside the strip, and shared by all
 * of them.
 */
import { useRef } from 'react';
import { CardWithTab } from '#/components/cards/CardWithTab';
import type { SlideUpHandle } from '#/components/sheets/SlideUpHandle';
import { useAppSelector } from '#/core/hooks';
import { GetVerifiedSlideUp } from '#/features/auth/verification/components/GetVerifiedSlideUp';
import { ZelDealMini } from '#/features/wallet/components/ZelDealMini';
import { useTranslation } from '#/i18n';
import { CardHeader } from '../components/CardHeader';
import { CardStrip } from '../components/CardStrip';

/** Deals for students, among the posts. */
export function ZelDealsCard() {
  const { t } = useTranslation();
  // A ref instead of state, so that showing the sheet doesn't redraw the offers. It is null until
  // the sheet has been mounted, hence the `?.` at the call.
  const verification = useRef<SlideUpHandle>(null);
  const offerIds = useAppSelector(({ productOffer }) => productOffer.recommendations);
  return (
    <CardWithTab type="zelDeals">
      <CardHeader text={t('zelProduct.zelDealsForYou')} />
      <CardStrip>
        {offerIds.map((productOfferId) => (
          <ZelDealMini
            key={productOfferId}
            productOfferId={productOfferId}
            onGetVerified={() => verification.current?.show()}
          />
        ))}
      </CardStrip>
      <GetVerifiedSlideUp slideUpRef={verification} triggeringFeature="ZEL_DEAL" />
    </CardWithTab>
  );
}
