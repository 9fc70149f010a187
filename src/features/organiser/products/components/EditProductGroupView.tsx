import type { Control } from 'react-hook-form';
import { FormTextInput } from '#/components/inputs/FormTextInput';
import { useTranslation } from '#/i18n';
import { MemberAccessFields } from '../../components/MemberAccessFields';
import type { ProductGroupForm } from '../productGroupForm';
import { ProductCategoryField } from './ProductCategoryField';
import { ProductPictureField } from './ProductPictureField';

/** The fields of a shelf of a shop. */
export function EditProductGroupView({ control }: { control: Control<ProductGroupForm> }) {
  const { t } = useTranslation();
  return (
    <>
      <ProductPictureField control={control} name="logoInput" />
      <FormTextInput
        control={control}
        name="label"
        darkMode
        header={t('zelProduct.editLabelHeader')}
        placeholder={t('zelProduct.editLabelPlaceholder')}
      />
      <ProductCategoryField control={control} name="productCategory" />
      <MemberAccessFields control={control} info={t('zelProduct.onlyForMembershipOffersInfo')} />
    </>
  );
}
