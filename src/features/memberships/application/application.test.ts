import type { SelectedMembershipOffer } from '#/core/navigation/routes';
import type { RootState } from '#/core/rootState';
import { type OfferControl, offerControl } from '../offerControl';
import { recordFor } from '../ownRecords';
import type { MemberRecord, MembershipOfferDTO } from '../types';
import { getNextBecomeMemberStep, toApplication } from './application';
import { buildMemberParameterValues, expandAddressInformation, memberParameterDefaults } from './memberParameterForm';
import { successOf } from './successOf';

const PLAIN = 1;
const ASKS = 2;
const CHECKED = 3;
/** Recommends CHECKED. */
const RECOMMENDS = 4;
/** Demands PLAIN, and ASKS as well; recommends CHECKED. */
const DEMANDS = 5;
const LOCKED = 6;
const OTHER_OF_PLAIN = 7;
const ENDED = 8;
const COMING = 9;

const group = (...ids: number[]) => ids.map((id) => ({ id, membershipOfferId: id }));
const offer = (id: number, more: Partial<MembershipOfferDTO> = {}) => ({
  [id]: { id, membershipOfferId: id, zelClub: { zelClubId: id * 10 }, ...more },
});
const items = {
  ...offer(PLAIN),
  ...offer(ASKS, { memberParameters: ['EMAIL'] }),
  ...offer(CHECKED),
  ...offer(RECOMMENDS, { onlyForAssociatedMembershipOffers: group(CHECKED) }),
  ...offer(DEMANDS, {
    onlyForMembershipOffers: group(PLAIN),
    andOnlyForMembershipOffers: group(ASKS),
    onlyForAssociatedMembershipOffers: group(CHECKED),
  }),
  ...offer(LOCKED, { membershipCodeNeeded: true }),
  ...offer(OTHER_OF_PLAIN, { zelClub: { zelClubId: PLAIN * 10 } }),
  ...offer(ENDED, { salesToDate: '2020-01-01 12:00:00' }),
  ...offer(COMING, { salesFromDate: '2999-01-01 12:00:00' }),
};

const member = (membershipOfferId: number, zelMemberStatus: string) =>
  ({
    zelMemberId: membershipOfferId,
    membershipOfferId,
    zelClubId: items[membershipOfferId].zelClub?.zelClubId,
    zelMemberStatus,
  }) as MemberRecord;

const stateWith = (...memberships: MemberRecord[]) =>
  ({
    user: { memberships },
    membership: { items },
    zelClub: { items: { [CHECKED * 10]: { ladokVerification: true } } },
  }) as unknown as RootState;

const chosen = (...ids: number[]): SelectedMembershipOffer[] => ids.map((membershipOfferId) => ({ membershipOfferId }));
const checked = { membershipOfferId: CHECKED, ladokApproved: true, memberParameters: [] };

test.each<[string, SelectedMembershipOffer[], string, MemberRecord[]?]>([
  ['nothing is demanded', chosen(PLAIN), 'REQUEST'],
  ['one asks for details', chosen(PLAIN, ASKS), 'MEMBER_PARAMETERS'],
  ['a club checks its applicants', chosen(ASKS, CHECKED), `LADOK_VERIFICATION ${CHECKED}`],
  ['the records approved', [checked], 'REQUEST'],
  ['the records declined', [{ membershipOfferId: CHECKED, ladokDeclined: true }], 'REQUEST'],
  ['the records lack something', [{ ...checked, memberParameters: ['SEX'] }], 'MEMBER_PARAMETERS'],
  ['another club is recommended', chosen(RECOMMENDS), `ASSOCIATED_OFFERS ${RECOMMENDS}`],
  ['the recommendation was skipped', [{ membershipOfferId: RECOMMENDS, skippedAssociated: true }], 'REQUEST'],
  ['the associated club is chosen too', [...chosen(RECOMMENDS), checked], 'REQUEST'],
  ['both groups are open', chosen(DEMANDS), `ASSOCIATED_OFFERS ${DEMANDS}`],
  ['only the second demand is open', [...chosen(DEMANDS, PLAIN), checked], `REQUIRED_OFFERS ${DEMANDS}`],
  ['the first of two comes first', chosen(RECOMMENDS, DEMANDS), `ASSOCIATED_OFFERS ${RECOMMENDS}`],
  ['the student is a member', chosen(RECOMMENDS), 'REQUEST', [member(CHECKED, 'MEMBER')]],
  [
    'only a payment is due there',
    chosen(RECOMMENDS),
    `ASSOCIATED_OFFERS ${RECOMMENDS}`,
    [member(CHECKED, 'PENDING_PAYMENT')],
  ],
  [
    'an expired membership stands before the new one',
    chosen(RECOMMENDS),
    'REQUEST',
    [member(CHECKED, 'CANCELLED_EXPIRED'), member(CHECKED, 'MEMBER')],
  ],
])('the next step when %s', (_, application, expected, memberships = []) => {
  const { action, membershipOfferId = '' } = getNextBecomeMemberStep(stateWith(...memberships), application);
  expect(`${action} ${membershipOfferId}`.trim()).toBe(expected);
});

