import { useRef } from 'react';
import type { Control, UseFormSetValue } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { CustomButton } from '#/components/buttons/CustomButton';
import { FormDateInput } from '#/components/inputs/FormDateInput';
import { FormSwitchInput } from '#/components/inputs/FormSwitchInput';
import { FormTextInput } from '#/components/inputs/FormTextInput';
import { useFieldValue } from '#/components/inputs/useFieldValue';
import type { SlideUpHandle } from '#/components/sheets/SlideUpHandle';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { pickerDate } from '#/core/dateTimeUtils';
import type { ProductBaseDTO, Seller } from '#/features/shop/types';
import { useTranslation } from '#/i18n';
import { BannerFields } from '../../components/BannerFields';
import { CodeField } from '../../components/CodeField';
import { FormSection } from '../../components/FormSection';
import { MemberAccessFields } from '../../components/MemberAccessFields';
import { NumberField } from '../../components/NumberField';
import { SwitchedFields } from '../../components/SwitchedFields';
import { getProductBaseValues, type ProductOfferForm } from '../productOfferForm';
import { ProductCategoryField } from './ProductCategoryField';
import { ProductPictureField } from './ProductPictureField';
import { RequiredTicketsField } from './RequiredTicketsField';
import { SelectProductBaseSlideUp } from './SelectProductBaseSlideUp';

interface Props extends Partial<Seller> {
  control: Control<ProductOfferForm>;
  setValue: UseFormSetValue<ProductOfferForm>;
  /** The club can take card payments; without them it only gives away. */
  chargesEnabled: boolean;
  /** The club whose earlier products something new can begin with. */
  zelClubId?: number;
}

/** The fields of something that a club or an event sells beside tickets. */
export function EditProductOfferView({ control, setValue, chargesEnabled, zelClubId, entityType, entityId }: Props) {
  const { t } = useTranslation();
  return (
    <>
      {zelClubId && <ReuseButton setValue={setValue} zelClubId={zelClubId} />}
      <FormSection title={t('zelProduct.itemInfo')}>
        <ProductPictureField control={control} name="logoInput" />
        <FormTextInput
          control={control}
          name="label"
          darkMode
          header={t('zelProduct.editOfferLabelHeader')}
          placeholder={t('zelProduct.editOfferLabelPlaceholder')}
        />
        <FormTextInput
          control={control}
          name="description"
          darkMode
          header={t('zelProduct.editDescriptionHeader')}
          placeholder={t('zelProduct.editDescriptionPlaceholder')}
        />
        <ProductCategoryField control={control} name="productCategory" />
        <PriceFields control={control} chargesEnabled={chargesEnabled} />
        <BannerFields control={control} header={t('zelProduct.hasCustomStripeTitle')} />
        <FormSwitchInput
          control={control}
          name="productPortfolio"
          darkMode
          header={t('zelProduct.editProductTemplateHeader')}
        />
      </FormSection>
      <FormSection title={t('zelProduct.limitSalesCardTitle')}>
        <SalesFields control={control} />
      </FormSection>
      <FormSection title={t('zelProduct.limitAccessCardTitle')}>
        <FormSwitchInput control={control} name="shareAble" darkMode header={t('zelProduct.editAllowSharing')} />
        <MemberAccessFields control={control} info={t('ticket.edit.onlyForMembershipOffersInfo')} />
        {entityType === 'ZEL_EVENT' && entityId && (
          <SwitchedFields
            control={control}
            name="hasTicketRequirement"
            header={t('zelProduct.editHasTicketRequirement')}
          >
            <RequiredTicketsField control={control} zelEventId={entityId} />
          </SwitchedFields>
        )}
        <SwitchedFields control={control} name="hasProductCode" header={t('zelProduct.editHasProductCode')}>
          <CodeField control={control} name="productCode" />
        </SwitchedFields>
      </FormSection>
    </>
  );
}

type FieldsProps = Pick<Props, 'control'>;

function ReuseButton({ setValue, zelClubId }: Pick<Props, 'setValue'> & { zelClubId: number }) {
  const { t } = useTranslation();
  const slideUpRef = useRef<SlideUpHandle>(null);
  const begin = (base: ProductBaseDTO) => {
    slideUpRef.current?.hide();
    const { logoInput, description, productCategory } = getProductBaseValues(base);
    const options = { shouldDirty: true };
    setValue('logoInput', logoInput, options);
    setValue('label', base.name ?? '', options);
    setValue('description', description, options);
    setValue('productCategory', productCategory, options);
  };
  return (
    <View style={styles.start}>
      <CustomButton
        type="blue"
        text={t('zelProduct.reUsePreviousProduct')}
        onPress={() => slideUpRef.current?.show()}
      />
      <SelectProductBaseSlideUp slideUpRef={slideUpRef} zelClubId={zelClubId} onAddItem={begin} />
    </View>
  );
}

function PriceFields({ control, chargesEnabled }: FieldsProps & Pick<Props, 'chargesEnabled'>) {
  const { t } = useTranslation();
  const isFree = useFieldValue(control, 'productIsFree');
  return (
    <>
      <FormSwitchInput
        control={control}
        name="productIsFree"
        darkMode
        disabled={!chargesEnabled}
        header={t('zelProduct.editProductIsFreeHeader')}
      />
      {!isFree && (
        <NumberField
          control={control}
          name="price"
          header={t('zelProduct.editPriceHeader')}
          placeholder={t('zelProduct.editPricePlaceholder')}
        />
      )}
      {!chargesEnabled && <CustomText color={color.yellow}>{t('zelProduct.chargesNotEnabledMessage')}</CustomText>}
    </>
  );
}

function SalesFields({ control }: FieldsProps) {
  const { t } = useTranslation();
  const from = useFieldValue(control, 'productSalesFromDate');
  return (
    <>
      <SwitchedFields
        control={control}
        name="limitedNumberOfProducts"
        header={t('zelProduct.editLimitedNumberOfProductsHeader')}
      >
        <NumberField
          control={control}
          name="numberOfProducts"
          header={t('zelProduct.editNumberOfProductsHeader')}
          placeholder={t('zelProduct.editNumberOfProductsPlaceholder')}
        />
      </SwitchedFields>
      <SwitchedFields
        control={control}
        name="limitedMaxProductsPerUser"
        header={t('zelProduct.editLimitedMaxProductsPerUserHeader')}
      >
        <NumberField
          control={control}
          name="maxProductsPerUser"
          header={t('zelProduct.editMaxProductsPerUserHeader')}
          placeholder={t('zelProduct.editMaxProductsPerUserPlaceholder')}
        />
      </SwitchedFields>
      <SwitchedFields control={control} name="hasSalesPeriod" header={t('zelProduct.editHasSalesPeriodHeader')}>
        <FormDateInput
          control={control}
          name="productSalesFromDate"
          darkMode
          minimumDate={pickerDate()}
          header={t('zelProduct.editProductSalesFromDateHeader')}
        />
        <FormDateInput
          control={control}
          name="productSalesToDate"
          darkMode
          minimumDate={from}
          header={t('zelProduct.editProductSalesToDateHeader')}
        />
      </SwitchedFields>
    </>
  );
}

const styles = StyleSheet.create({ start: { alignItems: 'flex-start' } });
