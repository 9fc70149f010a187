/*
 * Takes a membership from application to approval, payment, withdrawal or activation by a code.
 * The status of the member record steers it: each route accepts only certain statuses and answers
 * with a conflict otherwise. What follows from a change, such as a first status or a fulfilled
 * requirement, is left to advance, approve and close in the world's memberships. Payment takes
 * three calls: create a try, open a sheet for it with one of two providers, then report it as
 * paid.
 */
import * as v from 'valibot';
import { MEMBER_PARAMETERS_OBJECT } from '../../src/core/memberParameters';
import { conflict, forbidden, notFound } from '../errors';
import { type Asking, type Call, findById } from '../http';
import type { Router } from '../router';
import { id, text } from '../schemas';
import { memberView, offerView } from '../views/memberships';
import { studentSummary } from '../views/summaries';
import { isOpen, type Member, type MembershipOffer } from '../world/memberships';
import type { Purchase } from '../world/till';
import { serverTime } from '../world/time';

const paymentId = v.object({ zelMemberPaymentId: id });

/** The student's own try to pay, and the membership that it is for. */
function findPayment({ world, student }: Asking, { zelMemberPaymentId }: v.InferOutput<typeof paymentId>) {
  // Narrowed to the student's own payments before the lookup, so somebody else's id is simply not
  // found. The member is searched for in the same way.
  const payments = world.memberships.payments.filter(({ studentId }) => studentId === student.id);
  const payment = findById(payments, zelMemberPaymentId);
  const member = findById(world.memberships.of(student.id), payment.memberId);
  const offer = findById(world.memberships.offers, member.offerId);
  return { payment, member, offer };
}

/** What a sheet is to take money for. */
function purchaseOf(call: Call<v.InferOutput<typeof paymentId>>): Purchase {
  // Called for each sheet, so a membership that has been paid in the meantime is refused here,
  // before a provider hears of it. The amount comes from the option saved with the try and never
  // from the request.
  const { world, student, body } = call;
  const { payment, member, offer } = findPayment(call, body);
  // Looks at every try for this membership, not just this one. It comes before the status check
  // because a payment can have gone through while the status still says pending.
  if (world.memberships.paidTry(member)) throw conflict('ALREADY_PAID');
  if (member.status !== 'PENDING_PAYMENT') throw conflict('STATUS');
  return {
    entityType: 'ZEL_MEMBER',
    entityId: member.id,
    studentId: student.id,
    amount: payment.option.price,
    description: `${world.clubs.find(member.clubId)?.name}: ${offer.name}`,
    tryId: payment.id,
  };
}

/** What an applicant is asked for; the answers stay with the request. */
const answers = Object.fromEntries(
  Object.values(MEMBER_PARAMETERS_OBJECT).map((field) => [
    field,
    v.nullish(v.union([text, v.number(), v.array(text)])),
  ]),
);

/**
 * Times are compared as text and both ends are included. A missing start becomes '', which sorts
 * before any date, and a missing end means no end. An offer with salesToDate '2020-01-01 12:00:00'
 * is closed at any later time.
 */
const isForSale = ({ salesFromDate, salesToDate }: MembershipOffer) =>
  (salesFromDate ?? '') <= serverTime() && (!salesToDate || salesToDate >= serverTime());

