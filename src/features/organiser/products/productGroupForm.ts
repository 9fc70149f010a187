import * as v from 'valibot';
import type { ProductCategory, ProductGroupDTO } from '#/features/shop/types';
import type { Translate } from '#/i18n';
import { formatMemberAccess, getMemberAccess, memberAccessFields, memberAccessRule } from '../memberAccess';
import type { FormOf } from '../rule';
import { neededTextPicture, storedTextPicture } from './textPicture';

const MOST_CHARACTERS = 250;

/** Without a record the form is for a new group. */
export const getProductGroupDefaultValues = ({
  productGroup,
}: {
  productGroup?: Partial<ProductGroupDTO>;
} = {}): ProductGroupForm => ({
  ...getMemberAccess(productGroup),
  logoInput: storedTextPicture(productGroup?.image),
  label: productGroup?.label ?? '',
  productCategory: productGroup?.productCategory ? [productGroup.productCategory] : [],
});

/** What an offer or a group is called, and what it is. */
export const namedFields = (t: Translate) => ({
  logoInput: neededTextPicture,
  label: v.pipe(
    v.string(),
    v.regex(/\S/),
    v.maxLength(MOST_CHARACTERS, t('general.inputError.maximumCharacters', { count: MOST_CHARACTERS })),
  ),
  productCategory: v.pipe(v.array(v.custom<ProductCategory>(Boolean)), v.minLength(1)),
});

const groupFields = (t: Translate) => ({ ...namedFields(t), ...memberAccessFields });

export type ProductGroupForm = FormOf<ReturnType<typeof groupFields>>;

export const getProductGroupValidationSchema = (t: Translate) =>
  v.pipe(v.object(groupFields(t)), memberAccessRule<ProductGroupForm>(t));

/** A picture that has not changed is not sent again. */
export const formatProductGroupValues = ({ values }: { values: ProductGroupForm }) => ({
  label: values.label,
  productCategory: values.productCategory[0],
  ...formatMemberAccess(values),
  logoInput: values.logoInput.base64,
});
