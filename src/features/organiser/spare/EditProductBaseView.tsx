import type { Control } from 'react-hook-form';
import { FormSwitchInput } from '#/components/inputs/FormSwitchInput';
import { FormTextInput } from '#/components/inputs/FormTextInput';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { useTranslation } from '#/i18n';
import { FormSection } from '../components/FormSection';
import { ProductCategoryField } from '../products/components/ProductCategoryField';
import { ProductPictureField } from '../products/components/ProductPictureField';
import type { ProductBaseForm } from './productBaseForm';

interface Props {
  control: Control<ProductBaseForm>;
  isEdit?: boolean;
}

/** What is behind an offer: the thing itself, whatever its price. */
export function EditProductBaseView({ control, isEdit = false }: Props) {
  const { t } = useTranslation();
  return (
    <FormSection title={t('zelProduct.templateInfo')}>
      <ProductPictureField control={control} name="logoInput" />
      <FormTextInput
        control={control}
        name="name"
        darkMode
        header={t('zelProduct.editNameHeader')}
        placeholder={t('zelProduct.editNamePlaceholder')}
      />
      <FormTextInput
        control={control}
        name="description"
        darkMode
        header={t('zelProduct.editDescriptionHeader')}
        placeholder={t('zelProduct.editDescriptionPlaceholder')}
      />
      <ProductCategoryField control={control} name="productCategory" />
      <FormSwitchInput
        control={control}
        name="productPortfolio"
        darkMode
        header={t('zelProduct.editProductPortfolioHeader')}
      />
      {isEdit && (
        <CustomText color={color.yellow} style={{ fontStyle: 'italic' }}>
          {t('zelProduct.cannotEditProductBase')}
        </CustomText>
      )}
    </FormSection>
  );
}
