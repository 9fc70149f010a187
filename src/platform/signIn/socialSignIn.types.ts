export type SocialProvider = 'facebook' | 'google' | 'apple';

/** What the service asks for to know a person by their account elsewhere. */
export interface SocialSignIn {
  provider: SocialProvider;
  token: string;
  firstName?: string;
  lastName?: string;
  email?: string;
}

/** Null when the person changes their mind or the provider gives no token. */
export type SignInWith = (provider: SocialProvider) => Promise<SocialSignIn | null>;
