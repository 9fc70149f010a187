import * as v from 'valibot';
import type { ProductCategory } from '#/features/shop/types';
import type { Translate } from '#/i18n';
import type { TextPicture } from '../products/textPicture';
import { rule } from '../rule';

/** What a club can sell again and again. Its rules hold only for one that is to be made. */
export interface ProductBaseForm {
  logoInput: TextPicture;
  name: string;
  description: string;
  productCategory: ProductCategory[];
  productPortfolio: boolean;
  createNewProductBase: boolean;
}

/** An offer that exists has one already, which is not changed here. */
export const getProductBaseDefaultValues = ({
  productOffer,
}: {
  productOffer?: object;
} = {}): Partial<ProductBaseForm> =>
  productOffer
    ? {}
    : {
        logoInput: {},
        name: '',
        description: '',
        productCategory: [],
        productPortfolio: false,
        createNewProductBase: true,
      };

const MOST_CHARACTERS = 250;

export function getProductBaseValidationSchema(t: Translate) {
  const tooLong = t('general.inputError.maximumCharacters', { count: MOST_CHARACTERS });
  const needed = (
    field: keyof ProductBaseForm,
    holds: (form: ProductBaseForm) => boolean,
    message = t('general.inputError.required'),
  ) => rule<ProductBaseForm>(field, (form) => !form.createNewProductBase || holds(form), message);
  return v.pipe(
    v.custom<ProductBaseForm>(Boolean),
    needed('logoInput', ({ logoInput: { uri, base64 } = {} }) => Boolean(uri?.trim() && base64?.trim())),
    needed('name', ({ name }) => name.trim() !== ''),
    needed('name', ({ name }) => name.length <= MOST_CHARACTERS, tooLong),
    needed('description', ({ description }) => description.trim() !== ''),
    needed('description', ({ description }) => description.length <= MOST_CHARACTERS, tooLong),
    needed('productCategory', ({ productCategory }) => productCategory.length > 0),
  );
}

interface Filled {
  values: ProductBaseForm & { parentEntityId?: number; parentEntityType?: string };
}

export const formatProductBaseValues = ({ values }: Filled) => ({
  productBase: {
    entityId: values.parentEntityId,
    entityType: values.parentEntityType,
    name: values.name,
    description: values.description,
    logoInput: values.logoInput.base64,
    productType: 'PRODUCT',
    productPortfolio: values.productPortfolio,
    productCategory: values.productCategory[0] ?? '',
  },
});
