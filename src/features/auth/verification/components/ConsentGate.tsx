import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import type { Consent } from './useConsent';

/** Around a button that is disabled until the consent is given: catches the presses that the button ignores. */
export function ConsentGate({ consent, children }: { consent: Consent; children: ReactNode }) {
  return (
    <View>
      {children}
      {!consent.given && (
        <Pressable style={StyleSheet.absoluteFill} onPress={consent.ask} accessible={false} aria-hidden tabIndex={-1} />
      )}
    </View>
  );
}
