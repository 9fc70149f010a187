import type { SignInWith, SocialProvider } from './socialSignIn.types';

// The providers know the phone apps only; in a browser people sign in by e-mail.
export const signInWith: SignInWith = async () => null;

export const availableProviders = (): SocialProvider[] => [];
