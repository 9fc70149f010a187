/*
 * Answers for the signed-in student's cards and payments. Each route first narrows the world's
 * records to that student and then shapes them, cards through cardView and payments through a
 * mapping of their own.
 */
import * as v from 'valibot';
import { notFound } from '../errors';
import { findById, page } from '../http';
import type { Router } from '../router';
import { id, nothing } from '../schemas';
import { cardView } from '../views/cards';

/** Saved cards, and what the student has paid. */
export function walletRoutes({ get, post }: Router) {
  get('/api/order/savedCards', ({ world, student, query }) => {
    const cards = world.cards.of(student.id);
    // Marked before the page is built, so this very answer shows the cards as verified.
    for (const card of cards) card.isVerified = true;
    return page(cards, query, cardView);
  });
  post('/api/sumUp/createAddCardCheckout', nothing, ({ world, student }) => world.cards.createCheckout(student.id));
  post('/api/order/cardSaved', v.object({ checkoutId: v.string() }), ({ world, student, body }) => {
    const card = world.cards.of(student.id).find(({ checkoutId }) => checkoutId === body.checkoutId);
    if (!card) throw notFound();
    return cardView(card);
  });
  post('/api/order/selectCard', v.object({ savedCardId: id }), ({ world, student, body }) => {
    const cards = world.cards.of(student.id);
    const selected = findById(cards, body.savedCardId);
    // Comparing with the card found in the same list also clears the flag on the others, so a new
    // choice replaces the former one.
    for (const card of cards) card.isSelected = card === selected;
    return cardView(selected);
  });

  get('/api/transaction/loggedInUser', ({ world, student, query }) => {
    // Unpaid entries are left out and the latest comes first. The filter makes a new array, so
    // sorting doesn't reorder the till's own payments.
    const paid = world.till.payments
      .filter(({ studentId, paidDate }) => studentId === student.id && paidDate)
      .sort((a, b) => String(b.paidDate).localeCompare(String(a.paidDate)));
    return page(paid, query, ({ id, amount, paidDate, description, entityType, entityId }) => ({
      id,
      transactionId: id,
      transactionAmount: amount,
      paidDate: paidDate?.replace(' ', 'T'),
      description,
      entityType,
      entityId,
    }));
  });
}
