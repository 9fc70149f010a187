import * as v from 'valibot';
import type { ProductOfferDTO } from '#/features/shop/types';
import type { Translate } from '#/i18n';
import { type FormOf, rule } from './rule';

/** A word or two across a ticket or a product. */
export const bannerFields = { hasCustomStripe: v.boolean(), stripeText: v.string(), stripeColor: v.array(v.string()) };

export type Banner = FormOf<typeof bannerFields>;

/** Their names are the same in both languages. */
export const stripeColorOptions = [
  ['#e73946', 'Velvet red'],
  ['#9671ff', 'Unicorn purple'],
  ['#fca31a', 'Sunset orange'],
  ['#0676b6', 'Midnight blue'],
  ['#339966', 'Forest green'],
].map(([id, label]) => ({ id, color: id, label }));

const MOST_CHARACTERS = 8;

export const getBanner = (
  sold: Pick<ProductOfferDTO, 'hasCustomStripe' | 'stripeText' | 'stripeColor'> = {},
): Banner => ({
  hasCustomStripe: sold.hasCustomStripe ?? false,
  stripeText: sold.stripeText ?? '',
  stripeColor: sold.stripeColor ? [sold.stripeColor] : [],
});

export const bannerRules = <Form extends Banner>(t: Translate) => [
  rule<Form>('stripeText', ({ hasCustomStripe, stripeText }) => !hasCustomStripe || stripeText !== ''),
  rule<Form>(
    'stripeText',
    ({ hasCustomStripe, stripeText }) => !hasCustomStripe || stripeText.length <= MOST_CHARACTERS,
    t('general.inputError.maximumNumber', { count: MOST_CHARACTERS }),
  ),
  rule<Form>('stripeColor', ({ hasCustomStripe, stripeColor }) => !hasCustomStripe || stripeColor.length === 1),
];
