/*
 * Organisers attach a form of questions to an offer, which has at most one at a time. Creating and
 * updating differ in what they demand of the present form, then both end in keep, which checks the
 * questions, numbers everything anew and replaces the old form. The id of a form therefore changes
 * with each update, and an update must name the current one. Creating, updating and deleting first
 * pass through ownOffer.
 */
import * as v from 'valibot';
import { badRequest, conflict, forbidden } from '../errors';
import { type Asking, type Call, findById } from '../http';
import type { Router } from '../router';
import { filledText, id, nothing, text } from '../schemas';
import { formView } from '../views/shop';
import type { Offer, TicketForm } from '../world/shop';

/**
 * Choices may be left out, as a STRING question needs none. That the other types need at least one
 * is checked in keep.
 */
const question = v.object({
  questionText: filledText,
  questionType: v.picklist(['STRING', 'ONE_CHOICE', 'MULTI_CHOICE']),
  mandatory: v.boolean(),
  position: v.pipe(v.number(), v.integer(), v.minValue(1)),
  choices: v.optional(v.array(v.object({ value: text })), []),
});

/**
 * Plain entries rather than a finished schema, so that the update can spread them beside its
 * dynamicInfoId.
 */
const form = { description: text, questions: v.pipe(v.array(question), v.minLength(1)), productOfferId: id };

/** What organisers ask the buyers of a ticket. */
export function ticketFormRoutes({ get, post }: Router) {
  // Returns the offer if the student runs its seller, and throws otherwise. Creating and deleting
  // take the offer's id from the path, updating takes it from the body.
  function ownOffer({ world, student }: Asking, offerId: unknown) {
    const offer = findById(world.shop.offers, offerId);
    if (!world.shop.isRunBy(student.id, offer)) throw forbidden();
    return offer;
  }
  function keep(
    { world }: Pick<Call, 'world'>,
    offer: Offer,
    sent: v.InferOutput<v.ObjectSchema<typeof form, undefined>>,
  ) {
    // Checked before anything is stored, so a refused change leaves the old form in place.
    if (sent.questions.some(({ questionType, choices }) => questionType !== 'STRING' && choices.length === 0)) {
      throw badRequest('CHOICES');
    }
    // Ids are drawn afresh for the form, its questions and their choices. Choices are numbered
    // from 0 in the order sent, so 'Saft', 'Vatten' get positions 0 and 1, while a question keeps
    // the position it was sent with, counted from 1.
    const kept: TicketForm = {
      id: world.nextId(),
      offerId: offer.id,
      description: sent.description,
      questions: sent.questions.map((asked) => ({
        ...asked,
        questionId: world.nextId(),
        choices: asked.choices.map(({ value }, position) => ({ choiceId: world.nextId(), value, position })),
      })),
    };
    // The old form goes before the new one is added. dropForm is told only the offer, so in the
    // other order it could take the new form too.
    world.shop.dropForm(offer);
    world.shop.forms.push(kept);
    return formView(kept);
  }

  get('/api/dynamicInfo2/:id(^\\d+$)', ({ world, params }) => formView(findById(world.shop.forms, params.id)));
  post('/api/dynamicInfo2/productOffer/:id/create', v.object(form), (call) => {
    const offer = ownOffer(call, call.params.id);
    if (call.world.shop.formOf(offer)) throw conflict('HAS_FORM');
    return keep(call, offer, call.body);
  });
  // The id works as a version: if form 40 has been replaced by 41, an update that still names 40
  // gets a conflict and does not overwrite the newer one.
  post('/api/dynamicInfo2/update', v.object({ ...form, dynamicInfoId: id }), (call) => {
    const offer = ownOffer(call, call.body.productOfferId);
    // Somebody else has changed or removed it in the meantime.
    if (call.world.shop.formOf(offer)?.id !== call.body.dynamicInfoId) throw conflict('REPLACED');
    return keep(call, offer, call.body);
  });
  // ownOffer runs first, as the argument, so a stranger is refused before anything is dropped.
  post('/api/dynamicInfo2/productOffer/:id/delete', nothing, (call) =>
    call.world.shop.dropForm(ownOffer(call, call.params.id)),
  );
}
