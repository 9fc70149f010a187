import type { NavigationAction, NavigationState, Router } from '@react-navigation/native';

interface NavigatePayload {
  params?: object;
  pop?: boolean;
  merge?: boolean;
}

/**
 * Lets `navigate` return to a screen that the stack already holds, with the new parameters laid over its own, from
 * every screen alike.
 */
export function returningRouter<State extends NavigationState, Action extends NavigationAction>(
  original: Router<State, Action>,
): Partial<Router<State, Action>> {
  return {
    getStateForAction(state, action, options) {
      if (action.type !== 'NAVIGATE') return original.getStateForAction(state, action, options);
      const payload = action.payload as NavigatePayload;
      // What an inner navigator is to open stands for itself: an older link's screen must not mix with it.
      const opensInnerScreen = payload.params !== undefined && 'screen' in payload.params;
      // The library names both options in every action, mostly as undefined.
      const returning = { ...payload, pop: payload.pop ?? true, merge: payload.merge ?? !opensInnerScreen };
      return original.getStateForAction(state, { ...action, payload: returning } as Action, options);
    },
  };
}
