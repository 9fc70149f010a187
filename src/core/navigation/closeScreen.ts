import { StackActions } from '@react-navigation/native';
import type { AppNavigation } from './routes';

/**
 * For a screen that an answer is done with: closes that one, whatever covers it by then. An arrow closes what is in
 * front, by `goBack`.
 */
export const closeScreen = (navigation: Pick<AppNavigation, 'dispatch'>) =>
  navigation.dispatch((stack) => ({ ...StackActions.pop(), target: stack.key }));
