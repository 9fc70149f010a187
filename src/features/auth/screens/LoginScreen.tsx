/*
 * Shows the shared sign-in page in its form for logging in.
 */
import { SignInPage } from '../components/SignInPage';

export function LoginScreen() {
  return <SignInPage method="LOGIN" />;
}