const button = (status: string, more = {}) => ({ shows: 'button', status, isRenewal: false, ...more });
const refusal = (reason: string) => ({ shows: 'refusal', reason: `membershipOffers.${reason}` });

test.each<[string, number, object, MemberRecord[]?, Partial<Parameters<typeof offerControl>[1]>?]>([
  ['a stranger', PLAIN, button('NOT_MEMBER')],
  ['who has chosen it', PLAIN, { shows: 'status', status: 'OFFER_IS_SELECTED' }, [], { application: chosen(PLAIN) }],
  ['a member', PLAIN, { shows: 'status', status: 'MEMBER' }, [member(PLAIN, 'MEMBER')]],
  [
    'a member again',
    PLAIN,
    { shows: 'status', status: 'MEMBER' },
    [member(PLAIN, 'CANCELLED_EXPIRED'), member(PLAIN, 'MEMBER')],
  ],
  ['a member through another offer', PLAIN, refusal('otherActiveMembership'), [member(OTHER_OF_PLAIN, 'MEMBER')]],
  [
    'who has applied for another',
    PLAIN,
    refusal('otherActiveMembershipProcess'),
    [member(OTHER_OF_PLAIN, 'PENDING_PAYMENT')],
  ],
  ['who comes too late', ENDED, refusal('offerHasClosed')],
  ['who comes too early', COMING, refusal('offerHasNotOpen')],
  ['who is suspended', PLAIN, { shows: 'nothing' }, [member(PLAIN, 'CANCELLED_BANNED')]],
  [
    'whose membership has expired',
    PLAIN,
    { ...button('CANCELLED_EXPIRED'), isRenewal: true },
    [member(PLAIN, 'CANCELLED_EXPIRED')],
  ],
  [
    'who has to pay, whatever else is demanded',
    DEMANDS,
    button('PENDING_PAYMENT'),
    [member(DEMANDS, 'PENDING_PAYMENT')],
  ],
  ['who lacks the code', LOCKED, { shows: 'unlock' }],
  ['who has the code', LOCKED, button('NOT_MEMBER'), [], { code: 'KRÄFTA' }],
  ['who lacks both demands', DEMANDS, button('NOT_MEMBER', { demands: 'REQUIRED_OFFERS' })],
  [
    'who lacks the associated club',
    DEMANDS,
    button('NOT_MEMBER', { demands: 'ASSOCIATED_OFFERS' }),
    [],
    { application: chosen(PLAIN, ASKS) },
  ],
  ['while the offer is not known', 99, { shows: 'loading' }],
])("at the foot of an offer's card, %s", (_, membershipOfferId, control, memberships = [], more = {}) => {
  const shown: OfferControl = offerControl(stateWith(...memberships), { membershipOfferId, application: [], ...more });
  expect(shown).toEqual(control);
});

test('each club gets the answers to its own questions, and nothing is asked twice', () => {
  const keys = expandAddressInformation(['ADDRESS_STREET', 'ADDRESS_INFORMATION', 'EMAIL', 'SEX', 'EMAIL']);
  expect(keys).toEqual(['EMAIL', 'SEX', 'ADDRESS_STREET', 'ADDRESS_POST_CODE', 'ADDRESS_CITY']);

  const student = { email: 'asa@student.example', phone: '070', studyPacePercentage: 75, sex: 'FEMALE' };
  const form = { ...memberParameterDefaults(student), studyPacePercentage: ' 7 5' };
  const declined = { membershipOfferId: 1, ladokDeclined: true, personOfficialId: '200001011234' };
  expect(toApplication(declined, buildMemberParameterValues(['STUDY_PACE_PERCENTAGE', 'SEX'], form))).toEqual({
    membershipOffer: { membershipOfferId: 1 },
    inputMembershipCode: null,
    forceManualApproval: true,
    personOfficialId: '200001011234',
    studyPacePercentage: 75,
    sex: 'FEMALE',
  });
});

test('of several records the one that waits for this is found, never that of another offer', () => {
  const records = [member(PLAIN, 'CANCELLED_EXPIRED'), member(OTHER_OF_PLAIN, 'PENDING_PAYMENT')];
  expect(recordFor(records, items[PLAIN], 'PENDING_PAYMENT')).toBeUndefined();
  expect(recordFor(records, items[OTHER_OF_PLAIN], 'PENDING_PAYMENT')).toBe(records[1]);
});

test.each([
  ['MEMBER', 'MEMBER', false],
  ['MEMBER PENDING_PAYMENT', 'PAYMENT', true],
  ['PENDING_APPROVAL PENDING_PAYMENT', 'VERIFICATION', true],
  ['MEMBER PENDING_REQUIRED_MEMBERSHIP', 'VERIFICATION', false],
  ['', 'VERIFICATION', false],
])('an application that ended with "%s" is at %s', (statuses, step, canPay) => {
  const members = statuses.split(' ').flatMap((status) => (status ? member(PLAIN, status) : []));
  const success = successOf(members);
  expect([success.step, Boolean(success.toPay)]).toEqual([step, canPay]);
});
