/*
 * Takes a code's text from a field and passes it to `onRead`, trimmed. Enter and the button both
 * go through `submit`, so the same conditions hold for either. `children` is not drawn, as there
 * is no camera picture to lie over.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, Text, TextInput, View } from 'react-native';
import { ownText } from '../ownTexts';
import type { QrScannerProps } from './QrScanner.types';

/** A field for the code's text, where a phone has its camera. */
export function QrScanner({ active, paused = false, onRead }: QrScannerProps) {
  const [text, setText] = useState('');
  const submit = () => {
    // The pause disables only the button, and Enter still gets here, so it is checked again. Blank
    // or paused input stays in the field.
    if (text.trim() && !paused) {
      // Empties the field for the next code. `text` keeps the value of this render, so ' ab '
      // still reaches `onRead` as 'ab' on the next line.
      setText('');
      onRead(text.trim());
    }
  };

  if (!active) {
    return <View style={styles.view} />;
  }
  return (
    <View style={styles.view}>
      <TextInput
        style={styles.input}
        accessibilityLabel={ownText('codeText')}
        placeholder={ownText('codeText')}
        placeholderTextColor="#777"
        autoCapitalize="none"
        value={text}
        onChangeText={setText}
        onSubmitEditing={submit}
      />
      <Pressable
        accessibilityRole="button"
        disabled={paused}
        style={[styles.button, paused && styles.paused]}
        onPress={submit}
      >
        <Text style={styles.buttonText}>{ownText('useCode')}</Text>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  view: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12, padding: 24 },
  input: {
    width: '100%',
    maxWidth: 320,
    height: 48,
    borderRadius: 12,
    paddingHorizontal: 14,
    backgroundColor: '#fff',
    color: '#222',
    fontSize: 16,
  },
  button: { backgroundColor: '#0a66c2', borderRadius: 24, paddingVertical: 12, paddingHorizontal: 28 },
  paused: { opacity: 0.5 },
  buttonText: { color: '#fff', fontSize: 16, fontWeight: '600' },
});
