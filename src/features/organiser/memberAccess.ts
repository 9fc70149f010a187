import * as v from 'valibot';
import { idOf } from '#/features/clubs/clubRecords';
import type { ZelClubDTO } from '#/features/clubs/types';
import type { ProductOfferDTO } from '#/features/shop/types';
import type { Translate } from '#/i18n';
import { type FormOf, rule } from './rule';

/** Who may have what is on sale: everybody, or members alone. */
export const memberAccessFields = {
  onlyForMembers: v.boolean(),
  onlyForZelClubs: v.array(v.custom<ZelClubDTO>(Boolean)),
  /** Of these clubs. One of which none is chosen lets in all of its members. */
  onlyForMembershipOffers: v.array(v.number()),
};

export type MemberAccess = FormOf<typeof memberAccessFields>;

type Sold = Pick<ProductOfferDTO, 'hasOnlyForMembershipOffers' | 'onlyForZelClubs' | 'onlyForMembershipOffers'>;

export const getMemberAccess = (sold: Sold = {}): MemberAccess => ({
  onlyForMembers: sold.hasOnlyForMembershipOffers ?? false,
  onlyForZelClubs: sold.onlyForZelClubs ?? [],
  onlyForMembershipOffers: (sold.onlyForMembershipOffers ?? []).map(({ id }) => id),
});

/** Without a club, what is meant for members would be sold to everybody. */
export const memberAccessRule = <Form extends MemberAccess>(t: Translate) =>
  rule<Form>(
    'onlyForZelClubs',
    ({ onlyForMembers, onlyForZelClubs, onlyForMembershipOffers }) =>
      !onlyForMembers || onlyForZelClubs.length + onlyForMembershipOffers.length > 0,
    t('zelProduct.memberClubMissing'),
  );

export const formatMemberAccess = ({ onlyForMembers, onlyForZelClubs, onlyForMembershipOffers }: MemberAccess) => ({
  onlyForZelClubs: onlyForMembers ? onlyForZelClubs.map((club) => ({ zelClubId: idOf(club) })) : [],
  onlyForMembershipOffers: onlyForMembers
    ? onlyForMembershipOffers.map((membershipOfferId) => ({ membershipOfferId }))
    : [],
});
