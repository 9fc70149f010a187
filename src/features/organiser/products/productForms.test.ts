import * as v from 'valibot';
import type { ProductGroupDTO, ProductOfferDTO } from '#/features/shop/types';
import { setLanguage, t } from '#/i18n';
import {
  formatProductGroupValues,
  getProductGroupDefaultValues,
  getProductGroupValidationSchema,
  type ProductGroupForm,
} from './productGroupForm';
import {
  formatProductOfferValues,
  getProductOfferDefaultValues,
  getProductOfferValidationSchema,
  type ProductOfferForm,
} from './productOfferForm';

/** The first that each field is told. */
const refusals = (schema: v.GenericSchema, values: object) => {
  const { issues = [] } = v.safeParse(schema, values, { message: 'Mandatory' });
  return Object.fromEntries(issues.map((issue) => [v.getDotPath(issue), issue.message] as const).reverse());
};
const choir = { id: 1, zelClubId: 1, zelClubName: 'Kören', membershipOffers: [] };
const membership = { id: 11, membershipOfferId: 11, name: 'Sångare' };

beforeAll(() => setLanguage('en'));

describe('a product', () => {
  const productOffer: ProductOfferDTO = {
    productOfferId: 5,
    label: 'Sångbok',
    price: 120,
    productBase: {
      productBaseId: 7,
      description: 'Alla visor',
      image: { default: '/d.png', imageId: 70 },
      productCategory: 'MERCH',
      productPortfolio: true,
    },
    productSalesType: 'FIXED',
    numberOfProducts: 15,
    maxProductsPerUser: 2,
    // This very hour is skipped in New York.
    productSalesFromDate: '2026-03-08 02:30:15',
    productSalesToDate: '2026-11-01 01:30:00',
    hasProductCode: true,
    productCode: 'visa',
    hasCustomStripe: true,
    stripeText: 'Ny!',
    stripeColor: '#0676b6',
    hasOnlyForMembershipOffers: true,
    onlyForZelClubs: [choir],
    onlyForMembershipOffers: [membership],
    hasRequiredProductOffers: true,
    requiredProductOffers: [{ productOfferId: 3 }],
    shareAble: true,
  };
  const stored = getProductOfferDefaultValues({ productOffer });
  const fresh: ProductOfferForm = {
    ...getProductOfferDefaultValues(),
    logoInput: { uri: 'blob:1', base64: 'AAEC' },
    label: 'Halsduk',
    productCategory: ['CLOTHES'],
  };
  const told = (change: Partial<ProductOfferForm>, sold?: number) =>
    refusals(getProductOfferValidationSchema(t, sold), { ...fresh, ...change });

  const limited = { limitedNumberOfProducts: true, numberOfProducts: ' 5 ' };

  test('goes back as it came, but for what was typed', () => {
    const values = { ...stored, label: 'Visbok', numberOfProducts: '1 500', maxProductsPerUser: '1 000' };
    expect(refusals(getProductOfferValidationSchema(t, 12), values)).toEqual({});
    expect(formatProductOfferValues({ values, productOffer })).toEqual({
      label: 'Visbok',
      productSalesType: 'FIXED',
      productCode: 'visa',
      numberOfProducts: 1500,
      maxProductsPerUser: 1000,
      price: 120,
      shareAble: true,
      productSalesFromDate: '2026-03-08 02:30:15',
      productSalesToDate: '2026-11-01 01:30:00',
      hasCustomStripe: true,
      stripeText: 'Ny!',
      stripeColor: '#0676b6',
      onlyForZelClubs: [{ zelClubId: 1 }],
      onlyForMembershipOffers: [{ membershipOfferId: 11 }],
      requiredProductOffers: [{ productOfferId: 3 }],
      productBase: {
        productBaseId: 7,
        name: 'Visbok',
        description: 'Alla visor',
        productType: 'PRODUCT',
        productPortfolio: true,
        productCategory: 'MERCH',
        image: { imageId: 70 },
      },
    });
  });

  test('can not become fewer than were sold', () => {
    const numberOfProducts = 'You need to enter at least the number of products already sold (6)';
    expect(told(limited, 6)).toEqual({ numberOfProducts });
    expect(told(limited, 5)).toEqual({});
  });

  test('keeps to itself what its switches hide', () => {
    const off = {
      productIsFree: true,
      limitedNumberOfProducts: false,
      limitedMaxProductsPerUser: false,
      hasSalesPeriod: false,
      hasProductCode: false,
      onlyForMembers: false,
      hasTicketRequirement: false,
    };
    expect(formatProductOfferValues({ values: { ...stored, ...off }, productOffer })).toMatchObject({
      price: 0,
      productSalesType: 'UNLIMITED',
      numberOfProducts: null,
      maxProductsPerUser: null,
      productSalesFromDate: null,
      productSalesToDate: null,
      productCode: null,
      onlyForZelClubs: [],
      onlyForMembershipOffers: [],
      requiredProductOffers: [],
    });
  });

  test('that is new takes its picture along, and belongs to the club', () => {
    const { productBase } = formatProductOfferValues({ values: fresh, parentEntityId: 1 });
    expect(productBase).toMatchObject({ entityId: 1, entityType: 'ZEL_CLUB', logoInput: 'AAEC' });
    expect(productBase).not.toHaveProperty('image');
  });

  const limitedEach = { limitedMaxProductsPerUser: true, maxProductsPerUser: '6' };
  const priced = { productIsFree: false };
  const period = { hasSalesPeriod: true, productSalesFromDate: new Date(2026, 5, 2, 12, 0, 40) };
  const banner = { hasCustomStripe: true, stripeColor: ['#0676b6'] };
  test.each<[Partial<ProductOfferForm>, object]>([
    [{}, {}],
    [
      { logoInput: {}, label: '', productCategory: [] },
      { logoInput: 'Mandatory', label: 'Mandatory', productCategory: 'Mandatory' },
    ],
    [{ label: 'x'.repeat(251) }, { label: 'Cannot contain more than 250 characters' }],
    [{ ...priced, price: '' }, { price: 'Mandatory' }],
    [{ ...priced, price: 'tio' }, { price: 'Must be a number' }],
    [{ ...priced, price: '9,00' }, { price: 'Must be at least 10' }],
    [{ ...priced, price: '10' }, {}],
    [{ ...limited, numberOfProducts: '' }, { numberOfProducts: 'Must be a number' }],
    [{ ...limited, ...limitedEach }, { maxProductsPerUser: 'Cannot be more than total amount of products' }],
    // What was typed before its switch went off counts no more.
    [{ ...limited, ...limitedEach, limitedNumberOfProducts: false }, {}],
    [{ ...limitedEach, maxProductsPerUser: '00' }, { maxProductsPerUser: 'Must be at least 1' }],
    [{ ...period, productSalesToDate: new Date(2026, 5, 2, 12, 0, 10) }, {}],
    [
      { ...period, productSalesToDate: new Date(2026, 5, 2, 11) },
      { productSalesToDate: 'End date must be after start date' },
    ],
    [{ hasSalesPeriod: true }, { productSalesFromDate: 'Mandatory' }],
    [{ hasSalesPeriod: true, productSalesToDate: new Date(2026, 5, 2) }, {}],
    [{ ...banner, stripeText: 'Nyheter!' }, {}],
    [{ ...banner, stripeText: 'Nyheter!!' }, { stripeText: 'Cannot be more than 8' }],
    [{ hasCustomStripe: true }, { stripeText: 'Mandatory', stripeColor: 'Mandatory' }],
    [{ onlyForMembers: true }, { onlyForZelClubs: 'Select at least one club whose members it is for' }],
    [{ onlyForMembers: true, onlyForZelClubs: [choir] }, {}],
    [{ hasTicketRequirement: true }, { requiredProductOffers: 'Mandatory' }],
    [{ hasProductCode: true, productCode: 'abc' }, { productCode: 'The code needs 4 characters' }],
  ])('%j is told %j', (change, expected) => expect(told(change)).toEqual(expected));
});

