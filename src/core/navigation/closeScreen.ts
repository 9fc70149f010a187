import { StackActions } from '@react-navigation/native';
import type { AppNavigation } from './routes';
import { letGo } from './useLeave';

/**
 * For a screen that an answer is done with: closes that one without a question, whatever covers it by then. An arrow
 * closes what is in front, by `goBack`.
 */
export const closeScreen = (navigation: Pick<AppNavigation, 'dispatch'>) =>
  letGo(() => navigation.dispatch((stack) => ({ ...StackActions.pop(), target: stack.key })));