/** Memberships: to apply for, review, pay, withdraw, and take by a code. */
export function membershipRoutes({ get, post, delete: remove }: Router) {
  const ownMembers = ({ world, student }: Asking) =>
    world.memberships.of(student.id).map((member) => memberView(world, student, member));

  get('/api/membership/zelClub/:id/getAll', ({ world, params }) =>
    world.memberships.offers
      .filter(({ clubId }) => clubId === Number(params.id))
      .map((offer) => offerView(world, offer)),
  );
  get('/api/membership/:id/getFull', ({ world, params }) =>
    offerView(world, findById(world.memberships.offers, params.id)),
  );

  get('/api/zelClub/loggedInZelMembers', ownMembers);
  // A student may have several records with a club, such as a cancelled request and a newer one;
  // the last in the list is taken.
  get('/api/zelClub/:id/loggedInZelMember', (call) =>
    ownMembers(call).findLast(({ zelClubId }) => zelClubId === Number(call.params.id)),
  );
  // The card lists only the clubs where the status is MEMBER, while zelMembers holds all records,
  // pending and ended ones included.
  get('/api/membership/zelCardAndMembers', (call) => {
    const { world, student } = call;
    const zelMembers = ownMembers(call);
    const { firstName, lastName, info } = student;
    return {
      zelMembers,
      zelCard: {
        student: studentSummary(world, student, student.id),
        firstName,
        lastName,
        personOfficialId: info.personOfficialId,
        activeZelClubs: zelMembers
          .filter(({ zelMemberStatus }) => zelMemberStatus === 'MEMBER')
          .map(({ zelClub }) => zelClub),
      },
    };
  });

  post(
    '/api/membership/zelMemberPayment/create',
    v.object({ zelMember: v.object({ zelMemberId: id }), paymentOption: v.object({ paymentOptionId: id }) }),
    ({ world, student, body }) => {
      const member = findById(world.memberships.of(student.id), body.zelMember.zelMemberId);
      if (member.status !== 'PENDING_PAYMENT') throw conflict('STATUS');
      const { paymentOptions } = findById(world.memberships.offers, member.offerId);
      // A copy, so a later change of the offer's price does not alter what this try costs or what
      // was paid for.
      const option = { ...findById(paymentOptions, body.paymentOption.paymentOptionId) };
      // Another phone may have paid it and be gone: nobody pays a second time for that.
      const paid = world.memberships.paidTry(member);
      if (paid) {
        // The earlier payment is put to use before the conflict is thrown. The request fails, but
        // the membership is then approved, and no new try is made.
        world.memberships.approve(member, paid.option);
        throw conflict('STATUS');
      }
      const payment = { id: world.nextId(), studentId: student.id, memberId: member.id, option };
      world.memberships.payments.push(payment);
      // The club's seller details are added for the payment sheet; a club without them adds
      // nothing.
      return { zelMemberPaymentId: payment.id, ...world.clubs.find(member.clubId)?.seller };
    },
  );
  post('/api/stripe/zelMemberPayment/createPaymentIntent', paymentId, (call) =>
    call.world.till.createIntent(purchaseOf(call)),
  );
  post('/api/sumUp/zelMemberPayment/createCheckout', paymentId, (call) =>
    call.world.till.createCheckout(purchaseOf(call)),
  );
  // Safe to repeat: an app whose answer was lost asks again.
  post('/api/membership/zelMemberPayment/paid', paymentId, (call) => {
    const { memberships, till } = call.world;
    const { payment, member } = findPayment(call, call.body);
    // A repeated report for a finished membership succeeds without doing anything. This must come
    // before the status check, which would turn the repetition into a conflict.
    if (member.status === 'MEMBER') return;
    if (member.status !== 'PENDING_PAYMENT') throw conflict('STATUS');
    // A trusting till takes the reported try as paid. Otherwise any paid try for this membership
    // counts, even if the app reports another one, and approve gets the option that was really
    // paid.
    const paid = till.isTrusting ? payment : memberships.paidTry(member);
    if (!paid) throw conflict('NOT_PAID');
    memberships.approve(member, paid.option);
  });

  // The known questions are all optional here. Whatever is sent beside the three named fields is
  // gathered as given below and stored as the answers.
  const applicant = v.object({
    membershipOffer: v.object({ membershipOfferId: id }),
    inputMembershipCode: v.nullish(text),
    forceManualApproval: v.nullish(v.boolean()),
    ...answers,
  });
  post(
    '/api/zelClub/becomeMembers',
    v.pipe(v.array(applicant), v.minLength(1), v.maxLength(20)),
    ({ world, student, body }) => {
      const { offers, members } = world.memberships;
      // The first pass only looks and refuses. Changes wait for the second pass, so one bad offer
      // stops the whole request before anything is written.
      const requests = body.map(({ membershipOffer, inputMembershipCode, forceManualApproval, ...given }) => {
        const offer = findById(offers, membershipOffer.membershipOfferId);
        // An open record for the same offer means that the student is applying again. That is
        // allowed only while the club waits for an answer; in that case the sales dates are not
        // asked about.
        const known = world.memberships.of(student.id).find((entry) => entry.offerId === offer.id && isOpen(entry));
        // A club that has asked for more gets its answer, also once the offer has closed.
        if (known ? known.status !== 'PENDING_USER_FEEDBACK' : !isForSale(offer)) throw conflict('OFFER');
        // A club knows a student only once.
        const isInClub = (entry: Member) => entry.clubId === offer.clubId && isOpen(entry);
        if (!known && world.memberships.of(student.id).some(isInClub)) throw conflict('OTHER_OFFER');
        // The code is needed for a new request only; who answers a question from the club has
        // passed this already.
        if (offer.code && !known && inputMembershipCode !== offer.code) throw forbidden();
        return { offer, known, given, isManual: forceManualApproval === true };
      });
      // All or none: what was refused above has left nothing behind.
      const applied = requests.map(({ offer, known, given, isManual }) => {
        // The new status still begins with PENDING_APPROVAL. The club is therefore told again
        // below, and its review route accepts the request once more.
        if (known) Object.assign(known, { status: 'PENDING_APPROVAL_USER_FEEDBACK', answers: given });
        const { id: offerId, clubId } = offer;
        const member = known ?? {
          id: world.nextId(),
          studentId: student.id,
          clubId,
          offerId,
          status: '',
          answers: given,
          isManual,
        };
        // A new record starts with an empty status, and advance gives it the first real one:
        // waiting for another membership, for the club, or whatever else the offer calls for. A
        // known record is in the list already and must not be added twice.
        if (!known) {
          members.push(member);
          world.memberships.advance(member);
        }
        return member;
      });
      // Runs after all requests have been applied, so the statuses are the final ones. Only
      // requests that wait for a decision are announced, to each user of the club; a club that is
      // not found tells nobody.
      for (const { clubId } of applied.filter(({ status }) => status.startsWith('PENDING_APPROVAL'))) {
        const { name, users = [] } = world.clubs.find(clubId) ?? {};
        for (const { studentId } of users) {
          world.notifications.tell(studentId, student.id, {
            text: { sv: `vill bli medlem i ${name}`, en: `wants to become a member of ${name}` },
            opens: { screen: 'MemberRequests', params: { zelClubId: clubId, name } },
          });
        }
      }
      // One of them may be what another was waiting for.
      return applied.map((member) => memberView(world, student, member));
    },
  );
  post(
    '/api/zelClub/verifyMembershipCode',
    v.object({ membershipOfferId: id, membershipCode: text }),
    ({ world, body }) => {
      // Success has no content. An offer without a code never matches, since the schema demands a
      // text.
      if (findById(world.memberships.offers, body.membershipOfferId).code !== body.membershipCode) throw notFound();
    },
  );
  /** The student records know everybody whose number ends in an even digit, and where they live. */
  post(
    '/api/zelClub/v2/verifyLadokMember',
    v.object({ personOfficialId: text, membershipOffer: v.object({ membershipOfferId: id }) }),
    ({ world, body }) => {
      // Twelve digits with an even last one count as known; anything else is not found.
      if (!/^\d{11}[02468]$/.test(body.personOfficialId)) throw notFound();
      const { memberParameters } = findById(world.memberships.offers, body.membershipOffer.membershipOfferId);
      // Returns what the offer still has to ask for. An offer that wants EMAIL and one other thing
      // gives back just the other thing.
      return memberParameters.filter((key) => !['EMAIL', 'PERSON_OFFICIAL_ID', 'ADDRESS_INFORMATION'].includes(key));
    },
  );

  remove('/api/zelClub/v2/deleteMember', v.object({ zelMemberId: id }), ({ world, student, body }) => {
    const member = findById(world.memberships.of(student.id), body.zelMemberId);
    // Only a request can be withdrawn, not a finished or ended membership.
    if (!member.status.startsWith('PENDING_')) throw conflict('STATUS');
    // A paid request stays, even when its status has not caught up with the payment yet.
    if (world.memberships.paidTry(member)) throw conflict('PAID');
    world.memberships.close(member, 'CANCELLED_REQUEST_BY_USER');
    return memberView(world, student, member);
  });
  post(
    '/api/zelClub/updateMemberStatusAndReason',
    v.object({
      zelMemberId: id,
      zelMemberStatus: v.picklist(['MEMBER', 'PENDING_USER_FEEDBACK', 'CANCELLED_DECLINED']),
      feedbackReason: v.optional(text),
      cancelledReason: v.optional(text),
    }),
    ({ world, student, body: { zelMemberId, zelMemberStatus: status, ...reasons } }) => {
      // Searched among everybody's records, since the one who answers is not the applicant. The
      // right to do so comes from running the club, checked on the next line.
      const member = findById(world.memberships.members, zelMemberId);
      if (!world.clubs.isRunBy(student.id, member.clubId)) throw forbidden();
      // Lets through both a first request and one where the applicant has answered a question. A
      // request that waits for payment or for another membership is not the club's to decide.
      if (!member.status.startsWith('PENDING_APPROVAL')) throw conflict('STATUS');
      // The approval is noted before advance runs, so that advance can build on it. The view at
      // the end is made afterwards and shows the status that advance has left.
      Object.assign(member, { status, ...reasons, isApproved: status === 'MEMBER' });
      if (status === 'MEMBER') world.memberships.advance(member);
      // A record may lack a student; then there is nobody to tell.
      if (member.studentId) {
        world.notifications.tell(member.studentId, student.id, {
          text: { sv: 'har svarat på din medlemsförfrågan', en: 'has answered your membership request' },
          opens: { screen: 'MembershipStatusChange', params: { zelMemberId } },
        });
      }
      return memberView(world, student, member);
    },
  );

  /** A code stands for a paid membership of the first club, which also proves student status. */
  post(
    '/api/zelClub/becomeMemberActivationCode',
    v.object({ activationCode: text, forceReplace: v.optional(v.boolean()) }),
    ({ world, student, body }) => {
      const { activationCodes, members, offers } = world.memberships;
      // The typed code is turned into capitals, so small letters work as well. The stored codes
      // must be in capitals to be found.
      const found = activationCodes.find(({ code }) => code === body.activationCode.toUpperCase());
      // A wrong or used code is an ordinary answer with a status, not an HTTP error, so the app
      // can tell the cases apart by that field.
      if (!found) return { status: 'WRONG_CODE' };
      if (found.isUsed) return { status: 'ALREADY_USED' };
      const [offer] = offers;
      // The record is prepared but not yet in the list. Its id comes from the code, so asking
      // again with the same code shows the same membership.
      const member = { id: found.memberId, studentId: student.id, clubId: offer.clubId, offerId: offer.id, status: '' };
      world.memberships.grant(member, offer);
      const newZelMember = memberView(world, student, member);
      const existing = world.memberships
        .of(student.id)
        .find(({ clubId, status }) => clubId === offer.clubId && status === 'MEMBER');
      const existingZelMember = existing && memberView(world, student, existing);
      // Nothing has been stored so far: the code is unused and the old membership stands. The
      // student sees both and can repeat the call with forceReplace to go through with it.
      if (existing && !body.forceReplace) return { status: 'DUPLICATE_EXISTS', newZelMember, existingZelMember };
      // The old record stays in the list with another status, so it no longer counts as MEMBER.
      if (existing) existing.status = 'DELETED';
      // From here on the code is spent, and another call with it gets ALREADY_USED. All refusals
      // must therefore come before this line.
      found.isUsed = true;
      student.studentStatus = 'ACTIVE';
      members.push(member);
      world.memberships.approve(member, offer);
      return { status: 'ACTIVATED', newZelMember };
    },
  );
}