describe('a product group', () => {
  const productGroup: ProductGroupDTO = {
    productGroupId: 2,
    label: 'Butik',
    image: { default: '/d.png' },
    productCategory: 'MERCH',
    hasOnlyForMembershipOffers: true,
    onlyForZelClubs: [choir],
    onlyForMembershipOffers: [membership],
  };
  const stored = getProductGroupDefaultValues({ productGroup });

  test.each<[Partial<ProductGroupForm>, object]>([
    [{ label: 'Shop' }, { label: 'Shop', onlyForZelClubs: [{ zelClubId: 1 }], logoInput: undefined }],
    [{ logoInput: { uri: 'blob:1', base64: 'AAEC' } }, { logoInput: 'AAEC' }],
    [{ onlyForMembers: false }, { onlyForZelClubs: [], onlyForMembershipOffers: [] }],
  ])('with %j sends %j', (change, expected) => {
    const values = { ...stored, ...change };
    expect(refusals(getProductGroupValidationSchema(t), values)).toEqual({});
    expect(formatProductGroupValues({ values })).toMatchObject(expected);
  });

  test('is refused where its members would be everybody', () => {
    const values = { ...getProductGroupDefaultValues(), onlyForMembers: true };
    expect(Object.keys(refusals(getProductGroupValidationSchema(t), values)).sort()).toEqual([
      'label',
      'logoInput',
      'onlyForZelClubs',
      'productCategory',
    ]);
  });
});
