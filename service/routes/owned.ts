import { randomBytes } from 'node:crypto';
import * as v from 'valibot';
import { badRequest, conflict, forbidden, notFound } from '../errors';
import { type Asking, type Call, findById, page } from '../http';
import type { Router } from '../router';
import { id, text } from '../schemas';
import { ownedView } from '../views/shop';
import { studentSummaries } from '../views/summaries';
import type { Unit } from '../world/orders';
import type { Offer } from '../world/shop';
import { serverTime } from '../world/time';

/** What somebody holds: to show, to use and to pass on. */
export function ownedRoutes({ get, post }: Router) {
  const owned = ({ world, student }: Asking) =>
    world.orders.units.filter(({ studentId, status }) => studentId === student.id && status !== 'RESERVED');
  /** Tickets that were passed on still show to whom. */
  const heldOrGiven = (call: Asking) => {
    const { world, student } = call;
    const own = new Set(
      world.orders.all.filter(({ studentId }) => studentId === student.id).map(({ id: order }) => order),
    );
    return world.orders.units.filter(
      (unit) => unit.status !== 'RESERVED' && (unit.studentId === student.id || own.has(unit.orderId)),
    );
  };
  const isOf =
    ({ world }: Asking, query: Record<string, string | undefined>) =>
    (unit: Unit) => {
      const offer = world.orders.offer(unit.offerId);
      return offer?.entityType === query.entityType && offer?.entityId === Number(query.entityId);
    };

  get('/api/product/userProduct/current', (call) =>
    heldOrGiven(call)
      .filter(isOf(call, call.query))
      .map((unit) => ownedView(call.world, call.student, unit)),
  );
  get('/api/product/userProducts', (call) =>
    page(owned(call), call.query, (unit) => ownedView(call.world, call.student, unit)),
  );
  get('/api/product/userTickets', (call) => {
    const { world, student, query } = call;
    const statuses = (query.userProductStatuses ?? '').split(',');
    const dateOf = ({ offerId }: Unit) => {
      const offer = world.orders.offer(offerId);
      const event = offer?.entityType === 'ZEL_EVENT' ? world.events.find(offer.entityId) : undefined;
      return event && offer && world.shop.isTicket(offer) ? event.start.slice(0, 10) : undefined;
    };
    const tickets = owned(call)
      .filter((unit) => statuses.includes(unit.status) && dateOf(unit))
      .filter((unit) => !query.minEventDate || String(dateOf(unit)) >= query.minEventDate)
      .filter((unit) => !query.maxEventDate || String(dateOf(unit)) < query.maxEventDate)
      // The next event first, or the last one that has been.
      .sort((a, b) => String(dateOf(a)).localeCompare(String(dateOf(b))) * (query.minEventDate ? 1 : -1));
    return page(tickets, query, (unit) => ownedView(world, student, unit));
  });
  get('/api/product/searchUserProducts', (call) => {
    const { world, student, query } = call;
    const offerIds = (query.productOfferIds ?? '').split(',').map(Number);
    const offers = world.shop.offers.filter(({ id: offerId }) => offerIds.includes(offerId));
    if (offers.some((offer) => !world.shop.isRunBy(student.id, offer))) throw forbidden();
    const statuses = query.userProductStatuses?.split(',') ?? ['PAID', 'USED'];
    const guests = world.students.search(query.q);
    const units = world.orders.units.filter(
      (unit) =>
        offers.some(({ id: offerId }) => offerId === unit.offerId) &&
        statuses.includes(unit.status) &&
        guests.some((guest) => guest.id === unit.studentId),
    );
    return page(units, query, (unit) => ownedView(world, student, unit));
  });

  get('/api/zelEvent/:id/numberOfSoldAndUsed', ({ world, student, params, query }) => {
    const event = findById(world.events.all, params.id);
    if (!world.events.isRunBy(student.id, event)) throw forbidden();
    const offerIds = query.productOfferIds?.split(',').map(Number);
    const sold = world.orders.soldFor(event).filter(({ offerId }) => !offerIds || offerIds.includes(offerId));
    return {
      numberOfSoldTickets: sold.length,
      numberOfUsedTickets: sold.filter(({ status }) => status === 'USED').length,
    };
  });

  const answer = (call: Asking, status: string, unit?: Unit) => ({
    status,
    userProduct: unit && ownedView(call.world, call.student, unit),
  });
  /** Holders check their own products in, organisers everything. */
  const use = (isUsed: boolean) => (call: Call<{ identifier: string; productOfferIds?: number[] }>) => {
    const { world, student, body } = call;
    const unit = world.orders.units.find(({ identifier }) => identifier === body.identifier);
    const offer = unit && world.orders.offer(unit.offerId);
    if (!unit || !offer || unit.status === 'RESERVED') return answer(call, 'NO_TICKET');
    if (body.productOfferIds && !body.productOfferIds.includes(offer.id)) return answer(call, 'WRONG_TICKET_TYPE');
    const isOwnProduct = unit.studentId === student.id && !world.shop.isTicket(offer) && isUsed;
    if (!isOwnProduct && !world.shop.isRunBy(student.id, offer)) throw forbidden();
    if (unit.status !== (isUsed ? 'PAID' : 'USED')) return answer(call, 'WRONG_TICKET_STATUS', unit);
    Object.assign(unit, isUsed ? { status: 'USED', usedDate: serverTime() } : { status: 'PAID', usedDate: undefined });
    return answer(call, 'SUCCESS', unit);
  };
  const identifier = v.object({ identifier: text, productOfferIds: v.optional(v.array(id)) });
  post('/api/product/useProduct', identifier, use(true));
  post('/api/product/v2/unUseProduct', identifier, use(false));

  const mayHold =
    ({ world, student }: Asking, offer: Offer) =>
    (studentId: number) =>
      studentId !== student.id &&
      world.shop.mayBuy(studentId, offer) &&
      (offer.requiredOfferIds.length === 0 ||
        world.orders.units.some(
          (unit) => unit.studentId === studentId && offer.requiredOfferIds.includes(unit.offerId),
        ));
  get('/api/student/search/productOffer/:id', (call) => {
    const { world, student, params, query } = call;
    const offer = findById(world.shop.offers, params.id);
    const ids = world.students
      .search(query.q)
      .map(({ id: studentId }) => studentId)
      .filter(mayHold(call, offer));
    return page(studentSummaries(world, student, ids), query);
  });
  post('/api/product/shareProduct', v.object({ userProductId: id, studentId: id }), (call) => {
    const { world, student, body } = call;
    const unit = findById(world.orders.units, body.userProductId);
    const offer = world.orders.offer(unit.offerId);
    if (unit.studentId !== student.id || !offer?.shareAble) throw forbidden();
    if (unit.status !== 'PAID') throw conflict(unit.status);
    if (!mayHold(call, offer)(world.students.get(body.studentId).id)) throw forbidden();
    unit.studentId = body.studentId;
    // The old code may have been photographed.
    unit.identifier = randomBytes(12).toString('hex');
    // What a club has sold stands in no list of the app but the buyer's.
    world.notifications.tell(unit.studentId, student.id, {
      text: { sv: `har gett dig ${offer.label}`, en: `has given you ${offer.label}` },
      opens: {
        screen: 'ShowOrderItem',
        params: { orderId: unit.orderId, orderItemId: unit.lineId, userProductId: unit.id },
      },
    });
  });

  post('/api/product/verifyProductCode', v.object({ productOfferId: id, productCode: text }), ({ world, body }) => {
    const offer = findById(world.shop.offers, body.productOfferId);
    if (!world.shop.isCodeOf(offer, body.productCode)) throw badRequest('CODE');
  });
  post('/api/product/verifyQrCode', v.object({ productOfferId: id, qrCode: text }), ({ world, body }) => {
    const offer = findById(world.shop.offers, body.productOfferId);
    if (world.shop.qrCodeOf(offer) !== body.qrCode) throw badRequest('CODE');
  });

  const submitted = v.array(
    v.object({
      userProductId: id,
      studentDynamicInfo: v.object({
        dynamicInfo: v.object({ dynamicInfoId: id }),
        answers: v.array(
          v.object({
            question: v.object({ questionId: id }),
            textAnswer: v.optional(text),
            choiceAnswers: v.optional(v.array(v.object({ choiceId: id }))),
          }),
        ),
      }),
    }),
  );
  post('/api/dynamicInfo2/submit', submitted, ({ world, student, body }) => {
    for (const { userProductId, studentDynamicInfo } of body) {
      const unit = findById(world.orders.units, userProductId);
      if (unit.studentId !== student.id) throw forbidden();
      const form = findById(world.shop.forms, studentDynamicInfo.dynamicInfo.dynamicInfoId);
      unit.answersId ??= world.nextId();
      world.orders.answers = world.orders.answers.filter((entry) => entry.id !== unit.answersId);
      world.orders.answers.push({ id: unit.answersId, formId: form.id, answers: studentDynamicInfo.answers });
    }
  });
  get('/api/dynamicInfo2/getSubmitInfo/:id', ({ world, student, params }) => {
    const given = findById(world.orders.answers, params.id);
    const unit = world.orders.units.find(({ answersId }) => answersId === given.id);
    const offer = unit && world.orders.offer(unit.offerId);
    if (!offer || (unit.studentId !== student.id && !world.shop.isRunBy(student.id, offer))) throw notFound();
    const questions = world.shop.forms.find((form) => form.id === given.formId)?.questions ?? [];
    return {
      studentDynamicInfoId: given.id,
      dynamicInfo: { dynamicInfoId: given.formId },
      answers: given.answers.flatMap(({ question: { questionId }, textAnswer, choiceAnswers = [] }) => {
        const question = questions.find((entry) => entry.questionId === questionId);
        const chosen = choiceAnswers.flatMap(
          ({ choiceId }) => question?.choices.find((choice) => choice.choiceId === choiceId) ?? [],
        );
        return question ? { question, textAnswer, choiceAnswers: chosen } : [];
      }),
    };
  });
}
