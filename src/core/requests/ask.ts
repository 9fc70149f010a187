import { dispatch } from '../store';
import { makeRequest, type RequestCreator } from './actions';

/** A request as one step of several. At the end of a session it never settles, and the steps end with it. */
export const ask = <Params, Answer>(creator: RequestCreator<Params, Answer>, params: Params) =>
  new Promise<Answer | undefined>((resolve, reject) =>
    dispatch(makeRequest(creator, params, (error, answer) => (error ? reject(error) : resolve(answer)))),
  );

/** The same for steps of which only the success counts. */
export const succeeds = <Params, Answer>(creator: RequestCreator<Params, Answer>, params: Params) =>
  ask(creator, params).then(
    () => true,
    () => false,
  );
