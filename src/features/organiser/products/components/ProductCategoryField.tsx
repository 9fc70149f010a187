import type { FieldValues } from 'react-hook-form';
import { FormSelectInput } from '#/components/inputs/FormSelectInput';
import type { FieldProps } from '#/components/inputs/useField';
import { useTranslation } from '#/i18n';

const CATEGORIES = ['FOOD', 'DRINKS', 'CLOTHES', 'MERCH', 'OTHER'] as const;

export function ProductCategoryField<Values extends FieldValues>(input: FieldProps<Values>) {
  const { t } = useTranslation();
  return (
    <FormSelectInput
      {...input}
      darkMode
      allowEmpty
      header={t('zelProduct.editProductCategoryHeader')}
      placeholder={t('zelProduct.editProductCategoryPlaceholder')}
      data={CATEGORIES.map((id) => ({ id, label: t(`zelProduct.${id}`) }))}
    />
  );
}
