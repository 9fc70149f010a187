import { valibotResolver } from '@hookform/resolvers/valibot';
import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { CustomButton } from '#/components/buttons/CustomButton';
import type { SlideUpHandle } from '#/components/sheets/SlideUpHandle';
import { nowAsServerText } from '#/core/dateTimeUtils';
import { useAppDispatch } from '#/core/hooks';
import { useAppNavigation } from '#/core/navigation/routes';
import { useForm } from '#/core/useForm';
import { EditProductBaseView } from '#/features/organiser/spare/EditProductBaseView';
import {
  formatProductBaseValues,
  getProductBaseDefaultValues,
  getProductBaseValidationSchema,
  type ProductBaseForm,
} from '#/features/organiser/spare/productBaseForm';
import { ZelProductActions } from '#/features/shop/actions';
import { OrderedOfferItem } from '#/features/shop/components/OrderedOfferItem';
import { CheckoutTitle } from '#/features/shop/orders/components/CheckoutTitle';
import { BuyProductModal } from '#/features/shop/spare/BuyProductModal';
import { ProductOfferTicketCard } from '#/features/shop/spare/ProductOfferTicketCard';
import { RequiredMembershipSlideUp } from '#/features/shop/spare/RequiredMembershipSlideUp';
import { RequiredTicketSlideUp } from '#/features/shop/spare/RequiredTicketSlideUp';
import { StripeCheckoutButton } from '#/features/shop/spare/StripeCheckoutButton';
import type { ProductOfferDTO } from '#/features/shop/types';
import { useTranslation } from '#/i18n';
import { PaymentProviders } from '#/platform/payments/payments';
import { showAlert } from '#/platform/window/alert';
import { Shelf } from './Shelf';

const OFFERS: ProductOfferDTO[] = [
  {
    productOfferId: -1,
    label: 'Åskådare med plats vid långbordet',
    price: 120,
    productBase: { productBaseId: -1, productType: 'TICKET', description: 'Med förrätt, varmrätt och sång.' },
    productSalesType: 'FIXED',
    numberOfProductsLeft: 3,
    productsLeft: true,
    productSalesFromDate: '2026-01-10 12:00:00',
    productSalesToDate: '2046-05-31 23:59:59',
    loggedInUserHasRequiredMembership: true,
    loggedInUserHasRequiredProducts: true,
    hasCustomStripe: true,
    stripeText: 'Nytt',
    dynamicInfo: {
      dynamicInfoId: -1,
      description: 'Inför balen',
      questions: [
        { questionId: -1, questionText: 'Har du någon allergi?', questionType: 'STRING', mandatory: true },
        {
          questionId: -2,
          questionText: 'Vad vill du äta?',
          questionType: 'ONE_CHOICE',
          choices: ['Kött', 'Fisk', 'Vegetariskt'].map((value, choiceId) => ({ choiceId, value })),
        },
      ],
    },
  },
  { productOfferId: -2, label: 'Slutsåld', productSalesType: 'FIXED', numberOfProductsLeft: 0 },
  { productOfferId: -3, label: 'Låst', hasProductCode: true, productsLeft: true },
  {
    productOfferId: -4,
    label: 'Dryckeskort',
    price: 200,
    hasRequiredProductOffers: true,
    requiredProductOffers: [{ productOfferId: -1 }, { productOfferId: -3 }],
    hasOnlyForMembershipOffers: true,
    onlyForMembershipOffers: [
      { id: -1, membershipOfferId: -1, name: 'Medlemskap', membershipIsFree: true, zelClub: { zelClubName: 'Kören' } },
      { id: -2, membershipOfferId: -2, name: 'Stödmedlem', paymentOptions: [{ paymentOptionId: -1, price: '100' }] },
    ],
  },
];

