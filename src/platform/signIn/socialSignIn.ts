/*
 * Signs a person in through Facebook, Google or Apple and returns the token that the service
 * needs, with a name and e-mail where Apple gives them. `signInWith` picks the provider's function
 * and runs it under `cover`; whatever goes wrong there comes out as null, just like a change of
 * mind. `availableProviders` tells which of the three this build and platform can offer.
 */
import * as Apple from 'expo-apple-authentication';
import { applicationId } from 'expo-application';
import { AccessTokenRequest, AuthRequest, makeRedirectUri, Prompt, ResponseType } from 'expo-auth-session';
import { discovery as facebook } from 'expo-auth-session/providers/facebook';
import { discovery as google } from 'expo-auth-session/providers/google';
import { appPlatform } from '../device';
import { settings } from '../settings';
import { cover } from '../window/modalKeeper';
import type { SignInWith, SocialProvider, SocialSignIn } from './socialSignIn.types';

const googleClientId = appPlatform === 'ios' ? settings.googleIosClientId : settings.googleAndroidClientId;

async function signInWithFacebook(): Promise<SocialSignIn | null> {
  // Facebook returns the access token in the redirect itself. No code is exchanged, so there is
  // nothing for PKCE to protect.
  const request = new AuthRequest({
    clientId: settings.facebookAppId,
    redirectUri: makeRedirectUri({ native: `fb${settings.facebookAppId}://authorize` }),
    responseType: ResponseType.Token,
    usePKCE: false,
    scopes: ['public_profile', 'email'],
  });
  const result = await request.promptAsync(facebook);
  const token = result.type === 'success' && result.authentication?.accessToken;
  return token ? { provider: 'facebook', token } : null;
}

async function signInWithGoogle(): Promise<SocialSignIn | null> {
  const redirectUri = makeRedirectUri({ native: `${applicationId}:/oauthredirect` });
  // The service checks that the token was made out to its own client, not to the phone's.
  const extraParams = { audience: settings.googleWebClientId };
  const request = new AuthRequest({
    clientId: googleClientId,
    redirectUri,
    scopes: ['openid', 'email', 'profile'],
    // Without the question a phone passed on to a friend signs its former owner in.
    prompt: Prompt.SelectAccount,
    extraParams,
  });
  const result = await request.promptAsync(google);
  if (result.type !== 'success') {
    return null;
  }
  // Google's redirect brings only a code, which is exchanged here for the ID token. The redirect
  // address and the verifier have to be those of the request above, or Google refuses the code.
  const { idToken } = await new AccessTokenRequest({
    clientId: googleClientId,
    redirectUri,
    code: result.params.code,
    extraParams: { ...extraParams, code_verifier: request.codeVerifier ?? '' },
  }).performAsync(google);
  return idToken ? { provider: 'google', token: idToken } : null;
}

async function signInWithApple(): Promise<SocialSignIn | null> {
  const { user, authorizationCode, fullName, email } = await Apple.signInAsync({
    requestedScopes: [Apple.AppleAuthenticationScope.FULL_NAME, Apple.AppleAuthenticationScope.EMAIL],
  });
  const state = await Apple.getCredentialStateAsync(user);
  // An Apple credential counts only while it is authorized, and without a code the service would
  // have nothing to check.
  if (state !== Apple.AppleAuthenticationCredentialState.AUTHORIZED || !authorizationCode) {
    return null;
  }
  // Apple gives the name and e-mail only at a person's first sign-in to the app, so later they are
  // undefined.
  return {
    provider: 'apple',
    token: authorizationCode,
    firstName: fullName?.givenName ?? undefined,
    lastName: fullName?.familyName ?? undefined,
    email: email ?? undefined,
  };
}

const SIGN_INS = { facebook: signInWithFacebook, google: signInWithGoogle, apple: signInWithApple };

/**
 * Apple's package rejects when the person cancels, so the catch covers cancels as well as
 * failures.
 */
export const signInWith: SignInWith = (provider) => cover(SIGN_INS[provider]).catch(() => null);

export function availableProviders(): SocialProvider[] {
  const available = {
    facebook: Boolean(settings.facebookAppId),
    google: Boolean(googleClientId && settings.googleWebClientId),
    apple: appPlatform === 'ios',
  };
  // The list in this line sets the order in which providers are returned.
  return (['facebook', 'google', 'apple'] as const).filter((provider) => available[provider]);
}
