import type { NavigationAction, NavigationState, Router } from '@react-navigation/native';

interface NavigatePayload {
  params?: object;
  pop?: boolean;
  merge?: boolean;
}

/** Without the name for the header, which a screen may know better than the link to it. */
const asText = ({ name, params }: { name: string; params?: object }) =>
  JSON.stringify([name, { ...params, name: undefined }]);

/** A second tap, before the first has brought its screen to the front, asks for the same once more. */
function isRepeated({ routes, index }: NavigationState, { type, source, payload }: NavigationAction) {
  const top = routes[index];
  const isCovered = source !== top.key;
  return type === 'PUSH' && isCovered && asText(payload as typeof top) === asText(top);
}

/**
 * Lets `navigate` return to a screen that the stack already holds, with the new parameters laid over its own, from
 * every screen alike. What is pushed twice by hurried fingers opens once.
 */
export function returningRouter<State extends NavigationState, Action extends NavigationAction>(
  original: Router<State, Action>,
): Partial<Router<State, Action>> {
  return {
    getStateForAction(state, action, options) {
      if (isRepeated(state, action)) return state;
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
