import * as v from 'valibot';
import type { Router } from '../router';
import { nothing } from '../schemas';

/** What the stand-ins for the payment providers' sheets ask and report. The key is all that such a sheet knows. */
export function tillRoutes({ open }: Router) {
  open.get('/till/payments/:key', ({ world, params }) => {
    const { amount, description } = world.till.get(params.key);
    return { amount, description };
  });
  open.get('/till/payments/:key/state', ({ world, params }) => ({ state: world.till.stateOf(params.key) }));
  open.post('/till/payments/:key/paid', nothing, ({ world, params }) => world.till.take(params.key));
  open.post('/till/cards/:key/saved', v.object({ hasMoney: v.boolean() }), ({ world, params, body }) => {
    world.cards.save(params.key, body.hasMoney);
  });
}
