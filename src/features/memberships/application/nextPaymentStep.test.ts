import { nextPaymentStep } from './nextPaymentStep';

type Standing = Parameters<typeof nextPaymentStep>[0];
type Answers = [provider?: Parameters<typeof nextPaymentStep>[1], service?: Parameters<typeof nextPaymentStep>[2]];

const unpaid = (begun?: Standing['begun']): Standing => ({ zelMemberStatus: 'PENDING_PAYMENT', begun });

test.each<[string, Standing, Answers]>([
  ['done', { zelMemberStatus: 'MEMBER', begun: { state: 'paid' } }, []],
  ['done', { zelMemberStatus: 'PENDING_APPROVAL' }, [undefined, 'accepted']],
  ['closed', { zelMemberStatus: 'CANCELLED_REQUEST_BY_USER', begun: {} }, ['paid', 'refused']],
  ['closed', {}, []],
  ['free', unpaid(), []],
  ['askProvider', unpaid({}), []],
  ['free', unpaid({}), ['unpaid']],
  ['unknown', unpaid({}), ['silent']],
  ['askProvider', unpaid({ state: 'pending' }), []],
  ['pending', unpaid({ state: 'pending' }), ['pending']],
  ['pending', unpaid({ state: 'pending' }), ['silent']],
  ['failed', unpaid({ state: 'pending' }), ['unpaid']],
  ['tellService', unpaid({ state: 'paid' }), []],
  ['tellService', unpaid({ state: 'paid' }), ['paid']],
  ['askProvider', unpaid({ state: 'paid' }), [undefined, 'refused']],
  ['unconfirmed', unpaid({ state: 'paid' }), ['paid', 'refused']],
  ['unconfirmed', unpaid({ state: 'paid' }), ['silent', 'refused']],
  ['failed', unpaid({ state: 'paid' }), ['unpaid', 'refused']],
])('%s: %j after %j', (step, standing, answers) => {
  expect(nextPaymentStep(standing, ...answers)).toBe(step);
});
