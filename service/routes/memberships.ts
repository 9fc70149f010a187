import * as v from 'valibot';
import { conflict } from '../errors';
import { type Call, findById } from '../http';
import type { Router } from '../router';
import { id, text } from '../schemas';
import { memberView, offerView } from '../views/memberships';
import { studentSummary } from '../views/summaries';
import type { World } from '../world/world';

const paymentId = v.object({ zelMemberPaymentId: id });

/** The student's own attempt to pay, with what the till is to take for it. */
function paymentOf(world: World, studentId: number, zelMemberPaymentId: number) {
  const payments = world.memberships.payments.filter((payment) => payment.studentId === studentId);
  const { memberId, optionId } = findById(payments, zelMemberPaymentId);
  const member = findById(world.memberships.of(studentId), memberId);
  const offer = findById(world.memberships.offers, member.offerId);
  const option = findById(offer.paymentOptions, optionId);
  const description = `${world.clubs.find(member.clubId)?.name}: ${offer.name}`;
  const purchase = { entityType: 'ZEL_MEMBER', entityId: memberId, studentId, amount: option.price, description };
  return { member, option, purchase };
}

/** Memberships can be looked at, paid, and taken by a code; applying for them is still to come. */
export function membershipRoutes({ get, post }: Router) {
  const ownMembers = ({ world, student }: Pick<Call, 'world' | 'student'>) =>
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
  get('/api/zelClub/:id/loggedInZelMember', (call) =>
    ownMembers(call).find(({ zelClubId }) => zelClubId === Number(call.params.id)),
  );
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
      const { id: optionId } = findById(paymentOptions, body.paymentOption.paymentOptionId);
      const payment = { id: world.nextId(), studentId: student.id, memberId: member.id, optionId };
      world.memberships.payments.push(payment);
      return { zelMemberPaymentId: payment.id, ...world.clubs.find(member.clubId)?.seller };
    },
  );
  post('/api/stripe/zelMemberPayment/createPaymentIntent', paymentId, ({ world, student, body }) =>
    world.till.createIntent(paymentOf(world, student.id, body.zelMemberPaymentId).purchase),
  );
  post('/api/sumUp/zelMemberPayment/createCheckout', paymentId, ({ world, student, body }) =>
    world.till.createCheckout(paymentOf(world, student.id, body.zelMemberPaymentId).purchase),
  );
  // Safe to repeat: an app whose answer was lost asks again.
  post('/api/membership/zelMemberPayment/paid', paymentId, ({ world, student, body }) => {
    const { member, option, purchase } = paymentOf(world, student.id, body.zelMemberPaymentId);
    if (!world.till.isPaid(purchase)) throw conflict('NOT_PAID');
    if (member.status === 'PENDING_PAYMENT') world.memberships.approve(member, option);
  });

  /** A code stands for a paid membership of the first club, which also proves student status. */
  post('/api/zelClub/becomeMemberActivationCode', v.object({ activationCode: text }), ({ world, student, body }) => {
    const code = body.activationCode.toUpperCase();
    const { activationCodes, members, offers } = world.memberships;
    const used = activationCodes.get(code);
    if (used === undefined) return { status: 'WRONG_CODE' };
    if (used) return { status: 'ALREADY_USED' };
    activationCodes.set(code, true);
    student.studentStatus = 'ACTIVE';
    const [offer] = offers;
    const member = { id: world.nextId(), studentId: student.id, clubId: offer.clubId, offerId: offer.id, status: '' };
    world.memberships.approve(member, offer);
    members.push(member);
    return { status: 'ACTIVATED', newZelMember: memberView(world, student, member) };
  });
}
