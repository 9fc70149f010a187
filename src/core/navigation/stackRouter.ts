import type { NavigationAction, NavigationState, Router } from '@react-navigation/native';

/**
 * Lets `navigate` return to a screen that the stack already holds, with the new parameters laid over its own, from
 * every screen alike.
 */
export function returningRouter<State extends NavigationState, Action extends NavigationAction>(
  original: Router<State, Action>,
): Partial<Router<State, Action>> {
  return {
    getStateForAction(state, action, options) {
      const returning =
        action.type === 'NAVIGATE' ? { ...action, payload: { pop: true, merge: true, ...action.payload } } : action;
      return original.getStateForAction(state, returning as Action, options);
    },
  };
}
