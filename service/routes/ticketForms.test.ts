/** @jest-environment node */
import { serveTests } from '../serveTests';

const app = serveTests();
/**
 * A choice question without choices. Sent as it is, it should be refused; `form` adds the one
 * choice that makes it valid.
 */
const question = { questionText: 'Dryck?', questionType: 'ONE_CHOICE', mandatory: true, position: 1 };
const form = {
  description: 'Inför balen',
  productOfferId: 2,
  questions: [{ ...question, choices: [{ value: 'Saft' }] }],
};

test('promoters alone ask the buyers of a ticket, and answers outlive their questions', async () => {
  // Student 2 runs the seller of offer 2, and student 5 does not.
  const [promoter, buyer] = [await app.signIn(2), await app.signIn(5)];
  const create = '/api/dynamicInfo2/productOffer/2/create';
  expect((await buyer.post(create, form)).status).toBe(403);
  // The body passes the schema, where choices default to an empty list, and is refused by the
  // check in keep. Nothing may be stored by then, or the valid creation on the next line would
  // meet a conflict.
  expect((await promoter.post(create, { ...form, questions: [question] })).status).toBe(400);
  const { dynamicInfoId, questions } = (await promoter.post(create, form)).data;
  // The same form again, refused now because the offer has one.
  expect((await promoter.post(create, form)).status).toBe(409);
  expect((await buyer.get('/api/product/offer/2')).data.dynamicInfo).toEqual({ dynamicInfoId });

  const { shop, orders } = app.world;
  const offer = shop.offers.find(({ id }) => id === 2)!;
  // The purchase is made directly in the world, not through routes. The unit is looked up after
  // the reservation, as it is the bought ticket that the answers belong to.
  const order = orders.cartFor(5, offer);
  orders.setQuantity(order, offer, 1);
  orders.reserve(order);
  const unit = orders.units.find(({ offerId }) => offerId === 2)!;
  const [{ questionId, choices }] = questions;
  // Ids are taken from the created form, since questions and choices get theirs on the server.
  const answers = [{ question: { questionId }, choiceAnswers: [{ choiceId: choices[0].choiceId }] }];
  await buyer.post('/api/dynamicInfo2/submit', [
    { userProductId: unit.id, studentDynamicInfo: { dynamicInfo: { dynamicInfoId }, answers } },
  ]);

  const changed = await promoter.post('/api/dynamicInfo2/update', { ...form, dynamicInfoId });
  // An update stores a new form with a new id, even when the content is the same.
  expect(changed.data.dynamicInfoId).not.toBe(dynamicInfoId);
  // Somebody who still sees the form before this one would take the change back.
  expect((await promoter.post('/api/dynamicInfo2/update', { ...form, dynamicInfoId })).status).toBe(409);
  // The form that was answered is gone by now, yet the answers still show the text of the question
  // and the value chosen.
  expect((await buyer.get(`/api/dynamicInfo2/getSubmitInfo/${unit.answersId}`)).data.answers).toMatchObject([
    { question: { questionText: 'Dryck?' }, choiceAnswers: [{ value: 'Saft' }] },
  ]);
  await promoter.post('/api/dynamicInfo2/productOffer/2/delete');
  expect((await buyer.get('/api/product/offer/2')).data.dynamicInfo).toBeNull();
});

test('tickets of their own number take no more seats than the event has left', async () => {
  const promoter = await app.signIn(2);
  const edited = (await promoter.get('/api/product/offer/2/edit')).data;
  // The edit view is sent back as the body of the save, without these two fields.
  const { onlyForZelClubs, requiredProductOffers, ...ticket } = edited;
  const save = (numberOfProducts: number) =>
    promoter.post('/api/product/updateProductOffer', { ...ticket, numberOfProducts });
  // One above the limit is refused and the limit itself accepted, which pins down the boundary.
  // The refused save comes first and must leave the limit as it was read.
  expect(await save(edited.maxNumberOfAllowedProducts + 1)).toMatchObject({ status: 409, data: 'SEATS' });
  expect((await save(edited.maxNumberOfAllowedProducts)).status).toBe(200);
});