/** Today a template is made along with its first offer. */
function TemplateForm() {
  const { t } = useTranslation();
  const { control, handleSubmit } = useForm<ProductBaseForm>({
    resolver: valibotResolver(getProductBaseValidationSchema(t)),
    criteriaMode: 'all',
    defaultValues: getProductBaseDefaultValues(),
  });
  const show = (values: ProductBaseForm) => {
    const { logoInput, ...sent } = formatProductBaseValues({ values }).productBase;
    showAlert(JSON.stringify(sent));
  };
  return (
    <>
      <EditProductBaseView isEdit control={control} />
      <CustomButton text="Spara" onPress={handleSubmit(show)} />
    </>
  );
}

/** What the shop has and no screen of today shows. */
export function ShopSection() {
  const dispatch = useAppDispatch();
  const { push } = useAppNavigation();
  const [isBuying, setBuying] = useState(false);
  const tickets = useRef<SlideUpHandle>(null);
  const memberships = useRef<SlideUpHandle>(null);
  useEffect(() => {
    for (const offer of OFFERS) dispatch(ZelProductActions.onGetProductOfferSuccess(offer));
    dispatch(
      ZelProductActions.onGetOrderSuccess({
        orderId: -1,
        orderStatus: 'ACCEPTED',
        expireDate: nowAsServerText().replace(/ .*/, ' 23:59:59'),
        orderItems: [{ orderItemId: -1, productOffer: OFFERS[0], quantity: 2, unitPrice: 120, orderItemPrice: 240 }],
        orderAmount: 240,
      }),
    );
    dispatch(ZelProductActions.onGetOrderRelatedProductsSuccess(OFFERS, { orderId: -1 }));
  }, [dispatch]);
  const say = (text: string) => () => showAlert(text);
  return (
    <View>
      <Shelf title="ProductOfferTicketCard" column>
        {[false, true].map((isPromoter) => (
          <ProductOfferTicketCard
            key={String(isPromoter)}
            productOfferId={-1}
            loggedInUserIsPromoter={isPromoter}
            onBuyProductOffer={say('Köp')}
            onEditTicket={say('Redigera')}
            onPressDynamicInfo={say('Formulär')}
          />
        ))}
      </Shelf>
      <Shelf title="OrderedOfferItem">
        {OFFERS.map(({ productOfferId }) => (
          <OrderedOfferItem key={productOfferId} productOfferId={productOfferId} />
        ))}
      </Shelf>
      <Shelf title="CheckoutTitle" column>
        <View style={{ height: 60 }}>
          <CheckoutTitle orderId={-1} goBack={say('Stäng')} />
        </View>
      </Shelf>
      <Shelf title="StripeCheckoutButton">
        <PaymentProviders>
          <StripeCheckoutButton clientSecret="pi_gallery_secret" onCheckoutSuccess={say('Betalt')} />
        </PaymentProviders>
      </Shelf>
      <Shelf title="EditProductBaseView" column>
        <TemplateForm />
      </Shelf>
      <Shelf title="What an offer requires">
        <CustomButton text="RequiredTicketSlideUp" onPress={() => tickets.current?.show()} />
        <RequiredTicketSlideUp slideUpRef={tickets} productOfferId={-4} />
        <CustomButton text="RequiredMembershipSlideUp" onPress={() => memberships.current?.show()} />
        <RequiredMembershipSlideUp slideUpRef={memberships} productOfferId={-4} />
      </Shelf>
      <Shelf title="Screens, whose service knows none of this. To come back, load the page again">
        <CustomButton text="AddTicketToOrder" onPress={() => push('AddTicketToOrder', { productOfferId: -1 })} />
        <CustomButton text="RelatedProducts" onPress={() => push('RelatedProducts', { orderId: -1 })} />
        <CustomButton text="ReserveOrder" onPress={() => push('ReserveOrder', { orderId: -1 })} />
        <CustomButton
          text="ProductOfferRequiredMemberships"
          onPress={() => push('ProductOfferRequiredMemberships', { productOfferId: -4 })}
        />
      </Shelf>
      <Shelf title="BuyProductModal">
        <CustomButton text="BuyProductModal" onPress={() => setBuying(true)} />
        <BuyProductModal isEditable modalVisible={isBuying} closeModal={() => setBuying(false)} productOfferId={-1} />
      </Shelf>
    </View>
  );
}
